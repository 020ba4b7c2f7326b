/*
 * Lays out a sheet that slides up over a dimmed page. One animated value runs from 0 to 1 and
 * drives both the mask's opacity and the panel's shift, so the two stay in step. The sheet doesn't
 * hide itself: the mask, the close button and the back action just call onClose.
 */
import type { ReactNode } from 'react';
import { Animated, Dimensions, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { Mask } from '../../../shell/widgets/Mask';
import { ModalWindow } from '../../../shell/widgets/ModalWindow';
import { Picture } from '../../../shell/widgets/Picture';
import { Touchable } from '../../../shell/widgets/Touchable';
import { useEntrance } from '../../../shell/widgets/useEntrance';

type TallSheetProps = {
  /** What a screen reader calls it. */
  label: string;
  onClose: () => void;
  /** Stands at the left of the row with the close button. */
  sign?: ReactNode;
  /**
   * Stand below the row in a panel of limited height that doesn't scroll, so long content must
   * bring its own ScrollView.
   */
  children: ReactNode;
};

/** A panel that leaves only a strip of the screen behind it. `openSheet` opens it. */
export function TallSheet({ label, onClose, sign, children }: TallSheetProps) {
  const styles = sheetStyles(usePalette());
  const entrance = useEntrance();
  const { top } = useSafeAreaInsets();
  // Starts one window height down, wholly out of sight. With a window of 800, the shift is 800 at
  // 0, 400 at 0.5 and 0 at 1.
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [Dimensions.get('window').height, 0] });
  return (
    <ModalWindow label={label} onBack={onClose}>
      <Mask onPress={onClose} style={{ opacity: entrance }} />
      <Animated.View style={[styles.place, { transform: [{ translateY }] }]}>
        <KeyboardAvoidingView behavior="padding" style={[styles.place, { paddingTop: top }]}>
          <View style={styles.behind} />
          <SafeAreaView edges={['bottom']} style={styles.panel}>
            <View style={styles.row}>
              {sign}
              <Touchable role="button" aria-label={appConstants.Close} onPress={onClose} style={styles.close}>
                <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
              </Touchable>
            </View>
            {children}
          </SafeAreaView>
        </KeyboardAvoidingView>
      </Animated.View>
    </ModalWindow>
  );
}

/**
 * `place` covers the whole window, so box-none is needed for touches above the panel to reach the
 * mask. The panel may shrink below its height on a short screen or over the keyboard. The close
 * button's padding of 10 widens its touch area, and the margin of -10 puts the icon back in line
 * with the row's edge.
 */
const sheetStyles = themed((palette) => {
  const upperCorners = { borderTopLeftRadius: widthPx(16), borderTopRightRadius: widthPx(16) };
  return StyleSheet.create({
    place: { flex: 1, width: '100%', justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
    behind: { width: widthPx(343), height: heightPx(10), backgroundColor: palette.Gray80, ...upperCorners },
    panel: { width: '100%', height: heightPx(760), flexShrink: 1, backgroundColor: palette.GrayWhite, ...upperCorners },
    row: {
      height: Math.max(heightPx(56), 44),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
    },
    close: { marginLeft: 'auto', marginRight: -10, padding: 10 },
  });
});
