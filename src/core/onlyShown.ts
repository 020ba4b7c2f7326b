import { isRecord } from './records';

/**
 * An answer of the back end that is only shown: what is `null` in it is left out, so that `?`, defaults and `in` mean
 * what they say. Never for a record that is sent back, such as a patient's: the back end would take what is missing for
 * a change.
 */
export const onlyShown = async <Answer>(answer: Promise<Answer>): Promise<Answer> => withoutNulls(await answer);

export function withoutNulls<Value>(value: Value): Value {
  return changed(value, (member) => (member === null ? undefined : member));
}

/** What holds nothing but texts and flags, such as a content page or an address: a number there was meant as a text. */
export function withTexts<Value>(value: Value): Value {
  return changed(value, (member) => (typeof member === 'number' ? String(member) : member));
}

/** Changes each member at any depth; one that becomes undefined is left out. */
function changed<Value>(value: Value, change: (member: unknown) => unknown): Value {
  const inside = (member: unknown) => changed(change(member), change);
  const isLeft = (member: unknown) => member !== undefined;
  if (Array.isArray(value)) return value.map(inside).filter(isLeft) as Value;
  if (!isRecord(value)) return value;
  const members = Object.entries(value).map(([name, member]) => [name, inside(member)]);
  return Object.fromEntries(members.filter(([, member]) => isLeft(member))) as Value;
}
