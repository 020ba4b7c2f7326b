import { StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { ConfirmCard } from '../../shell/widgets/ConfirmCard';
import { openSheet } from '../../shell/widgets/openSheet';
import { Text } from '../../shell/widgets/Text';

/** Tells a new patient that the pharmacy has their profile and will call. */
export const tellRegisteredForScripts = () =>
  openSheet<never>((close) => <RegisterScriptModal closeModal={() => close()} />);

function RegisterScriptModal({ closeModal }: { closeModal: () => void }) {
  const styles = noticeStyles(usePalette());
  return (
    <ConfirmCard
      picture={imageConstants.CheckCircleGreen}
      title={appConstants.ThankYouForRegisteringForScriptManagement}
      text={appConstants.OneOfOUrPharmacyService}
      yes={appConstants.Close}
      onYes={closeModal}
      onClose={closeModal}
    >
      <Text style={styles.text}>{appConstants.WeWillNotify}</Text>
    </ConfirmCard>
  );
}

const noticeStyles = themed((palette) =>
  StyleSheet.create({
    text: { marginTop: heightPx(12), ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
  }),
);
