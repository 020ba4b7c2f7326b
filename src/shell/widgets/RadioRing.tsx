import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { widthPx } from '../sizing';

/** The sign of a choice. The row around it is the control, with the role "radio". */
export function RadioRing({ isChosen }: { isChosen: boolean }) {
  const styles = ringStyles(usePalette());
  return <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>;
}

const ringStyles = themed((palette) =>
  StyleSheet.create({
    ring: {
      width: widthPx(20),
      height: widthPx(20),
      borderRadius: widthPx(10),
      borderWidth: 1,
      borderColor: '#99ADC3',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    chosen: { borderWidth: 2, borderColor: palette.PrimaryColor },
    dot: {
      width: widthPx(10),
      height: widthPx(10),
      borderRadius: widthPx(5),
      backgroundColor: palette.PrimaryColor,
    },
  }),
);
