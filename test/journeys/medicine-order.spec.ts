import type { Page } from '@playwright/test';
import { expect, test } from './app';

type Order = {
  body: { cartDetails: { cartID: string }; rfmDetails: Record<'patient' | 'script', Record<string, object>> };
};

const recordOf = async (page: Page, name: string) =>
  (await page.request.get(`/control/customer/${name}@example.com`)).json();
const ordersOf = async (page: Page, name: string): Promise<Order[]> => (await recordOf(page, name)).medicationOrders;

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const choose = async (page: Page, field: string, option: string) => {
  await page.getByLabel(field).last().click();
  await page.getByRole('option', { name: option, exact: true }).click();
};

/** Fills the medication cart and begins the order of what lies in it. */
async function checkOut(page: Page, control: (body: object) => Promise<void>, name: string) {
  await control({ customer: { [`${name}@example.com`]: { cart: null, medicationCart: [['300001', 2]] } } });
  await page.addInitScript(() => {
    // The app has read both carts already, or is about to, and keeps them for a while.
    localStorage.removeItem('ExistingCartUrl');
    localStorage.removeItem('GetOTCCartUrl');
    localStorage.removeItem('secure:OpenMedicineOrders'); // each order is the first of its day
  });
  await page.goto('/Cart');
  const choice = page.getByRole('link', { name: /^Over-the-counter/ }); // there may be one between two carts
  const button = page.getByRole('button', { name: 'Check out' });
  await choice.or(button).waitFor();
  if (await choice.isVisible()) await choice.click();
  await button.click();
}

const at = (page: Page, title: string) => page.getByRole('heading', { name: title }).waitFor();

const submitted = 'Medication order submitted!';
const notSubmitted = 'Medication order not submitted!';

