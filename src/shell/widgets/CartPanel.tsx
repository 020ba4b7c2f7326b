import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';

/** A white panel from edge to edge of the screen, with a line between any two of its children. */
export const CartPanel = ({ children }: { children: ReactNode }) => (
  <View>
    {Children.map(Children.toArray(children), (child, place) => (
      <CartPanelRow isFirst={place === 0}>{child}</CartPanelRow>
    ))}
  </View>
);

/** The same row by row, for a list. */
export function CartPanelRow({ isFirst, children }: { isFirst: boolean; children: ReactNode }) {
  const styles = panelStyles(usePalette());
  return (
    <View style={styles.panel}>
      <View style={[styles.part, !isFirst && styles.lined]}>{children}</View>
    </View>
  );
}

const panelStyles = themed((palette) =>
  StyleSheet.create({
    panel: { paddingHorizontal: widthPx(16), backgroundColor: palette.GrayWhite },
    part: { paddingVertical: heightPx(24) },
    lined: { borderTopWidth: 1, borderTopColor: '#E6EBF0' },
  }),
);
