import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { Feedback } from '../../shell/widgets/Feedback';
import { PageScroll } from '../../shell/widgets/PageScroll';

type MenuPageProps = {
  header: ReactNode;
  /** Stands on the header's white and scrolls with the menu. */
  head?: ReactNode;
  /** Cards. */
  children: ReactNode;
  /** What there is to say has a place of its own below them. */
  feedback?: Omit<ComponentProps<typeof Feedback>, 'hasOwnPlace'>;
  color?: string;
};

/** The frame of the account's menus: cards on the page's ground. */
export function MenuPage({ header, head, children, feedback, color }: MenuPageProps) {
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());
  return (
    <View style={[styles.page, !!color && { backgroundColor: color }]}>
      {header}
      <PageScroll contentContainerStyle={{ paddingBottom: heightPx(24) + bottom }}>
        {head && <View style={styles.head}>{head}</View>}
        <View style={styles.cards}>{children}</View>
      </PageScroll>
      {feedback && <Feedback {...feedback} hasOwnPlace marginBottom={heightPx(8) + bottom} />}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    head: { paddingHorizontal: widthPx(16), paddingBottom: heightPx(20), backgroundColor: palette.GrayWhite },
    cards: { paddingHorizontal: widthPx(16) },
  }),
);
