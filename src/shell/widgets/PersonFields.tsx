import { type ComponentProps, useEffect, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { capitalised } from '../../core/capitalised';
import { dateText } from '../../platform/calendarDate';
import type { GenderText, Person } from '../forms/personRules';
import { getTitleData } from '../forms/titles';
import type { FormOf } from '../forms/useForm';
import { askDate } from './DateModal';
import { DropDownPicker } from './DropDownPicker';
import { InputFieldLabel } from './InputFieldLabel';
import { PickedField } from './PickedField';

type PersonFieldsProps = Pick<ComponentProps<typeof InputFieldLabel>, 'required' | 'type' | 'outlineColor'> & {
  form: FormOf<Pick<Person, 'firstName' | 'lastName'>>;
  /** What the first name is called. */
  firstNameLabel?: string;
  /** Somebody else than the customer: the phone has nothing to suggest. */
  isOther?: boolean;
};

/** First name and surname, for a form with `personRules`. */
export const PersonFields = ({
  form,
  firstNameLabel = appConstants.FirstName,
  isOther,
  ...field
}: PersonFieldsProps) => (
  <>
    <InputFieldLabel
      {...form.field('firstName', firstNameLabel)}
      maxLength={30}
      autoCapitalize="words"
      autoComplete={isOther ? 'off' : 'given-name'}
      {...field}
    />
    <InputFieldLabel
      {...form.field('lastName', appConstants.Surname)}
      maxLength={30}
      autoCapitalize="words"
      autoComplete={isOther ? 'off' : 'family-name'}
      {...field}
    />
  </>
);

export function TitleField({ form, required }: { form: FormOf<{ title: string }>; required?: boolean }) {
  const mark = form.mark('title', appConstants.Title);
  return (
    <DropDownPicker
      title={appConstants.Title}
      required={required}
      menuData={useTitles(mark.hasError)}
      value={capitalised(form.values.title)}
      setValue={(title) => form.change({ title })}
      {...mark}
    />
  );
}

/** Asked for again when a customer could choose none. */
function useTitles(isMissed: boolean) {
  const [titles, setTitles] = useState<string[]>([]);
  const isEmpty = titles.length === 0;
  useEffect(() => {
    if (isEmpty || isMissed) getTitleData().then((found = []) => setTitles(found.map(({ name }) => name)));
  }, [isEmpty, isMissed]);
  return titles;
}

const genders = ['Male', 'Female'] as const;

export const GenderField = ({ form, required }: { form: FormOf<{ gender: GenderText }>; required?: boolean }) => (
  <DropDownPicker
    title={appConstants.Gender}
    required={required}
    menuData={genders}
    value={form.values.gender}
    setValue={(gender) => form.change({ gender: gender as GenderText })}
    {...form.mark('gender', appConstants.Gender)}
  />
);

type BirthDateFieldProps = Omit<ComponentProps<typeof InputFieldLabel>, 'value'> & {
  /** What shows, if not the date in words. */
  text?: string;
  value?: Date;
  latest: Date;
  onPicked: (date: Date) => void;
};

/** A day of birth, picked from a calendar: of whoever has no South African ID number. */
export function BirthDateField({ text, value, latest, onPicked, ...field }: BirthDateFieldProps) {
  const pick = async () => {
    const date = await askDate({ label: appConstants.DateOfBirth, value: value ?? latest, maximumDate: latest });
    if (date) onPicked(date);
  };
  return (
    <PickedField
      {...field}
      label={appConstants.DateOfBirth}
      value={text ?? (value ? dateText(value) : '')}
      onPressIn={pick}
    />
  );
}
