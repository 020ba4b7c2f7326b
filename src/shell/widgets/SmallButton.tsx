import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

type SmallButtonProps = {
  children: string;
  onPress: () => void;
  /** "grey" says that it isn't for now; its press still arrives. */
  look?: 'filled' | 'outlined' | 'grey';
  height?: 24 | 28 | 32 | 40;
  picture?: PictureSource;
  /** Says more than the text, to whoever can't see what the button stands beside. */
  'aria-label'?: string;
};

/** A button inside a card or row, as wide as its text. Its touch area is a whole one. */
export function SmallButton({ children, onPress, look = 'filled', height = 32, picture, ...name }: SmallButtonProps) {
  const styles = buttonStyles(usePalette());
  const spare = Math.max(44 - heightPx(height), 0);
  return (
    <Touchable
      {...name}
      role="button"
      aria-disabled={look === 'grey'}
      onPress={onPress}
      style={[styles.area, { marginVertical: -spare / 2 }]}
    >
      <View style={[styles.button, styles[look], { height: heightPx(height), paddingHorizontal: widthPx(height / 2) }]}>
        {!!picture && <Picture source={picture} width={widthPx(16)} height={widthPx(16)} />}
        <Text numberOfLines={1} style={[height < 32 ? styles.smallText : styles.text, styles[`${look}Text`]]}>
          {children}
        </Text>
      </View>
    </Touchable>
  );
}

const buttonStyles = themed((palette) =>
  StyleSheet.create({
    area: { flexShrink: 0, minHeight: 44, minWidth: 44, justifyContent: 'center' },
    button: {
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: widthPx(4),
    },
    filled: { backgroundColor: palette.PrimaryColor },
    outlined: { borderWidth: 1, borderColor: palette.PrimaryColor, backgroundColor: palette.GrayWhite },
    grey: { backgroundColor: palette.Gray450 },
    text: typeScale.smallButton,
    smallText: typeScale.pill,
    filledText: { color: palette.GrayWhite },
    outlinedText: { color: palette.PrimaryColor },
    greyText: { color: palette.Gray800 },
  }),
);
