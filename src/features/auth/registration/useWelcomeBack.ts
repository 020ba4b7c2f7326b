import { useState } from 'react';
import { delay } from '../../../platform/delay';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { completeSignIn } from '../completeSignIn';
import { identifierKind } from '../identifiers';
import { useBiometricOffer } from '../useBiometricOffer';

export function useWelcomeBack({ route }: PageProps<'WelcomeBackPage'>) {
  const { start, feedback } = useAction();
  const { makeOffer, offer } = useBiometricOffer('WelcomeBackPage');
  const form = useForm(
    { email: route.params?.parameter?.emailAddress ?? '', password: '' },
    {
      // One thing at a time: without a password the address doesn't matter yet.
      email: (email, { password }) => password === '' || identifierKind(email) === 'email',
      password: (password) => password !== '',
    },
  );
  const [biometrics, setBiometrics] = useState(false);

  const submitDetails = async () => {
    const { email, password } = form.values;
    const outcome = await completeSignIn('WelcomeBackPage', { username: email.trim(), password, biometrics });
    if (outcome.offersBiometrics) {
      await delay(500); // the offer should not look like the answer to the press
      makeOffer();
    }
    return outcome.message;
  };

  const validateFunction = () => {
    if (form.validate()) start(submitDetails);
  };

  return {
    form,
    feedback,
    biometrics,
    toggleBiometrics: () => setBiometrics(!biometrics),
    validateFunction,
    offer,
  };
}
