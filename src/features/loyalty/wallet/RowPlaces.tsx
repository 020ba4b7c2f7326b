import { StyleSheet } from 'react-native';
import { heightPx, widthPx } from '../../../shell/sizing';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { Waiting } from '../../content/PageBlocks';

/** Stand where the rows of a wallet's sheet will be. */
export const RowPlaces = () => (
  <Waiting style={styles.places}>
    <TilePlaces count={3} width={widthPx(343)} height={heightPx(56)} />
  </Waiting>
);

const styles = StyleSheet.create({ places: { alignItems: 'center', gap: heightPx(8) } });
