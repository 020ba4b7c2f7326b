import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { postService } from '../../../core/services';
import { describePhone, getVersion } from '../../../platform/device';
import { SaIdValidator } from '../../../shell/forms/SaIdValidator';
import { renewDeviceToken } from '../deviceToken';
import type { RegistrationParameter } from '../routes';

export type Account = { username: string; password: string };

/** `code` is a number: 0 when the account was created, 54 when it must be created without the card. */
type CreationAnswer = { code?: number; message?: string };

export type Creation = {
  /** Unknown when the request went out and no answer came back. */
  isCreated?: boolean;
  /** What to tell the customer while it is not known to be created. */
  message: string;
};

/** Creates the online account of a registration, if need be without the loyalty card that was given. */
export async function createAccount(details: RegistrationParameter | undefined, account: Account): Promise<Creation> {
  const first = await submitDetails(details, account, details?.perkline ?? false);
  if (first === undefined) return { isCreated: false, message: errorConstants.PleaseTryAgain };
  if (first.fetch_status === 'Fail' || first.code !== 54) return outcome(first);
  const second = await submitDetails(details, account, false);
  return second ? outcome(second) : { isCreated: false, message: errorConstants.TryAgain };
}

type SubmittedAnswer = NonNullable<Awaited<ReturnType<typeof submitDetails>>>;

function outcome(answer: SubmittedAnswer): Creation {
  if (answer.fetch_status === 'Fail') {
    const wasSent = answer.fetch_message !== errorConstants.ConnectionError;
    return { isCreated: wasSent ? undefined : false, message: errorConstants.PleaseTryAgain };
  }
  return { isCreated: answer.code === 0, message: answer.message || errorConstants.PleaseTryAgain };
}

/** One attempt; nothing when it could not be made. */
async function submitDetails(
  details: RegistrationParameter | undefined,
  { username, password }: Account,
  perkline: boolean,
) {
  const osVersion = await describePhone();
  const appVersion = await getVersion();
  const { accessToken } = await renewDeviceToken();
  if (!accessToken) return undefined;

  const given = <Field extends keyof RegistrationParameter>(field: Field) => (details ? details[field] : null);
  const idNumber = given('idNumber');
  const isMale = idNumber === null || SaIdValidator(idNumber ?? '').gender === 'male';
  const request = {
    memberID: given('memberID'),
    perkline,
    emailAddress: username,
    idNumber,
    gender: isMale ? '1' : '0',
    SAResident: given('SAResident'),
    firstName: given('firstName'),
    lastName: given('lastName'),
    cellNumber: given('cellNumber'),
    SA_DOB_day: given('SA_DOB_day'),
    SA_DOB_month: given('SA_DOB_month'),
    SA_DOB_year: given('SA_DOB_year'),
    password,
    confirmPassword: password,
    uid: username,
    dateOfBirthString: given('dateOfBirthString'),
    osVersion,
    appVersion,
    deviceToken: 'Not Required',
    simplifiedRegistration: true,
    joinPerkline: true,
    addressLine1: null,
    suburb: null,
    postalCode: null,
    accEmailConsentInfo: true,
    accSMSConsentInfo: true,
    marketingSMSConsentInfo: true,
    marketingEmailConsentInfo: true,
  };
  return postService.serviceCall<CreationAnswer>(apiConstants.CustomerUrl, request, true);
}
