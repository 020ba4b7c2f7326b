import { useState } from 'react';
import { imageConstants } from '../../core/imageConstants';
import type { HalwenImageUriProps } from './HalwenImageUri';
import { Picture } from './Picture';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A plain element of the browser: it draws SVG as well, keeps what it loaded and waits until the picture comes near. */
export function HalwenImageUri({ source, width, height, resizeMode, label = '' }: HalwenImageUriProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  if (!source) {
    return (
      <Picture source={imageConstants.LoaderGif} width={width} height={height} resizeMode={resizeMode ?? 'stretch'} />
    );
  }

  const isSvg = source.includes('.svg');
  const placeholder = state === 'loading' && !isSvg ? addressOf('LoaderGif') : undefined;
  return (
    <img
      src={state === 'failed' && !isSvg ? addressOf('No_Image') : source}
      alt={label}
      loading="lazy"
      decoding="async"
      draggable={false}
      onLoad={() => setState((before) => (before === 'loading' ? 'loaded' : before))}
      onError={() => !isSvg && setState('failed')}
      style={{
        width,
        height,
        flexShrink: 0,
        objectFit: fits[resizeMode ?? 'contain'],
        background: placeholder && `url(${placeholder}) 0 / 100% 100%`,
      }}
    />
  );
}

const addressOf = (picture: 'LoaderGif' | 'No_Image') => (imageConstants[picture] as { uri: string }).uri;
