import { useRef, useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { passwordErrorCode } from '../../../core/messageMaps';
import { ownMessage } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { completeSignIn } from '../completeSignIn';
import { passwordError } from '../passwordRules';
import type { ResetPasswordParameter } from '../routes';

type ResetAnswer = { code?: string; errors?: { message?: string }[] };

export function useNewPassword({ id, otp, token }: ResetPasswordParameter) {
  const { busy, run } = useOneAtATime();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [wrongField, setWrongField] = useState<'password' | 'confirmation'>();
  const [message, setMessage] = useState('');
  // The PIN works once. From then on the customer can only sign in.
  const changedTo = useRef('');
  const unanswered = useRef('');

  /** Why the password has not changed; empty when it has. */
  const changePassword = async (): Promise<string> => {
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

  const submitOtp = () =>
    run(
      async () => {
        setMessage('');
        const wrong = passwordError(password) ? 'password' : confirmation !== password ? 'confirmation' : undefined;
        setWrongField(wrong);
        if (wrong) return;

        // Refused after an answer was lost: the first request may have arrived, and used up the PIN.
        const mayHaveChanged = unanswered.current === password;
        const refusal = await changePassword();
        if (refusal && !mayHaveChanged) return setMessage(refusal);
        const outcome = await completeSignIn('ResetPasswordNewPage', { username: id, password });
        setMessage(outcome.message ? refusal || outcome.message : '');
      },
      () => setMessage(errorConstants.TryAgain),
    );

  return {
    password,
    setPassword,
    confirmation,
    setConfirmation,
    wrongField,
    message,
    hideMessage: () => setMessage(''),
    isLoading: busy,
    submitOtp,
  };
}
