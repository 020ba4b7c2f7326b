import { type ImageStyle, StyleSheet } from 'react-native';
import createElement from 'react-native-web/dist/exports/createElement';
import { quietMoment } from '../../platform/quietMoment';
import type { PictureProps } from './Picture';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A browser forgets a drawing that no page shows any more, and would read it anew for the next page. */
const known = new Map<string, HTMLImageElement>();

async function remember(address: string) {
  if (known.has(address)) return;
  const drawing = new Image();
  known.set(address, drawing);
  await quietMoment();
  drawing.src = address;
}

type Loading = { currentTarget: HTMLImageElement };
function show({ currentTarget: picture }: Loading) {
  picture.style.removeProperty('visibility');
  remember(picture.src);
}
/** Without a connection an empty place looks better than the browser's sign for a broken picture; it is filled later. */
function hide({ currentTarget: picture }: Loading) {
  picture.style.setProperty('visibility', 'hidden');
  window.addEventListener('online', () => picture.setAttribute('src', picture.src), { once: true });
}

/** The browser draws pictures by itself, so the page needs no picture library to start. */
export function Picture(props: PictureProps) {
  const { source, width, height, resizeMode = 'contain', color, blurRadius, label, style } = props;
  const { uri } = source as { uri: string };
  const look: ImageStyle = { ...StyleSheet.flatten(style), objectFit: fits[resizeMode] };
  if (color) {
    const size = resizeMode === 'stretch' ? '100% 100%' : resizeMode;
    return createElement('div', {
      role: 'img',
      'aria-label': label,
      'aria-hidden': !label,
      style: [{ width, height }, look, { backgroundColor: color, mask: `url("${uri}") center / ${size} no-repeat` }],
    });
  }
  return createElement('img', {
    src: uri,
    alt: label ?? '',
    draggable: false,
    onLoad: show,
    onError: hide,
    style: [{ width, height }, look, blurRadius ? { filter: `blur(${blurRadius}px)` } : null],
  });
}
