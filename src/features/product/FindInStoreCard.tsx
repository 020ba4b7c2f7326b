import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { findInStore } from './findInStore';
import { type PdpData, soughtProduct } from './product';
import { SectionHeading } from './Section';

/** Leads to the stores that have the product. */
export function FindInStoreCard({ product }: { product: PdpData }) {
  const palette = usePalette();
  const styles = cardStyles(palette);
  return (
    <Touchable
      role="button"
      aria-label={`${appConstants.FindInStore}, ${appConstants.FindInStoreDesc}`}
      onPress={() => findInStore(soughtProduct(product))}
      style={styles.card}
    >
      <View style={styles.texts}>
        <SectionHeading>{appConstants.FindInStore}</SectionHeading>
        <Text style={styles.text}>{appConstants.FindInStoreDesc}</Text>
      </View>
      <Pill color={palette.PrimaryColor}>{appConstants.FindInStore}</Pill>
    </Touchable>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      marginTop: heightPx(8),
      paddingVertical: heightPx(20),
      paddingHorizontal: widthPx(16),
      borderRadius: widthPx(8),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(16),
      backgroundColor: palette.GrayWhite,
    },
    texts: { flex: 1, gap: heightPx(4) },
    text: { ...typeScale.body, color: palette.Gray800 },
  }),
);
