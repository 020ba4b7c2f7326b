import { Pressable, StyleSheet } from 'react-native';
import { usePalette } from '../../shell/colorThemes';
import { fontPx } from '../../shell/sizing';
import { Text } from '../../shell/widgets/Text';

type TextLinkProps = {
  children: string;
  /** "button" for what stays on the page. */
  role?: 'link' | 'button';
  isUnderlined?: boolean;
  onPress: () => void;
};

/** A link in or below a form, with a whole touch area. */
export function TextLink({ children, role = 'link', isUnderlined = true, onPress }: TextLinkProps) {
  const { PrimaryColor } = usePalette();
  return (
    <Pressable role={role} onPress={onPress} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <Text style={[styles.text, isUnderlined && styles.underlined, { color: PrimaryColor }]}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { fontFamily: 'Roboto-Medium', fontSize: fontPx(14), lineHeight: fontPx(20) },
  underlined: { textDecorationLine: 'underline' },
});
