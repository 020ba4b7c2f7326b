import { useEffect, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { dateText } from '../../../platform/calendarDate';
import { getTitleData } from '../../../shell/forms/titles';
import type { useForm } from '../../../shell/forms/useForm';
import { DateModal } from '../../../shell/widgets/DateModal';
import { DropDownPicker } from '../../../shell/widgets/DropDownPicker';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { capitalised } from '../../location/places';
import type { GenderText } from '../patientRegistration';
import { PickedField } from './PickedField';

/** The form of a patient or a dependant, as far as a widget needs it. */
export type FormOf<Values extends object> = ReturnType<typeof useForm<Values>>;

type Person = { title: string; firstName: string; lastName: string; gender: GenderText };
type PersonFieldProps = { form: FormOf<Person>; required?: boolean };

/** Title, first name and surname. Of somebody else than the customer the phone has nothing to suggest. */
export const NameFields = ({ isOther, ...props }: PersonFieldProps & { isOther?: boolean }) => (
  <>
    <TitleField {...props} />
    <FirstAndLastName {...props} isOther={isOther} />
  </>
);

export function TitleField({ form, required }: { form: FormOf<Pick<Person, 'title'>>; required?: boolean }) {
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

type FullNameProps = {
  form: FormOf<Pick<Person, 'firstName' | 'lastName'>>;
  required?: boolean;
  isOther?: boolean;
};

export const FirstAndLastName = ({ form, required, isOther }: FullNameProps) => (
  <>
    <InputFieldLabel
      {...form.field('firstName', appConstants.FirstName)}
      required={required}
      maxLength={30}
      autoCapitalize="words"
      autoComplete={isOther ? 'off' : 'given-name'}
    />
    <InputFieldLabel
      {...form.field('lastName', appConstants.Surname)}
      required={required}
      maxLength={30}
      autoCapitalize="words"
      autoComplete={isOther ? 'off' : 'family-name'}
    />
  </>
);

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

export const GenderField = ({ form, required }: { form: FormOf<Pick<Person, 'gender'>>; required?: boolean }) => (
  <DropDownPicker
    title={appConstants.Gender}
    required={required}
    menuData={genders}
    value={form.values.gender}
    setValue={(gender) => form.change({ gender: gender as GenderText })}
    {...form.mark('gender', appConstants.Gender)}
  />
);

type BirthDateFieldProps = {
  /** What shows, if not the date in words. */
  text?: string;
  value?: Date;
  latest: Date;
  required?: boolean;
  onPicked: (date: Date) => void;
} & ReturnType<FormOf<Person>['mark']>;

/** Of whoever has no South African ID number. */
export function BirthDateField({ text, value, latest, onPicked, ...field }: BirthDateFieldProps) {
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <PickedField
        {...field}
        label={appConstants.DateOfBirth}
        value={text ?? (value ? dateText(value) : '')}
        onPressIn={() => setIsPicking(true)}
      />
      {isPicking && (
        <DateModal
          label={appConstants.DateOfBirth}
          value={value ?? latest}
          maximumDate={latest}
          onConfirm={(date) => {
            onPicked(date);
            setIsPicking(false);
          }}
          onCancel={() => setIsPicking(false)}
        />
      )}
    </>
  );
}
