import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
import { fromBase64, randomBytes, toBase64 } from './bytes';
import { loadOnce } from './loadOnce';
import { withPageMemory } from './pageMemory';

// The phone's key store takes about 2 kB, a patient's record some tens. So it keeps one random key, and the values lie
// encrypted in the ordinary store.
const place = (name: string) => `secure:${name}`;
const vectorLength = 12;
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const key = loadOnce(async () => {
  const kept = await getItemAsync('storeKey', options);
  if (kept) return fromBase64(kept);
  const fresh = randomBytes(32);
  await setItemAsync('storeKey', toBase64(fresh), options);
  return fresh;
});

async function cipher(vector: Uint8Array) {
  // The cipher builds tables as it loads, so it waits for its first use.
  const { gcm } = require('@noble/ciphers/aes.js') as typeof import('@noble/ciphers/aes.js');
  return gcm(await key(), vector);
}

/** Texts under names, encrypted at rest. */
export const secureStore = withPageMemory({
  async getItem(name) {
    const sealed = await AsyncStorage.getItem(place(name));
    if (!sealed) return null;
    const bytes = fromBase64(sealed);
    const { decrypt } = await cipher(bytes.subarray(0, vectorLength));
    try {
      return new TextDecoder().decode(decrypt(bytes.subarray(vectorLength)));
    } catch {
      return null; // sealed with a key that is lost, as after moving to another phone
    }
  },

  async setItem(name, text) {
    const vector = randomBytes(vectorLength);
    const data = (await cipher(vector)).encrypt(new TextEncoder().encode(text));
    const sealed = new Uint8Array(vectorLength + data.length);
    sealed.set(vector);
    sealed.set(data, vectorLength);
    await AsyncStorage.setItem(place(name), toBase64(sealed));
  },

  removeItems: (names) => AsyncStorage.multiRemove(names.map(place)),
});
