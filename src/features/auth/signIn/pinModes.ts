import { apiConstants } from '../../../core/apiConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { leaveAccount } from '../../../core/leaveAccount';
import { otpErrorCode, passwordErrorCode } from '../../../core/messageMaps';
import { pageConstants } from '../../../core/pageConstants';
import { ownMessage, type ServiceAnswer } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { renewProfile, updateProfile } from '../../../core/updateProfile';
import { Utility } from '../../../core/Utility';
import { completeSignIn } from '../completeSignIn';
import { type ContactChange, sendContactPin } from '../contactPin';
import { pinSentCodes } from '../profileLookup';
import type { OtpPageParameter, RegistrationParameter, ResetPasswordParameter } from '../routes';

/** The screen that follows: its stack, and what that opens. */
type NextPage = { name: string; params: { screen: string; params: object } };

/** What became of a PIN: why it was refused, or what to say and where to go. Neither: the app has gone on by itself. */
type PinOutcome = { refusal?: string; notice?: string; to?: NextPage };

type Mode = {
  confirm: (parameter: OtpPageParameter, otp: string) => Promise<PinOutcome>;
  /** Why no new PIN was sent; empty when one was. It belongs to the same token as the first. */
  resend: (parameter: OtpPageParameter) => Promise<string>;
};

type Answer = { code?: string; errors?: { message?: string }[] };

/** Why an answer is no success; empty when it is one. */
function refusalOf(answer: ServiceAnswer<Answer>, successes: string[], messageOf: (code: string) => string) {
  if (answer.fetch_status === 'Fail' || !answer.code) return ownMessage(answer) ?? errorConstants.TryAgain;
  return successes.includes(answer.code) ? '' : messageOf(answer.code);
}

const post = <T extends Answer>(path: string, body: object) => postService.serviceCall<T>(path, body, true);

const newContact = {
  'Email address': (value: string) => ({ emailId: value.toLowerCase() }),
  'Cell number': (value: string) => ({ cellNumber: value, emailId: null }),
  'Alternate number': (value: string) => ({ alternateCellNumber: value, emailId: null }),
};

/** Where the phone keeps each contact of the profile. */
const contactKeys = {
  'Email address': dBConstants.UserEmail,
  'Cell number': dBConstants.MobileNumber,
  'Alternate number': dBConstants.AlternativeMobileNumber,
};

/** After a lost answer the profile tells whether the contact is the new one: the PIN is used up then. */
async function isChanged({ label, value }: ContactChange) {
  await getCustomerDetails();
  return (await Utility.getSecureValue(contactKeys[label])) === value.toLowerCase();
}

const contactChange = ({ label, value }: ContactChange): Mode => ({
  async confirm({ token }, otp) {
    const contact = newContact[label](value);
    const refusal = await updateProfile({ token, otp, ...contact });
    if (refusal && !(await isChanged({ label, value }))) return { refusal };
    if (contact.emailId) {
      await Utility.setSecureValue(dBConstants.UserEmail, contact.emailId); // the sign-in page offers it
      await leaveAccount({ saysSo: false }); // the customer knows why: the new address signs in from now on
      return {};
    }
    await renewProfile();
    const parameter = { toastVisible: true, label, value };
    return {
      notice: `${label} changed`,
      to: {
        name: pageConstants.AccountNavigator,
        params: { screen: pageConstants.EditProfilePage, params: { parameter } },
      },
    };
  },
  async resend({ token }) {
    return sendContactPin({ label, value }, { token });
  },
});

const forgottenPassword: Mode = {
  async confirm({ userName = '', token }, otp) {
    const body = { id: userName.toLowerCase(), otp, token };
    const answer = await post<Answer & { status?: string }>(apiConstants.ResetPasswordOTP_Url, body);
    const isRight = answer.fetch_status !== 'Fail' && answer.status === 'success';
    const refusal = isRight ? '' : refusalOf(answer, ['0'], otpErrorCode.getOtpError);
    if (refusal) return { refusal };
    const parameter: ResetPasswordParameter = { id: userName, token, otp };
    return {
      to: {
        name: pageConstants.ResetPasswordNavigator,
        params: { screen: pageConstants.ResetPasswordNewPage, params: { parameter } },
      },
    };
  },
  async resend({ userName = '', token }) {
    const answer = await post(apiConstants.ResetPassword_Url, { id: userName.toLowerCase(), token });
    return refusalOf(answer, ['0'], passwordErrorCode.getPasswordError);
  },
};

type CardHolderAnswer = Answer & {
  userDetails?: {
    phoneNo?: string;
    perkline?: string;
    emailAddress?: string;
    firstName?: string;
    lastName?: string;
    dateOfBirth?: string;
    idNumber?: string;
  };
};

const cardRegistration: Mode = {
  async confirm({ perklineNumber, token }, otp) {
    const answer = await post<CardHolderAnswer>(apiConstants.ValidateMdmOTPUrl, { otp, id: perklineNumber, token });
    const refusal = refusalOf(answer, ['0'], otpErrorCode.getMdmValidateOTPError);
    if (refusal || answer.fetch_status === 'Fail') return { refusal };
    const holder = answer.userDetails;
    const parameter: RegistrationParameter = {
      cellNumber: holder?.phoneNo ?? null,
      perkline: true,
      memberID: holder?.perkline ?? null,
      emailAddress: holder?.emailAddress,
      firstName: holder?.firstName ?? null,
      lastName: holder?.lastName ?? null,
      dateOfBirthString: holder?.dateOfBirth ?? null,
      isPerklineRegistration: true,
      idNumber: holder?.idNumber ?? null,
    };
    return {
      to: {
        name: pageConstants.RegistrationNavigator,
        params: { screen: pageConstants.PersonalDetailsPage, params: { parameter } },
      },
    };
  },
  async resend({ perklineNumber, token, emailAddress, cellNumber }) {
    // A lookup sends no PIN to a customer whom only the loyalty system knows: theirs went to these two.
    if (emailAddress || cellNumber) {
      const answer = await post(apiConstants.SendMdmOTPUrl, { emailId: emailAddress, mobileNo: cellNumber, token });
      return refusalOf(answer, pinSentCodes, otpErrorCode.getMdmOTPError);
    }
    const body = { id: perklineNumber, deviceToken: token, event: 'Registration' };
    return refusalOf(await post(apiConstants.FindProfile_Url, body), pinSentCodes, otpErrorCode.getMdmValidateOTPError);
  },
};

const signIn: Mode = {
  async confirm({ userName = '', token }, otp) {
    return { refusal: await completeSignIn('OtpPage', { id: userName, token, otp }) };
  },
  async resend({ userName = '', token }) {
    const answer = await post(apiConstants.ResetPassword_Url, { id: userName.toLowerCase(), token });
    return refusalOf(answer, pinSentCodes, otpErrorCode.getMdmOTPError);
  },
};

/** What the PIN of a page confirms. */
export function pinMode({ changeUserDetails, isForgotPassword, isPerklineRegistration }: OtpPageParameter): Mode {
  if (changeUserDetails) return contactChange(changeUserDetails);
  if (isForgotPassword) return forgottenPassword;
  return isPerklineRegistration ? cardRegistration : signIn;
}
