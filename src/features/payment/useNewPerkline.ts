import { useEffect, useState } from 'react';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { editProfileErrorCode } from '../../core/messageMaps';
import { ownMessage } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { Utility } from '../../core/Utility';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { type CmsComponent, getCmsComponents } from '../content/contentPage';

type UpdateAnswer = { code?: string; errors?: { message?: string }[] };

export function useNewPerkline(canShow: boolean, closeNewPerkline: () => void) {
  const { busy, run } = useOneAtATime();
  const [components, setComponents] = useState<readonly CmsComponent[]>(); // none while loading
  const [consent, setConsent] = useState({ email: false, sms: false });
  const [message, setMessage] = useState('');

  useEffect(() => {
    if (!canShow || components) return;
    const { OnboardingCongratsPerklineUrl } = apiConstants;
    getCmsComponents(OnboardingCongratsPerklineUrl, dBConstants.OnboardingCongratsPerklineUrl).then((page) =>
      setComponents(page.components ?? []),
    );
  }, [canShow, components]);

  const saveConsent = async () => {
    const answer = await postService.serviceCall<UpdateAnswer>(
      apiConstants.UpdateUserProfile,
      { marketingEmailConsentInfo: consent.email, marketingSMSConsentInfo: consent.sms },
      true,
    );
    if (answer.fetch_status === 'Fail' || !answer.code) setMessage(ownMessage(answer) ?? errorConstants.TryAgain);
    else if (answer.code === '07' || answer.code === '0') closeNewPerkline();
    else setMessage(editProfileErrorCode.getEditProfileErrorCode(answer.code));
  };

  const onDone = () =>
    run(
      async () => {
        setMessage('');
        if (consent.email || consent.sms) await saveConsent();
        else closeNewPerkline();
      },
      () => setMessage(errorConstants.TryAgain),
    ).finally(() => Utility.setValue(dBConstants.IsNewUser, false));

  return {
    components,
    retry: () => setComponents(undefined),
    consent,
    toggle: (way: keyof typeof consent) => setConsent({ ...consent, [way]: !consent[way] }),
    message,
    hideMessage: () => setMessage(''),
    isLoading: busy,
    onDone,
  };
}
