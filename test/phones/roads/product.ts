import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A customer looks at a product from near by, reads about it, and hears where another one that is sold out can be had. */
export default async function product(phone: Phone) {
  await phone.signIn('thandi');
  await phone.see('Thandi'); // the profile has come
  await phone.follow('halwenapp://x/p/100002');
  await phone.press('Enlarge picture 1 / 4');
  await phone.press('Close');
  await phone.press('How to use');
  await phone.see('Usage instructions');

  await phone.follow('halwenapp://x/p/200001');
  await phone.press('Notify me');
  await phone.see(/thandi@example\.com/);
  await phone.press('Done');
  await phone.press('Find in-store');
  await phone.see(/Halwen Claremont/);
  const asked = await phone.requests('/productinterests');
  assert.equal(asked.filter(({ method }) => method === 'POST').length, 1);
}
