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

  // Analytics hears of it, by the makers' own library where the release is linked to that.
  const reported = (await phone.ask<{ name: string }[]>('/control/events?service=analytics')).map(({ name }) => name);
  const logged = phone.hardware.toldFirebase.filter(([method]) => method === 'logEvent').map(([, name]) => name);
  assert.ok([...reported, ...logged].includes('login'));
  const [, user = null] = phone.hardware.toldFirebase.filter(([method]) => method === 'setUserId').at(-1) ?? [];
  assert.equal(user, null); // Firebase would pass over an empty one, and go on with hers

  // Without this word the phone would keep what the back end told of her in a readable file.
  const questions = (await phone.requests()).filter(({ path }) => !path.startsWith('/medias/'));
  assert.deepEqual(new Set(questions.map(({ headers }) => headers['cache-control'])), new Set(['no-store']));
}
