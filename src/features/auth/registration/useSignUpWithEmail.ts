import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { ownMessage } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { TrackError } from '../../../core/trackError';
import { logSignUp } from '../../../platform/analytics';
import { type GoogleUser, googleSignIn } from '../../../platform/googleSignIn';
import { uuid } from '../../../platform/hashing';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { renewDeviceToken } from '../deviceToken';
import { chooseGoogleAccount } from '../googleAccount';
import { identifierKind } from '../identifiers';
import { Decrypt, type FindProfileAnswer, PhoneNoFomat } from '../profileLookup';
import type { RegistrationParameter } from '../routes';

const nothingKnown: RegistrationParameter = {
  memberID: null,
  perkline: false,
  firstName: null,
  lastName: null,
  idNumber: null,
  dateOfBirth: null,
};

export function useSignUpWithEmail({ route, navigation }: PageProps<'SignUpWithEmailPage'>) {
  const { busy, run } = useOneAtATime();
  const [email, setEmail] = useState('');
  const [hasError, setHasError] = useState(false);
  const [message, setMessage] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);

  const findProfile = async (address: string) => {
    await renewDeviceToken();
    const answer = await postService.serviceCall<FindProfileAnswer>(
      apiConstants.FindProfile_Url,
      { id: address.toLowerCase(), token: uuid() },
      true,
    );
    setMessage(ownMessage(answer) ?? '');
    return answer;
  };

  const openWelcomeBackPage = (address: string, firstName?: string) =>
    navigation.navigate(pageConstants.WelcomeBackPage, {
      parameter: { emailAddress: address.toLowerCase(), firstName },
    });

  const openPersonalDetailsPage = (known: RegistrationParameter) =>
    navigation.navigate(pageConstants.PersonalDetailsPage, { parameter: { ...known, isPerklineRegistration: false } });

  const signUpWith = async (address: string) => {
    const answer = await findProfile(address);
    if (answer.fetch_status === 'Fail' || !navigation.isFocused()) return;
    if (answer.code === '01') {
      openWelcomeBackPage(address, answer.firstName);
    } else if (answer.code === '05') {
      const { memberID, perkline, firstName, lastName, idNumber, dateOfBirth } =
        route.params?.parameter ?? nothingKnown;
      const card = { memberID, perkline, firstName, lastName, idNumber, dateOfBirth };
      openPersonalDetailsPage({ ...card, emailAddress: address.toLowerCase() });
    } else {
      setMessage(answer.errors?.[0]?.message ?? errorConstants.PleaseCheckYourInternetConnectivity);
    }
  };

  const signUpWithGoogle = async ({ email: emailAddress, givenName, familyName }: GoogleUser) => {
    const answer = await findProfile(emailAddress);
    logSignUp('halwen app');
    if (answer.fetch_status === 'Fail' || !navigation.isFocused()) return;
    const person = { perkline: false, emailAddress, firstName: givenName, lastName: familyName };
    if (answer.code === '01') {
      openWelcomeBackPage(emailAddress, answer.firstName);
    } else if (answer.code === '02') {
      const { perkline: memberID, phone, saId: idNumber } = await Decrypt(answer.message);
      const cellNumber = await PhoneNoFomat(phone);
      openPersonalDetailsPage({ ...person, memberID, cellNumber, dateOfBirthString: answer.dob, idNumber });
    } else if (answer.code === '03') {
      navigation.navigate(pageConstants.SignUpWithEmailPage, { parameter: { emailAddress, perkline: false } });
    } else if (answer.code === '05') {
      openPersonalDetailsPage(person);
    } else {
      setMessage(answer.code === '04' ? errorConstants.MDMConnectivityError : errorConstants.TryAgain);
    }
  };

  const sayTryAgain = () => setMessage(errorConstants.TryAgain);

  const validateEmail = () => {
    setMessage('');
    const isEmail = identifierKind(email) === 'email';
    setHasError(!isEmail);
    if (isEmail) run(() => signUpWith(email.trim()), sayTryAgain);
  };

  const googleLogin = () =>
    run(async () => {
      setMessage('');
      const user = await chooseUser();
      if (!user) return;
      setHasError(false);
      await signUpWithGoogle(user);
    }, sayTryAgain);

  /** Nobody when the customer changes their mind. */
  const chooseUser = async () => {
    setIsChoosing(true);
    try {
      return await chooseGoogleAccount();
    } catch (error) {
      if (!(error instanceof Error && error.name === 'AbortError')) throw error;
      TrackError(error);
    } finally {
      setIsChoosing(false);
      // The account is only read here. Kept, it would be the next person's too.
      await googleSignIn.signOut().catch(TrackError);
    }
  };

  return {
    email,
    setEmail,
    hasError,
    message,
    hideMessage: () => setMessage(''),
    // The loader would take the focus away from the choice of an account.
    isLoading: busy && !isChoosing,
    validateEmail,
    googleLogin,
  };
}
