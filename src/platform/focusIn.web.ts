import type { View } from 'react-native';

/** Gives the keyboard to the last control of a place whose earlier one has gone with it. */
export function focusIn(place: View | null) {
  if (document.activeElement !== document.body) return;
  const controls = (place as unknown as HTMLElement | null)?.querySelectorAll<HTMLElement>('button, [tabindex]');
  [...(controls ?? [])].at(-1)?.focus({ preventScroll: true });
}
