import { View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopWindowProps } from './TopWindow';

/**
 * An iPhone shows one modal of a screen at a time and silently drops the second, such as a loader over an open sheet.
 * Overlays of the app's window have no such limit.
 */
export function TopWindow({ label, onBack, isLeaving, children }: TopWindowProps) {
  return (
    <FullWindowOverlay>
      <View
        role="dialog"
        aria-label={label}
        aria-modal={!isLeaving}
        aria-hidden={isLeaving}
        onAccessibilityEscape={onBack}
        // While it leaves it still takes touches: a second tap must not press what lies behind.
        style={{ flex: 1, pointerEvents: isLeaving ? 'box-only' : 'auto' }}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
