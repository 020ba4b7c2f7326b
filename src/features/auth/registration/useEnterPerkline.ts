import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { ownMessage } from '../../../core/serviceAnswer';
import { uuid } from '../../../platform/hashing';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { identifierKind } from '../identifiers';
import { confirmMdmCustomer } from '../mdmCustomer';
import { openOtpPage } from '../openOtpPage';
import { findProfile, pinSentCodes } from '../profileLookup';
import type { RegistrationParameter } from '../routes';

const refusals: Record<string, string> = {
  '04': errorConstants.MDMConnectivityError,
  '05': errorConstants.InvalidPerkline,
  '21': errorConstants.UserLockedCallCenter,
};

export function useEnterPerkline(navigation: PageProps<'EnterPerklinePage'>['navigation']) {
  const { submit, feedback } = useAction();
  const form = useForm(
    { card: '' },
    {
      card: (card) => identifierKind(card) === 'card' || errorConstants.PleaseProvideYour + appConstants.PerklineNumber,
    },
  );

  const lookUp = async (memberID: string) => {
    const token = uuid();
    const { answer, accessToken } = await findProfile({ id: memberID, deviceToken: token, event: 'Registration' });
    const message = ownMessage(answer);
    if (answer.fetch_status === 'Fail' || !navigation.isFocused()) return message;

    const { code = '', data, firstName, lastName, idNumber, dateOfBirth } = answer;
    const card: RegistrationParameter = { memberID, perkline: true };
    if (pinSentCodes.includes(code)) {
      if (!data) throw new TypeError('The answer does not say where the PIN went');
      const sentTo = { maskedEmail: data.id, mobileLastDigits: data.mobile };
      const registration = { perklineNumber: memberID, isPerklineRegistration: true, perkline: true };
      openOtpPage(navigation, { ...sentTo, ...registration, token, access_token: accessToken });
    } else if (code === '01') {
      navigation.navigate(pageConstants.WelcomeBackPage, { parameter: { ...card, emailAddress: '', firstName } });
    } else if (code === '02') {
      const step = await confirmMdmCustomer(answer, memberID);
      if ('message' in step) return step.message;
      openOtpPage(navigation, step.parameter);
    } else if (code === '03') {
      navigation.navigate(pageConstants.SignUpWithEmailPage, { parameter: card });
    } else if (code === '13' || code === '20') {
      const known = { firstName, lastName, idNumber, dateOfBirth, isPerklineRegistration: false };
      navigation.navigate(pageConstants.SignUpWithEmailPage, { parameter: { ...card, ...known } });
    } else {
      return refusals[code] ?? message ?? errorConstants.TryAgain;
    }
    return message;
  };

  const validatePerklineNum = () => submit(form, () => lookUp(form.values.card.trim()));

  return { form, feedback, validatePerklineNum };
}
