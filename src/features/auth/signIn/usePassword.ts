import { useEffect, useEffectEvent, useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { opensByBiometrics } from '../../../core/keptPassword';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { completeSignIn } from '../completeSignIn';
import { isBiometricSupport } from './biometricSupport';

export function usePassword({ route, navigation }: PageProps<'PasswordPage'>) {
  const { username } = route.params.parameter;
  const { start, submit, feedback } = useAction();
  const form = useForm({ password: '' }, { password: (password) => password !== '' || errorConstants.ValidPassword });
  const [isUntried, setIsUntried] = useState(true);
  const [canRetry, setCanRetry] = useState(false);
  const [isProving, setIsProving] = useState(false);

  const signIn = (password: string) => completeSignIn('PasswordPage', { username, password });

  const submitDetails = () => {
    setIsUntried(false);
    submit(form, () => signIn(form.values.password));
  };

  const signInWithBiometrics = async () => {
    setIsProving(true);
    const hasProved = await isBiometricSupport().finally(() => setIsProving(false));
    if (!navigation.isFocused()) return;
    if (!hasProved) {
      setCanRetry(true);
      return errorConstants.BiometricLoginFailedPleaseRetryOrUsePassword;
    }
    const kept = await Utility.getSecureValue<string>(dBConstants.UserPassword);
    return kept ? signIn(kept) : errorConstants.PleaseEnterYourPasswordToProceed;
  };

  const getBiometric = useEffectEvent(async () => {
    // Whoever has not pressed anything isn't told of a sensor that fails: the password is there.
    if (await opensByBiometrics(username)) start(() => signInWithBiometrics().catch((error) => void TrackError(error)));
  });

  useEffect(() => {
    getBiometric().catch(TrackError);
  }, []);

  return {
    form,
    // The phone's own prompt stands over the page while the customer proves who they are.
    feedback: { ...feedback, isLoading: feedback.isLoading && !isProving },
    isUntried,
    canRetry,
    submitDetails,
  };
}
