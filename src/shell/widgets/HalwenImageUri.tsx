import { Image } from 'expo-image';
import { lazy, Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { Picture } from './Picture';

export type HalwenImageUriProps = {
  /** The picture's whole address. */
  source?: string;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** In points, for what is only hinted at. */
  blurRadius?: number;
  /** What the picture says. Without it, it is an ornament that a screen reader skips. */
  label?: string;
};

// The iPhone's own decoder leaves out the style sheets inside an SVG.
const SvgPicture = lazy(async () => ({ default: (await import('react-native-svg/css')).SvgCssUri }));

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A picture from the back end, which keeps its place while it loads and when it fails. */
export const HalwenImageUri = (props: HalwenImageUriProps) => <Loading key={props.source} {...props} />;

/** One address: another picture gets a chance of its own. */
function Loading({ source, width, height, resizeMode, blurRadius, label }: HalwenImageUriProps) {
  const [hasFailed, setHasFailed] = useState(false);

  if (!source) {
    return (
      <Picture source={imageConstants.LoaderGif} width={width} height={height} resizeMode={resizeMode ?? 'stretch'} />
    );
  }

  if (source.includes('.svg')) {
    return (
      <View accessible={!!label} role="img" aria-label={label} style={{ width, height }}>
        <Drawing source={source} isCropped={resizeMode === 'cover'} />
      </View>
    );
  }

  return (
    <Image
      source={hasFailed ? imageConstants.No_Image : source}
      placeholder={imageConstants.LoaderGif}
      contentFit={hasFailed ? 'contain' : fits[resizeMode ?? 'contain']}
      placeholderContentFit="fill"
      cachePolicy="memory-disk"
      blurRadius={hasFailed ? undefined : blurRadius}
      onError={() => setHasFailed(true)}
      accessible={!!label}
      accessibilityLabel={label}
      style={{ width, height }}
    />
  );
}

function Drawing({ source, isCropped }: { source: string; isCropped: boolean }) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // Made once: with new ones the drawing would be fetched again.
  const [answers] = useState({ onLoad: () => setState('loaded'), onError: () => setState('failed') });

  if (state === 'failed') return <Picture source={imageConstants.No_Image} width="100%" height="100%" />;
  return (
    <>
      {state === 'loading' && (
        <Picture
          source={imageConstants.LoaderGif}
          width="100%"
          height="100%"
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <Suspense>
        <SvgPicture
          uri={source}
          width="100%"
          height="100%"
          {...(isCropped && { preserveAspectRatio: 'xMidYMid slice' })}
          {...answers}
        />
      </Suspense>
    </>
  );
}
