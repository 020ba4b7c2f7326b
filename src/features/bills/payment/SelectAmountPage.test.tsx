/*
 * Opens the amount page against prepared back-end answers and checks which amounts are offered,
 * which typed ones lead on to payment, and how a saved meter is renamed and removed. The helper
 * open sets up the answers before it renders, then waits for the "Own amount" radio, so a test
 * goes on only once the table has been read. It returns the requests sent, which the last test
 * looks into.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import type { SelectAmountParams } from '../routes';
import { SelectAmountPage } from './SelectAmountPage';

const table = 'GET /rest/v2/halwen/mobilefacelift/jsoncomponent/billpaydata';
const change = 'POST /rest/v2/halwen/halwenapp/utilityPayment/editOrDeleteMeterNumber';

/**
 * Each amount gets an entry with a key of its own: '50' and 'Own amount' become amount0 and
 * amount1 in two objects. The page has to read the values whatever the keys are.
 */
const offered = (...amounts: unknown[]) => [
  { Amount: amounts.map((amount, place) => ({ [`amount${place}`]: amount })) },
];
/**
 * In the row for bills, 'soon' and null are no amounts and must not become pills.
 */
const amounts = {
  billpayment: offered('100', '200', 'soon', null, 'Own amount'),
  prepaidelectricity: offered('50', 'Own amount'),
  dstv: offered('200', 'Own amount'),
};
/**
 * The table is a JSON text inside the answer, so it is parsed separately from the answer.
 */
const answer = { message: JSON.stringify(amounts) };

const bill = (minAmount?: string): SelectAmountParams => ({
  fromPage: 'payBill',
  easyPayNumber: '91100001',
  billData: { billType: 'bill', dataResponse: { minAmount } },
});
/**
 * The page offers renaming because oldmeter is true and pk is filled; pk also brings the link that
 * removes the meter.
 */
const meter: SelectAmountParams = {
  fromPage: 'prepaidMeter',
  easyPayNumber: '',
  oldmeter: true,
  meterName: 'Home',
  meterNumber: '04123456781',
  pk: '7',
  billData: { billType: 'meter', dataResponse: { meterNumber: '04123456781' } },
};
const account: SelectAmountParams = {
  fromPage: 'payDsTV',
  easyPayNumber: '',
  pk: '8',
  billData: { billType: 'dstv', customerNumber: '10203042', dataResponse: { minAmount: '150' } },
};

const press = async (name: string, role: 'button' | 'radio' = 'button') =>
  userEvent.press(await screen.findByRole(role, { name }));
const open = async (params: SelectAmountParams, answers: Record<string, unknown> = {}) => {
  // Answers given by a test come last, so they can also replace the one for the table.
  const sent = backEndAnswers({ [table]: answer, ...answers });
  await renderPage('SelectAmountPage', SelectAmountPage, params);
  await screen.findByRole('radio', { name: 'Own amount' });
  return sent;
};

// A minimum of '0.0' comes to 0 cents and adds no pill. '1250.5' comes to 125050 cents and is put
// before the offered amounts.
test.each([
  ['a bill', bill(), ['R 100', 'R 200', 'Own amount']],
  ['a bill without a minimum', bill('0.0'), ['R 100', 'R 200', 'Own amount']],
  ['a bill with a minimum', bill('1250.5'), ['R 1250.50 (full amount)', 'R 100', 'R 200', 'Own amount']],
  ['an account', account, ['R 150.00 (full amount)', 'R 200', 'Own amount']],
])('the amounts for %s', async (_case, params, names) => {
  await open(params);
  const shown = screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel ?? props['aria-label']);
  expect(shown).toEqual(names);
});

// The limit itself can be paid and one cent more can't. An undefined second value marks a text
// that must be refused.
test.each([
  ['15000', '15000.00'],
  ['0.80', '0.80'],
  ['.5', '0.50'],
  ['12,5', '12.50'],
  ['7.', '7.00'],
  ['15000.01', undefined],
  ['1e4', undefined],
  ['0.0', undefined],
  ['.001', undefined],
  ['-5', undefined],
  ['', undefined],
])('an own amount of "%s"', async (typed, paid) => {
  await open(bill());
  await press('Own amount', 'radio');
  fireEvent.changeText(await screen.findByLabelText('Amount'), typed);
  await press('Continue');
  if (paid) {
    await waitFor(() =>
      expect(openRoute()).toMatchObject({ name: 'SelectPaymentPage', params: { totalAmount: paid } }),
    );
  } else {
    expect(screen.getByText('Please enter payment amount less than R15,000')).toBeOnTheScreen();
    expect(openRoute()?.name).toBe('SelectAmountPage');
  }
});

test('two amounts pressed at once lead to the payment of the first', async () => {
  await open(meter);
  const [first, own] = screen.getAllByRole('radio');
  // Both presses share one act, so the second arrives before the page has been rendered again
  // after the first.
  await act(async () => {
    fireEvent.press(first);
    fireEvent.press(own);
  });
  expect(openRoute()).toMatchObject({
    name: 'SelectPaymentPage',
    params: { fromPage: 'prepaidMeter', totalAmount: '50.00', meterName: 'Home' },
  });
});

test('amounts that can’t be had can be asked for again', async () => {
  // The answer is given as a function so that it can differ between the first request and the
  // retry. '{}' can be parsed but has no row for bills, which makes offeredAmounts throw.
  let table1: object = { message: '{}' };
  backEndAnswers({ [table]: () => table1 });
  // The helper open would not do here, since it waits for a radio that this answer never brings.
  await renderPage('SelectAmountPage', SelectAmountPage, bill());
  expect(await screen.findByText('error in accessing data')).toBeOnTheScreen();
  table1 = answer;
  await press('Retry');
  expect(await screen.findByRole('radio', { name: 'R 100' })).toBeOnTheScreen();
});

test('a meter is renamed, and removed by its new name', async () => {
  // This is read at each request, so setting it decides how the next press is answered.
  let code = '2';
  const sent = await open(meter, { [change]: () => ({ code }) });
  await press('Rename');
  fireEvent.changeText(await screen.findByLabelText('Meter name'), 'Beach');
  await press('Save');
  expect(await screen.findByText('Invalid meter')).toBeOnTheScreen();
  // The refusal left the sheet open with the typed name in it, so pressing Save again is enough.
  code = '1';
  await press('Save');
  expect(await screen.findByText('Meter renamed.')).toBeOnTheScreen();

  await press('Remove meter');
  expect(await screen.findByText(/This will remove “Beach”/)).toBeOnTheScreen();
  code = '04';
  await press('Yes, remove');
  expect(await screen.findByText('error in deleting meter or account')).toBeOnTheScreen();
  // With '0' the saved meters have to be read again, so the page goes back.
  code = '0';
  await press('Yes, remove');
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
  // The parameters still say "Home"; the request has to carry the name given since.
  expect(sent.at(-1)?.body).toEqual({ action: 'delete', customerFirstName: 'Beach', pk: '7' });
});
