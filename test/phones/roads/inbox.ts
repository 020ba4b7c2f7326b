import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A customer reads the news in the inbox, looks for those of the pharmacy, and follows one to its product. */
export default async function inbox(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.press('My account');
  await phone.press(/^Notifications/);
  await phone.see('Unread');
  await phone.press('All notifications');
  await phone.press('Pharmacy');
  await phone.see('Your repeat medicine is ready to be ordered.');
  await phone.seeNoMore(/cashback/);
  await phone.press('Pharmacy');
  await phone.press('All notifications');
  await phone.press(/^Click here.*Rooibos Hand Cream/);
  await phone.see(/Add to cart/i);
  const { inbox: messages } = await phone.ask<{ inbox: { read: boolean }[] }>('/control/customer/thandi@example.com');
  assert(messages.every(({ read }) => read));
}
