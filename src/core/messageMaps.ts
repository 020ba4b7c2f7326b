import { errorConstants } from './errorConstants';

// What the back end's codes say to a customer, for each kind of request.

/** Codes are texts: the number 5 is no "05". */
const messages = (table: Record<string, string>) => {
  const rows = new Map(Object.entries(table));
  return (code?: string | null): string => rows.get(code ?? '') ?? errorConstants.TryAgain;
};

export const editProfileErrorCode = {
  getEditProfileErrorCode: messages({
    '01': errorConstants.InvalidInputs,
    '02': errorConstants.ValidEmailAndInvalidNumber,
    '03': errorConstants.InvalidOTP,
    '04': errorConstants.OTPValidityExpired,
    '05': errorConstants.UserLocked,
    '06': errorConstants.InvalidSession,
    '08': errorConstants.ProfileUpdateFailed,
    '09': errorConstants.GuestUser,
    '10': errorConstants.NumberAlreadyInUse,
    '11': errorConstants.EmailAlreadyInUse,
    '12': errorConstants.Exception,
  }),
};

export const otpErrorCode = {
  /** The check of a forgotten password's PIN. */
  getOtpError: messages({
    '01': errorConstants.InvalidUserData,
    '02': errorConstants.InvalidToken,
    '03': errorConstants.InvalidOTP,
    '04': errorConstants.OTPValidityExpired,
    '05': errorConstants.UserLocked5OtpAttempts,
    '06': errorConstants.CustomerNotFound,
    '07': errorConstants.MultipleCustomerProfiles,
    '09': errorConstants.InvalidSession,
    '10': errorConstants.ValidEmailAndInvalidNumber,
    '11': errorConstants.InvalidEmailAndValidNumber,
  }),
  /** The sending of a PIN. */
  getMdmOTPError: messages({
    '03': errorConstants.OtpNotSent,
    '04': errorConstants.UserLocked5OtpAttempts,
    '06': errorConstants.ServerException,
    '07': errorConstants.InvalidEmailAndInvalidNumber,
    '13': errorConstants.UserNotFoundInMDM,
  }),
  /** The check of a card registration's PIN, and the lookup that sends it again. */
  getMdmValidateOTPError: messages({
    '01': errorConstants.InvalidUserData,
    '03': errorConstants.InvalidOTP,
    '05': errorConstants.UserLockedCallCenter,
    '06': errorConstants.InvalidSession,
    '07': errorConstants.InvalidEmailAndInvalidNumber,
    '09': errorConstants.OTPValidityExpired,
    '21': errorConstants.UserLockedCallCenter,
  }),
};

export const loginErrorCode = {
  /** The `error_description` of a sign-in by PIN. */
  getLoginError: messages({
    '01': errorConstants.InvalidSecretKey,
    '02': errorConstants.InvalidToken,
    '03': errorConstants.InvalidOTP,
    '04': errorConstants.OTPValidityExpired,
    '05': errorConstants.UserLocked,
    '06': errorConstants.CustomerNotFound,
    '07': errorConstants.MultipleCustomerProfiles,
    '08': errorConstants.CustomerProfileFound,
  }),
  /** The `result.code` of a profile lookup. */
  getFindProfileError: messages({ '04': errorConstants.Exception, '05': errorConstants.AccountNotFound }),
};

export const passwordErrorCode = {
  /** The request of a forgotten password's PIN, and the new password. */
  getPasswordError: messages({
    '999': errorConstants.UserNotFound,
    '555': errorConstants.MultipleCustomerProfiles,
    '333': errorConstants.UserLocked,
    '444': errorConstants.UserLocked,
  }),
};
