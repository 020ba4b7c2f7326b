import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A member looks up a partner, unlocks the deals that were picked for them, and shops one. */
export default async function deals(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Perkline');
  await phone.press('Close');
  await phone.press('View all, Partners');
  await phone.press('Travel');
  await phone.press(/^Fynbos Fuel/);
  await phone.see('One point for every 4 litres.');
  await phone.press('Back');
  await phone.press('Back');
  await phone.press('Close');

  await phone.press(/Deals waiting/);
  await phone.press('SWIPE TO UNLOCK');
  assert.equal((await phone.requests('/registerAllPromotions')).length, 0);
  await phone.drag('SWIPE TO UNLOCK', 100);
  await phone.see('1 / 3');
  await phone.drag('Shop the deals, Save 30% on Novara', -200);
  await phone.see('2 / 3');
  await phone.press('Shop the deals, Three for the price of two');
  await phone.see(/Rooibos Hand Cream/);
}
