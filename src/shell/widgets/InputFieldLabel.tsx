import { type ReactNode, useState } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { usePalette } from '../colorThemes';
import { widthPx } from '../sizing';
import { type FieldProps, OutlinedField } from './OutlinedField';

type InputFieldLabelProps = FieldProps & {
  /** When given, the field shows exactly this text. */
  value?: string;
  /** The text to start from when there is no `value`. */
  defaultValue?: string;
  emitValue?: (text: string) => void;
  /** Colour of the star while the field is empty and unfocused. */
  impColor?: ColorValue;
  /** Stands in the label, behind the star. */
  extraData?: ReactNode;
  /** "login": 327 wide, else 343. */
  type?: 'login';
  /** Takes the place of the field's own size. */
  textInputStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
  /** A tap beside the text area no longer focuses the field. */
  enablePointer?: boolean;
  /** The label's colour on a filled field. */
  labelColor?: ColorValue;
};

/** The text field of every form. */
export function InputFieldLabel({
  value,
  defaultValue = '',
  emitValue,
  impColor,
  extraData,
  type,
  textInputStyle,
  contentStyle,
  enablePointer,
  labelColor,
  ...field
}: InputFieldLabelProps) {
  const { Gray400 } = usePalette();
  const [typed, setTyped] = useState(defaultValue);

  return (
    <OutlinedField
      {...field}
      text={value ?? typed}
      onChangeText={(text) => {
        setTyped(text);
        emitValue?.(text);
      }}
      minWidth={widthPx(type === 'login' ? 327 : 343)}
      labelColor={(value && labelColor) || Gray400}
      restingStarColor={impColor}
      extraLabel={extraData}
      fieldStyle={textInputStyle}
      inputStyle={contentStyle}
      focusOnTap={!enablePointer}
    />
  );
}
