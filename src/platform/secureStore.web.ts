import { fromBase64, toBase64 } from './bytes';
import { loadOnce } from './loadOnce';
import { withPageMemory } from './pageMemory';

const place = (name: string) => `secure:${name}`;
const vectorLength = 12;

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** The key is made once and cannot be taken out of the browser. */
const key = loadOnce(async () => {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const request = indexedDB.open('secure-store', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
  };
  const database = await done(request);
  database.onclose = key.forget; // whoever clears the site's data takes the key away
  // One transaction, so that two tabs opened at once agree on one key.
  const keys = database.transaction('keys', 'readwrite').objectStore('keys');
  const kept: CryptoKey | undefined = await done(keys.get('main'));
  if (kept) return kept;
  await done(keys.put(fresh, 'main'));
  return fresh;
});

/**
 * Texts under names, encrypted at rest. They lie in the ordinary store, as on a phone: it answers at once, above all that
 * there is nothing. A browser offers its ciphers only on https and on the computer itself.
 */
export const secureStore = withPageMemory({
  async getItem(name) {
    const sealed = localStorage.getItem(place(name));
    if (!sealed) return null;
    const bytes = fromBase64(sealed);
    const cipher = { name: 'AES-GCM', iv: bytes.subarray(0, vectorLength) };
    const plain = await crypto.subtle.decrypt(cipher, await key(), bytes.subarray(vectorLength)).catch(() => null);
    return plain && new TextDecoder().decode(plain); // what a lost key has sealed is lost
  },

  async setItem(name, text) {
    const vector = crypto.getRandomValues(new Uint8Array(vectorLength));
    const plain = new TextEncoder().encode(text);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv: vector }, await key(), plain);
    const sealed = new Uint8Array(vectorLength + data.byteLength);
    sealed.set(vector);
    sealed.set(new Uint8Array(data), vectorLength);
    localStorage.setItem(place(name), toBase64(sealed));
  },

  async removeItems(names) {
    for (const name of names) localStorage.removeItem(place(name));
  },
});
