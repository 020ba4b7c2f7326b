import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';

/** A white part of a wallet's sheet, parted from the one above it by the page's ground. */
export function Panel({ title, isFirst, children }: { title?: string; isFirst?: boolean; children?: ReactNode }) {
  const styles = panelStyles(usePalette());
  return (
    <View style={!isFirst && styles.parted}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const panelStyles = themed((palette) =>
  StyleSheet.create({
    parted: {
      marginTop: heightPx(16),
      paddingTop: heightPx(8),
      borderTopWidth: heightPx(8),
      borderTopColor: palette.PrimaryBG,
    },
    title: {
      ...typeScale.heading,
      marginTop: heightPx(8),
      marginBottom: heightPx(8),
      marginHorizontal: widthPx(16),
      letterSpacing: 0.1,
      color: palette.PrimaryDarkColor,
    },
  }),
);
