import { editProfileErrorCode, loginErrorCode, otpErrorCode, passwordErrorCode } from './messageMaps';

const tryAgain = 'Please try again, come back later or call the Call Centre on 0860123456';

test.each([
  ['a success code', editProfileErrorCode.getEditProfileErrorCode('07'), tryAgain],
  ['a number', otpErrorCode.getOtpError(10 as unknown as string), tryAgain],
  ['no code', passwordErrorCode.getPasswordError(undefined), tryAgain],
  ['the name of an object’s own part', loginErrorCode.getLoginError('constructor'), tryAgain],
  ['a locked account', loginErrorCode.getLoginError('05'), expect.stringContaining('call 0860 123 456 for assistance')],
])('%s', (_case, message, expected) => expect(message).toEqual(expected));
