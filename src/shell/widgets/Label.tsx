import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { Text } from './Text';

type LabelProps = { text: string; type?: 'primary' | 'text'; style?: StyleProp<TextStyle> };

/** A text in one of two standard looks: "primary" for a heading, "text" for what stands under it. */
export function Label({ text, type = 'primary', style }: LabelProps) {
  const looks = labelStyles(usePalette());
  return <Text style={[style, looks[type]]}>{text}</Text>;
}

const labelStyles = themed((palette) =>
  StyleSheet.create({
    primary: {
      marginVertical: heightPx(16),
      paddingHorizontal: widthPx(16),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(18),
      lineHeight: heightPx(20),
      color: palette.PrimaryDarkColor,
    },
    text: {
      width: widthPx(225),
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(14),
      lineHeight: 25,
      color: palette.Gray600,
    },
  }),
);
