import { useState } from 'react';
import { useAppNavigation } from '../../shell/routes';
import { enterApp } from './completeSignIn';

/** The offer that may come between a sign-in and the app; `offer` is for the `BiometricsModal`. */
export function useBiometricOffer(page: Parameters<typeof enterApp>[0]) {
  const navigation = useAppNavigation();
  const [canShow, setCanShow] = useState(false);
  return {
    makeOffer() {
      if (navigation.isFocused()) setCanShow(true);
      else enterApp(page); // the customer went back meanwhile, and is signed in all the same
    },
    offer: {
      canShow,
      closeDisplay() {
        setCanShow(false);
        enterApp(page);
      },
    },
  };
}
