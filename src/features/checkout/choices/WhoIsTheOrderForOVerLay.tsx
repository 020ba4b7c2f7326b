import { useEffect, useEffectEvent } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { inCellGroups } from '../../../shell/forms/cellNumber';
import { contactRules, personRules } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import { ContactFields } from '../../../shell/widgets/ContactFields';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PersonFields } from '../../../shell/widgets/PersonFields';
import type { UserDetails } from '../../cart/checkoutParams';
import { checkoutTexts } from '../texts';

/** Asks who an order is for; undefined when the customer left it as it was. `isWrong` shows at once what is missing. */
export const askRecipient = (userDetails: UserDetails, isWrong = false) =>
  openSheet<UserDetails>((answer) => (
    <WhoIsTheOrderForOVerLay userDetails={userDetails} isWrong={isWrong} closeModal={answer} />
  ));

type OverlayProps = { userDetails: UserDetails; isWrong: boolean; closeModal: (userDetails?: UserDetails) => void };

const complaint = (word: string) => errorConstants.PleaseProvideYour + word;
const recipientRules = {
  ...personRules({
    firstName: complaint(checkoutTexts.ValidFirstName),
    lastName: complaint(checkoutTexts.ValidSurname),
  }),
  ...contactRules({
    email: complaint(checkoutTexts.ValidEmail),
    contactNumber: complaint(checkoutTexts.ValidNumber),
  }),
};

function WhoIsTheOrderForOVerLay({ userDetails, isWrong, closeModal }: OverlayProps) {
  const form = useForm(
    {
      firstName: userDetails.firstName ?? '',
      lastName: userDetails.surname ?? '',
      email: userDetails.emailAddress ?? '',
      contactNumber: inCellGroups(userDetails.contactNumber ?? ''),
    },
    recipientRules,
  );
  const start = useEffectEvent(() => isWrong && form.validate());
  useEffect(() => void start(), []);

  const confirm = () => {
    const { firstName, lastName, email, contactNumber } = form.values;
    // Keyboards put a blank behind an address that they have suggested.
    if (form.validate()) closeModal({ firstName, surname: lastName, emailAddress: email.trim(), contactNumber });
  };

  return (
    <FormSheet
      heading={appConstants.WhoIsTheOrderFor}
      button={checkoutTexts.Confirm}
      closeModal={() => closeModal()}
      onConfirm={confirm}
    >
      <PersonFields form={form} />
      <ContactFields form={form} />
    </FormSheet>
  );
}
