import { withPageMemory } from './pageMemory';

/** Texts under names, readable by whoever can read the browser's files. */
export const plainStore = withPageMemory({
  getItem: async (name) => localStorage.getItem(name),
  setItem: async (name, text) => localStorage.setItem(name, text),
  removeItems: async (names) => {
    for (const name of names) localStorage.removeItem(name);
  },
});
