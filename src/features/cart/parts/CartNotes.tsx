import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useSpoken } from '../../../shell/widgets/LiveRegion';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';

/** Under a line of the cart: the promotion that was applied to it. */
export function MissedReceivePromotion({ applied }: { applied?: string }) {
  const styles = noteStyles(usePalette());
  if (!applied) return null;
  return (
    <View style={styles.promotion}>
      <Text style={styles.promotionText}>{applied}</Text>
    </View>
  );
}

/** Under a line of the cart: there was less in stock than asked for. */
export function ReducedNote() {
  const styles = noteStyles(usePalette());
  return (
    <View style={styles.note}>
      <Picture source={imageConstants.ErrorRedShop} width={widthPx(16)} height={widthPx(16)} />
      <Text style={[styles.text, styles.red]}>{appConstants.ProductCart}</Text>
    </View>
  );
}

/** Above the lines of the cart: a product that is no longer among them. */
export function SoldOutNote({ name = '' }: { name?: string }) {
  useSpoken(name + appConstants.IsOutOfStock);
  const styles = noteStyles(usePalette());
  return (
    <View role="alert" style={[styles.note, styles.soldOut]}>
      <Picture source={imageConstants.ErrorBlue} width={widthPx(20)} height={widthPx(20)} />
      <Text style={[styles.text, styles.blue]}>
        <Text style={styles.underlined}>{name}</Text>
        {appConstants.IsOutOfStock}
      </Text>
    </View>
  );
}

const noteStyles = themed((palette) =>
  StyleSheet.create({
    promotion: {
      marginTop: heightPx(12),
      paddingVertical: heightPx(8),
      paddingHorizontal: widthPx(12),
      borderRadius: 8,
      backgroundColor: '#F3F9EB',
    },
    promotionText: { ...typeScale.body, color: '#3A5A13' },
    note: { marginTop: heightPx(12), flexDirection: 'row', alignItems: 'flex-start', gap: widthPx(8) },
    text: { flex: 1, ...typeScale.small },
    red: { color: palette.Red900 },
    soldOut: { marginTop: 0, padding: widthPx(16), backgroundColor: palette.GrayWhite },
    blue: { ...typeScale.body, color: palette.PrimaryColor },
    underlined: { textDecorationLine: 'underline' },
  }),
);
