/** Browsers have a generator of safe random values; the phone's engine lacks one, the phone itself does not. */
export function randomBytes(count: number): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(count);
  if (globalThis.crypto) return globalThis.crypto.getRandomValues(bytes);
  return (require('expo-crypto') as typeof import('expo-crypto')).getRandomValues(bytes);
}

export const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

export const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
