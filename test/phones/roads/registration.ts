import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** Somebody from abroad registers with a date of birth, which each system lets them pick in its own way. */
export default async function registration(phone: Phone) {
  await phone.press('Create Account');
  await phone.press("I don't have a Halwen Perkline");
  await phone.type('Email address', 'zoe@example.com');
  await phone.press('Continue');

  await phone.press('No');
  await phone.press('Continue'); // leads to the first of what is missing
  await phone.see('Please provide a valid Date of Birth');
  await phone.type('Name', 'Zoe');
  await phone.type('Surname', 'Smit');
  await phone.type('Cell Number', '0825550177');
  await phone.press('Date of Birth');
  await phone.pickDate(new Date(1990, 4, 5));
  if (phone.system === 'ios') await phone.press('Done');
  await phone.see('5 May 1990');
  await phone.press('Continue');

  await phone.type('Password', 'Rooibos&=+%1');
  await phone.type('Confirm Password', 'Rooibos&=+%1');
  await phone.press('I hereby accept the terms and conditions');
  await phone.press('Continue');
  await phone.see('Registration successful');
  const [{ body }] = await phone.requests('/halwenapp/users');
  assert.equal((body as { SAResident: boolean }).SAResident, false);
}
