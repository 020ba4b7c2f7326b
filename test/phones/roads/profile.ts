import assert from 'node:assert/strict';
import { openPage } from '../openPage';
import type { Phone } from '../phone';

/** A mother corrects her own birth date, and her son's name at the pharmacy. */
export default async function profile(phone: Phone) {
  await openPage(phone, 'EditProfilePage', { who: 'thandi' });
  await phone.see('0821234567');
  await phone.press('Date of Birth');
  await phone.pickDate(new Date(1985, 2, 13));
  if (phone.system === 'ios') await phone.press('Done');
  await phone.press('SAVE');
  await phone.see('Profile updated successfully');
  const [{ body }] = await phone.requests('/updateUserProfile');
  assert.deepEqual(body, { dob_dd: 13, dob_mm: 3, dob_yyyy: 1985 });

  await phone.press('Medical details');
  await phone.see('Please note'); // the message before it has a "Close" too
  await phone.press('Close');
  await phone.press(/Sipho/);
  await phone.type('First name', 'Sipho John');
  await phone.press('Add dependent');
  await phone.see('Sipho John');
}
