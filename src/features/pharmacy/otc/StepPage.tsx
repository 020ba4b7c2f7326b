import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Indicator } from '../../../shell/widgets/Indicator';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Text } from '../../../shell/widgets/Text';

type StepsProps = {
  /** Which step this is, of how many. */
  step: number;
  of: 2 | 4;
};

/** The header of a step of an order. */
export function StepHeader({ step, of }: StepsProps) {
  const { GrayWhite } = usePalette();
  const look = of === 2 ? { stepperDouble: true, width: widthPx(55) } : { stepperFour: true };
  return (
    <Header back color={GrayWhite}>
      <Indicator {...look} activeIndex={step} backgroundColor={GrayWhite} />
    </Header>
  );
}

export function StepTitle({ children }: { children: string }) {
  const styles = pageStyles(usePalette());
  return (
    <Text role="heading" isTitle textBreakStrategy="balanced" style={styles.title}>
      {children}
    </Text>
  );
}

type QuestionPageProps = {
  header: ReactNode;
  title: string;
  children: ReactNode;
  /** Keeps to the bottom of the screen. */
  footer?: ReactNode;
};

/** A white page that asks one question. */
export function QuestionPage({ header, title, children, footer }: QuestionPageProps) {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      {header}
      <PageScroll contentContainerStyle={styles.content}>
        <StepTitle>{title}</StepTitle>
        {children}
      </PageScroll>
      {footer && <StepFooter>{footer}</StepFooter>}
    </View>
  );
}

/** A step of an order that asks one question. */
export const StepPage = ({ step, of, ...page }: StepsProps & Omit<QuestionPageProps, 'header'>) => (
  <QuestionPage {...page} header={<StepHeader step={step} of={of} />} />
);

/** The buttons under what scrolls. */
export function StepFooter({ children }: { children: ReactNode }) {
  const styles = pageStyles(usePalette());
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: Math.max(bottom, heightPx(16)) }]}>{children}</View>;
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(8), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16), gap: heightPx(8) },
    title: { marginBottom: heightPx(16), ...typeScale.title, color: palette.PrimaryDarkColor },
    footer: { paddingTop: heightPx(12), paddingHorizontal: widthPx(16), gap: heightPx(12) },
  }),
);
