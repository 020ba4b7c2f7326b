import { useRef } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { passwordErrorCode } from '../../../core/messageMaps';
import { ownMessage } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { useForm } from '../../../shell/forms/useForm';
import { useAction } from '../../../shell/useAction';
import { completeSignIn } from '../completeSignIn';
import { passwordError } from '../passwordRules';
import type { ResetPasswordParameter } from '../routes';

type ResetAnswer = { code?: string; errors?: { message?: string }[] };

export function useNewPassword({ id, otp, token }: ResetPasswordParameter) {
  const { submit, feedback } = useAction();
  const form = useForm(
    { password: '', confirmation: '' },
    {
      password: (password) => !passwordError(password),
      // A password that must change anyway needs no second look.
      confirmation: (confirmation, { password }) => confirmation === password || !!passwordError(password),
    },
  );
  // The PIN works once. From then on the customer can only sign in.
  const changedTo = useRef('');
  const unanswered = useRef('');

  /** Why the password has not changed; empty when it has. */
  const changePassword = async (password: string): Promise<string> => {
    if (changedTo.current === password) return '';
    const body = { id: id.toLowerCase(), otp, token, pwd: password };
    const answer = await postService.serviceCall<ResetAnswer>(apiConstants.ResetPasswordNew_Url, body, true);
    if (answer.fetch_status === 'Fail' || !answer.code) {
      unanswered.current = password;
      return ownMessage(answer) ?? errorConstants.TryAgain;
    }
    if (answer.code !== '0') return passwordErrorCode.getPasswordError(answer.code);
    changedTo.current = password;
    return '';
  };

  const changeAndSignIn = async (password: string) => {
    // Refused after an answer was lost: the first request may have arrived, and used up the PIN.
    const mayHaveChanged = unanswered.current === password;
    const refusal = await changePassword(password);
    if (refusal && !mayHaveChanged) return refusal;
    const failure = await completeSignIn('ResetPasswordNewPage', { username: id, password });
    return failure && (refusal || failure);
  };

  const submitOtp = () => submit(form, () => changeAndSignIn(form.values.password));

  return { form, feedback, submitOtp };
}
