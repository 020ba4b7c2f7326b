import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { widthPx } from '../sizing';
import { Picture } from './Picture';

type TilePlacesProps = { count: number; width: number; height: number; style?: StyleProp<ViewStyle> };

/** Stand where products will be, so that nothing moves when they come. */
export const TilePlaces = ({ count, width, height, style }: TilePlacesProps) =>
  Array.from({ length: count }, (_, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <View key={place} style={[styles.place, style]}>
      <Picture source={imageConstants.LoaderGif} width={width} height={height} resizeMode="stretch" />
    </View>
  ));

const styles = StyleSheet.create({ place: { borderRadius: widthPx(8), overflow: 'hidden' } });
