import { useEffect, useEffectEvent, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { Utility } from '../../../core/Utility';
import { renewProfile, updateProfile } from '../../../core/updateProfile';
import { readDate } from '../../../platform/calendarDate';
import { isName, type Person } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import { useReading } from '../../../shell/useReading';
import type { ContactLabel, EditProfileParams } from '../routes';

type PersonalDetails = Person & { birthDate?: Date };

/** A name that the customer leaves alone is nobody's business here, not even a missing one. */
const nameRule = (field: keyof Person, label: string) => (text: string, _form: unknown, known?: Person) =>
  text === known?.[field] || isName(text, known?.[field]) || errorConstants.PleaseProvideYour + label;

const rules = {
  firstName: nameRule('firstName', appConstants.Name),
  lastName: nameRule('lastName', appConstants.Surname),
};

/** What the phone keeps of the signed-in customer; nothing when that can't be had. */
async function readProfile() {
  if (!(await getCustomerDetails())) return undefined;
  const { FirstName, LastName, DOB, UserEmail, MobileNumber, AlternativeMobileNumber } = dBConstants;
  const keys = [FirstName, LastName, DOB, UserEmail, MobileNumber, AlternativeMobileNumber] as const;
  const values = await Promise.all(keys.map((key) => Utility.getSecureValue(key)));
  const [firstName, lastName, dateOfBirth, email, cellNumber, alternateNumber] = values.map(
    (value) => `${value ?? ''}`,
  );
  const contacts: Record<ContactLabel, string> = {
    'Email address': email,
    'Cell number': cellNumber,
    'Alternate number': alternateNumber,
  };
  return { details: { firstName, lastName, birthDate: readDate(dateOfBirth) }, contacts };
}

/** What is sent of a change: only what differs, and a day that was picked. */
function changesOf(details: PersonalDetails, known: PersonalDetails) {
  const { firstName, lastName, birthDate } = details;
  return {
    ...(firstName.trim() !== known.firstName.trim() && { firstName }),
    ...(lastName.trim() !== known.lastName.trim() && { lastName }),
    ...(birthDate &&
      birthDate !== known.birthDate && {
        dob_dd: birthDate.getDate(),
        dob_mm: birthDate.getMonth() + 1,
        dob_yyyy: birthDate.getFullYear(),
      }),
  };
}

/** Names and birth date, which the customer changes here, and the contacts, which a PIN changes. */
export function usePersonalDetails(changed: EditProfileParams['parameter']) {
  const form = useForm<PersonalDetails>({ firstName: '', lastName: '', birthDate: undefined }, rules);
  const profile = useReading('personal details', async () => {
    const read = await readProfile();
    if (read) form.fill(read.details);
    return read?.contacts;
  });

  // A number that was changed shows even before the new profile can be had.
  const [newContacts, setNewContacts] = useState<{ [Label in ContactLabel]?: string }>({});
  const take = useEffectEvent(({ label, value }: NonNullable<typeof changed>) => {
    if (label) setNewContacts({ ...newContacts, [label]: value });
  });
  useEffect(() => {
    if (changed?.toastVisible) take(changed);
  }, [changed]);

  return {
    form,
    contacts: profile.value && { ...profile.value, ...newContacts },
    isReading: profile.isReading,
    retry: profile.retry,
    /** Gives why the back end refused. */
    async save(): Promise<string | undefined> {
      const sent = form.values;
      const refusal = await updateProfile(changesOf(sent, form.known));
      if (refusal) return refusal;
      form.fill(sent);
      await renewProfile();
      return undefined;
    },
  };
}
