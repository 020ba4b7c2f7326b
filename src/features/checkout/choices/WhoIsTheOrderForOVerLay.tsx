import { useEffect, useEffectEvent } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { groupCellNumber, inCellGroups } from '../../../shell/forms/cellNumber';
import { emailPattern } from '../../../shell/forms/email';
import { useForm } from '../../../shell/forms/useForm';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { openSheet } from '../../../shell/widgets/openSheet';
import type { UserDetails } from '../../cart/checkoutParams';
import { checkoutTexts } from '../texts';

/** Asks who an order is for; undefined when the customer left it as it was. `isWrong` shows at once what is missing. */
export const askRecipient = (userDetails: UserDetails, isWrong = false) =>
  openSheet<UserDetails>((answer) => (
    <WhoIsTheOrderForOVerLay userDetails={userDetails} isWrong={isWrong} closeModal={answer} />
  ));

type OverlayProps = { userDetails: UserDetails; isWrong: boolean; closeModal: (userDetails?: UserDetails) => void };

const rule = (pattern: RegExp, word: string) => (text: string) =>
  pattern.test(text) || errorConstants.PleaseProvideYour + word;

function WhoIsTheOrderForOVerLay({ userDetails, isWrong, closeModal }: OverlayProps) {
  const form = useForm(
    {
      firstName: userDetails.firstName ?? '',
      surname: userDetails.surname ?? '',
      emailAddress: userDetails.emailAddress ?? '',
      contactNumber: inCellGroups(userDetails.contactNumber ?? ''),
    },
    {
      firstName: rule(appConstants.RegexSurName, checkoutTexts.ValidFirstName),
      surname: rule(appConstants.RegexSurName, checkoutTexts.ValidSurname),
      emailAddress: rule(emailPattern, checkoutTexts.ValidEmail),
      contactNumber: rule(appConstants.RegexCellReplace, checkoutTexts.ValidNumber),
    },
  );
  const start = useEffectEvent(() => isWrong && form.validate());
  useEffect(() => void start(), []);

  return (
    <FormSheet
      heading={appConstants.WhoIsTheOrderFor}
      button={checkoutTexts.Confirm}
      closeModal={() => closeModal()}
      onConfirm={() => form.validate() && closeModal(form.values)}
    >
      <InputFieldLabel
        {...form.field('firstName', appConstants.FirstName)}
        maxLength={30}
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <InputFieldLabel
        {...form.field('surname', appConstants.Surname)}
        maxLength={30}
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <InputFieldLabel
        {...form.field('emailAddress', appConstants.EmailAddress)}
        maxLength={50}
        keyboardType="email-address"
        autoComplete="email"
      />
      <InputFieldLabel
        {...form.field('contactNumber', appConstants.ContactNumber)}
        emitValue={(text) => form.change({ contactNumber: groupCellNumber(text) })}
        maxLength={12}
        keyboardType="phone-pad"
        autoComplete="tel"
      />
    </FormSheet>
  );
}
