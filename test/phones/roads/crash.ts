import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** An error that nobody catches is reported before the phone closes the app over it. */
export default async function crash(phone: Phone) {
  await phone.see('Sign in');
  phone.run(() => {
    throw new Error('Nobody caught this');
  });
  assert.match(await phone.closes(), /Nobody caught this/);
  const reports = await phone.ask<{ name: string }[]>('/control/events?service=crash');
  assert.equal(reports.at(-1)?.name, 'crash');
}
