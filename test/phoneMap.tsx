import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Pressable, View } from 'react-native';
import type { Region } from '../src/platform/MapView';

type PhoneMapProps = {
  onRegionChangeComplete?: (region: Region) => void;
  children: ReactNode;
  ref?: Ref<object>;
};

/**
 * Takes the place of the phones' map, which has only a native half: its pins can be pressed, and it comes to rest at
 * once. A test moves it by `fireEvent(screen.getByLabelText('Map'), 'regionChangeComplete', region)`.
 */
export default function PhoneMap({ onRegionChangeComplete, children, ref }: PhoneMapProps) {
  useImperativeHandle(ref, () => ({ animateToRegion: (region: Region) => onRegionChangeComplete?.(region) }));
  return <View aria-label="Map">{children}</View>;
}

export const Marker = ({ accessibilityLabel, onPress }: { accessibilityLabel: string; onPress?: () => void }) => (
  <Pressable role="button" aria-label={accessibilityLabel} onPress={onPress} />
);

export const PROVIDER_GOOGLE = 'google';
