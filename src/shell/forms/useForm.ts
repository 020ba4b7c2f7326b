import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { errorConstants } from '../../core/errorConstants';
import { usePalette } from '../colorThemes';
import type { FieldHandle } from '../widgets/OutlinedField';
import { bringIntoView } from './bringIntoView';

/**
 * True when the value is right; else what to say under its field, or false for the usual words. `known` is what the form
 * was filled with.
 */
type Rule<Values, Value> = (value: Value, values: Values, known?: Values) => boolean | string;
export type Rules<Values> = { [Name in keyof Values]?: Rule<Values, Values[Name]> };

export const isRight = <Values>(name: keyof Values, values: Values, rules: Rules<Values>, known?: Values) =>
  (rules[name]?.(values[name], values, known) ?? true) === true;

/** Where a field stands on the screen, while it does. */
function newPlace() {
  const place = {
    current: null as FieldHandle | null,
    ref: (field: FieldHandle | null) => {
      place.current = field;
    },
  };
  return place;
}

/** Of a field to type in, or of any other control: only the first needs the keyboard. */
const newPlaces = () => ({ input: newPlace(), control: newPlace() });
type Places = ReturnType<typeof newPlaces>;

type FormState<Values> = {
  values: Values;
  /** What the form was filled with. */
  known: Values;
  /** What the last check found wrong, and nobody has corrected since. */
  marked: (keyof Values)[];
  /** The first of them, anew with each check. */
  first?: { name: keyof Values };
};

/**
 * The fields of a form, their rules and their errors. The names stand in the order of the screen: the return key leads
 * from one field to the next, and `validate` to the first that is wrong.
 */
export function useForm<Values extends object>(initialValues: Values, rules: Rules<Values>) {
  const { PrimaryLighterColor } = usePalette();
  type Name = keyof Values & string;
  type TextName = { [N in Name]: Values[N] extends string ? N : never }[Name];

  const names = Object.keys({ ...initialValues, ...rules }) as Name[];
  const [places] = useState(
    () => Object.fromEntries(names.map((name) => [name, newPlaces()])) as Record<keyof Values, Places>,
  );
  const [{ values, known, marked, first }, setState] = useState<FormState<Values>>({
    values: initialValues,
    known: initialValues,
    marked: [],
  });

  /** What has become right loses its error. */
  const update = (next: (before: FormState<Values>) => Partial<FormState<Values>>) =>
    setState((before) => {
      const after = { ...before, ...next(before) };
      const marked = after.marked.filter((name) => !isRight(name, after.values, rules, after.known));
      return { ...after, marked };
    });

  const change = (changes: Partial<Values>) => update((before) => ({ values: { ...before.values, ...changes } }));

  /** Fills the form with what is known now, such as a record that was read or saved. What the customer has changed stays. */
  const fill = (news: Partial<Values>) =>
    update((before) => {
      const untouched = (Object.keys(news) as Name[]).filter((name) => before.values[name] === before.known[name]);
      const taken = Object.fromEntries(untouched.map((name) => [name, news[name]]));
      return { values: { ...before.values, ...taken }, known: { ...before.known, ...news } };
    });

  /** Takes back all that the customer has changed; or only puts this in its place. */
  const reset = (news?: Partial<Values>) =>
    update((before) => ({
      values: news ? { ...before.values, ...news } : before.known,
      known: { ...before.known, ...news },
    }));

  /** Takes back a field's error before it is corrected. */
  const unmark = (name: Name) =>
    setState((before) => ({ ...before, marked: before.marked.filter((other) => other !== name) }));

  /**
   * True when everything is right; else marks what is wrong and leads the customer to the first of it, unless another
   * form of the page does.
   */
  const validate = ({ leads = true } = {}) => {
    const wrong = names.filter((name) => !isRight(name, values, rules, known));
    setState((before) => ({ ...before, marked: wrong, first: leads && wrong.length ? { name: wrong[0] } : undefined }));
    return wrong.length === 0;
  };

  useEffect(() => {
    if (!first) return;
    // A moment later: the press or the return key that asked for the check still closes the keyboard.
    const timer = setTimeout(() => leadTo(places[first.name]));
    return () => clearTimeout(timer);
  }, [first, places]);

  const leadOn = (from: Name) => {
    const later = names.slice(names.indexOf(from) + 1).map((name) => places[name]);
    const next = later.find(shownField);
    if (!next?.input.current) Keyboard.dismiss();
    if (next) leadTo(next);
  };

  const errorOf = (name: Name, label: string) => {
    const verdict = rules[name]?.(values[name], values, known);
    const message = typeof verdict === 'string' && verdict ? verdict : errorConstants.PleaseProvideYour + label;
    // Two parts of a message may both bring the blank between them.
    return { hasError: marked.includes(name), errorMessage: message.replace(/ {2,}/g, ' ') };
  };

  const typed = (name: TextName, label: string) => ({
    label,
    outlineColor: PrimaryLighterColor,
    ...errorOf(name, label),
    ref: places[name].input.ref,
    ...(name !== names.at(-1) && {
      returnKeyType: 'next' as const,
      submitBehavior: 'submit' as const, // the keyboard stays for the next field
      onSubmitEditing: () => leadOn(name),
    }),
  });
  const write = (name: TextName) => (text: string) => change({ [name]: text } as unknown as Partial<Values>);

  return {
    values,
    known,
    /** The customer has changed something that isn't saved. */
    isChanged: names.some((name) => values[name] !== known[name]),
    change,
    fill,
    reset,
    unmark,
    validate,
    /** The props of an `InputFieldLabel`. */
    field: (name: TextName, label: string) => ({
      ...typed(name, label),
      value: values[name] as string,
      emitValue: write(name),
    }),
    /** The props of an `InputFieldLabelIcon`. */
    iconField: (name: TextName, label: string) => ({
      ...typed(name, label),
      defaultValue: values[name] as string,
      emitText: write(name),
    }),
    /** What every other control needs to show its error: drop-downs, dates, choices. */
    mark: (name: Name, label: string) => ({ ...errorOf(name, label), ref: places[name].control.ref }),
  };
}

/** A form with these fields among others, for a widget that draws them. */
export type FormOf<Values extends object> = ReturnType<typeof useForm<Values>>;

const shownField = ({ input, control }: Places) => input.current ?? control.current;

function leadTo(places: Places) {
  const field = shownField(places);
  field?.focus();
  if (field) bringIntoView(field);
}
