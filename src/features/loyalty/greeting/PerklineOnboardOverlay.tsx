/*
 * Shows the blocks of a content page in a sheet over a dimmed ground, with one button below them.
 * It keeps no state and does not close itself: the button calls `onProceed`, the cross and the
 * window's back both call `onGoBack`, and ending the sheet is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Blocks } from '../../content/Blocks';
import type { CmsPage } from '../../content/contentPage';
import { loyaltyTexts } from '../texts';
import { OnBoardingStructure } from './OnBoardingStructure';

type PerklineOnboardOverlayProps = {
  /** The content page of the welcome. */
  page: Partial<CmsPage>;
  onProceed: () => void;
  /**
   * Counts as a refusal: the greeting then stops before it asks for preferences, and stores none.
   */
  onGoBack: () => void;
};

/** Tells a member what the card brings, and offers to make it their own. */
export function PerklineOnboardOverlay({ page, onProceed, onGoBack }: PerklineOnboardOverlayProps) {
  // The button is part of the body and not the footer, so it scrolls along with the blocks.
  return (
    <SlidingWindow label={loyaltyTexts.Personalise} onBack={onGoBack}>
      <View style={styles.backdrop}>
        <OnBoardingStructure isTinted close={onGoBack}>
          <View style={styles.content}>
            <Blocks page={page} />
            <CustomButton marginTop={heightPx(24)} onPress={onProceed}>
              {loyaltyTexts.Personalise}
            </CustomButton>
          </View>
        </OnBoardingStructure>
      </View>
    </SlidingWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
  content: { paddingBottom: heightPx(24), alignItems: 'center' },
});
