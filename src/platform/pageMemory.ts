import { TrackError } from './trackError';

type Store = {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, text: string): Promise<void>;
  removeItems(names: string[]): Promise<void>;
};

/**
 * A phone or a browser may refuse to store: its space is used up, or its user allows no storage. The app then keeps the
 * value by itself, and works until it is closed.
 */
export function withPageMemory(store: Store): Store {
  const refused = new Map<string, string>();

  async function removeItems(names: string[]) {
    for (const name of names) refused.delete(name);
    await store.removeItems(names);
  }

  return {
    removeItems,

    async getItem(name) {
      try {
        return refused.get(name) ?? (await store.getItem(name));
      } catch (error) {
        TrackError(error);
        return null;
      }
    },

    async setItem(name, text) {
      try {
        await store.setItem(name, text);
        refused.delete(name);
      } catch (error) {
        TrackError(error);
        await removeItems([name]).catch(TrackError); // the former value must not come back with the next start
        refused.set(name, text);
      }
    },
  };
}
