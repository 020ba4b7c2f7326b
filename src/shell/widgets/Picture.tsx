import { Image } from 'expo-image';
import type { ColorValue, ImageStyle, StyleProp } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';

export type PictureProps = {
  /** An entry of `imageConstants`. */
  source: PictureSource;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Draws all lines of an icon in this colour, such as that of a state. The icon needs a width and a height. */
  color?: ColorValue;
  /** In points, for what is only hinted at. */
  blurRadius?: number;
  /** What the picture says. Without it, it is an ornament that a screen reader skips. */
  label?: string;
  style?: StyleProp<ImageStyle>;
};

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** Draws a picture that the app carries. */
export function Picture(props: PictureProps) {
  const { source, width, height, resizeMode = 'contain', color, blurRadius, label, style } = props;
  return (
    <Image
      source={source}
      contentFit={fits[resizeMode]}
      tintColor={color as string | undefined}
      blurRadius={blurRadius}
      accessible={!!label}
      accessibilityLabel={label}
      style={[{ width, height }, style]}
    />
  );
}
