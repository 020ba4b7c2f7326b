import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { pressedBySpace } from './press';
import { RadioRing } from './RadioRing';
import { Text } from './Text';
import { Touchable } from './Touchable';

type RadioRowProps = {
  name: string;
  isChosen: boolean;
  onPress: () => void;
  /** What stands at the right, such as the marks of payment cards. */
  children?: ReactNode;
};

/** One of several grey rows to choose from. Put them into a view with the role "radiogroup". */
export function RadioRow({ name, isChosen, onPress, children }: RadioRowProps) {
  const styles = rowStyles(usePalette());
  return (
    <Touchable
      role="radio"
      aria-label={name}
      aria-checked={isChosen}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <RadioRing isChosen={isChosen} />
      <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
      {children}
    </Touchable>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      minHeight: touchHeight(heightPx(60)),
      paddingVertical: heightPx(8),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
      backgroundColor: palette.Gray300,
    },
    chosen: { backgroundColor: palette.Line },
    name: { ...typeScale.lead, flex: 1, minWidth: 0, marginLeft: widthPx(4), color: palette.PrimaryDarkColor },
    chosenName: { fontFamily: 'Roboto-Medium' },
  }),
);
