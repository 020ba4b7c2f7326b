import type { View } from 'react-native';

/** Phones have no keyboard that goes from control to control. */
export const focusIn = (_place: View | null) => {};
