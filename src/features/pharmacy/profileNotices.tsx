import type { ReactNode } from 'react';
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

type NoticeProps = { title: string; text: string; note: string; onClose: () => void; children?: ReactNode };

/** What the pharmacy has to say about a patient's profile. */
function ProfileNotice({ title, text, note, onClose, children }: NoticeProps) {
  const styles = noticeStyles(usePalette());
  return (
    <ConfirmCard
      picture={imageConstants.CheckCircleGreen}
      title={title}
      text={text}
      yes={appConstants.Close}
      onYes={onClose}
      onClose={onClose}
    >
      <Text style={styles.text}>{note}</Text>
      {children}
    </ConfirmCard>
  );
}

/** Tells a new patient that the pharmacy has their profile and will call. */
export const tellRegisteredForScripts = () =>
  openSheet<void>((close) => (
    <ProfileNotice
      title={appConstants.ThankYouForRegisteringForScriptManagement}
      text={appConstants.OneOfOUrPharmacyService}
      note={appConstants.WeWillNotify}
      onClose={close}
    />
  ));

/** Tells a patient that the pharmacy hasn't checked their profile yet. */
export const tellValidationPending = () =>
  openSheet<void>((close) => (
    <ProfileNotice
      title={appConstants.ValidationPending}
      text={appConstants.ThankYouForRegisteringForScriptManagement}
      note={appConstants.CallToValidate}
      onClose={close}
    >
      <CallToHurry />
    </ProfileNotice>
  ));

function CallToHurry() {
  const styles = noticeStyles(usePalette());
  return (
    <>
      <Text style={styles.hint}>{appConstants.CantWaitCallUsOn}</Text>
      <Touchable role="link" onPress={() => call(appConstants.CustomerCare)} style={styles.call}>
        <Text style={styles.number}>{appConstants.CustomerCare}</Text>
      </Touchable>
    </>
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
