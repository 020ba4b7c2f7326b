import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

// iOS tells early, so that what hides is gone before the keyboard stands.
const [shows, hides] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export function useKeyboardShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const listening = [
      Keyboard.addListener(shows, () => setIsShown(true)),
      Keyboard.addListener(hides, () => setIsShown(false)),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, []);
  return isShown;
}
