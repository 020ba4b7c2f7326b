import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { navigationRef } from '../../../core/navigationRef';
import { delay } from '../../../platform/delay';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { helpWithPin } from './OtpHelp';
import { pinMode } from './pinModes';

export function useOtp({ route, navigation }: PageProps<'OtpPage'>) {
  const { parameter } = route.params;
  const { start, say, feedback } = useAction();
  const [pin, setPin] = useState('');

  const submitOtp = (otp: string) =>
    start(async () => {
      const { refusal, notice, to } = await pinMode(parameter).confirm(parameter, otp);
      if (refusal) return refusal;
      if (notice) {
        say({ message: notice, isGood: true });
        await delay(500); // to be read
      }
      if (!to || !navigation.isFocused()) return undefined; // the customer has gone back meanwhile
      if (notice) navigation.goBack(); // the account's pages lie beneath, and nobody returns to a used PIN
      navigationRef.dispatch(CommonActions.navigate(to.name, to.params));
      return undefined;
    });

  const setText = (text: string) => {
    setPin(text);
    if (text.length === 6) submitOtp(text);
  };

  const help = async () => {
    if (!(await helpWithPin())) return;
    start(async () => {
      const refusal = await pinMode(parameter).resend(parameter);
      return refusal || { message: appConstants.OTPSend, isGood: true };
    });
  };

  return { pin, setText, feedback, help };
}
