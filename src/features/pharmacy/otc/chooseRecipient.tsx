import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import type { PatientMember, PatientProfile } from '../../../core/patientRecords';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { inCellGroups } from '../../../shell/forms/cellNumber';
import type { Contact, Person } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import { ContactFields } from '../../../shell/widgets/ContactFields';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PersonFields } from '../../../shell/widgets/PersonFields';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { enterDependant } from '../forms/enterDependant';
import { RecipientForm } from './RecipientForm';
import { recipientRules } from './recipientRules';
import { useRecipient } from './useRecipient';
import { WindowHeader } from './WindowHeader';

/** Who an order is for: a child, or the customer under the names and the number that were typed for this order. */
export type Recipient =
  { dependant: PatientMember } | { dependant?: undefined; self?: Person & Pick<Contact, 'contactNumber'> };

/** Lets a patient say who an order is for; undefined when they left it as it was. */
export const chooseRecipient = (profile: PatientProfile, current: Recipient) =>
  openSheet<Recipient>((answer) => <RecipientWindow profile={profile} current={current} closeModal={answer} />);

type RecipientWindowProps = {
  profile: PatientProfile;
  current: Recipient;
  closeModal: (recipient?: Recipient) => void;
};

function RecipientWindow({ profile, current, closeModal }: RecipientWindowProps) {
  const styles = windowStyles(usePalette());
  const known = (!current.dependant && current.self) || profile.patient?.patientDetails;
  const form = useForm(
    {
      firstName: known?.firstName ?? '',
      lastName: known?.lastName ?? '',
      email: '',
      contactNumber: inCellGroups(known?.contactNumber ?? ''),
    },
    recipientRules,
  );

  const recipient = useRecipient({
    dependants: profile.dependants,
    chosen: current.dependant,
    takeSelf: async () => {
      const { email: _checked, ...self } = form.values;
      if (form.validate()) closeModal({ self });
      return undefined;
    },
    takeDependant: (dependant) => closeModal({ dependant }),
  });

  const readEmail = useEffectEvent(async () => {
    if (!(await getCustomerDetails())) return; // right after a sign-in there may be nothing yet
    form.fill({ email: (await Utility.getSecureValue<string>(dBConstants.UserEmail)) ?? '' });
  });
  const readDependants = useEffectEvent(recipient.readDependants);
  useEffect(() => {
    readEmail().catch(TrackError);
    readDependants().catch(TrackError);
  }, []);

  const add = async () => {
    const dependants = await enterDependant();
    if (dependants) recipient.setDependants(dependants);
  };

  return (
    <SlidingWindow label={appConstants.WhoIsTheMedicationFor} onBack={() => closeModal()}>
      <View style={styles.page}>
        <RecipientForm
          header={<WindowHeader onBack={() => closeModal()} />}
          recipient={recipient}
          onSwitch={(isForOther) => {
            form.reset();
            recipient.setIsForOther(isForOther);
          }}
          onAdd={add}
        >
          <PersonFields form={form} required />
          <ContactFields form={form} required />
        </RecipientForm>
      </View>
    </SlidingWindow>
  );
}

const windowStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.GrayWhite } }));
