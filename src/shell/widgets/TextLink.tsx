import { StyleSheet } from 'react-native';
import { usePalette } from '../colorThemes';
import { typeScale } from '../typeScale';
import { Text } from './Text';
import { Touchable } from './Touchable';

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
    <Touchable role={role} onPress={onPress} style={styles.link}>
      <Text style={[styles.text, isUnderlined && styles.underlined, { color: PrimaryColor }]}>{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  text: { ...typeScale.link },
  underlined: { textDecorationLine: 'underline' },
});
