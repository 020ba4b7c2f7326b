import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** Android's Back closes what is open, then goes back page by page, and leaves the app from the home tab. */
export default async function back(phone: Phone) {
  if (phone.system === 'ios') return;
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.see('My account');
  phone.back();
  await phone.seeNoMore('My account');
  await phone.see('Welcome back,');

  phone.follow('halwenapp://Perkline');
  await phone.seeNoMore('Welcome back,');
  phone.back();
  await phone.see('Welcome back,');
  phone.back();
  assert.equal(await phone.closes(), 'Back has left the app');
}
