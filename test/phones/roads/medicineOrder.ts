import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** Medicine from the shelf for a child: chosen in one window, collected from a pharmacy chosen in another. */
export default async function medicineOrder(phone: Phone) {
  const thandi = 'thandi@example.com';
  await phone.control({ customer: { [thandi]: { cart: null, medicationCart: [['300001', 1]] } } });
  await phone.signIn('thandi');
  await phone.press('Cart, 1');
  await phone.press('Check out');
  await phone.press(/Who is the order for/);
  await phone.press('Dependents');
  await phone.press('Sipho');
  await phone.press('Continue');
  await phone.press(/Collecting from/);
  await phone.press(/Halwen Green Point/);
  await phone.press('Continue');
  await phone.press('Confirm order');
  await phone.press('Yes, claim from medical aid');
  await phone.see('Medication order submitted!');
  const { medicationOrders } = await phone.ask<{ medicationOrders: object[] }>(`/control/customer/${thandi}`);
  assert.equal(medicationOrders.length, 1);
  assert.match(JSON.stringify(medicationOrders), /"ostrandId":"OST-1002".*"storeId":"409"/);
}
