import { useEffect, useEffectEvent, useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { opensByBiometrics } from '../../../core/keptPassword';
import { TrackError } from '../../../core/trackError';
import { Utility } from '../../../core/Utility';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { isBiometricSupport } from './biometricSupport';
import { completeSignIn, enterApp } from '../completeSignIn';

export function usePassword({ route, navigation }: PageProps<'PasswordPage'>) {
  const { username } = route.params.parameter;
  const { busy, run } = useOneAtATime();
  const [password, setPassword] = useState('');
  const [hasError, setHasError] = useState(false);
  const [message, setMessage] = useState('');
  const [canRetry, setCanRetry] = useState(false);
  const [isProving, setIsProving] = useState(false);
  const [isOffering, setIsOffering] = useState(false);

  const signIn = async (secret: string) => {
    const outcome = await completeSignIn('PasswordPage', { username, password: secret });
    setMessage(outcome.message ?? '');
    if (!outcome.offersBiometrics) return;
    if (navigation.isFocused()) setIsOffering(true);
    else enterApp('PasswordPage'); // the customer went back meanwhile, and is signed in all the same
  };

  const submitDetails = () =>
    run(async () => {
      setMessage('');
      setHasError(password === '');
      if (password !== '') await signIn(password);
    });

  const signInWithBiometrics = async () => {
    setIsProving(true);
    const hasProved = await isBiometricSupport().finally(() => setIsProving(false));
    if (!navigation.isFocused()) return;
    if (!hasProved) {
      setCanRetry(true);
      setMessage(errorConstants.BiometricLoginFailedPleaseRetryOrUsePassword);
      return;
    }
    const kept = await Utility.getSecureValue<string>(dBConstants.UserPassword);
    if (kept) await signIn(kept);
    else setMessage(errorConstants.PleaseEnterYourPasswordToProceed);
  };

  const getBiometric = useEffectEvent(async () => {
    if (await opensByBiometrics(username)) await run(signInWithBiometrics);
  });

  useEffect(() => {
    getBiometric().catch(TrackError);
  }, []);

  return {
    password,
    setPassword,
    hasError,
    message,
    hideMessage: () => setMessage(''),
    canRetry,
    // The phone's own prompt stands over the page while the customer proves who they are.
    isLoading: busy && !isProving,
    submitDetails,
    isOffering,
    onCloseBiometricsModal: () => {
      setIsOffering(false);
      enterApp('PasswordPage');
    },
  };
}
