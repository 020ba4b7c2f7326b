import { type ReactNode, useState } from 'react';
import { Dimensions, type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { DraggableSheet } from '../../shell/widgets/DraggableSheet';
import { LottieAnimation } from '../../shell/widgets/LottieAnimation';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Text } from '../../shell/widgets/Text';
import type { OrderStatus } from './orderStatus';

type OrderFrameProps = {
  status: OrderStatus;
  /** Below the sentence. */
  note?: ReactNode;
  /** Of the sheet; "shopping" has no line under its heading. */
  type?: 'shopping';
  /** What the sheet holds. */
  children: ReactNode;
};

/** How an order is doing, and below it a sheet with everything that belongs to the order. */
export function OrderFrame({ status: { headline, animation, sentence }, note, type, children }: OrderFrameProps) {
  const [rest, setRest] = useState<number>();
  const { top, bottom } = useSafeAreaInsets();
  const styles = frameStyles(usePalette());
  const [start, marked, end] = sentence ?? [];

  // The sheet begins where the status ends, and keeps that place.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const header = heightPx(80) + Math.max(top, heightPx(Platform.OS === 'ios' ? 44 : 20));
    const free = Dimensions.get('window').height - layout.height - header;
    setRest((before) => before ?? Math.max(free, heightPx(88) + bottom));
  };

  return (
    <>
      <PageScroll contentContainerStyle={styles.page}>
        <View onLayout={onLayout} style={styles.status}>
          <Text role="heading" textBreakStrategy="balanced" style={styles.headline}>
            {headline}
          </Text>
          <LottieAnimation source={animation} />
          {!!start && (
            <Text style={styles.sentence}>
              {start}
              <Text style={styles.marked}>{marked}</Text>
              {end}
            </Text>
          )}
          {note}
        </View>
      </PageScroll>
      {rest !== undefined && (
        <DraggableSheet type={type} snapPoints={[rest, '90%']}>
          <View style={[styles.sheet, { paddingBottom: heightPx(24) + bottom }]}>{children}</View>
        </DraggableSheet>
      )}
    </>
  );
}

const frameStyles = themed((palette) =>
  StyleSheet.create({
    // What the sheet covers can be scrolled free.
    page: { paddingBottom: heightPx(326) },
    status: { paddingHorizontal: widthPx(16), alignItems: 'center' },
    headline: { ...typeScale.name, maxWidth: widthPx(320), textAlign: 'center', color: palette.PrimaryDarkColor },
    sentence: { ...typeScale.body, maxWidth: '100%', textAlign: 'center', color: palette.Gray800 },
    marked: { fontFamily: 'Roboto-Medium', color: palette.PrimaryDarkColor },
    sheet: { width: '100%', backgroundColor: palette.GrayWhite },
  }),
);
