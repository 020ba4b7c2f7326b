import { useState } from 'react';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { editProfileErrorCode } from '../../core/messageMaps';
import { ownMessage } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { Utility } from '../../core/Utility';
import { useAction } from '../../shell/useAction';

type UpdateAnswer = { code?: string; errors?: { message?: string }[] };

/** Whether partners may write to a new member, and by which ways. `close` follows once that is saved. */
export function useConsent(close: () => void) {
  const { start, feedback } = useAction();
  const [consent, setConsent] = useState({ email: false, sms: false });

  /** Why the consent could not be saved. */
  const save = async () => {
    const answer = await postService.serviceCall<UpdateAnswer>(
      apiConstants.UpdateUserProfile,
      { marketingEmailConsentInfo: consent.email, marketingSMSConsentInfo: consent.sms },
      true,
    );
    if (answer.fetch_status === 'Fail' || !answer.code) return ownMessage(answer) ?? errorConstants.TryAgain;
    if (answer.code !== '07' && answer.code !== '0') return editProfileErrorCode.getEditProfileErrorCode(answer.code);
  };

  const onDone = () =>
    start(async () => {
      const refusal = consent.email || consent.sms ? await save() : undefined;
      if (!refusal) close();
      return refusal;
    }).finally(() => Utility.setValue(dBConstants.IsNewUser, false));

  const toggle = (way: keyof typeof consent) => setConsent({ ...consent, [way]: !consent[way] });
  return { consent, toggle, onDone, feedback };
}
