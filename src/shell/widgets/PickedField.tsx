import type { ComponentProps } from 'react';
import { usePalette } from '../colorThemes';
import { InputFieldLabel } from './InputFieldLabel';

/** A field that is filled by choosing: a press opens what to choose from. */
export const PickedField = (props: ComponentProps<typeof InputFieldLabel> & { onPressIn: () => void }) => (
  <InputFieldLabel
    outlineColor={usePalette().PrimaryLighterColor}
    {...props}
    editable={false}
    showSoftInputOnFocus={false}
  />
);
