import { StyleSheet, View } from 'react-native';
import { recordsIn, textOf } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { Thumbnails } from '../../shell/widgets/Thumbnails';
import { pictureAddress } from '../content/contentLinks';
import type { SourcingEntry } from './checkoutCall';
import { deliveryTime } from './deliveryTime';
import { checkoutTexts } from './texts';

/** What comes, or can be collected, together. */
export function SourcingTile({ name, entry }: { name: string; entry: SourcingEntry }) {
  const styles = tileStyles(usePalette());
  const vendor = textOf(entry.vendorName);
  const time = deliveryTime(entry.minimumETA, entry.maximumETA);
  const pictures = recordsIn(entry.products).map(({ imageURL }) => pictureAddress({ url: imageURL }));
  return (
    <View style={styles.tile}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
        {!!time && <Pill>{time}</Pill>}
      </View>
      {!!vendor && (
        <Text style={styles.vendor}>
          {checkoutTexts.FulfilledBy}
          <Text style={styles.vendorName}>{vendor}</Text>
        </Text>
      )}
      {pictures.length > 0 && <Thumbnails pictures={pictures} />}
    </View>
  );
}

const tileStyles = themed((palette) =>
  StyleSheet.create({
    tile: { padding: widthPx(16), borderWidth: 1, borderColor: palette.Line, borderRadius: 8, gap: heightPx(12) },
    heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(8) },
    name: { ...typeScale.heading, flexShrink: 1, color: palette.PrimaryDarkColor },
    vendor: { marginTop: heightPx(-8), ...typeScale.body, color: palette.Gray700 },
    vendorName: { fontFamily: 'Roboto-Medium', color: palette.PrimaryDarkColor },
  }),
);
