import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { Utility } from '../../../core/Utility';
import { quietMoment } from '../../../platform/quietMoment';
import { TrackError } from '../../../platform/trackError';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { identifierKind } from '../identifiers';
import type { Destination } from './signInSteps';

// What follows a press loads while the customer types: the page itself must show at once.
const steps = () => import('./signInSteps');
const google = () => import('./signInWithGoogle');

export function useLogin(navigation: PageProps<'LoginPage'>['navigation']) {
  const { start, submit, feedback } = useAction();
  const form = useForm({ identifier: '' }, { identifier: (text) => identifierKind(text) !== undefined });
  const [offersRegistration, setOffersRegistration] = useState(false); // once offered, it stays on offer
  const [next, setNext] = useState<Destination>();
  const [isChoosing, setIsChoosing] = useState(false);
  const [lastUser, setLastUser] = useState<{ isKnown: boolean; hasQuickCard: boolean }>();

  const open = useEffectEvent(async () => {
    const { email, ...user } = await readLastUser();
    setLastUser(user);
    greet(email);
    await Utility.clearSecureValue(dBConstants.AccessToken); // a stored sign-in ends here
    await quietMoment();
    await steps();
  });
  const greet = useEffectEvent((email: string) => {
    if (!form.values.identifier) form.change({ identifier: email });
  });
  useEffect(() => {
    open().catch(TrackError);
  }, []);

  // Only once the loader is gone: while it closes, a browser gives the focus back to this page.
  useEffect(() => {
    if (!next || feedback.isLoading) return;
    setNext(undefined);
    if (navigation.isFocused()) navigation.dispatch(CommonActions.navigate(next.name, next.params));
  }, [next, feedback.isLoading, navigation]);

  const validateDetails = () =>
    submit(form, async () => {
      const step = await (await steps()).findNextStep(form.values.identifier.trim());
      if ('to' in step) return void setNext(step.to);
      if (step.offersRegistration) setOffersRegistration(true);
      return step.message;
    });

  const googleLogin = () =>
    start(async () => {
      setIsChoosing(true);
      const stopChoosing = () => setIsChoosing(false);
      return google()
        .then(({ signInWithGoogle }) => signInWithGoogle(stopChoosing))
        .finally(stopChoosing);
    });

  return {
    form,
    // The loader would take the focus away from the choice of an account.
    feedback: { ...feedback, isLoading: feedback.isLoading && !isChoosing },
    offersRegistration,
    lastUser,
    validateDetails,
    googleLogin,
  };
}

/** Whoever signed in on this phone last finds their name in the field and their card at hand. */
async function readLastUser() {
  const isKnown = (await Utility.getJsonValue<boolean>(dBConstants.ExistingUser)) === true;
  const email = isKnown ? await Utility.getSecureValue<string>(dBConstants.UserEmail) : null;
  const hasQuickCard = (await Utility.getJsonValue<boolean>(dBConstants.IsQuickAccess)) === true;
  return { isKnown, hasQuickCard, email: email ?? '' };
}
