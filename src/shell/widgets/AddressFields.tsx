import type { ComponentProps } from 'react';
import { InputFieldLabel } from './InputFieldLabel';

// The lines that every address has. Each takes the props that `form.field` makes.

type FieldProps = ComponentProps<typeof InputFieldLabel>;

export const StreetField = (field: FieldProps) => (
  <InputFieldLabel {...field} required maxLength={50} autoCapitalize="words" autoComplete="address-line1" />
);

export const BuildingField = (field: FieldProps) => (
  <InputFieldLabel {...field} maxLength={50} autoCapitalize="words" autoComplete="address-line2" />
);

export const SuburbField = (field: FieldProps) => (
  <InputFieldLabel {...field} required maxLength={30} autoCapitalize="words" autoComplete="off" />
);

export const PostalCodeField = (field: FieldProps) => (
  <InputFieldLabel {...field} required maxLength={4} keyboardType="numeric" autoComplete="postal-code" />
);
