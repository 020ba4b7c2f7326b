import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { loginErrorCode, passwordErrorCode } from '../../../core/messageMaps';
import { ownMessage } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { uuid } from '../../../platform/hashing';
import { renewDeviceToken } from '../deviceToken';
import { type IdentifierKind, identifierKind } from '../identifiers';
import { confirmMdmCustomer } from '../mdmCustomer';
import { type FindProfileAnswer, type OtpSendAnswer, pinSentCodes } from '../profileLookup';
import type { AuthRoutes } from '../routes';

export type Destination =
  { name: 'PasswordPage'; params: AuthRoutes['PasswordPage'] } | { name: 'OtpPage'; params: AuthRoutes['OtpPage'] };

/** Where a sign-in goes on, or what to tell the customer; an empty message says nothing. */
type SignInStep = { to: Destination } | { message: string; offersRegistration?: boolean };

const isPinSent = (code?: string) => pinSentCodes.includes(code ?? '');

/** Asks the back end how the customer behind a valid identifier signs in. */
export async function findNextStep(identifier: string): Promise<SignInStep> {
  const { accessToken, message } = await renewDeviceToken();
  if (!accessToken) {
    return { message: message === errorConstants.ConnectionError ? errorConstants.TryAgain : message };
  }
  const ask: Record<IdentifierKind, typeof lookUp> = { mobile: sendSignInPin, email: lookUp, card: lookUp };
  const kind = identifierKind(identifier);
  return kind ? ask[kind](identifier, accessToken) : { message: errorConstants.TryAgain };
}

async function sendSignInPin(userName: string, access_token: string): Promise<SignInStep> {
  const token = uuid();
  const answer = await postService.serviceCall<OtpSendAnswer>(
    apiConstants.ResetPassword_Url,
    { id: userName.toLowerCase(), token, event: 'login', source: 'halwenapp' },
    true,
  );
  if (answer.fetch_status === 'Fail' || !answer.code) return { message: ownMessage(answer) ?? errorConstants.TryAgain };
  if (answer.code !== '0') return { message: passwordErrorCode.getPasswordError(answer.code) };
  const sentTo = { maskedEmail: answer.data?.id, mobileLastDigits: answer.mobileNo };
  return {
    to: { name: 'OtpPage', params: { parameter: { ...sentTo, userName, token, access_token, isSignIn: true } } },
  };
}

async function lookUp(username: string, access_token: string): Promise<SignInStep> {
  const token = uuid();
  const answer = await postService.serviceCall<FindProfileAnswer>(
    apiConstants.FindProfile_Url,
    { id: username.toLowerCase(), token },
    true,
  );
  if (answer.fetch_status === 'Fail') return { message: answer.fetch_message };

  const { code, data, firstName, result } = answer;
  if (code === '01') return { to: { name: 'PasswordPage', params: { parameter: { username, firstName } } } };
  if (code === '02') {
    const step = await confirmMdmCustomer(answer, username);
    return 'message' in step ? step : { to: { name: 'OtpPage', params: step } };
  }
  if (isPinSent(code)) {
    const sentTo = { maskedEmail: data?.id, mobileLastDigits: data?.mobile };
    const registration = { perklineNumber: username, isPerklineRegistration: true, perkline: true };
    return { to: { name: 'OtpPage', params: { parameter: { ...sentTo, ...registration, token, access_token } } } };
  }
  if (code === '05') return { message: errorConstants.EmailEnteredNotRecognized, offersRegistration: true };
  if (code === '03' || code === '13') return { message: errorConstants.AccountNotFound, offersRegistration: true };
  if (code === '21') return { message: errorConstants.UserLockedCallCenter };
  if (result?.code) return { message: loginErrorCode.getFindProfileError(result.code) };
  return { message: ownMessage(answer) ?? (code === '20' ? '' : errorConstants.TryAgain) };
}
