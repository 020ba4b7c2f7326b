import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';

type ContentBlockProps = {
  title?: string;
  linkName?: string;
  onLink?: () => void;
  /** The heading may be pressed, too, where a link below it does the same. */
  onTitle?: () => void;
  /** Replaces the panel's own look. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white panel of a content page: its heading, a link at the right when there is a text for it, and the content. */
export function ContentBlock({ title, linkName, onLink, onTitle, style, children }: ContentBlockProps) {
  const styles = blockStyles(usePalette());
  const heading = (
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  );
  return (
    <View style={style ?? styles.block}>
      <View style={styles.heading}>
        {onTitle ? (
          <Touchable accessible={false} tabIndex={-1} onPress={onTitle}>
            {heading}
          </Touchable>
        ) : (
          heading
        )}
        {linkName ? (
          <Touchable
            role="link"
            aria-label={`${linkName.trim()}, ${title ?? ''}`}
            onPress={onLink}
            style={styles.touchArea}
          >
            <Text style={styles.link}>{linkName}</Text>
          </Touchable>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const blockStyles = themed((palette) =>
  StyleSheet.create({
    block: {
      marginTop: heightPx(8),
      paddingTop: heightPx(24),
      paddingBottom: heightPx(16),
      borderRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    heading: {
      marginBottom: heightPx(16),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    title: {
      maxWidth: widthPx(270),
      ...typeScale.heading,
      letterSpacing: 0.1,
      color: palette.PrimaryDarkColor,
    },
    link: { ...typeScale.link, color: palette.PrimaryColor },
    touchArea: { margin: -12, padding: 12 },
  }),
);
