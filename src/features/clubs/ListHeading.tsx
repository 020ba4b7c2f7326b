/*
 * Stacks an optional title, an optional description and the caller's children, in this order, with
 * one gap between those that are present. Empty strings count as absent and leave no blank line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';

type ListHeadingProps = { title?: string; description?: string; children?: ReactNode };

/** Stands above the tiles of clubs or partners. */
export function ListHeading({ title, description, children }: ListHeadingProps) {
  const styles = headingStyles(usePalette());
  return (
    <View style={styles.heading}>
      {!!title && (
        <Text role="heading" isTitle style={styles.title}>
          {title}
        </Text>
      )}
      {!!description && <Text style={styles.description}>{description}</Text>}
      {children}
    </View>
  );
}

/**
 * The colours depend on the palette, so the styles are asked for inside the component with the
 * current one. The background is painted here and covers the heading's padding as well.
 */
const headingStyles = themed((palette) =>
  StyleSheet.create({
    heading: {
      paddingTop: heightPx(8),
      paddingBottom: heightPx(16),
      paddingHorizontal: widthPx(16),
      gap: heightPx(4),
      backgroundColor: palette.GrayWhite,
    },
    title: { ...typeScale.name, color: palette.PrimaryDarkColor },
    description: { ...typeScale.body, color: palette.Gray800 },
  }),
);
