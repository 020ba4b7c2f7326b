/*
 * Holds the values, rules and date limits of the form for one child or pregnancy. valuesOf turns a
 * back-end record into strings that fields can show, and newChild is the empty start. The pregnent
 * flag lifts the rules for names, but a date is required either way.
 */
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { type Person, personRules } from '../../../shell/forms/personRules';
import type { FormOf, Rules } from '../../../shell/forms/useForm';
import type { BabyClubChild } from './children';

export const genders = ['BOY', 'GIRL'] as const;

/** One child or pregnancy as its fields show it. */
export type ChildValues = Person & { childDOB: string; gender: (typeof genders)[number]; pregnent: boolean };
export type ChildForm = FormOf<ChildValues>;

export const newChild: ChildValues = { firstName: '', lastName: '', childDOB: '', gender: 'BOY', pregnent: false };

const names = personRules({ firstName: errorConstants.PleaseProvideYour + appConstants.Name });

export const childRules: Rules<ChildValues> = {
  // A pregnancy passes before the name rule is even asked.
  firstName: (text, child, known) => child.pregnent || names.firstName(text, child, known),
  lastName: (text, child, known) => child.pregnent || names.lastName(text, child, known),
  childDOB: (date) => date !== '',
};

/**
 * Null and missing texts become empty, and a gender other than GIRL becomes BOY. A record without
 * either name counts as a pregnancy, whatever its own flag says.
 */
export function valuesOf({ firstName, lastName, childDOB, gender }: BabyClubChild): ChildValues {
  return {
    firstName: firstName || '',
    lastName: lastName || '',
    childDOB: childDOB || '',
    gender: gender === 'GIRL' ? 'GIRL' : 'BOY',
    pregnent: !firstName && !lastName,
  };
}

/** The days that may be chosen: of birth, since the club is for children up to three; or of an expected birth. */
export function dateBounds(isPregnancy: boolean, today = new Date()) {
  // Built from year, month and day, so the time is midnight and today itself can be chosen. On
  // 2024-03-05 a birth may lie from 2021-03-05 on, and an expected one up to 2025-03-05. From 29
  // February a year without that day gives 1 March.
  const yearsOn = (years: number) => new Date(today.getFullYear() + years, today.getMonth(), today.getDate());
  return isPregnancy
    ? { minimumDate: yearsOn(0), maximumDate: yearsOn(1) }
    : { minimumDate: yearsOn(-3), maximumDate: yearsOn(0) };
}
