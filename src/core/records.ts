/** Whether a value of unknown origin has fields at all. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The entries of a list that are records; none of anything that is no list. */
export const recordsIn = <T extends object>(value: readonly T[] | null | undefined): T[] =>
  Array.isArray(value) ? value.filter(isRecord as (entry: unknown) => entry is T) : [];

/** A text without blanks around it, whatever kind of value stands in its place; none for none. */
export const textOf = (value: unknown) => `${value ?? ''}`.trim();
