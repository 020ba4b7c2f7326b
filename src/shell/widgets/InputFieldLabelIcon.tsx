import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { usePalette } from '../colorThemes';
import { widthPx } from '../sizing';
import { type FieldProps, OutlinedField } from './OutlinedField';

type InputFieldLabelIconProps = FieldProps & {
  /** The text shown: the screen hands every emitted text back in it. */
  defaultValue?: string;
  emitText?: (text: string) => void;
  /** "login": 327 wide, "babyclub": 311, else `width`. */
  type?: keyof typeof widths;
  width?: number;
  /** The label's colour, focused or not. */
  dropdownLabelColor?: ColorValue;
  /** The icon at the right end. */
  children?: ReactNode;
};

const widths = { login: 327, babyclub: 311 };

/** The text field with an icon at its right end. */
export function InputFieldLabelIcon({
  defaultValue = '',
  emitText,
  type,
  width = widthPx(343),
  dropdownLabelColor,
  ...field
}: InputFieldLabelIconProps) {
  const { Gray400, PrimaryLighterColor } = usePalette();

  return (
    <OutlinedField
      {...field}
      outlineColor={field.outlineColor ?? PrimaryLighterColor}
      text={defaultValue}
      onChangeText={emitText}
      minWidth={type ? widthPx(widths[type]) : width}
      labelColor={dropdownLabelColor ?? Gray400}
      activeLabelColor={dropdownLabelColor}
    />
  );
}
