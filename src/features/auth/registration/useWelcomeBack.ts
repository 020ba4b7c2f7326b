import { useState } from 'react';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { completeSignIn } from '../completeSignIn';
import { identifierKind } from '../identifiers';

export function useWelcomeBack({ route }: PageProps<'WelcomeBackPage'>) {
  const { submit, feedback } = useAction();
  const form = useForm(
    { email: route.params?.parameter?.emailAddress ?? '', password: '' },
    {
      // One thing at a time: without a password the address doesn't matter yet.
      email: (email, { password }) => password === '' || identifierKind(email) === 'email',
      password: (password) => password !== '',
    },
  );
  const [biometrics, setBiometrics] = useState(false);

  const validateFunction = () => {
    const { email, password } = form.values;
    submit(form, () => completeSignIn('WelcomeBackPage', { username: email.trim(), password, biometrics }));
  };

  return {
    form,
    feedback,
    biometrics,
    toggleBiometrics: () => setBiometrics(!biometrics),
    validateFunction,
  };
}
