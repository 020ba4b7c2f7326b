import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { closingToday, distanceTo } from '../location/storeFacts';
import type { Store } from '../location/stores';
import { locationTexts } from '../location/texts';

/** A store with what it has of a product. */
export function StockRow({ store, isFirst, onPress }: { store: Store; isFirst: boolean; onPress: () => void }) {
  const styles = rowStyles(usePalette());
  const { displayName, address } = store;
  return (
    <Touchable role="button" onPress={onPress} style={[styles.row, !isFirst && styles.next]}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text style={styles.distance}>{distanceTo(store)}</Text>
      </View>
      <Text numberOfLines={2} style={styles.address}>
        {[address?.line1, address?.line2].filter(Boolean).join(', ')}
      </Text>
      <View style={styles.badges}>
        <StockBadge stock={store.stock} />
        <Pill picture={imageConstants.Clock}>{closingToday(store)}</Pill>
      </View>
    </Touchable>
  );
}

/** What a store's words about its stock hold, in this order, and how they show. */
const levels = [
  // Orange letters would be too faint to read.
  { words: 'Low', ground: '#FFF9F2', dot: '#FFA500', ink: '#8A5300' },
  { words: 'Out', ground: '#FEF2F2', dot: '#DD0000', ink: '#DD0000' },
  { words: 'NA', ground: '#FEF2F2', dot: '#DD0000', ink: '#DD0000', text: locationTexts.OutOfStock },
];
const enough = { ground: '#f3f9eb', dot: '#008000', ink: '#008000', text: undefined };

function StockBadge({ stock = '' }: Pick<Store, 'stock'>) {
  const styles = rowStyles(usePalette());
  const { ground, dot, ink, text = stock } = levels.find(({ words }) => stock.includes(words)) ?? enough;
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
      {!!text && <Text style={[styles.stock, { color: ink }]}>{text}</Text>}
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: { paddingVertical: heightPx(16), gap: heightPx(4) },
    next: { borderTopWidth: 1, borderTopColor: palette.Line },
    head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: widthPx(8) },
    name: { flexShrink: 1, ...typeScale.button, color: palette.PrimaryDarkColor },
    distance: { flexShrink: 0, ...typeScale.small, color: palette.Gray700 },
    address: { ...typeScale.body, color: palette.Gray700 },
    badges: { marginTop: heightPx(8), flexDirection: 'row', flexWrap: 'wrap', gap: widthPx(8) },
    badge: {
      minHeight: heightPx(24),
      paddingHorizontal: widthPx(12),
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(6),
    },
    dot: { width: 8, height: 8, borderRadius: 4 },
    stock: typeScale.pill,
  }),
);
