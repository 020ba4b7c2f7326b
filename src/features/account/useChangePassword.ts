import { CommonActions } from '@react-navigation/native';
import { useRef } from 'react';
import { appConstants } from '../../core/appConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { keepPassword } from '../../core/keptPassword';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { sameSignIn } from '../../core/signIn';
import { updateProfile } from '../../core/updateProfile';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { useForm } from '../../shell/forms/useForm';
import { useAction } from '../../shell/useAction';
import { passwordError } from '../auth/passwordRules';
import { accountTexts } from './texts';

const { PleaseProvide, PasswordMismatch, NewPasswordError, InvalidCurrentPassword } = errorConstants;
const { CurrentPassword, NewPassword, ConfirmNewPassword } = appConstants;

type Passwords = { currentPassword: string; newPassword: string; confirmNewPassword: string };

const rules = {
  currentPassword: (text: string) => !!text || PleaseProvide + CurrentPassword,
  newPassword: (text: string) => (text ? !passwordError(text) : PleaseProvide + NewPassword),
  confirmNewPassword(text: string, { newPassword }: Passwords) {
    if (!text) return PleaseProvide + ConfirmNewPassword;
    // A password that must change anyway needs no second look.
    return text === newPassword || !!passwordError(newPassword) || PasswordMismatch;
  },
};

const timeToRead = 5000;

/** From here the customer is still taken to the account. Any other page they have opened meanwhile, to do something. */
const placesToLeave: unknown[] = [
  pageConstants.ChangePasswordPage,
  pageConstants.MyAccountPage,
  pageConstants.MyProfileLandingPage,
];

async function returnToAccount(isSame: () => Promise<boolean>) {
  if (!(await isSame()) || !placesToLeave.includes(navigationRef.getCurrentRoute()?.name)) return;
  const news = { message: accountTexts.PasswordUpdated, toastVisible: true };
  navigationRef.dispatch(CommonActions.navigate(pageConstants.MyAccountPage, news));
}

/** The password for finger or face is the new one from now on. */
async function keepForBiometrics(password: string) {
  await getCustomerDetails();
  const email = await Utility.getSecureValue<string>(dBConstants.UserEmail);
  if (email) await keepPassword(email, password);
}

export function useChangePassword() {
  const { start, say, feedback } = useAction();
  const form = useForm<Passwords>({ currentPassword: '', newPassword: '', confirmNewPassword: '' }, rules);
  /** A new password of which nobody has said whether it was taken. */
  const unanswered = useRef('');
  const changedTo = useRef('');

  const change = async (passwords: Passwords) => {
    const { newPassword } = passwords;
    const isSame = await sameSignIn();
    let refusal = await updateProfile(passwords);
    if (refusal === InvalidCurrentPassword && unanswered.current === newPassword) {
      refusal = (await updateProfile({ ...passwords, currentPassword: newPassword })) && refusal;
    }
    unanswered.current = refusal && refusal !== InvalidCurrentPassword ? newPassword : '';
    if (refusal || !(await isSame())) return refusal;
    changedTo.current = newPassword;
    await keepForBiometrics(newPassword);
    setTimeout(() => returnToAccount(isSame).catch(TrackError), timeToRead);
    return { message: accountTexts.PasswordChanged, isGood: true };
  };

  const submit = () => {
    const { currentPassword, newPassword, confirmNewPassword } = form.values;
    if (newPassword && newPassword === changedTo.current) return; // the account opens in a moment
    say(); // what it said of the last try is over
    if (form.validate()) start(() => change(form.values));
    else if (!currentPassword || !confirmNewPassword || passwordError(newPassword)) say(NewPasswordError);
  };

  return { form, submit, feedback };
}
