import {
  Platform,
  Text as PlatformText,
  TextInput as PlatformTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

/**
 * Every text of the app: the phone's font-size setting never enlarges it. A heading is one within its page or sheet, unless
 * it `isTitle`.
 */
export function Text({ style, isTitle, ...props }: TextProps & { isTitle?: boolean }) {
  const isBalanced = props.textBreakStrategy === 'balanced';
  const level = props.role === 'heading' && Platform.OS === 'web' ? { 'aria-level': isTitle ? 1 : 2 } : undefined;
  return (
    <PlatformText allowFontScaling={false} {...level} {...props} style={isBalanced ? [style, balancedOnWeb] : style} />
  );
}

/** The browser's name for Android's lines of equal length. */
const balancedOnWeb = { textWrap: 'balance' } as object;

/** Every bare text input of the app. Forms use `InputFieldLabel` and `InputFieldLabelIcon`. */
export function TextInput(props: TextInputProps & { ref?: React.Ref<PlatformTextInput> }) {
  return <PlatformTextInput allowFontScaling={false} {...props} />;
}

/** The input that is typed in. */
export const focusedField = () => PlatformTextInput.State.currentlyFocusedInput();
