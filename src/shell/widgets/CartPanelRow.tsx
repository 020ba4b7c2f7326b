import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';

/** A row of a white panel that goes from edge to edge of the screen, with a line between any two. */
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
    lined: { borderTopWidth: 1, borderTopColor: palette.Line },
  }),
);
