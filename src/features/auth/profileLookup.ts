import { apiConstants } from '../../core/apiConstants';
import { fetchFail } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { decryptAes, encryptAes } from '../../platform/hashing';
import { settings } from '../../platform/settings';
import { TrackError } from '../../platform/trackError';
import { renewDeviceToken } from './deviceToken';

/** Whose an identifier is (`FindProfile_Url`). What each code means, the screens decide. */
export type FindProfileAnswer = {
  code?: string;
  firstName?: string;
  lastName?: string;
  idNumber?: string;
  dateOfBirth?: string;
  dob?: string;
  /** With code "02": the customer's record, for `Decrypt`. */
  message?: string;
  /** Where a PIN went, as far as it may be shown. */
  data?: { id?: string; mobile?: string };
  result?: { code?: string };
  errors?: { message?: string }[];
};

/** Looks up whom a registration is for, in the phone's own name. */
export async function findProfile(body: object) {
  const { accessToken, message } = await renewDeviceToken();
  const found = await postService.serviceCall<FindProfileAnswer>(apiConstants.FindProfile_Url, body, true);
  // An earlier token may still have served. If not, the refusal says nothing: what kept the phone from a new one does.
  const isRefused = !accessToken && found.fetch_status !== 'Fail' && !found.code;
  return { answer: isRefused ? fetchFail(message) : found, accessToken };
}

/** Whether a PIN was sent (`SendMdmOTPUrl`, `ResetPassword_Url`). */
export type OtpSendAnswer = {
  code?: string;
  data?: { id?: string; mobile?: string };
  /** The number's last digits, from `ResetPassword_Url`. */
  mobileNo?: string;
  errors?: { message?: string }[];
  error_description?: string;
  message?: string;
};

/** The codes of both answers when a PIN has gone out. With "10" and "11" only one of the two ways to the customer worked. */
export const pinSentCodes = ['0', '10', '11'];

/** A customer whom the loyalty system knows, but who has no online account. */
export type MdmProfile = {
  phone?: string | null;
  email?: string;
  firstName?: string;
  lastName?: string;
  /** The card number. */
  perkline?: string;
  saId?: string;
};

/** The record in a lookup's `message`; an empty one when it cannot be read. */
export async function Decrypt(message = ''): Promise<MdmProfile> {
  try {
    return JSON.parse(await decryptAes(message, settings.cipherKey, settings.cipherVector));
  } catch {
    TrackError(new Error('A customer record could not be read')); // the cause may quote the record
    return {};
  }
}

/** The inverse of `Decrypt`; an empty text when it fails. */
export async function Encrypt(text: string): Promise<string> {
  try {
    return await encryptAes(text, settings.cipherKey, settings.cipherVector);
  } catch (error) {
    TrackError(error);
    return '';
  }
}

/** A number as the loyalty system writes it, "+27 (0)82 555 0100", becomes "0825550100". */
export async function PhoneNoFomat(phone?: string | null): Promise<string> {
  const number = phone ?? '';
  const national = number.startsWith('+27') && number.includes('(') ? number.slice(3) : number;
  return national.replace(/[{}()\s]/g, '');
}
