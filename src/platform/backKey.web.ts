import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onBrowserBack } from './browserHistory.web';

/** In a browser its Back button takes the back key's place. */
export function useBackKey(handler: () => boolean) {
  useFocusEffect(useCallback(() => onBrowserBack(handler), [handler]));
}
