import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { usePalette } from '../../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';

type FadingButtonProps = {
  children: string;
  width?: number;
  height?: number;
  /** White with a blue line: the second choice of two. */
  isOutlined?: boolean;
  onPress: () => void;
};

/** The main button of the sign-in pages. Unlike the app's other buttons it fades while it is pressed. */
export function FadingButton({
  children,
  width = widthPx(343),
  height: given = heightPx(52),
  isOutlined,
  onPress,
}: FadingButtonProps) {
  const { GrayWhite, PrimaryColor } = usePalette();
  const height = touchHeight(given);
  const [ground, ink] = isOutlined ? [GrayWhite, PrimaryColor] : [PrimaryColor, GrayWhite];
  return (
    <Pressable
      role="button"
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
      style={({ pressed }) => [
        styles.button,
        { width, height, borderRadius: height / 2, backgroundColor: ground },
        isOutlined && { borderWidth: 1, borderColor: PrimaryColor },
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.label, { color: ink }]}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  label: { ...typeScale.button },
});
