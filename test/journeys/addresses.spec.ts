/*
 * Takes one address through its whole life: entered with mistakes, refused, cut off, saved,
 * corrected and deleted. It is a single test because each step needs the state that the one before
 * left. Pieter starts without addresses, and the same empty message at the start and the end shows
 * that the deletion is complete.
 */
import { expect, test } from './app';

test('a first address survives a refusal and a broken connection, is corrected by keyboard and deleted', async ({
  page,
  signIn,
  control,
  requests,
}) => {
  await page.setViewportSize({ width: 360, height: 560 });
  await signIn('pieter');
  await page.getByRole('button', { name: /Recommended Actions/ }).click();
  const advice = page.getByRole('group', { name: 'Save your Address' });
  await advice.getByRole('button', { name: 'Add Address' }).click();
  await expect(page.getByText('You have no saved addresses')).toBeVisible();
  await page.getByRole('button', { name: 'Add Address' }).click();

  const field = (name: string) => page.getByRole('textbox', { name });
  const goOn = page.getByRole('button', { name: 'Continue' });
  await field('Street address').fill('1 Kloof Street');
  await field('Suburb').fill('Gardens');
  await field('City/town').fill('Cape Town');
  await page.getByLabel('Province').click();
  await page.getByRole('option', { name: 'Western Cape' }).click();
  // Everything above the postal code is filled in and the code is left empty, so the form has to
  // bring the reader to that field.
  await goOn.click();
  await expect(field('Postal code')).toBeFocused(); // the first that is wrong
  await expect(field('Postal code')).toBeInViewport();

  // Four digits, so the form lets the code through, and the refusal comes as an alert instead of a
  // focused field.
  await field('Postal code').fill('9906');
  await page.getByRole('radio', { name: 'Home' }).click();
  await goOn.click();
  await expect(page.getByRole('alert')).toContainText('Please provide a valid postal code');

  await field('Postal code').fill('8001');
  await control({ answer: { path: '/halwenapp/address', cut: 'before' } });
  await goOn.click(); // the message doesn't cover it
  await expect(page.getByRole('alert')).toContainText('something went wrong');
  // Two quick presses must not save the address twice; the count below tells.
  await goOn.dblclick();
  await expect(page.getByRole('alert')).toContainText('Address added');
  // One request for the refused code 9906, one that was cut off, and a single one for the double
  // click. A fourth would mean that both clicks were sent.
  expect(await requests('/halwenapp/address')).toHaveLength(3);

  // From here the correction is made without a click: focus and Enter open the address and later
  // send the form.
  await page.getByRole('button', { name: /Home/ }).focus();
  await page.keyboard.press('Enter');
  await expect(field('Street address')).toHaveValue('1 Kloof Street');
  await field('Street address').fill('3 Kloof Street');
  await goOn.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toContainText('Address updated');

  await page.getByRole('button', { name: /3 Kloof Street, Gardens/ }).click();
  await page.getByRole('button', { name: 'Delete address' }).click();
  // Escape must take the question away without deleting. The second round finds the address still
  // there and confirms.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Are you sure?' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Delete address' }).click();
  await page.getByRole('button', { name: 'Yes, delete' }).click();
  await expect(page.getByRole('alert')).toContainText('Address deleted');
  await expect(page.getByText('You have no saved addresses')).toBeVisible();
});
