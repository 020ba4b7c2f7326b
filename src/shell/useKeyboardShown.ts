import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

// iOS tells early, so that what hides is gone before the keyboard stands.
const [shows, hides] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** How much of the screen the keyboard takes; 0 while it is hidden. */
export function useKeyboard() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const listening = [
      Keyboard.addListener(shows, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(hides, () => setHeight(0)),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, []);
  return height;
}

export const useKeyboardShown = () => useKeyboard() > 0;
