import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { delay } from '../../../core/delay';
import { errorConstants } from '../../../core/errorConstants';
import { navigationRef } from '../../../shell/navigationRef';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { pinMode } from './pinModes';

export function useOtp({ route, navigation }: PageProps<'OtpPage'>) {
  const { parameter } = route.params;
  const { busy, run } = useOneAtATime();
  const [pin, setPin] = useState('');
  const [toast, setToast] = useState({ message: '', isFailure: false });

  const say = (message: string, isFailure = false) => setToast({ message, isFailure });
  const sayTryAgain = () => say(errorConstants.TryAgain, true);

  const submitOtp = (otp: string) =>
    run(async () => {
      say('');
      const { refusal, notice, to } = await pinMode(parameter).confirm(parameter, otp);
      if (refusal) say(refusal, true);
      if (notice) {
        say(notice);
        await delay(500); // to be read
      }
      if (!to || !navigation.isFocused()) return; // the customer has gone back meanwhile
      if (notice) navigation.goBack(); // the account's pages lie beneath, and nobody returns to a used PIN
      navigationRef.dispatch(CommonActions.navigate(to.name, to.params));
    }, sayTryAgain);

  const setText = (text: string) => {
    setPin(text);
    if (text.length === 6) submitOtp(text);
  };

  const resendOtp = () =>
    run(async () => {
      say('');
      const refusal = await pinMode(parameter).resend(parameter);
      say(refusal || appConstants.OTPSend, refusal !== '');
    }, sayTryAgain);

  return { pin, setText, toast, hideToast: () => say(''), isLoading: busy, resendOtp };
}
