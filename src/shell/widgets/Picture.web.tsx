import { type ImageStyle, StyleSheet } from 'react-native';
import createElement from 'react-native-web/dist/exports/createElement';
import type { PictureProps } from './Picture';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** The browser draws pictures by itself, so the page needs no picture library to start. */
export function Picture({ source, width, height, resizeMode = 'contain', label, style }: PictureProps) {
  const { uri } = source as { uri: string };
  const look: ImageStyle = { ...StyleSheet.flatten(style), objectFit: fits[resizeMode] };
  return createElement('img', { src: uri, alt: label ?? '', draggable: false, style: [{ width, height }, look] });
}
