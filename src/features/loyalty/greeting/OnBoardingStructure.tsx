/*
 * Lays out a bottom sheet: a narrow tab that shows above a rounded panel, and in the panel a row
 * of two controls, a scrolling body and an optional footer. The left control calls `close`, while
 * the right one opens the cashback help without the caller's doing. The sheet brings no window or
 * backdrop, so its user has to put it in a place that has a height.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { Picture } from '../../../shell/widgets/Picture';
import { showHelp } from '../../../shell/widgets/showHelp';
import { Touchable } from '../../../shell/widgets/Touchable';

type OnBoardingStructureProps = {
  /**
   * Called by the left control in both its looks, so with `backicon` it stands for going back. The
   * device's own back does not come through here; the window around the sheet has to handle that.
   */
  close: () => void;
  /** An arrow in place of the cross. */
  backicon?: boolean;
  /** On the ground of a page, for white cards. */
  isTinted?: boolean;
  /** Stays at the bottom while the content scrolls. */
  footer?: ReactNode;
  /**
   * May be left out, which gives a frame with an empty body.
   */
  children?: ReactNode;
};

/** The frame of the greeting's sheets. */
export function OnBoardingStructure({ close, backicon, isTinted, footer, children }: OnBoardingStructureProps) {
  const styles = frameStyles(usePalette());
  return (
    <View style={styles.place}>
      <View style={styles.tab} />
      <SafeAreaView edges={['bottom']} style={[styles.panel, isTinted && styles.tinted]}>
        <View style={styles.row}>
          <Touchable
            role="button"
            aria-label={backicon ? appConstants.Back : appConstants.Close}
            onPress={close}
            style={styles.control}
          >
            <Picture
              source={backicon ? imageConstants.Chevron : imageConstants.Close}
              width={widthPx(24)}
              height={widthPx(24)}
            />
          </Touchable>
          <Touchable
            role="button"
            aria-label={appConstants.Help}
            onPress={() => showHelp(appConstants.CashbackHelp, appConstants.CashbackPurchase)}
            style={styles.control}
          >
            <Picture source={imageConstants.QuestionOutline} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
        </View>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
        {footer}
      </SafeAreaView>
    </View>
  );
}

/**
 * The panel takes 92% of a place that fills its parent and pushes its content down: of a height of
 * 800 it gets 736, which leaves 64 for the tab and the ground above. `overflow` cuts the content
 * along the rounded corners, and `flexGrow` lets a short body fill the scroll view while a long
 * one still scrolls.
 */
const frameStyles = themed((palette) =>
  StyleSheet.create({
    place: { flex: 1, justifyContent: 'flex-end' },
    tab: {
      width: widthPx(343),
      height: heightPx(14),
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      alignSelf: 'center',
      backgroundColor: '#D9D9D9',
    },
    panel: {
      height: '92%',
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      overflow: 'hidden',
      backgroundColor: palette.GrayWhite,
    },
    tinted: { backgroundColor: palette.PrimaryBG },
    row: {
      paddingTop: heightPx(8),
      paddingHorizontal: widthPx(8),
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    content: { flexGrow: 1 },
  }),
);
