import { useState } from 'react';
import { dBConstants } from '../../core/dBConstants';
import { updateProfile } from '../../core/updateProfile';
import { Utility } from '../../core/Utility';
import { useAction } from '../../shell/useAction';

/** Whether partners may write to a new member, and by which ways. `close` follows once that is saved. */
export function useConsent(close: () => void) {
  const { start, feedback } = useAction();
  const [consent, setConsent] = useState({ email: false, sms: false });

  const onDone = () =>
    start(async () => {
      const update = { marketingEmailConsentInfo: consent.email, marketingSMSConsentInfo: consent.sms };
      const refusal = consent.email || consent.sms ? await updateProfile(update) : undefined;
      if (!refusal) close();
      return refusal;
    }).finally(() => Utility.setValue(dBConstants.IsNewUser, false));

  const toggle = (way: keyof typeof consent) => setConsent({ ...consent, [way]: !consent[way] });
  return { consent, toggle, onDone, feedback };
}
