import { expect, test } from './app';

test('a customer types, filters, looks at a product, and finds the search as it was', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByText('Search Products, Brands & Categories').click();
  const field = page.getByLabel('Products, Brands & Categories', { exact: true });
  await expect(field).toBeFocused();
  await page.keyboard.type('everyday soap');
  const tiles = page.getByRole('link', { name: /Everyday Soap/ });
  await expect(tiles.first()).toBeVisible();

  await page.getByRole('button', { name: 'Filters' }).click();
  const sheet = page.getByRole('dialog', { name: 'Filters' });
  await sheet.getByText('Duinsand').click(); // the row, whose box ticks once
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeHidden();
  await expect(sheet.getByRole('checkbox', { name: 'Duinsand' })).toBeChecked();
  await page.mouse.click(180, 40); // beside the sheet
  await sheet.getByRole('button', { name: 'Show products' }).click();
  await expect(sheet).toBeHidden();
  await expect(tiles).toHaveCount(4);

  await page.getByRole('radio', { name: 'List' }).click();
  const last = page.getByRole('link', { name: /Everyday Soap 43/ });
  await last.click();
  await expect(last).not.toBeInViewport();
  await page.goBack();
  await expect(last).toBeInViewport();
  await expect(field).toHaveValue('everyday soap');
  await expect(tiles).toHaveCount(4);
});
