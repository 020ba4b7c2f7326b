import { useState } from 'react';
import { imageConstants } from '../../core/imageConstants';
import type { HalwenImageUriProps } from './HalwenImageUri';
import { Picture } from './Picture';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A plain element of the browser: it draws SVG as well, keeps what it loaded and waits until the picture comes near. */
export const HalwenImageUri = (props: HalwenImageUriProps) => <Loading key={props.source} {...props} />;

/** One address: another picture gets a chance of its own. */
function Loading({ source, width, height, resizeMode, blurRadius, label = '' }: HalwenImageUriProps) {
  const [hasFailed, setHasFailed] = useState(false);

  if (!source || hasFailed) {
    return (
      <Picture
        source={source ? imageConstants.No_Image : imageConstants.LoaderGif}
        width={width}
        height={height}
        resizeMode={source ? 'contain' : (resizeMode ?? 'stretch')}
        label={label}
        style={{ flexShrink: 0 }}
      />
    );
  }

  const { uri: placeholder } = imageConstants.LoaderGif as { uri: string };
  return (
    <img
      src={source}
      alt={label}
      loading="lazy"
      decoding="async"
      draggable={false}
      onLoad={({ currentTarget }) => currentTarget.style.removeProperty('background')}
      onError={() => setHasFailed(true)}
      style={{
        width,
        height,
        flexShrink: 0,
        objectFit: fits[resizeMode ?? 'contain'],
        filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
        background: `url(${placeholder}) 0 / 100% 100%`, // until it has loaded
        // The words of a picture that is still to come would stand on its placeholder.
        color: 'transparent',
      }}
    />
  );
}
