import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A customer signs in, finds her home tab, and signs out again. */
export default async function signIn(phone: Phone) {
  await phone.signIn('thandi');
  await phone.see('Thandi');
  await phone.see('Back in stock');
  await phone.press('Menu');
  await phone.press('Sign out');
  await phone.press("Yes, I'm sure");
  await phone.see('Email/Perkline/Cell Phone');

  // Without this word the phone would keep what the back end told of her in a readable file.
  const questions = (await phone.requests()).filter(({ path }) => !path.startsWith('/medias/'));
  assert.deepEqual(new Set(questions.map(({ headers }) => headers['cache-control'])), new Set(['no-store']));
}
