import { createCipheriv, createHash } from 'node:crypto';
import { decryptAes, encryptAes, sha256, uuid } from './hashing';

const key = 'RooibosTeaKey016';
const vector = 'ProteaVector0016';

test('digests and ciphers agree with those of another maker', async () => {
  expect(await sha256('Zoë')).toBe(createHash('sha256').update('Zoë').digest('hex'));
  const cipher = createCipheriv('aes-128-cbc', key, vector).setAutoPadding(false);
  const theirs = cipher.update(Buffer.from('{"name":"Zoë"}\0')).toString('base64');
  expect(await encryptAes('{"name":"Zoë"}', key, vector)).toBe(theirs);
  expect(await decryptAes(theirs, key, vector)).toBe('{"name":"Zoë"}');
});

test('the engine of a phone, which has no digests, makes the same', async () => {
  const digest = await sha256('Zoë');
  jest.replaceProperty(globalThis, 'crypto', {} as Crypto);
  expect(await sha256('Zoë')).toBe(digest);
  jest.restoreAllMocks();
});

test('identifiers are version 4 and differ', () => {
  expect(uuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(uuid()).not.toBe(uuid());
});
