import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';

/** A white panel of the product's page. */
export function Section({ heading, children }: { heading: string; children: ReactNode }) {
  const styles = sectionStyles(usePalette());
  return (
    <View style={styles.section}>
      <SectionHeading>{heading}</SectionHeading>
      {children}
    </View>
  );
}

export function SectionHeading({ children }: { children: string }) {
  const styles = sectionStyles(usePalette());
  return (
    <Text role="heading" style={styles.heading}>
      {children}
    </Text>
  );
}

const sectionStyles = themed((palette) =>
  StyleSheet.create({
    section: {
      marginTop: heightPx(8),
      paddingVertical: heightPx(24),
      paddingHorizontal: widthPx(16),
      gap: heightPx(12),
      borderRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    heading: { ...typeScale.heading, letterSpacing: 0.1, color: palette.PrimaryDarkColor },
  }),
);
