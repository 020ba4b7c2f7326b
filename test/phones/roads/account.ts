import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A customer changes the password and, in the end, has the account deleted. */
export default async function account(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.press('My account');
  await phone.see('Thandi Nkosi');
  await phone.press('Change password');
  await phone.type('Current password', 'Rooibos&1=+a');
  await phone.type('New password', 'Protea#27');
  await phone.type('Confirm new password', 'Protea#27');
  await phone.press('Update password');
  await phone.see('Password changed successfully');
  await phone.see('Password updated.'); // the account opens by itself
  await phone.press('Back');

  await phone.press('App settings'); // the menu is still open
  await phone.press(/^Delete account/);
  await phone.press('Yes, delete my account');
  await phone.see('Email/Perkline/Cell Phone');
  const [deletion] = await phone.requests('/halwenapp/users/thandi%40example.com');
  assert.equal(deletion.method, 'DELETE');
  await phone.seeNoMore('thandi@example.com');
}
