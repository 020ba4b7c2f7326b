import { StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';

/** Tells on a product that its cart holds it already. Products are put into a cart on their own page. */
export function CartMark({ count }: { count: number }) {
  const styles = markStyles(usePalette());
  if (count === 0) return null;
  return <Text style={styles.mark}>{appConstants.AddedToCart + count + appConstants.RightOpenBracket}</Text>;
}

const markStyles = themed((palette) =>
  StyleSheet.create({
    mark: {
      ...typeScale.pill,
      color: palette.PrimaryColor,
    },
  }),
);
