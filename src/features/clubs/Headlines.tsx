import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { usePalette } from '../../shell/colorThemes';
import { fontPx } from '../../shell/sizing';
import { Text } from '../../shell/widgets/Text';

type HeadlinesProps = {
  /** A small line and a large one below it, with "|" between them. */
  title?: string;
  style?: StyleProp<TextStyle>;
};

/** The two lines that the shop's editors write into one title. */
export function Headlines({ title = '', style }: HeadlinesProps) {
  const { PrimaryDarkColor } = usePalette();
  const [small, large] = title.split('|');
  return (
    <>
      {!!small && (
        <Text role="heading" style={[styles.small, { color: PrimaryDarkColor }, style]}>
          {small}
        </Text>
      )}
      {!!large && (
        <Text role="heading" textBreakStrategy="balanced" style={[styles.large, { color: PrimaryDarkColor }, style]}>
          {large}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  small: { fontFamily: 'ITCAvantGardeStd-Md', fontSize: fontPx(20), lineHeight: fontPx(26) },
  large: { fontFamily: 'ITCAvantGardeStd-Demi', fontSize: fontPx(28), lineHeight: fontPx(34) },
});
