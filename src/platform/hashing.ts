import { fromBase64, randomBytes, toBase64 } from './bytes';

/** The SHA-256 digest of a text, as 64 hexadecimal digits. */
export async function sha256(text: string): Promise<string> {
  const bytes = new TextEncoder().encode(text);
  // Browsers have a digest of their own; the phone's engine has none.
  const own = await globalThis.crypto?.subtle?.digest('SHA-256', bytes);
  if (own) return toHex(new Uint8Array(own));
  const digests = await import('@noble/hashes/sha2.js');
  return toHex(digests.sha256(bytes));
}

/** A random identifier in the usual form of 36 characters (version 4). */
export function uuid() {
  const bytes = randomBytes(16);
  bytes[6] = (bytes[6] & 0x0f) | 0x40;
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  return toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** AES-CBC over a text whose last block is filled up with zero bytes; the result is Base64. */
export async function encryptAes(text: string, key: string, vector: string): Promise<string> {
  const plain = new TextEncoder().encode(text);
  const padded = new Uint8Array(Math.ceil(plain.length / 16) * 16);
  padded.set(plain);
  return toBase64((await cipher(key, vector)).encrypt(padded));
}

/** The text behind `encryptAes`. */
export async function decryptAes(base64: string, key: string, vector: string): Promise<string> {
  const padded = (await cipher(key, vector)).decrypt(fromBase64(base64));
  return new TextDecoder().decode(padded).replace(/\0+$/, '');
}

async function cipher(key: string, vector: string) {
  const ciphers = await import('@noble/ciphers/aes.js');
  const encoder = new TextEncoder();
  return ciphers.cbc(encoder.encode(key), encoder.encode(vector), { disablePadding: true });
}
