import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A customer looks through earlier payments, and buys electricity for a new meter, which is kept. */
export default async function bills(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.press('Pay bills & buy prepaid');
  await phone.press('View all');
  await phone.press('All transactions');
  await phone.press(/^Traffic fines/);
  await phone.see('Metro Traffic Fine...');
  await phone.seeNoMore('Umhlanga Water');
  await phone.press('Back');

  await phone.press('Buy prepaid');
  await phone.press('Buy for another meter');
  await phone.type('Meter number', '0707 0707');
  await phone.type('Meter name', "Gran's cottage");
  await phone.press('Continue');
  await phone.see('Please provide valid Meter number');
  await phone.type('Meter number', '07070707071');
  await phone.press('Continue');
  await phone.see('Select amount to buy');

  const { billers } = await phone.ask<{ billers: { billerCustomName: string }[] }>(
    '/control/customer/thandi@example.com',
  );
  assert.equal(billers.at(-1)?.billerCustomName, "Gran's cottage");
}
