import { apiConstants } from './apiConstants';
import { getCustomerDetails } from './customerProfile';
import { dBConstants } from './dBConstants';
import { errorConstants } from './errorConstants';
import { editProfileErrorCode } from './messageMaps';
import { ownMessage } from './serviceAnswer';
import { postService } from './services';
import { sameSignIn } from './signIn';
import { Utility } from './Utility';

/** A new contact is proved by the PIN that was sent to it. */
type ContactChange = { token: string; otp: string } & (
  | { emailId: string }
  | { cellNumber: string; emailId: null }
  | { alternateCellNumber: string; emailId: null }
);

/** All that a customer can change of the profile, one kind at a time. */
export type UserProfileUpdate =
  | { firstName?: string; lastName?: string; dob_dd?: number; dob_mm?: number; dob_yyyy?: number }
  | ContactChange
  | { currentPassword: string; newPassword: string; confirmNewPassword: string }
  /** 330 × 330 as Base64, or "remove". */
  | { profilePic: string }
  | { marketingEmailConsentInfo: boolean; marketingSMSConsentInfo: boolean };

type UpdateAnswer = { code?: string; message?: string; errors?: { message?: string }[] };

const otherThanPersonal = ['otp', 'newPassword', 'profilePic', 'marketingEmailConsentInfo'];

/** What a code says of this change. */
function refusalText(update: UserProfileUpdate, { code, message }: UpdateAnswer): string {
  if (code === '12' && 'newPassword' in update) return errorConstants.InvalidCurrentPassword;
  if (code === '01' && message && !otherThanPersonal.some((field) => field in update)) return message;
  const isOfEmail = 'emailId' in update && update.emailId !== null;
  return editProfileErrorCode.getEditProfileErrorCode(code === '10' && isOfEmail ? '11' : code);
}

/** Changes the signed-in customer's profile. Gives why that was refused; nothing once it is done. */
export async function updateProfile(update: UserProfileUpdate): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const answer = await postService.serviceCall<UpdateAnswer>(apiConstants.UpdateUserProfile, update, true);
  if (!(await isSame())) return errorConstants.TryAgain;
  if (answer.fetch_status === 'Fail' || !answer.code) {
    await Utility.clearSecureValue(dBConstants.CurrentData); // it may have been changed all the same
    return ownMessage(answer) ?? errorConstants.TryAgain;
  }
  const successes = 'otp' in update ? ['07'] : ['07', '0'];
  return successes.includes(answer.code) ? undefined : refusalText(update, answer);
}

/** After a change: everybody reads the new profile, now or, when it can't be had yet, at the next visit of a page. */
export async function renewProfile(): Promise<void> {
  await Utility.clearSecureValue(dBConstants.CurrentData);
  await getCustomerDetails();
}
