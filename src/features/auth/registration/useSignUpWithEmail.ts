import { useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { ownMessage } from '../../../core/serviceAnswer';
import { logSignUp } from '../../../platform/analytics';
import { type GoogleUser, googleSignIn } from '../../../platform/googleSignIn';
import { uuid } from '../../../platform/hashing';
import { TrackError } from '../../../platform/trackError';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { chooseGoogleAccount } from '../googleAccount';
import { identifierKind } from '../identifiers';
import { confirmMdmCustomer } from '../mdmCustomer';
import { openOtpPage } from '../openOtpPage';
import { Decrypt, findProfile, PhoneNoFomat } from '../profileLookup';
import type { RegistrationParameter } from '../routes';

const nothingKnown: RegistrationParameter = {
  memberID: null,
  perkline: false,
  firstName: null,
  lastName: null,
  idNumber: null,
  dateOfBirth: null,
};

const lookUp = (address: string) => findProfile({ id: address.toLowerCase(), token: uuid() });

export function useSignUpWithEmail({ route, navigation }: PageProps<'SignUpWithEmailPage'>) {
  const { start, submit, feedback } = useAction();
  const form = useForm({ email: '' }, { email: (email) => identifierKind(email) === 'email' });
  const [isChoosing, setIsChoosing] = useState(false);

  const openWelcomeBackPage = (address: string, firstName?: string) =>
    navigation.navigate(pageConstants.WelcomeBackPage, {
      parameter: { emailAddress: address.toLowerCase(), firstName },
    });

  const openPersonalDetailsPage = (known: RegistrationParameter) =>
    navigation.navigate(pageConstants.PersonalDetailsPage, { parameter: { ...known, isPerklineRegistration: false } });

  const signUpWith = async (address: string) => {
    const { answer } = await lookUp(address);
    const message = ownMessage(answer);
    if (answer.fetch_status === 'Fail' || !navigation.isFocused()) return message;
    if (answer.code === '01') {
      openWelcomeBackPage(address, answer.firstName);
    } else if (answer.code === '02') {
      const step = await confirmMdmCustomer(answer, address);
      if ('message' in step) return step.message;
      openOtpPage(navigation, step.parameter);
    } else if (answer.code === '05') {
      const { memberID, perkline, firstName, lastName, idNumber, dateOfBirth } =
        route.params?.parameter ?? nothingKnown;
      const card = { memberID, perkline, firstName, lastName, idNumber, dateOfBirth };
      openPersonalDetailsPage({ ...card, emailAddress: address.toLowerCase() });
    } else {
      return answer.errors?.[0]?.message ?? errorConstants.PleaseCheckYourInternetConnectivity;
    }
    return message;
  };

  const signUpWithGoogle = async ({ email: emailAddress, givenName, familyName }: GoogleUser) => {
    const { answer } = await lookUp(emailAddress);
    const message = ownMessage(answer);
    logSignUp('halwen app');
    if (answer.fetch_status === 'Fail' || !navigation.isFocused()) return message;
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
      return answer.code === '04' ? errorConstants.MDMConnectivityError : errorConstants.TryAgain;
    }
    return message;
  };

  const validateEmail = () => submit(form, () => signUpWith(form.values.email.trim()));

  const googleLogin = () =>
    start(async () => {
      const user = await chooseUser();
      if (!user) return;
      form.unmark('email');
      return signUpWithGoogle(user);
    });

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
    form,
    // The loader would take the focus away from the choice of an account.
    feedback: { ...feedback, isLoading: feedback.isLoading && !isChoosing },
    validateEmail,
    googleLogin,
  };
}
