import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';
import { PaperPhoto } from '../../pharmacy/PaperPhoto';
import type { ScriptSubmittedParams } from '../routes';
import { prescriptionTexts } from '../texts';

const deliveryTimes = [
  appConstants.DeliveryInstructionTwo,
  appConstants.DeliveryInstructionThree,
  appConstants.DeliveryInstructionFour,
];

/** What was ordered, from where it comes, and what the customer should remember. */
export function MedicationOrderDetails({ order }: { order: ScriptSubmittedParams }) {
  const { multipleScript, scriptImage, name, deliveryPharmacy, deliveryPharmacyNumber } = order;
  const isDelivery = order.isDelivery === 'Delivery';
  const styles = detailStyles(usePalette());
  return (
    <>
      <Text role="heading" style={styles.heading}>
        {appConstants.OrderPrescription}
      </Text>
      <View style={styles.script}>
        {!!scriptImage && <PaperPhoto style={styles.photo}>{scriptImage}</PaperPhoto>}
        <View style={styles.texts}>
          {!!name && <Text style={styles.strong}>{name}</Text>}
          <Text style={styles.text}>
            {order.acceptGeneric ? appConstants.GenericSubstitutions : prescriptionTexts.NoGenerics}
          </Text>
        </View>
      </View>
      {multipleScript ? (
        <View style={styles.part}>
          <Text style={styles.strong}>{appConstants.OrderReference}</Text>
          {[order.orderID].flat().map((number) => (
            <Text key={number} style={styles.text}>
              {appConstants.RFM + number}
            </Text>
          ))}
        </View>
      ) : (
        <View style={styles.important}>
          <Text style={styles.strong}>{appConstants.Important}</Text>
          <Text style={styles.text}>
            {isDelivery ? appConstants.PleaseRememberToDelivery : appConstants.PleaseRememberToCollection}
          </Text>
        </View>
      )}
      {isDelivery && <Text style={[styles.text, styles.after]}>{appConstants.PleaseNoteDelivery}</Text>}
      <View style={styles.part}>
        <Text style={styles.text}>
          {`${isDelivery ? appConstants.DeliveryPharmacy : appConstants.CollectionPharmacy} `}
          <Text style={styles.marked}>{deliveryPharmacy}</Text>
        </Text>
        {!!deliveryPharmacyNumber && (
          <Text style={styles.text}>
            {`${appConstants.PharmacyTelephoneNumber} `}
            <Text style={styles.marked}>{deliveryPharmacyNumber}</Text>
          </Text>
        )}
      </View>
      {isDelivery && (
        <View style={styles.part}>
          <Text style={styles.strong}>{appConstants.MedicationDelivery}</Text>
          {deliveryTimes.map((rule) => (
            <Text key={rule} style={styles.text}>
              {rule.trim()}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}

const detailStyles = themed((palette) =>
  StyleSheet.create({
    heading: { ...typeScale.answer, fontFamily: typeScale.heading.fontFamily, color: palette.PrimaryDarkColor },
    script: { marginTop: heightPx(12), flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    photo: { width: widthPx(65), height: heightPx(80), borderRadius: 8 },
    texts: { flex: 1, minWidth: 0, gap: heightPx(4) },
    strong: { ...typeScale.button, color: palette.PrimaryDarkColor },
    marked: { fontFamily: 'Roboto-Medium', color: palette.PrimaryDarkColor },
    text: { ...typeScale.body, color: palette.Gray800 },
    important: {
      marginTop: heightPx(24),
      padding: widthPx(16),
      borderRadius: 8,
      gap: heightPx(4),
      backgroundColor: palette.PrimaryBG,
    },
    after: { marginTop: heightPx(16) },
    part: {
      marginTop: heightPx(16),
      paddingTop: heightPx(16),
      borderTopWidth: 1,
      borderTopColor: palette.Line,
      gap: heightPx(8),
    },
  }),
);
