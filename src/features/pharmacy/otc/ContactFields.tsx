import type { ReactNode } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { groupCellNumber } from '../../../shell/forms/cellNumber';
import { emailPattern } from '../../../shell/forms/email';
import type { Rules } from '../../../shell/forms/useForm';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { FirstAndLastName, type FormOf } from '../forms/PersonFields';
import { patientRules } from '../patientRegistration';

/** Whom the pharmacy turns to about an order, and how. */
export type Contact = { firstName: string; lastName: string; email: string; contactNumber: string };

export const contactRules = {
  firstName: (name) => patientRules.firstName(name),
  lastName: (name) => patientRules.lastName(name),
  email: (text) => emailPattern.test(text.trim()) || errorConstants.PleaseProvideYourEmailAddress,
  contactNumber: (text) => patientRules.contactNumber(text),
} satisfies Rules<Contact>;

type ContactFieldsProps = {
  form: FormOf<Contact>;
  /** Stands between the names and the e-mail address. */
  children?: ReactNode;
};

export const ContactFields = ({ form, children }: ContactFieldsProps) => (
  <>
    <FirstAndLastName form={form} required />
    {children}
    <InputFieldLabel
      {...form.field('email', appConstants.EmailAddress)}
      required
      maxLength={50}
      keyboardType="email-address"
      autoComplete="email"
    />
    <InputFieldLabel
      {...form.field('contactNumber', appConstants.ContactNumber)}
      emitValue={(text) => form.change({ contactNumber: groupCellNumber(text) })}
      required
      maxLength={12}
      keyboardType="numeric"
      textContentType="telephoneNumber"
      autoComplete="tel-national"
    />
  </>
);
