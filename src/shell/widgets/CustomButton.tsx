import type { ReactNode } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { usePalette } from '../colorThemes';
import { fontPx, heightPx, touchHeight, widthPx } from '../sizing';
import { useKeptClear } from './keptClear';
import { Picture } from './Picture';
import { pressedBySpace, useToldDisabled } from './press';
import { Text } from './Text';

export type CustomButtonProps = {
  children?: ReactNode;
  onPress?: () => void;
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  color?: string;
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  styles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** Stands before the label. */
  picture?: PictureSource;
  /** "pharmacyWhite": white, with outline and label in blue. */
  type?: 'pharmacyWhite';
  /** For now it leads nowhere. Its press still arrives, so that the page can say what is missing. */
  isGrey?: boolean;
  /** Says more than the text, to whoever can't see what the button stands beside. */
  'aria-label'?: string;
  /** Given, it keeps what was chosen, as a tick box does. */
  'aria-checked'?: boolean;
};

/** The app's push button: as wide as a page's content unless said, and never wider than what it stands in. */
export function CustomButton({
  children,
  onPress,
  width = widthPx(375) - 2 * widthPx(16),
  height = heightPx(52),
  color,
  borderRadius = 100,
  marginTop,
  marginBottom,
  styles,
  textStyles,
  picture,
  type,
  isGrey = false,
  ...spoken
}: CustomButtonProps) {
  const palette = usePalette();
  const isWhite = type === 'pharmacyWhite' && !isGrey;
  const ground = color ?? (isWhite ? palette.GrayWhite : palette.PrimaryColor);
  const ink = isWhite ? palette.PrimaryColor : palette.GrayWhite;
  const isTickBox = spoken['aria-checked'] !== undefined;
  const control = useKeptClear();
  useToldDisabled(control, isGrey);
  const press = () => {
    onPress?.();
    Keyboard.dismiss();
  };

  return (
    <Pressable
      {...spoken}
      ref={control}
      role={isTickBox ? 'checkbox' : 'button'}
      aria-disabled={isGrey}
      onPress={press}
      {...(isTickBox && pressedBySpace(press))}
      style={[
        look.button,
        { width, borderRadius, marginTop, marginBottom, backgroundColor: isGrey ? palette.Gray450 : ground },
        { height: typeof height === 'number' ? touchHeight(height) : height },
        isWhite && { borderWidth: 1, borderColor: palette.PrimaryColor },
        styles,
      ]}
    >
      {!!picture && <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />}
      <Text style={[look.label, { color: ink }, textStyles, isGrey && { color: palette.Gray800 }]}>{children}</Text>
    </Pressable>
  );
}

const look = StyleSheet.create({
  button: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPx(8),
  },
  label: { fontFamily: 'Roboto-Medium', fontSize: fontPx(16), textAlign: 'center' },
});
