import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { passwordErrorCode } from '../../../core/messageMaps';
import { ownMessage, type ServiceAnswer } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { uuid } from '../../../platform/hashing';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { renewDeviceToken } from '../deviceToken';
import { identifierKind, looksLikeIdNumber } from '../identifiers';
import { openOtpPage } from '../openOtpPage';
import type { OtpSendAnswer } from '../profileLookup';

/** A forgotten password is not reset by cell number. */
const isAccepted = (identifier: string) =>
  ['email', 'card'].includes(identifierKind(identifier) ?? '') || looksLikeIdNumber(identifier);

export function useResetPassword(navigation: PageProps<'ResetPasswordPage'>['navigation']) {
  const { submit, feedback } = useAction();
  const form = useForm(
    { identifier: '' },
    { identifier: (text) => isAccepted(text) || errorConstants.PleaseProvideYour + appConstants.Details },
  );

  const sendPin = async (userName: string) => {
    const { accessToken } = await renewDeviceToken();
    if (!accessToken) return errorConstants.TryAgain;
    const token = uuid();
    const answer = await postService.serviceCall<OtpSendAnswer>(
      apiConstants.ResetPassword_Url,
      { id: userName.toLowerCase(), token, access_token: accessToken },
      true,
    );
    if (answer.fetch_status === 'Fail' || answer.code !== '0') return refusalOf(answer);
    const sentTo = { maskedEmail: answer.data?.id, mobileLastDigits: answer.mobileNo };
    openOtpPage(navigation, { ...sentTo, userName, token, isForgotPassword: true });
  };

  const submitUserName = () => submit(form, () => sendPin(form.values.identifier));

  return { form, feedback, submitUserName };
}

function refusalOf(answer: ServiceAnswer<OtpSendAnswer>): string {
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  if (answer.code) return passwordErrorCode.getPasswordError(answer.code);
  if (answer.error_description === 'User is disabled') return errorConstants.UserLocked;
  return ownMessage(answer) || answer.message || errorConstants.TryAgain;
}
