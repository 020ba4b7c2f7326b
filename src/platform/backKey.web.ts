import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent } from 'react';
import { onBackFromWindow, onBrowserBack } from './browserHistory.web';

/** In a browser its Back button takes the back key's place. */
export function useBackKey(handler: () => boolean) {
  useFocusEffect(useCallback(() => onBrowserBack(handler), [handler]));
}

/** Something open on the screen in front is one step back more, until another screen covers it. */
export function useBackToClose(isOpen: boolean, close: () => void) {
  const navigation = useContext(NavigationContext);
  const answer = useEffectEvent(() => close());
  useEffect(() => {
    if (!isOpen) return;
    let release = onBackFromWindow(() => answer());
    const stopListening = [
      navigation?.addListener('blur', () => release()),
      navigation?.addListener('focus', () => {
        release = onBackFromWindow(() => answer());
      }),
    ];
    return () => {
      for (const stop of stopListening) stop?.();
      release();
    };
  }, [isOpen, navigation]);
}

/** As long as the page exists the browser's Back does nothing, on the pages opened from it either. */
export function useDeadBackKey() {
  useEffect(() => onBrowserBack(() => true), []);
}
