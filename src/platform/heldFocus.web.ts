import type { View } from 'react-native';

/** Keeps the browser's keyboard in a panel that covers the page beneath; the result takes it back to where it was. */
export function holdFocus(panel: View | null, beneath: View | null) {
  const before = document.activeElement as HTMLElement | null;
  const page = beneath as unknown as HTMLElement;
  page.inert = true;
  panel?.focus();
  return () => {
    page.inert = false;
    before?.focus({ preventScroll: true });
  };
}
