import { Animated, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { ModalWindow } from '../../../shell/widgets/ModalWindow';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { useEntrance } from '../../../shell/widgets/useEntrance';

/** Says what a cart's page is for. A tap anywhere closes it. */
export const showHelp = (text: string) =>
  openSheet((close) => <HelpIconOverlay data={text} closeModal={() => close()} />);

function HelpIconOverlay({ data, closeModal }: { data: string; closeModal: () => void }) {
  const styles = helpStyles(usePalette());
  const { top } = useSafeAreaInsets();
  return (
    <ModalWindow label={appConstants.Help} onBack={closeModal}>
      <Animated.View style={[styles.window, { opacity: useEntrance() }]}>
        <Pressable role="button" aria-label={appConstants.Close} onPress={closeModal} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.box, { marginTop: top + heightPx(5) }]}>
          <Text style={styles.text}>{data}</Text>
          <Picture source={imageConstants.CloseWhite24} width={widthPx(24)} height={widthPx(24)} />
        </Animated.View>
      </Animated.View>
    </ModalWindow>
  );
}

const helpStyles = themed((palette) =>
  StyleSheet.create({
    window: { flex: 1 },
    box: {
      pointerEvents: 'none',
      marginHorizontal: widthPx(24),
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'flex-start',
      justifyContent: 'space-between',
      gap: widthPx(16),
      backgroundColor: palette.Gray800,
    },
    text: { flexShrink: 1, ...typeScale.body, fontFamily: 'Roboto-Bold', color: '#FFFFFF' },
  }),
);
