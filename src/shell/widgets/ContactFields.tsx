import type { ComponentProps } from 'react';
import { appConstants } from '../../core/appConstants';
import { groupCellNumber, inCellGroups } from '../forms/cellNumber';
import type { Contact } from '../forms/personRules';
import type { FormOf } from '../forms/useForm';
import { InputFieldLabel } from './InputFieldLabel';

type ContactFieldsProps = { form: FormOf<Contact>; required?: boolean };

/** E-mail address and cell number, for a form with `contactRules`. */
export const ContactFields = ({ form, required }: ContactFieldsProps) => (
  <>
    <InputFieldLabel
      {...form.field('email', appConstants.EmailAddress)}
      required={required}
      maxLength={50}
      keyboardType="email-address"
      autoComplete="email"
    />
    <CellNumberField form={form} required={required} />
  </>
);

type CellNumberFieldProps = Omit<ComponentProps<typeof InputFieldLabel>, 'value' | 'emitValue'> & {
  form: FormOf<Pick<Contact, 'contactNumber'>>;
};

/** A cell number, which the field shows in its groups. */
export const CellNumberField = ({ form, label = appConstants.ContactNumber, ...field }: CellNumberFieldProps) => (
  <InputFieldLabel
    {...form.field('contactNumber', label)}
    value={inCellGroups(form.values.contactNumber)}
    emitValue={(text) => form.change({ contactNumber: groupCellNumber(text) })}
    maxLength={12}
    keyboardType="numeric"
    textContentType="telephoneNumber"
    autoComplete="tel-national"
    {...field}
  />
);
