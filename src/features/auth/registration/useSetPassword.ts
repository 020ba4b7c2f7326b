import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { useStaying } from '../../../shell/useStaying';
import { completeSignIn } from '../completeSignIn';
import { identifierKind } from '../identifiers';
import { passwordError } from '../passwordRules';
import { type Account, type Creation, createAccount } from './createAccount';

export function useSetPassword({ route }: PageProps<'SetPasswordPage'>) {
  const details = route.params?.parameter;
  const asksEmail = details !== undefined && details.isPerklineRegistration !== false;
  const { start, say, feedback } = useAction();
  const form = useForm(
    { email: details?.emailAddress ?? '', password: '', confirmation: '' },
    {
      email: (email) => !asksEmail || (identifierKind(email) === 'email' && email === email.trim()),
      password: (password) => passwordError(password) || true,
      // A password that must change anyway needs no second look.
      confirmation: (confirmation, { password }) =>
        confirmation === password || !!passwordError(password) || errorConstants.NewAndConfirmPassword,
    },
  );
  const [hasAccepted, setHasAccepted] = useState(false);
  const [biometrics, setBiometrics] = useState(false);
  // What was asked for and not refused: the account exists, or may exist, and must not be created a second time.
  const [requested, setRequested] = useState<Account & Pick<Creation, 'isCreated'>>();

  useStaying(feedback.isLoading); // an account whose answer nobody waits for would be created unseen

  const signIn = ({ username, password }: Account) =>
    completeSignIn('SetPasswordPage', { username, password, biometrics });

  const register = async (account: Account) => {
    if (requested) {
      const refusal = await signIn(requested);
      if (!refusal || requested.isCreated) return refusal;
    }
    const creation = await createAccount(details, account);
    const { isCreated } = creation;
    setRequested(isCreated === false ? undefined : { ...account, isCreated });
    return isCreated ? signIn(account) : creation.message;
  };

  const validateDetails = () => {
    say(); // what it said of the last try is over
    const isRight = form.validate();
    const { email, password, confirmation } = form.values;
    if (passwordError(password) || confirmation !== password) return;
    if (!hasAccepted) return say(errorConstants.PleaseAcceptThe + appConstants.TermsAndCondition);
    if (isRight) start(() => register({ username: email, password }));
  };

  return {
    form,
    feedback,
    asksEmail,
    /** The account stands, or may stand, with what the fields hold. */
    isSettled: requested !== undefined,
    hasAccepted,
    toggleAccepted: () => setHasAccepted(!hasAccepted),
    biometrics,
    // Stored with the password: until then the kept one is the last customer's, and so would be the consent.
    onBiometricsSwitch: () => setBiometrics(!biometrics),
    validateDetails,
  };
}
