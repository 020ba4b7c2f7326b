import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { ownMessage } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { uuid } from '../../../platform/hashing';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { renewDeviceToken } from '../deviceToken';
import { identifierKind } from '../identifiers';
import { type FindProfileAnswer, pinSentCodes } from '../profileLookup';
import type { OtpPageParameter, RegistrationParameter } from '../routes';
import { confirmMdmCustomer } from '../signIn/signInSteps';

const refusals: Record<string, string> = {
  '04': errorConstants.MDMConnectivityError,
  '05': errorConstants.InvalidPerkline,
  '21': errorConstants.UserLockedCallCenter,
};

export function useEnterPerkline(navigation: PageProps<'EnterPerklinePage'>['navigation']) {
  const { busy, run } = useOneAtATime();
  const [perklineNumber, setPerklineNumber] = useState('');
  const [hasError, setHasError] = useState(false);
  const [message, setMessage] = useState('');

  const openOtpPage = (parameter: OtpPageParameter) =>
    navigation.navigate(pageConstants.AuthNavigator, { screen: pageConstants.OtpPage, params: { parameter } });

  const lookUp = async (memberID: string) => {
    const { accessToken } = await renewDeviceToken();
    const token = uuid();
    const answer = await postService.serviceCall<FindProfileAnswer>(
      apiConstants.FindProfile_Url,
      { id: memberID, deviceToken: token, event: 'Registration' },
      true,
    );
    if (!navigation.isFocused()) return;
    setMessage(ownMessage(answer) ?? '');
    if (answer.fetch_status === 'Fail') return;

    const { code = '', data, firstName, lastName, idNumber, dateOfBirth } = answer;
    const card: RegistrationParameter = { memberID, perkline: true };
    if (pinSentCodes.includes(code)) {
      if (!data) throw new TypeError('The answer does not say where the PIN went');
      const sentTo = { maskedEmail: data.id, mobileLastDigits: data.mobile };
      const registration = { perklineNumber: memberID, isPerklineRegistration: true, perkline: true };
      openOtpPage({ ...sentTo, ...registration, token, access_token: accessToken });
    } else if (code === '01') {
      navigation.navigate(pageConstants.WelcomeBackPage, { parameter: { ...card, emailAddress: '', firstName } });
    } else if (code === '02') {
      const step = await confirmMdmCustomer(answer, memberID);
      if ('message' in step) setMessage(step.message);
      else if (navigation.isFocused() && step.to.name === 'OtpPage') openOtpPage(step.to.params.parameter);
    } else if (code === '03') {
      navigation.navigate(pageConstants.SignUpWithEmailPage, { parameter: card });
    } else if (code === '13' || code === '20') {
      const known = { firstName, lastName, idNumber, dateOfBirth, isPerklineRegistration: false };
      navigation.navigate(pageConstants.SignUpWithEmailPage, { parameter: { ...card, ...known } });
    } else {
      setMessage(refusals[code] ?? ownMessage(answer) ?? errorConstants.TryAgain);
    }
  };

  const validatePerklineNum = () => {
    setMessage('');
    const isCard = identifierKind(perklineNumber) === 'card';
    setHasError(!isCard);
    if (isCard) {
      run(
        () => lookUp(perklineNumber.trim()),
        () => setMessage(errorConstants.TryAgain),
      );
    }
  };

  return {
    perklineNumber,
    setPerklineNumber,
    hasError,
    message,
    hideMessage: () => setMessage(''),
    isLoading: busy,
    validatePerklineNum,
  };
}
