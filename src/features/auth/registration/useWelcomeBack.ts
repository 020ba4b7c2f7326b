import { useState } from 'react';
import { delay } from '../../../core/delay';
import { errorConstants } from '../../../core/errorConstants';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { completeSignIn, enterApp } from '../completeSignIn';
import { identifierKind } from '../identifiers';

export function useWelcomeBack({ route, navigation }: PageProps<'WelcomeBackPage'>) {
  const { busy, run } = useOneAtATime();
  const [email, setEmail] = useState(route.params?.parameter?.emailAddress ?? '');
  const [password, setPassword] = useState('');
  const [wrong, setWrong] = useState({ email: false, password: false });
  const [biometrics, setBiometrics] = useState(false);
  const [message, setMessage] = useState('');
  const [isOffering, setIsOffering] = useState(false);

  const submitDetails = async () => {
    const outcome = await completeSignIn('WelcomeBackPage', { username: email.trim(), password, biometrics });
    setMessage(outcome.message ?? '');
    if (!outcome.offersBiometrics) return;
    await delay(500); // the offer should not look like the answer to the press
    if (navigation.isFocused()) setIsOffering(true);
    else enterApp('WelcomeBackPage');
  };

  const validateFunction = () => {
    setMessage('');
    const isPasswordWrong = password === '';
    const isEmailWrong = !isPasswordWrong && identifierKind(email) !== 'email';
    setWrong({ email: isEmailWrong, password: isPasswordWrong });
    if (!isEmailWrong && !isPasswordWrong) run(submitDetails, () => setMessage(errorConstants.TryAgain));
  };

  return {
    email,
    setEmail,
    password,
    setPassword,
    wrong,
    biometrics,
    toggleBiometrics: () => setBiometrics(!biometrics),
    message,
    hideMessage: () => setMessage(''),
    isLoading: busy,
    validateFunction,
    isOffering,
    onCloseBiometricsModal: () => {
      setIsOffering(false);
      enterApp('WelcomeBackPage');
    },
  };
}
