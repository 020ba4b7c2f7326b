const entriesIn = (text?: string | null) =>
  (text ?? '')
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);

/** One text of the allergies on file and those that the customer has added: "Penicillin, Aspirin". None stands twice. */
export function joinedAllergies(onFile: string | null | undefined, added: readonly string[] = []): string {
  const byName = new Map<string, string>();
  for (const entry of [onFile, ...added].flatMap(entriesIn)) {
    if (!byName.has(entry.toLowerCase())) byName.set(entry.toLowerCase(), entry);
  }
  return [...byName.values()].join(', ');
}

/** The entries of a list with the text that its input still holds: who forgets to press "+" has told it all the same. */
export const withTyped = (entries: readonly string[], typed: string): string[] =>
  typed.trim() ? [...entries, typed] : [...entries];
