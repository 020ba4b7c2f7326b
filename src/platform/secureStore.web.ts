import { loadOnce } from './loadOnce';
import { withPageMemory } from './pageMemory';

type Sealed = { vector: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const database = loadOnce(async () => {
  const request = indexedDB.open('secure-store', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('values');
  };
  const open = await done(request);
  // Whoever clears the site's data closes it, and takes the key away too.
  open.onclose = () => {
    database.forget();
    key.forget();
  };
  return open;
});

const table = async (name: 'keys' | 'values', mode: IDBTransactionMode) =>
  (await database()).transaction(name, mode).objectStore(name);

/** The key is made once and cannot be taken out of the browser. */
const key = loadOnce(async () => {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const keys = await table('keys', 'readwrite'); // one transaction, so that two tabs opened at once agree on one key
  const kept: CryptoKey | undefined = await done(keys.get('main'));
  if (kept) return kept;
  await done(keys.put(fresh, 'main'));
  return fresh;
});

/** Texts under names, encrypted at rest. A browser offers its ciphers only on https and on the computer itself. */
export const secureStore = withPageMemory({
  async getItem(name) {
    const sealed: Sealed | undefined = await done((await table('values', 'readonly')).get(name));
    if (!sealed) return null;
    const cipher = { name: 'AES-GCM', iv: sealed.vector };
    const plain = await crypto.subtle.decrypt(cipher, await key(), sealed.data).catch(() => null);
    return plain && new TextDecoder().decode(plain); // what a lost key has sealed is lost
  },

  async setItem(name, text) {
    const vector = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(text);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv: vector }, await key(), plain);
    await done((await table('values', 'readwrite')).put({ vector, data } satisfies Sealed, name));
  },

  async removeItems(names) {
    const values = await table('values', 'readwrite');
    await Promise.all(names.map((name) => done(values.delete(name))));
  },
});
