import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A father joins the baby club and corrects his daughter's name. */
export default async function clubs(phone: Phone) {
  await phone.signIn('pieter');
  await phone.press('Perkline');
  await phone.press('Close');
  await phone.press('View all, My Halwen clubs');
  await phone.press(/For parents/);
  await phone.press('Join Baby Club for free');
  await phone.type('First name', 'Lwazi');
  await phone.type('Surname', 'Botha');
  const birthday = new Date();
  birthday.setMonth(birthday.getMonth() - 2, 5);
  await phone.press('Date of Birth');
  await phone.pickDate(birthday);
  if (phone.system === 'ios') await phone.press('Done');
  await phone.press('Join Baby Club');
  await phone.see('Welcome to Baby Club');
  await phone.press('Done');
  await phone.press('Lwazi');
  await phone.type('First name', 'Lwazie');
  await phone.press('Update Baby Club');
  await phone.see('Lwazie');
  const { children } = await phone.ask<{ children: { firstName: string; childDOB: string }[] }>(
    '/control/customer/pieter@example.com',
  );
  assert.deepEqual(
    children.map(({ firstName, childDOB }) => [firstName, childDOB.slice(-2)]),
    [['Lwazie', '05']],
  );
}
