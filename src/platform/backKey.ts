import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Answers the back key while the screen is in front; `true` keeps the app from going back by itself. */
export function useBackKey(handler: () => boolean) {
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
      return () => subscription.remove();
    }, [handler]),
  );
}

/** Lets the back key close something that is open on the screen in front, before it leaves the screen. */
export function useBackToClose(isOpen: boolean, close: () => void) {
  const navigation = useContext(NavigationContext);
  const answer = useEffectEvent(() => {
    if (navigation?.isFocused() === false) return false;
    close();
    return true;
  });
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, [isOpen]);
}

/** As long as the page exists the back key does nothing, on the pages opened from it either. What is open still closes. */
export function useDeadBackKey() {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);
}
