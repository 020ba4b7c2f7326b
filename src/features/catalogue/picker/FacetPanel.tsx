import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

type FacetPanelProps = { title: string /** Nothing stands above it. */; isFirst?: boolean; children: ReactNode };

/** One filter of a sheet, with its values. */
export function FacetPanel({ title, isFirst, children }: FacetPanelProps) {
  const styles = panelStyles(usePalette());
  return (
    <View role="group" aria-label={title} style={!isFirst && styles.panel}>
      <Text role="heading" style={styles.heading}>
        {title}
      </Text>
      {children}
    </View>
  );
}

type MoreLinkProps = {
  children: string;
  /** The filter. */
  about: string;
  /** Leads back to the short list. */
  isLess?: boolean;
  onPress: () => void;
};

/** Shows the other values of a filter. */
export function MoreLink({ children, about, isLess, onPress }: MoreLinkProps) {
  const styles = panelStyles(usePalette());
  return (
    <Touchable role="button" aria-label={`${children}, ${about}`} onPress={onPress} style={styles.more}>
      <Text style={styles.moreText}>{children}</Text>
      <View style={isLess && styles.up}>
        <Picture source={imageConstants.ChevronDownBlue} width={widthPx(16)} height={widthPx(16)} />
      </View>
    </Touchable>
  );
}

const panelStyles = themed((palette) =>
  StyleSheet.create({
    // The ground of the pages shows between two panels.
    panel: {
      marginTop: heightPx(8),
      marginHorizontal: widthPx(-16),
      paddingTop: heightPx(8),
      paddingHorizontal: widthPx(16),
      borderTopWidth: 8,
      borderTopColor: palette.PrimaryBG,
    },
    heading: { paddingVertical: heightPx(12), ...typeScale.heading, color: palette.PrimaryDarkColor },
    more: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: widthPx(4) },
    moreText: { ...typeScale.link, color: palette.PrimaryColor },
    up: { transform: [{ rotate: '180deg' }] },
  }),
);
