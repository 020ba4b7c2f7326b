import { StyleSheet } from 'react-native';
import { widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Touchable } from '../../shell/widgets/Touchable';

type PictureTileProps = {
  /** What the picture says, for those who don't see it. */
  name?: string;
  /** The picture's whole address. Without it the tile only keeps its place. */
  source?: string;
  width: number;
  height: number;
  resizeMode?: 'contain' | 'stretch';
  radius?: number;
  onPress?: () => void;
};

/** A picture of a content page that leads somewhere. */
export function PictureTile(props: PictureTileProps) {
  const { name, source, width, height, resizeMode = 'stretch', radius = widthPx(8), onPress } = props;
  return (
    <Touchable
      role={onPress ? 'link' : 'img'}
      aria-label={name}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.tile, { borderRadius: radius }]}
    >
      <HalwenImageUri source={source} width={width} height={height} resizeMode={resizeMode} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ tile: { overflow: 'hidden' } });
