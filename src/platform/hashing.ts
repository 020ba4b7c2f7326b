import { fromBase64, randomBytes, toBase64 } from './bytes';

// The ciphers build tables as they load, so they wait until somebody needs them.
const ciphers = () => require('@noble/ciphers/aes.js') as typeof import('@noble/ciphers/aes.js');
const digests = () => require('@noble/hashes/sha2.js') as typeof import('@noble/hashes/sha2.js');

/** The SHA-256 digest of a text, as 64 hexadecimal digits. */
export const sha256 = (text: string) => toHex(digests().sha256(new TextEncoder().encode(text)));

/** A random identifier in the usual form of 36 characters (version 4). */
export function uuid() {
  const bytes = randomBytes(16);
  bytes[6] = (bytes[6] & 0x0f) | 0x40;
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  return toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** AES-CBC over a text whose last block is filled up with zero bytes; the result is Base64. */
export function encryptAes(text: string, key: string, vector: string): string {
  const plain = new TextEncoder().encode(text);
  const padded = new Uint8Array(Math.ceil(plain.length / 16) * 16);
  padded.set(plain);
  return toBase64(cipher(key, vector).encrypt(padded));
}

/** The text behind `encryptAes`. */
export function decryptAes(base64: string, key: string, vector: string): string {
  const padded = cipher(key, vector).decrypt(fromBase64(base64));
  return new TextDecoder().decode(padded).replace(/\0+$/, '');
}

function cipher(key: string, vector: string) {
  const encoder = new TextEncoder();
  return ciphers().cbc(encoder.encode(key), encoder.encode(vector), { disablePadding: true });
}
