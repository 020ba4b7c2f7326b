import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { contactRules } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { prescriptionTexts } from '../texts';
import { isIdNumber, nameRules } from './rules';

const nobody = { store: '', firstName: '', lastName: '', contactNumber: '', idNumber: '', address: '' };
type Name = keyof typeof nobody;
const needed: Name[] = ['store', 'firstName', 'lastName', 'contactNumber', 'idNumber'];

/** Asks for what would identify a patient's prescriptions in a store. It is only checked. */
export function EnterDetailsScriptFetchPage() {
  const [touched, setTouched] = useState<readonly Name[]>([]);
  const form = useForm(nobody, {
    store: (text) => text !== '' || prescriptionTexts.InvalidStore,
    ...nameRules,
    contactNumber: contactRules({ contactNumber: prescriptionTexts.InvalidContactDetails }).contactNumber,
    idNumber: isIdNumber,
  });

  const field = (name: Name, label: string) => {
    const props = form.field(name, label);
    const emitValue = (text: string) => {
      setTouched((before) => [...before, name]);
      props.emitValue(text);
    };
    return { ...props, emitValue, autoComplete: 'off' as const };
  };

  return (
    <LongFormPage title={appConstants.EnterDetailsScriptHeading} note={appConstants.WeNeedSomePersonalDetails}>
      <InputFieldLabel {...field('store', prescriptionTexts.StoreWithProfile)} />
      <InputFieldLabel {...field('firstName', appConstants.FirstName)} maxLength={30} />
      <InputFieldLabel {...field('lastName', appConstants.Surname)} maxLength={30} />
      <InputFieldLabel {...field('contactNumber', appConstants.ContactNumber)} maxLength={12} />
      <InputFieldLabel {...field('idNumber', prescriptionTexts.IdNumber)} keyboardType="numeric" />
      <InputFieldLabel {...field('address', prescriptionTexts.OptionalAddress)} />
      {needed.every((name) => touched.includes(name)) && (
        <CustomButton marginTop={heightPx(10)} onPress={form.validate}>
          {appConstants.Submit}
        </CustomButton>
      )}
    </LongFormPage>
  );
}
