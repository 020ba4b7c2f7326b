import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** The first product asks a new customer where to deliver; an address from the map answers that, four windows up. */
export default async function deliveryChoice(phone: Phone) {
  await phone.signIn('pieter');
  await phone.see('Pieter'); // the profile has come
  await phone.press('Shop');
  await phone.press(/^Add to cart/);
  await phone.see('Pieter, how would you like to get your order?');
  await phone.press(/Standard delivery/);
  await phone.press('Choose location on map');
  await phone.type('Enter street address', 'Nowhere');
  await phone.press(/9 Nowhere Street/);
  await phone.press('Use this location');
  await phone.press('Search new address');
  await phone.type('Enter street address', 'Kloof');
  await phone.press(/1 Kloof Street/);
  await phone.press('Use this location');
  await phone.see('Added to cart (1)');
  assert.equal((await phone.requests('/halwenapp/address')).length, 2);
}
