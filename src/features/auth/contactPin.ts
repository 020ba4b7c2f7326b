import { apiConstants } from '../../core/apiConstants';
import { errorConstants } from '../../core/errorConstants';
import { otpErrorCode } from '../../core/messageMaps';
import { ownMessage } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { type OtpSendAnswer, pinSentCodes } from './profileLookup';
import type { OtpPageParameter } from './routes';

/** A new address or number of a customer who is signed in. */
export type ContactChange = NonNullable<OtpPageParameter['changeUserDetails']>;

/**
 * Has a PIN sent to a new contact, in the name of the phone: `token` is a device token. Gives why none was sent; empty
 * when one was.
 */
export async function sendContactPin(
  { label, value }: ContactChange,
  tokens: { token: string; access_token?: string },
): Promise<string> {
  const contact = label === 'Email address' ? { emailId: value.toLowerCase() } : { mobileNo: value };
  const body = { ...tokens, event: 'UpdateDetails', ...contact };
  const answer = await postService.serviceCall<OtpSendAnswer>(apiConstants.SendMdmOTPUrl, body, true, true);
  if (answer.fetch_status === 'Fail' || !answer.code) return ownMessage(answer) ?? errorConstants.TryAgain;
  return pinSentCodes.includes(answer.code) ? '' : otpErrorCode.getMdmOTPError(answer.code);
}
