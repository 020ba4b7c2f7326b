import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { ModalWindow } from './ModalWindow';
import { openSheet } from './openSheet';
import { Picture } from './Picture';
import { Text } from './Text';
import { useEntrance } from './useEntrance';

/** Explains something in a dark box at the top: a question with its answer, or a text alone. A tap anywhere closes it. */
export const showHelp = (text: string, question?: string) =>
  openSheet<void>((close) => <HelpBox text={text} question={question} closeModal={close} />);

function HelpBox({ text, question, closeModal }: { text: string; question?: string; closeModal: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalWindow label={question ?? appConstants.Help} onBack={closeModal}>
      <Animated.View style={[styles.window, { opacity: useEntrance() }]}>
        <Pressable role="button" aria-label={appConstants.Close} onPress={closeModal} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.box, { marginTop: top + heightPx(5) }]}>
          <View style={styles.head}>
            <Text style={[styles.text, styles.bold]}>{question ?? text}</Text>
            <Picture source={imageConstants.CloseWhite24} width={widthPx(24)} height={widthPx(24)} />
          </View>
          {question && <Text style={styles.text}>{text}</Text>}
        </Animated.View>
      </Animated.View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  box: {
    pointerEvents: 'none',
    marginHorizontal: widthPx(24),
    padding: widthPx(16),
    borderRadius: 8,
    gap: heightPx(8),
    backgroundColor: '#4E4E4E',
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: widthPx(16) },
  text: { flexShrink: 1, ...typeScale.body, color: '#FFFFFF' },
  bold: { fontFamily: 'Roboto-Bold' },
});
