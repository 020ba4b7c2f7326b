import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { TrackError } from '../../../core/trackError';
import { Utility } from '../../../core/Utility';
import { quietMoment } from '../../../shell/area';
import type { PageProps } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { identifierKind } from '../identifiers';
import type { Destination } from './signInSteps';

// What follows a press loads while the customer types: the page itself must show at once.
const steps = () => import('./signInSteps');
const google = () => import('./signInWithGoogle');

export function useLogin(navigation: PageProps<'LoginPage'>['navigation']) {
  const { busy, run } = useOneAtATime();
  const [identifier, setIdentifier] = useState('');
  const [hasError, setHasError] = useState(false);
  const [toast, setToast] = useState({ message: '', offersRegistration: false });
  const [next, setNext] = useState<Destination>();
  const [isChoosing, setIsChoosing] = useState(false);
  const [lastUser, setLastUser] = useState<{ isKnown: boolean; hasQuickCard: boolean }>();

  useEffect(() => {
    const open = async () => {
      const { email, ...user } = await readLastUser();
      setLastUser(user);
      setIdentifier((typed) => typed || email);
      await Utility.clearSecureValue(dBConstants.AccessToken); // a stored sign-in ends here
      await quietMoment();
      await steps();
    };
    open().catch(TrackError);
  }, []);

  // Only once the loader is gone: while it closes, a browser gives the focus back to this page.
  useEffect(() => {
    if (!next || busy) return;
    setNext(undefined);
    if (navigation.isFocused()) navigation.dispatch(CommonActions.navigate(next.name, next.params));
  }, [next, busy, navigation]);

  /** Offered once, registration stays on offer. */
  const say = (message: string, offersRegistration = false) =>
    setToast((before) => ({ message, offersRegistration: before.offersRegistration || offersRegistration }));

  const validateDetails = () =>
    run(
      async () => {
        say('');
        const isValid = identifierKind(identifier) !== undefined;
        setHasError(!isValid);
        if (!isValid) return;
        const step = await (await steps()).findNextStep(identifier.trim());
        if ('message' in step) say(step.message, step.offersRegistration);
        else setNext(step.to);
      },
      () => say(errorConstants.TryAgain),
    );

  const googleLogin = () =>
    run(
      async () => {
        say('');
        setIsChoosing(true);
        const { signInWithGoogle } = await google();
        say(await signInWithGoogle(() => setIsChoosing(false)));
      },
      () => say(errorConstants.TryAgain),
    ).finally(() => setIsChoosing(false));

  return {
    identifier,
    setIdentifier,
    hasError,
    toast,
    hideToast: () => say(''),
    // The loader would take the focus away from the choice of an account.
    isLoading: busy && !isChoosing,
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
