import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';

export type PictureProps = {
  /** An entry of `imageConstants`. */
  source: PictureSource;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** What the picture says. Without it, it is an ornament that a screen reader skips. */
  label?: string;
  style?: StyleProp<ImageStyle>;
};

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** Draws a picture that the app carries. */
export function Picture({ source, width, height, resizeMode = 'contain', label, style }: PictureProps) {
  return (
    <Image
      source={source}
      contentFit={fits[resizeMode]}
      accessible={!!label}
      accessibilityLabel={label}
      style={[{ width, height }, style]}
    />
  );
}
