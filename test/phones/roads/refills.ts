import type { Phone } from '../phone';

/** A mother orders the repeats of her family and has them brought. */
export default async function refills(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('My Scripts');
  await phone.press(/^Order refill/);
  await phone.press('View order (1)');
  await phone.press('Add instructions for pharmacist');
  await phone.type('Special instructions', 'Easy to open, please');
  await phone.press('Add instructions');
  await phone.press('Order now');
  await phone.press('Yes, claim from medical aid');
  await phone.see(/^Good News!/);
  await phone.press('Change');
  await phone.type('Search', 'Green Point');
  await phone.press(/20 Main Road/);
  await phone.see(/^Good News!/);
  await phone.press('Pay using card on delivery');
  await phone.press('Continue');
  await phone.see('We are processing your medication order.');
  await phone.press('Your order details');
  await phone.see('Halwen Green Point');
  await phone.press('Your order details'); // lays the sheet down again
  await phone.seeNoMore('Scripts submitted');
  await phone.press('Close');
  await phone.see('My Shortcuts');
}
