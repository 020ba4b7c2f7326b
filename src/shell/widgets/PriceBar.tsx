import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';

/** Stays at the bottom of a page, below what scrolls: the total and its button, or a button alone. */
export function PriceBar({ children }: { children: ReactNode }) {
  const styles = barStyles(usePalette());
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: Math.max(bottom, heightPx(16)) }]}>{children}</View>;
}

const barStyles = themed((palette) =>
  StyleSheet.create({
    bar: {
      zIndex: 1, // the shadow falls on the page
      paddingTop: heightPx(12),
      paddingHorizontal: widthPx(16),
      gap: heightPx(12),
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      boxShadow: '0px -4px 16px rgba(0,50,104,0.1)',
      backgroundColor: palette.GrayWhite,
    },
  }),
);
