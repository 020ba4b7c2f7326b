import type { Phone } from '../phone';

/** A customer has an order brought to a new address, and billed to another one. */
export default async function checkout(phone: Phone) {
  await phone.control({ customer: { 'thandi@example.com': { cart: [['100005', 2]] } } });
  await phone.signIn('thandi');
  await phone.see('Cart, 2');
  await phone.press('Cart, 2');
  await phone.press('Checkout');
  await phone.press(/Standard delivery/);
  await fillAddress(phone, '9 Kloof Street');
  await phone.press('Office');
  await phone.press('Save address');
  await phone.see('Delivery details');
  await phone.press(/Add a separate billing address/);
  await fillAddress(phone, '5 Long Street');
  await phone.press('Confirm');
  await phone.see('5 Long Street, Gardens');
  await phone.press('Add special instructions');
  await phone.type('Special instructions', 'Please ring twice');
  await phone.press('Save instructions');
  await phone.see('Please ring twice');
  await phone.press('Continue');
  await phone.see('R250.00');
  await phone.press('Continue to payment');
  await phone.see('How would you like to pay?');
}

async function fillAddress(phone: Phone, street: string) {
  await phone.type('Street address', street);
  await phone.type('Suburb', 'Gardens');
  await phone.type('City/town', 'Cape Town');
  await phone.type('Postal code', '8001');
  await phone.press('Province');
  await phone.press('Western Cape'); // the last one of a long list
}
