import type { Page } from '@playwright/test';
import { expect, test } from './app';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();

/** Chooses Thandi's tablets and her son's syrup, which are two orders, and leads to the last question about them. */
async function chooseRefills(page: Page) {
  await page.goto('/');
  await page.getByText('My Scripts').click();
  const refills = page.getByRole('checkbox', { name: 'Order refill' });
  await refills.nth(0).click();
  await refills.nth(3).click();
  await press(page, 'View order (2)');
}

async function goOn(page: Page, claim: string) {
  await press(page, 'Order now');
  await press(page, claim);
  await expect(page.getByText(/^Good News! Medication delivery/)).toBeVisible();
}

type Order = { body: { script: { scriptLines: { name: string }[] } } };
const ordersOf = async (page: Page): Promise<Order[]> =>
  (await (await page.request.get('/control/customer/thandi@example.com')).json()).medicationOrders;
const medicinesOf = async (page: Page) =>
  (await ordersOf(page)).flatMap(({ body }) => body.script.scriptLines.map(({ name }) => name.split(' ')[0])).sort();

const unclear = /^We could not find out whether the pharmacy has your order/;
const submitted = 'Medication order submitted!';

/** What happens to the requests that order; what the customer reads until the order is taken; how many were ordered. */
const ways: [what: string, answer: object, reads: (string | RegExp)[], ordered: number][] = [
  ['all goes well', { delay: 1 }, [submitted], 2],
  ['one answer is lost', { cut: 'after' }, [submitted], 2],
  ['one request never arrives', { cut: 'before' }, [submitted], 1],
  ['the answers are late', { delay: 1500, times: 2 }, [submitted], 2],
  ['the server fails', { status: 500, text: '<h1>Server error</h1>', times: 2 }, [unclear, submitted], 2],
  ['both are refused', { json: { code: '04', message: ['x'] }, times: 2 }, ['Unable to submit script', submitted], 2],
];

test('repeats for two people are ordered once, whatever becomes of the requests', async ({ page, signIn, control }) => {
  test.slow(); // several roads
  await signIn('thandi');
  for (const [what, answer, reads, ordered] of ways) {
    await test.step(what, async () => {
      await control({ reset: true });
      await page.evaluate(() => localStorage.removeItem('secure:OpenMedicineOrders')); // another day
      await chooseRefills(page);
      await goOn(page, 'Yes, claim from medical aid');
      await control({ answer: { path: '/onlinescripts/rfm', ...answer } });
      for (const [time, text] of reads.entries()) {
        await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();
        if (reads[time - 1] === unclear) await press(page, 'Yes, order again');
        await expect(page.getByText(text)).toBeVisible();
      }
      // What may not have been ordered is named.
      const doubtful = page.getByRole('alert').filter({ hasText: /^We could not find out/ });
      await expect(doubtful).toHaveCount('cut' in answer ? 1 : 0);
      expect(await medicinesOf(page)).toHaveLength(ordered);
    });
  }
});

test('one of two is refused: its medicine is named, and nobody comes back to the order', async ({ page, signIn }) => {
  await signIn('thandi');
  await chooseRefills(page);
  await press(page, 'Add instructions for pharmacist');
  await page.getByLabel('Special instructions').fill('refuse sipho'); // as the local back end understands it
  await press(page, 'Add instructions');
  await goOn(page, 'No, I will pay later');
  await press(page, 'Continue');

  await expect(page.getByRole('alert').filter({ hasText: 'Brontela Syrup 100ml (Sipho)' })).toBeVisible();
  expect(await medicinesOf(page)).toEqual(['Kardolin']);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toBeVisible();
  await page.getByText('My Scripts').click();
  await page.getByRole('checkbox', { name: 'Order refill' }).first().click({ force: true });
  await expect(page.getByText('This script is not yet due for repeat')).toBeVisible();
});

test('what the last page shows is what is ordered, after all changes of mind', async ({ page, signIn }) => {
  await signIn('thandi');
  await chooseRefills(page);
  await press(page, /^Remove Kardolin/);
  await page.getByText('Accept generic substitutions?').click();
  await goOn(page, 'No, I will pay later');

  // What was taken off stays off, on the pages before too.
  for (const _page of ['the claim', 'the order', 'the scripts']) await press(page, 'Back');
  await press(page, 'View order (1)');
  await press(page, 'Order now');
  await press(page, 'No, I will pay later');

  await page.getByRole('radio', { name: 'Collection' }).click();
  await page.getByRole('radio', { name: /Halwen Newlands/ }).click();
  await press(page, 'Change');
  await press(page, /^Show \d+ stores/);
  await page.getByText('Halwen Kenilworth').last().click();
  await press(page, 'Select pharmacy');
  await expect(page.getByRole('radio', { name: /Halwen Kenilworth/ })).toBeChecked();
  await press(page, 'Continue');

  await expect(page.getByText('We are processing your medication order.')).toBeVisible();
  expect(await medicinesOf(page)).toEqual(['Brontela']);
  const [{ body }] = await ordersOf(page);
  expect(body).toMatchObject({
    rfmDelivery: null,
    script: { medicalAid: { name: 'PRIVATE' }, pharmacy: { pharmacyName: 'Halwen Kenilworth' } },
  });
});
