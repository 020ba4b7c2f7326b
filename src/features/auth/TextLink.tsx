import { Pressable, StyleSheet } from 'react-native';
import { usePalette } from '../../shell/colorThemes';
import { fontPx } from '../../shell/sizing';
import { Text } from '../../shell/widgets/Text';

/** An underlined link in or below a form, with a whole touch area. */
export function TextLink({ children, onPress }: { children: string; onPress: () => void }) {
  const { PrimaryColor } = usePalette();
  return (
    <Pressable role="link" onPress={onPress} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <Text style={[styles.text, { color: PrimaryColor }]}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: {
    fontFamily: 'Roboto-Medium',
    fontSize: fontPx(14),
    lineHeight: fontPx(20),
    textDecorationLine: 'underline',
  },
});
