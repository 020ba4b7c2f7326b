import assert from 'node:assert/strict';
import { type Phone, pause } from '../phone';

async function orderRefill(phone: Phone) {
  await phone.press('My Scripts');
  await phone.press(/^Order refill/);
  await phone.press('View order (1)');
  await phone.press('Order now');
  await phone.press('No, I will pay later');
  await phone.see(/^Good News!/);
  await phone.press('Continue');
}

/** The phone ends the app while an order is on its way: who then orders the same again is asked first. */
export default async function endedOrder(phone: Phone) {
  const path = '/onlinescripts/rfm';
  await phone.signIn('thandi');
  await phone.control({ answer: { path, hold: 'order' } });
  await orderRefill(phone);
  while (!(await phone.requests(path)).length) await pause(20);
  await phone.restart();
  await phone.see('Welcome back,');
  await orderRefill(phone);
  await phone.press('Not now');
  await phone.control({ release: { name: 'order' } });
  const { medicationOrders } = await phone.ask<{ medicationOrders: object[] }>('/control/customer/thandi@example.com');
  assert.equal(medicationOrders.length, 1);
}
