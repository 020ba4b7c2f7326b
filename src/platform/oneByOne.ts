const last = new Map<string, Promise<unknown>>();

/**
 * Runs what is asked for under one name one after the other, in the order of the calls. In a browser that holds for all
 * tabs of the app together.
 */
export function oneByOne<T>(name: string, work: () => Promise<T>): Promise<T> {
  // Phones have one app, and a page that didn't come over https has no locks.
  const locks = globalThis.navigator?.locks as LockManager | undefined;
  if (locks) return locks.request(name, work) as Promise<T>;
  const outcome = (last.get(name) ?? Promise.resolve()).then(work);
  last.set(
    name,
    outcome.catch(() => {}),
  );
  return outcome;
}
