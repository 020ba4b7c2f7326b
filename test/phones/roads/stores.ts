import assert from 'node:assert/strict';
import type { Phone } from '../phone';

/** A customer finds the nearest store, reads about it and comes back to the map. */
export default async function stores(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.press('Find a store');
  await phone.press('Show 10 stores');
  await phone.press(/Halwen Claremont/);
  await phone.see('Opening hours');
  await phone.press('Close');
  await phone.press('Show 10 stores'); // lays the list down again
  await phone.press('Search for a store');
  await phone.type('Search for a store', 'Green');
  phone.enter();
  await phone.seeNoMore(/Halwen Claremont/);
  await phone.see(/Halwen Green Point/);
  assert.deepEqual(
    (await phone.requests('/stores')).map(({ query }) => query.query ?? 'around'),
    ['around', 'Green'],
  );
}
