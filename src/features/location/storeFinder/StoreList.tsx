import { StyleSheet, View } from 'react-native';
import { heightPx } from '../../../shell/sizing';
import { StoreCard } from './StoreCard';
import type { Store } from '../stores';

type StoreListProps = { stores: Store[]; showsDistance: boolean; onOpen: (store: Store) => void };

/** Some stores, at most ten. */
export const StoreList = ({ stores, showsDistance, onOpen }: StoreListProps) => (
  <View style={styles.list}>
    {stores.map((store) => (
      <StoreCard key={store.name} store={store} showsDistance={showsDistance} onPress={() => onOpen(store)} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { paddingVertical: heightPx(24), gap: heightPx(21) } });
