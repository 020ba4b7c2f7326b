import {
  Text as PlatformText,
  TextInput as PlatformTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

/** Every text of the app: the phone's font-size setting never enlarges it. */
export function Text({ style, ...props }: TextProps) {
  const isBalanced = props.textBreakStrategy === 'balanced';
  return <PlatformText allowFontScaling={false} {...props} style={isBalanced ? [style, balancedOnWeb] : style} />;
}

/** The browser's name for Android's lines of equal length. */
const balancedOnWeb = { textWrap: 'balance' } as object;

/** Every bare text input of the app. Forms use `InputFieldLabel` and `InputFieldLabelIcon`. */
export function TextInput(props: TextInputProps & { ref?: React.Ref<PlatformTextInput> }) {
  return <PlatformTextInput allowFontScaling={false} {...props} />;
}
