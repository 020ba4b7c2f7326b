import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { useStaying } from '../../../shell/useStaying';
import { completeSignIn, enterApp } from '../completeSignIn';
import { type Account, type Creation, createAccount } from './createAccount';
import { identifierKind } from '../identifiers';
import { passwordError } from '../passwordRules';

type Field = 'email' | 'password' | 'confirmation';

export function useSetPassword({ route }: PageProps<'SetPasswordPage'>) {
  const details = route.params?.parameter;
  const asksEmail = details !== undefined && details.isPerklineRegistration !== false;
  const { busy, run } = useOneAtATime();
  const [texts, setTexts] = useState({ email: details?.emailAddress ?? '', password: '', confirmation: '' });
  const [wrong, setWrong] = useState<Field[]>([]);
  const [hasAccepted, setHasAccepted] = useState(false);
  const [biometrics, setBiometrics] = useState(false);
  const [isOffering, setIsOffering] = useState(false);
  const [message, setMessage] = useState('');
  // What was asked for and not refused: the account exists, or may exist, and must not be created a second time.
  const [requested, setRequested] = useState<Account & Pick<Creation, 'isCreated'>>();

  useStaying(busy); // an account whose answer nobody waits for would be created unseen

  const signIn = async ({ username, password }: Account) => {
    const outcome = await completeSignIn('SetPasswordPage', { username, password, biometrics });
    setIsOffering(outcome.offersBiometrics === true);
    return outcome.message ?? '';
  };

  const register = async (account: Account) => {
    if (requested) {
      const refusal = await signIn(requested);
      if (!refusal) return;
      if (requested.isCreated) return setMessage(refusal);
    }
    const creation = await createAccount(details, account);
    const { isCreated } = creation;
    setRequested(isCreated === false ? undefined : { ...account, isCreated });
    setMessage(isCreated ? await signIn(account) : creation.message);
  };

  const validateDetails = () => {
    setMessage('');
    const { email, password, confirmation } = texts;
    const isEmailWrong = asksEmail && !(identifierKind(email) === 'email' && email === email.trim());
    const isPasswordWrong = passwordError(password) !== '';
    const differs = !isPasswordWrong && confirmation !== password;
    const marks = { email: isEmailWrong, password: isPasswordWrong, confirmation: differs };
    setWrong((Object.keys(marks) as Field[]).filter((field) => marks[field]));
    if (isPasswordWrong || differs) return;
    if (!hasAccepted) return setMessage(errorConstants.PleaseAcceptThe + appConstants.TermsAndCondition);
    if (isEmailWrong) return;
    run(
      () => register({ username: email, password }),
      () => setMessage(errorConstants.TryAgain),
    );
  };

  return {
    texts,
    change: (changes: Partial<typeof texts>) => setTexts((before) => ({ ...before, ...changes })),
    asksEmail,
    /** The account stands, or may stand, with what the fields hold. */
    isSettled: requested !== undefined,
    isWrong: (field: Field) => wrong.includes(field),
    unmark: (field: Field) => setWrong((before) => before.filter((other) => other !== field)),
    hasAccepted,
    toggleAccepted: () => setHasAccepted(!hasAccepted),
    biometrics,
    // Stored with the password: until then the kept one is the last customer's, and so would be the consent.
    onBiometricsSwitch: () => setBiometrics(!biometrics),
    message,
    hideMessage: () => setMessage(''),
    isLoading: busy,
    validateDetails,
    isOffering,
    onCloseBiometricsModal: () => {
      setIsOffering(false);
      enterApp('SetPasswordPage');
    },
  };
}
