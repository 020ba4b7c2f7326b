import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of the screen the keyboard takes; 0 while it is hidden. */
export function useKeyboard() {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const show = ({ endCoordinates }: KeyboardEvent) => setHeight(endCoordinates.height);
    const hide = () => setHeight(0);
    const listening = [
      // Only iOS tells early, so that what hides is gone before the keyboard stands.
      Keyboard.addListener('keyboardWillShow', show),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    setHeight(Keyboard.metrics()?.height ?? 0); // it may stand already
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, []);
  // Android counts from the upper edge of its own bar.
  return height && Platform.OS === 'android' ? height + bottom : height;
}

export const useKeyboardShown = () => useKeyboard() > 0;