test('a patient orders for whom they say: themselves, a child, and one whom they have just added', async ({
  page,
  signIn,
  control,
}) => {
  const forChild = (name: string) => async () => {
    await press(page, /Who is the order for/);
    await page.getByRole('radio', { name: 'Dependents' }).click();
    await page.getByRole('radio', { name }).click();
    await press(page, 'Continue');
  };
  const addThemba = async () => {
    await press(page, /Who is the order for/);
    await page.getByRole('radio', { name: 'Dependents' }).click();
    await press(page, 'Add a new dependent');
    await choose(page, 'Title', 'Mr');
    await page.getByLabel('First name').fill('Themba');
    await page.getByLabel('Surname').fill('Nkosi');
    await page.getByLabel('ID number').fill('2002035009087');
    await choose(page, 'Gender', 'Male');
    await press(page, 'Continue');
    await page.getByRole('radio', { name: 'Themba' }).click();
    await press(page, 'Continue');
  };
  /** The pharmacy gives Lerato an identifier only after the first try. */
  const forLerato = async () => {
    await forChild('Lerato')();
    await expect(page.getByText(/^We can't order for this dependent yet/)).toBeVisible();
    const { patient } = await recordOf(page, 'thandi');
    patient.dependants[0].patientIdentifier = { ostrandId: 'OST-1009' };
    await control({ customer: { 'thandi@example.com': { patient } } });
    await press(page, 'Continue');
  };
  const onFile = { code: 'SHP01', number: '901234567' };
  const none = { code: '', number: '' };
  const rows: [who: () => Promise<void>, name: string, pay: string, id: string, person: object, aid: object][] = [
    [async () => {}, 'Thandi', 'Yes, claim from medical aid', 'OST-1001', { allergies: 'Penicillin' }, onFile],
    [forChild('Sipho'), 'Sipho', 'No, I will pay later', 'OST-1002', { relationship: 'Child' }, none],
    [forLerato, 'Lerato', 'No, pay later', 'OST-1009', { linkedOstrandId: 'OST-1001' }, none],
    [addThemba, 'Themba', 'No, pay later', 'OST-2001', { dateOfBirth: '2020-02-03' }, none],
  ];

  await signIn('thandi');
  for (const [who, firstName, pay, ostrandId, person, medicalAid] of rows) {
    await checkOut(page, control, 'thandi');
    await who();
    await expect(page.getByRole('button', { name: `Who is the order for? ${firstName} Nkosi` })).toBeVisible();
    await press(page, 'Confirm order');
    await press(page, pay);
    await expect(page.getByText(submitted)).toBeVisible();
    expect((await ordersOf(page, 'thandi')).at(-1)?.body.rfmDetails).toMatchObject({
      patient: { patientIdentifier: { ostrandId }, patientDetails: { firstName, ...person } },
      script: { medicalAid, pharmacy: { storeId: '410' } },
    });
  }
});

test('somebody who is no patient yet tells the pharmacy what it must know', async ({ page, signIn, control }) => {
  await signIn('pieter');
  const address = {
    pk: '1',
    type: 'home',
    line1: '1 Kloof Street',
    suburb: 'Gardens',
    town: 'Cape Town',
    pinCode: '8001',
  };
  await control({ customer: { 'pieter@example.com': { addresses: [address] } } });
  await checkOut(page, control, 'pieter');
  await press(page, 'Continue');
  await expect(page.getByText('Please select a title')).toBeVisible();
  await choose(page, 'Title', 'Mr');
  await page.getByLabel('Physical Address').click();
  await press(page, /1 Kloof Street/);
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('textbox', { name: 'Add allergies' }).fill('Penicillin');
  await press(page, 'Add allergies');
  await page.getByRole('textbox', { name: 'Add allergies' }).fill('Aspirin'); // and forgets to press the plus
  await press(page, 'Continue');

  await at(page, 'Where would you like to collect your order from?');
  await press(page, 'Continue');
  await expect(page.getByText('Please select a store')).toBeVisible();
  await press(page, 'Store name, suburb or postcode');
  await page.getByRole('textbox', { name: 'Store name, suburb or postcode' }).fill('Claremont');
  await press(page, /Claremont/);
  await page.getByRole('radio', { name: /Halwen Newlands/ }).click();
  await press(page, 'Continue');

  await press(page, 'Yes, claim from medical aid');
  await page.getByLabel('Medical aid scheme').fill('Sample Plan');
  await page.getByLabel('Dependent code').fill('01');
  await page.getByLabel('Membership number').fill('123');
  await press(page, 'Continue');
  await expect(page.getByText(submitted)).toBeVisible();
  expect(await ordersOf(page, 'pieter')).toMatchObject([
    {
      body: {
        rfmDetails: {
          patient: {
            patientIdentifier: { ostrandId: 'ME' },
            patientDetails: {
              firstName: 'Pieter',
              acceptGeneric: true,
              allergies: 'Penicillin, Aspirin',
              physicalAddress: { line1: '1 Kloof Street', postalCode: '8001' },
            },
          },
          script: { medicalAid: { name: 'Sample Plan' }, pharmacy: { storeId: '402' } },
        },
      },
    },
  ]);
});

test('whatever becomes of an order on its way, it is booked once and the customer reads the truth', async ({
  page,
  signIn,
  control,
}) => {
  const order = '/otcCartCheckOut';
  const cart = '/getOtcCart';
  const unclear = /^We could not find out whether the pharmacy has your order/;
  const gone = /^This medicine is no longer in your cart/; // and the customer finds the order
  const rows: [answer: object | object[], said: string | RegExp, isBooked: boolean][] = [
    [{ path: order, json: { result: { code: '5' } } }, notSubmitted, false],
    [{ path: order, cut: 'before' }, unclear, false],
    [{ path: order, text: '<h1>Bad gateway</h1>', status: 502 }, unclear, false],
    [{ path: order, cut: 'after' }, gone, true],
    [[{ path: cart, delay: 1 }, ...[order, cart].map((path) => ({ path, cut: 'after' }))], unclear, true],
    [{ path: order, delay: 1500 }, submitted, true],
  ];

  await signIn('thandi');
  let booked = 0;
  for (const [answer, said, isBooked] of rows) {
    await checkOut(page, control, 'thandi');
    await press(page, 'Confirm order');
    const payLater = page.getByRole('button', { name: 'No, I will pay later' });
    await payLater.waitFor();
    await control({ answer });
    await payLater.dblclick();
    await expect(page.getByText(said)).toBeVisible();
    if (isBooked) booked++;
    if (said === unclear) {
      await payLater.click();
      const question = page.getByRole('dialog', { name: 'Order it again?' });
      if (isBooked) await expect(page.getByText(gone)).toBeVisible();
      else await question.getByRole('button', { name: 'Not now' }).click();
    }
    expect(await ordersOf(page, 'thandi')).toHaveLength(booked);
  }
  await page.goBack(); // the steps of the order are gone
  await expect(page.getByText(submitted)).toBeVisible();
});
