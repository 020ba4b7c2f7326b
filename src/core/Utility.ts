import { plainStore } from '../platform/plainStore';
import { secureStore } from '../platform/secureStore';
import { TrackError } from '../platform/trackError';
import type { StorageKey } from './dBConstants';
import { parseJson } from './parseJson';

/** What lies under every key. A missing `expireDate` never lapses. */
type StorageEnvelope = { saveTime: string; expireDate: string | null; value?: unknown };

type Store = {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, text: string): Promise<void>;
  removeItems(names: readonly string[]): Promise<void>;
};

type PlainValue = string | number | boolean;

function envelope(value: unknown, hours?: number) {
  const now = Date.now();
  const expireDate = hours ? new Date(now + hours * 60 * 60 * 1000).toISOString() : null;
  return JSON.stringify({ saveTime: new Date(now).toISOString(), expireDate, value } satisfies StorageEnvelope);
}

/**
 * Values that may lapse, in one of the phone's stores. What happens to one key happens in the order of the calls, also
 * where nobody waited for the call before.
 */
function expiringStore(store: Store) {
  const turns = new Map<string, Promise<unknown>>();

  function inTurn<T>(keys: readonly string[], operation: () => Promise<T>): Promise<T> {
    const outcome = Promise.all(keys.map((key) => turns.get(key))).then(operation);
    const settled = outcome.then(
      () => {},
      () => {},
    );
    for (const key of keys) turns.set(key, settled);
    settled.then(() => {
      for (const key of keys) if (turns.get(key) === settled) turns.delete(key);
    });
    return outcome;
  }

  async function readNow(key: string): Promise<unknown> {
    const text = await store.getItem(key);
    if (!text) return null;
    const { expireDate, value } = parseJson<StorageEnvelope>(text);
    if (!expireDate || Date.parse(expireDate) >= Date.now()) return value ?? null;
    await store.removeItems([key]);
    return null;
  }

  return {
    read: (key: string) =>
      inTurn([key], () => readNow(key)).catch((error) => {
        TrackError(error);
        return null;
      }),

    async write(key: string, value: unknown, hours?: number) {
      try {
        const text = envelope(value, hours);
        await inTurn([key], () => store.setItem(key, text));
      } catch (error) {
        TrackError(error);
      }
    },

    remove: (keys: readonly string[]) => inTurn(keys, () => store.removeItems(keys)).catch(TrackError),

    /** Leaves a key that holds false, 0 or an empty text. */
    removeFilled: (key: string) =>
      inTurn([key], async () => {
        if (await readNow(key)) await store.removeItems([key]);
      }).catch(TrackError),
  };
}

/** Also knows at once what a key held when it was last read or written. */
function withMemory(store: ReturnType<typeof expiringStore>) {
  const known = new Map<string, unknown>();

  async function change(keys: readonly string[], operation: () => Promise<void>) {
    for (const key of keys) known.delete(key);
    await operation();
    for (const key of keys) known.delete(key); // a read may have been under way
  }

  return {
    known: (key: string) => known.get(key) ?? null,

    async read(key: string) {
      const value = await store.read(key);
      known.set(key, value);
      return value;
    },

    async write(key: string, value: unknown, hours?: number) {
      await change([key], () => store.write(key, value, hours));
      known.set(key, value);
    },

    remove: (keys: readonly string[]) => change(keys, () => store.remove(keys)),
  };
}

const plain = withMemory(expiringStore(plainStore));
const secure = expiringStore(secureStore);

/** A flag that was written as a plain value reads back the same. */
function parsed<T>(value: unknown): T | null {
  if (typeof value === 'string') return parseJson<T>(value);
  if (value === null || typeof value === 'boolean' || typeof value === 'number') return value as T | null;
  throw new TypeError('The stored value is no JSON text');
}

/**
 * All that the app keeps on the phone. A value may get a lifetime in hours; after it, and where nothing was stored, a
 * read gives null. Only the JSON operations can fail: when a text is no JSON, or a value has no JSON form.
 */
export const Utility = {
  setValue: (key: StorageKey, value: unknown, hours?: number): Promise<void> => plain.write(key, value, hours),

  getValue: async <T = PlainValue>(key: StorageKey) => (await plain.read(key)) as T | null,

  /** The text that a key held when it was last read or written, for a first drawing. It may have lapsed: read it then. */
  knownText: (key: StorageKey) => {
    const value = plain.known(key);
    return typeof value === 'string' ? value : null;
  },

  setJsonValue: async (key: StorageKey, value: unknown, hours?: number): Promise<void> =>
    plain.write(key, JSON.stringify(value), hours),

  getJsonValue: async <T>(key: StorageKey) => parsed<T>(await plain.read(key)),

  setSecureValue: (key: StorageKey, value: unknown, hours?: number): Promise<void> => secure.write(key, value, hours),

  getSecureValue: async <T = PlainValue>(key: StorageKey) => (await secure.read(key)) as T | null,

  setSecureJson: async (key: StorageKey, value: unknown, hours?: number): Promise<void> =>
    secure.write(key, JSON.stringify(value), hours),

  getSecureJson: async <T>(key: StorageKey) => parsed<T>(await secure.read(key)),

  clearSingleValue: (key: StorageKey): Promise<void> => plain.remove([key]),

  clearMultipleValues: (keys: readonly StorageKey[]): Promise<void> => plain.remove(keys),

  clearSecureValue: (key: StorageKey): Promise<void> => secure.remove([key]),

  /** Removes those of the keys that hold something. */
  clearSecureValues: async (keys: readonly StorageKey[]): Promise<void> => {
    await Promise.all(keys.map(secure.removeFilled));
  },
};
