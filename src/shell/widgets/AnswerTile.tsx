import { StyleSheet, View } from 'react-native';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { pressedBySpace } from './press';
import { Text } from './Text';
import { Touchable } from './Touchable';

type AnswerTileProps = {
  children: string;
  onPress: () => void;
  /** Makes it one of several to choose from; without it the tap leads on, and a chevron says so. */
  isChosen?: boolean;
  /** For an answer that leads on: the customer has given it before. */
  wasChosen?: boolean;
  /** In the white circle before the text. */
  letter?: string;
  picture?: PictureSource;
  /** At the right in place of the chevron. */
  endPicture?: PictureSource;
  /** "large" where there are only two answers, "small" below other things on the page. */
  size?: 'small' | 'large';
};

/** An answer to the question that a page asks. Answers stand 8 apart. */
export function AnswerTile({
  children,
  onPress,
  isChosen,
  wasChosen,
  letter,
  picture,
  endPicture,
  size,
}: AnswerTileProps) {
  const palette = usePalette();
  const styles = tileStyles(palette);
  const end = endPicture ?? (isChosen === undefined ? imageConstants.ChevronRightLarge : undefined);
  const isChoice = isChosen !== undefined;
  const isFilled = isChosen || wasChosen;
  return (
    <Touchable
      role={isChoice ? 'radio' : 'button'}
      aria-label={children}
      aria-checked={isChosen}
      onPress={onPress}
      {...(isChoice && pressedBySpace(onPress))}
      style={[styles.tile, size && styles[size], isFilled && styles.chosen]}
    >
      {(!!letter || !!picture) && (
        <View style={[styles.circle, size === 'large' && styles.largeCircle]}>
          {picture ? (
            <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
          ) : (
            <Text style={styles.letter}>{letter}</Text>
          )}
        </View>
      )}
      <Text style={[styles.text, size === 'small' && styles.smallText, isFilled && styles.chosenText]}>{children}</Text>
      {!!end && (
        <Picture
          source={end}
          width={widthPx(24)}
          height={widthPx(24)}
          color={isFilled ? palette.GrayWhite : undefined}
        />
      )}
    </Touchable>
  );
}

const tileStyles = themed((palette) =>
  StyleSheet.create({
    tile: {
      minHeight: touchHeight(heightPx(72)),
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(16),
      backgroundColor: palette.Gray300,
    },
    small: { minHeight: touchHeight(heightPx(56)) },
    large: { minHeight: heightPx(96) },
    chosen: { backgroundColor: palette.PrimaryColor },
    circle: {
      width: widthPx(40),
      height: widthPx(40),
      borderRadius: widthPx(20),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    largeCircle: { width: widthPx(56), height: widthPx(56), borderRadius: widthPx(28) },
    letter: { ...typeScale.answer, color: palette.PrimaryDarkColor },
    text: { ...typeScale.answer, flex: 1, minWidth: 0, color: palette.PrimaryDarkColor },
    smallText: typeScale.button,
    chosenText: { color: palette.GrayWhite },
  }),
);
