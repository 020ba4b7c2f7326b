import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A member says what they like, looks where their cashback came from, and shows the card at the till. */
export default async function perkline(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Perkline');
  await phone.press('Personalise my Perkline');
  await phone.press('Perfume');
  await phone.press('Save Preferences');
  await phone.press('Done');
  await phone.see('R112.50');
  await phone.press('View details');
  await phone.press('Earned');
  await phone.see('My earning history');
  await phone.press('Back');
  await phone.press('Virtual Perkline');
  await phone.see('Barcode of your Perkline');
  const told = await phone.ask<{ name: string }[]>('/control/events?service=personalisation');
  assert.equal(told.filter(({ name }) => name === 'setUserAttribute').length, 1);
}
