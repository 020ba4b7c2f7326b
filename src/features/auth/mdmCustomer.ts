import { apiConstants } from '../../core/apiConstants';
import { errorConstants } from '../../core/errorConstants';
import { otpErrorCode } from '../../core/messageMaps';
import { ownMessage } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { uuid } from '../../platform/hashing';
import { Decrypt, type FindProfileAnswer, type OtpSendAnswer, PhoneNoFomat, pinSentCodes } from './profileLookup';
import type { OtpPageParameter } from './routes';

/**
 * The loyalty system knows the customer, but they have no online account: the record alone must not open one. They
 * first confirm a PIN that goes to the address and number on record. Gives what the PIN page needs, or why none was sent.
 */
export async function confirmMdmCustomer(
  found: FindProfileAnswer,
  identifier: string,
): Promise<{ parameter: OtpPageParameter } | { message: string }> {
  const profile = await Decrypt(found.message);
  const cellNumber = await PhoneNoFomat(profile.phone);
  const token = uuid();
  const answer = await postService.serviceCall<OtpSendAnswer>(
    apiConstants.SendMdmOTPUrl,
    { emailId: profile.email, mobileNo: cellNumber, token },
    true,
  );
  if (answer.fetch_status === 'Fail' || !answer.code) return { message: ownMessage(answer) ?? errorConstants.TryAgain };
  if (!pinSentCodes.includes(answer.code)) return { message: otpErrorCode.getMdmOTPError(answer.code) };
  const parameter = {
    maskedEmail: answer.data?.id,
    mobileLastDigits: answer.data?.mobile,
    userName: profile.firstName,
    perklineNumber: profile.perkline || identifier,
    token,
    isPerklineRegistration: true,
    memberID: profile.perkline,
    cellNumber,
    emailAddress: profile.email,
    firstName: profile.firstName,
    lastName: profile.lastName,
    dateOfBirthString: found.dob,
    idNumber: profile.saId,
    perkline: true,
  };
  return { parameter };
}
