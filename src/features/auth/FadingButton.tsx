import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { Text } from '../../shell/widgets/Text';

type FadingButtonProps = { children: string; width?: number; onPress: () => void };

/** The main button of the sign-in pages. Unlike the app's other buttons it fades while it is pressed. */
export function FadingButton({ children, width = widthPx(343), onPress }: FadingButtonProps) {
  const palette = usePalette();
  return (
    <Pressable
      role="button"
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
      style={({ pressed }) => [
        styles.button,
        { width, backgroundColor: palette.PrimaryColor },
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.label, { color: palette.GrayWhite }]}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { height: heightPx(52), borderRadius: heightPx(26), alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  label: { fontFamily: 'Roboto-Medium', fontSize: fontPx(16), lineHeight: fontPx(20) },
});
