import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { ContentBlock } from '../../content/ContentBlock';

type PanelProps = {
  title?: string;
  linkName?: string;
  onLink?: () => void;
  isFirst?: boolean;
  children: ReactNode;
};

/** A white part of a wallet's sheet. */
export function Panel({ isFirst, linkName, ...block }: PanelProps) {
  const { first, parted } = panelStyles(usePalette());
  return <ContentBlock {...block} linkName={linkName?.trim()} style={isFirst ? first : parted} />;
}

/** `parted` puts some of the page's ground between a panel and the one above it. */
export const panelStyles = themed((palette) =>
  StyleSheet.create({
    first: {},
    parted: {
      marginTop: heightPx(16),
      paddingTop: heightPx(24),
      borderTopWidth: heightPx(8),
      borderTopColor: palette.PrimaryBG,
    },
  }),
);
