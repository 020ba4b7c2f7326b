import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** Offers help from the lower right corner of a page, above what scrolls there. */
export function HelpBubble({ children, onPress }: { children: string; onPress: () => void }) {
  const styles = bubbleStyles(usePalette());
  const { bottom } = useSafeAreaInsets();
  return (
    <Touchable role="button" onPress={onPress} style={[styles.bubble, { bottom: Math.max(bottom, heightPx(16)) }]}>
      <Picture source={imageConstants.ChatIcon} width={widthPx(24)} height={widthPx(24)} />
      <Text style={styles.text}>{children}</Text>
    </Touchable>
  );
}

const bubbleStyles = themed((palette) =>
  StyleSheet.create({
    bubble: {
      position: 'absolute',
      right: widthPx(16),
      minHeight: touchHeight(heightPx(52)),
      paddingHorizontal: widthPx(18),
      borderRadius: 26,
      borderBottomRightRadius: 4,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
      boxShadow: '0px 2px 10px rgba(0,50,104,0.08)',
      backgroundColor: palette.GrayWhite,
    },
    text: { ...typeScale.button, color: palette.PrimaryDarkColor },
  }),
);
