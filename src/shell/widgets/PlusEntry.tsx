import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

type PlusEntryProps = {
  children: string;
  onPress: () => void;
  /** Ends a list of rows with pictures of 40: the text begins where theirs do, and is blue. */
  isInList?: boolean;
  /** The same below cards with pictures of 24. */
  isBelowCards?: boolean;
};

/** Offers to add something. */
export function PlusEntry({ children, onPress, isInList, isBelowCards }: PlusEntryProps) {
  const styles = entryStyles(usePalette());
  return (
    <Touchable
      role="button"
      onPress={onPress}
      style={[styles.entry, (isInList || isBelowCards) && styles.last, isBelowCards && styles.belowCards]}
    >
      <View style={isInList && styles.pictureInList}>
        <Picture source={imageConstants.Plus} width={widthPx(24)} height={widthPx(24)} />
      </View>
      <Text style={[styles.text, (isInList || isBelowCards) && styles.textInList]}>{children}</Text>
    </Touchable>
  );
}

const entryStyles = themed((palette) =>
  StyleSheet.create({
    entry: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    last: { minHeight: touchHeight(heightPx(68)) },
    belowCards: { paddingHorizontal: widthPx(16) },
    pictureInList: { width: widthPx(40), alignItems: 'center' },
    text: { ...typeScale.button, flexShrink: 1, color: palette.PrimaryDarkColor },
    textInList: { color: palette.PrimaryColor },
  }),
);
