import type { ReactNode } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { usePalette } from '../colorThemes';
import { fontPx, heightPx, touchHeight, widthPx } from '../sizing';
import { useKeptClear } from './keptClear';
import { Picture } from './Picture';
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
  /** "pharmacyWhite" draws outline and label in blue; it goes with the `color` `GrayWhite`. */
  type?: string;
};

/** The app's push button. It has no disabled state: a grey `color` says so, and its press still arrives. */
export function CustomButton({
  children,
  onPress,
  width = widthPx(343),
  height = heightPx(52),
  color,
  borderRadius = 100,
  marginTop,
  marginBottom,
  styles,
  textStyles,
  picture,
  type,
}: CustomButtonProps) {
  const palette = usePalette();
  const isWhite = type === 'pharmacyWhite';

  return (
    <Pressable
      ref={useKeptClear()}
      role="button"
      onPress={() => {
        onPress?.();
        Keyboard.dismiss();
      }}
      style={[
        look.button,
        { width, borderRadius, marginTop, marginBottom, backgroundColor: color ?? palette.PrimaryColor },
        { height: typeof height === 'number' ? touchHeight(height) : height },
        isWhite && { borderWidth: 1, borderColor: palette.PrimaryColor },
        styles,
      ]}
    >
      {!!picture && <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />}
      <Text style={[look.label, { color: isWhite ? palette.PrimaryColor : palette.GrayWhite }, textStyles]}>
        {children}
      </Text>
    </Pressable>
  );
}

const look = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: widthPx(8) },
  label: { fontFamily: 'Roboto-Medium', fontSize: fontPx(16), textAlign: 'center' },
});
