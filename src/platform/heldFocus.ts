import type { View } from 'react-native';

/** Phones need no more than `aria-hidden` on what lies beneath. */
export function holdFocus(_panel: View | null, _beneath: View | null): (() => void) | undefined {
  return undefined;
}
