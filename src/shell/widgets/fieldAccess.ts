import { Platform, type TextInputProps, type TextStyle } from 'react-native';

const isWeb = Platform.OS === 'web';

/** What screen readers say of a field. */
type SpokenField = TextInputProps & { label?: string; text: string; errorMessage?: string };

/** Suggestions hardly help with names and numbers. A hidden password would be readable with Android's own such keyboard. */
export const plainKeyboard = (secureTextEntry?: boolean) => {
  if (Platform.OS !== 'android') return 'ascii-capable';
  return secureTextEntry ? 'default' : 'visible-password';
};

/** Attributes that React Native has no names for; phones read the error as the field's hint. */
export const webAttributes = (errorId: string, hasError: boolean, required?: boolean) =>
  isWeb
    ? { 'aria-invalid': hasError, 'aria-describedby': hasError ? errorId : undefined, 'aria-required': required }
    : {};

/** The browser's inputs know no `onPressIn`. A press on the input is no press on the area around it. */
export const pressedBy = (onPressIn?: () => void): object => ({
  ...(isWeb ? { onMouseDown: onPressIn } : { onPressIn }),
  onStartShouldSetResponder: () => true,
});

/** A field that cannot be edited works as a button: presses go through it to the area around it. */
export const openedBy = (open?: () => void): TextInputProps => ({
  pointerEvents: isWeb ? 'auto' : 'none',
  onKeyPress: (event) => {
    if (event.nativeEvent.key !== 'Enter' && event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    open?.();
  },
});

export const notAControl = { accessible: false, tabIndex: -1 } as const;

/** Android's screen reader presses the input itself, which would open nothing: the area around it speaks in its place. */
export const asButton = ({ label, text, errorMessage, role = 'button', ...state }: SpokenField) => ({
  accessible: true,
  role: Platform.OS === 'ios' ? 'button' : role, // VoiceOver offers to press nothing else
  'aria-label': label,
  'aria-expanded': state['aria-expanded'],
  'aria-valuetext': text,
  accessibilityHint: errorMessage,
});

/** The outline shows the focus, so the browser's own ring goes. */
export const webLook = (isButton: boolean) =>
  (isWeb
    ? { outlineWidth: 0, caretColor: isButton ? 'transparent' : '#004c80', cursor: isButton ? 'pointer' : 'text' }
    : {}) as TextStyle;
