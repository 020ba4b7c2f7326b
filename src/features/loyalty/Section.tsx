import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { ContentBlock } from '../content/ContentBlock';
import { SectionFailure } from './SectionFailure';

type SectionProps = {
  title: string;
  linkName?: string;
  onLink?: () => void;
  onTitle?: () => void;
  /** The first one needs no line to part it from what stands above. */
  isFirst?: boolean;
  children: ReactNode;
};

/** A part of a page of the loyalty card, on the page's ground. */
export function Section({ isFirst, linkName, children, ...heading }: SectionProps) {
  const styles = sectionStyles(usePalette());
  return (
    <View>
      {!isFirst && <View style={styles.line} />}
      <ContentBlock {...heading} linkName={linkName?.trim()} style={styles.section}>
        {children}
      </ContentBlock>
    </View>
  );
}

const sectionStyles = themed((palette) =>
  StyleSheet.create({
    line: { height: 1, marginTop: heightPx(16), marginHorizontal: widthPx(16), backgroundColor: palette.LineOnBG },
    section: { paddingTop: heightPx(16) },
  }),
);

/** A section whose content could not be had. */
export const FailedSection = ({ title, ...failure }: { title: string; message?: string; retry: () => void }) => (
  <Section title={title}>
    <SectionFailure about={title} {...failure} />
  </Section>
);
