import { StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { ConfirmCard } from '../../shell/widgets/ConfirmCard';
import { openSheet } from '../../shell/widgets/openSheet';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { call } from '../location/storeFacts';

/** Tells a patient that the pharmacy hasn't checked their profile yet. */
export const tellValidationPending = () =>
  openSheet<never>((close) => <PharmacyValidationModal closeModal={() => close()} />);

function PharmacyValidationModal({ closeModal }: { closeModal: () => void }) {
  const styles = noticeStyles(usePalette());
  return (
    <ConfirmCard
      picture={imageConstants.CheckCircleGreen}
      title={appConstants.ValidationPending}
      text={appConstants.ThankYouForRegisteringForScriptManagement}
      yes={appConstants.Close}
      onYes={closeModal}
      onClose={closeModal}
    >
      <Text style={styles.text}>{appConstants.CallToValidate}</Text>
      <Text style={styles.hint}>{appConstants.CantWaitCallUsOn}</Text>
      <Touchable role="link" onPress={() => call(appConstants.CustomerCare)} style={styles.call}>
        <Text style={styles.number}>{appConstants.CustomerCare}</Text>
      </Touchable>
    </ConfirmCard>
  );
}

const noticeStyles = themed((palette) =>
  StyleSheet.create({
    text: { marginTop: heightPx(12), ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
    hint: { marginTop: heightPx(24), ...typeScale.body, color: palette.Gray800 },
    call: { minHeight: 44, justifyContent: 'center' },
    number: { ...typeScale.answer, textDecorationLine: 'underline', color: palette.PrimaryDarkColor },
  }),
);
