/*
 * Runs both result pages against a faked back end and a faked clock, and checks what the customer
 * sees and how many requests are sent. A payment made just now is asked about again and again
 * until an outcome comes, whereas an earlier purchase is asked for through its details. The
 * answers are queued before the page is drawn, and each test then moves the clock on by hand. The
 * cases mostly guard one rule: nothing may look like a success unless the answer proves it.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { keepOpenPayment, openPaymentOf } from '../../../shell/openPayments';
import type { PaymentPageParams } from '../../payment/routes';
import type { TransactionParams } from '../routes';
import { TransactionConfirmationPage, TransactionDetaisPage } from './ResultPage';

const base = 'POST /rest/v2/halwen/halwenapp/utilityPayment';
const question = `${base}/utilityOrderConfirmation`;
const details = `${base}/utilityOrderDetails`;

/**
 * What the page makes of the 20 digits in `sold`, which come without blanks.
 */
const token = '1234 5678 9012 3456 7890';
const unclear = 'Error in processing the status of your transaction';
const again = 'Retry';

const order = (halwenUtilityOrderType: string) => ({
  halwenUtilityOrderType,
  totalAmount: '100.00',
  orderDate: '5 May',
});
/**
 * Called without an argument it gives a success that lacks its token, which the page must not take
 * for a result.
 */
const sale = (prepaidElectricityData?: object) => ({
  code: 'Success',
  orderData: order('PREPAIDELECTRICITY'),
  dataResponse: { prepaidElectricityData },
});
const sold = sale({ slipName: 'ELECTRICITY SALE', saleToken: '12345678901234567890' });
const bill = { code: 'Success', orderData: order('BILLPAYMENT'), dataResponse: { transID: 'T1' } };

/**
 * The presses wait on timers as well, so they have to move the faked clock themselves or they
 * would never finish.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/**
 * The async form also lets promises settle between timers, so an answer can arrive and be drawn
 * before the test goes on.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const press = (name: string) => user.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Opens the page of a purchase that was paid for just now; the back end gives these answers, the last one for good. */
async function openPaid(fromPage: 'prepaidMeter' | 'payBill', ...answers: unknown[]) {
  // A copy, because the queue is used up. With two answers the first request takes the first, and
  // every later one gets the second.
  const left = [...answers];
  const sent = backEndAnswers({ [question]: () => (left.length > 1 ? left.shift() : left[0]) });
  const params: TransactionParams = { fromPage, guid: 'g1' };
  if (fromPage === 'payBill') await renderPage('TransactionDetaisPage', TransactionDetaisPage, params);
  else await renderPage('TransactionConfirmationPage', TransactionConfirmationPage, params);
  // Time enough for the first answer to come in and be drawn.
  await pass(0.1);
  return sent;
}

/**
 * Its body is not JSON, so it cannot be read as an answer. It is a function because the body of a
 * Response can be read only once.
 */
const serverError = () => new Response('<h1>');
/**
 * With no code beside them, these empty fields stand for a refund; beside a success they count for
 * nothing, as a later test checks.
 */
const nothingBack = { refundStatus: null, responseCode: null };

test.each<[string, 'prepaidMeter' | 'payBill', unknown[], string, string | undefined]>([
  ['a request that is lost', 'prepaidMeter', [serverError, sold], 'call the Call Centre', token],
  ['a sale without its token', 'prepaidMeter', [sale(), sold], unclear, token],
  ['another code', 'prepaidMeter', [{ code: 'Error' }, sold], unclear, token],
  [
    'another code of a bill',
    'payBill',
    [{ code: 'Error', dataResponse: { utilityResponseMessage: 'Payment not Successful' } }, bill],
    'Payment not Successful',
    'You paid 100.00',
  ],
  [
    'a refund',
    'payBill',
    [{ code: 'Success', refundStatus: 'DONE', responseCode: 'A/1' }],
    'Transaction failed!',
    undefined,
  ],
  ['a refund without a word', 'payBill', [nothingBack], 'Transaction failed!', undefined],
])('%s is no success, and can be asked for again', async (_case, fromPage, answers, reads, then) => {
  // The table holds the function itself, and the Response is made here, within the test that uses
  // it.
  const ready = answers.map((answer) => (answer === serverError ? serverError() : answer));
  await openPaid(fromPage, ...ready);
  expect(screen.getByText(new RegExp(reads))).toBeOnTheScreen();
  expect(screen.queryByText(/successful!|is paid!|You paid|points/)).toBeNull();
  // A refund is final, so it offers no way to ask again. Cases with a text in `then` must reach it
  // after one press.
  if (!then) return expect(screen.queryByRole('button', { name: again })).toBeNull();
  await press(again);
  await pass(0.1);
  expect(screen.getByText(then)).toBeOnTheScreen();
});

test('fields of a refund that are empty beside a success say nothing', async () => {
  await openPaid('payBill', { ...bill, ...nothingBack });
  expect(screen.getByText('Your bill is paid!')).toBeOnTheScreen();
});

test('an outcome that comes after two minutes is shown; meanwhile the customer is told, and free to leave', async () => {
  // One answer with empty errors, 23 empty ones and then the sale make 25. None of the first 24
  // has a code, so the page keeps asking.
  const sent = await openPaid('prepaidMeter', { errors: [] }, ...Array(23).fill({}), sold);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  // After a minute the loader gives way to the message and a way out, while the asking goes on
  // behind it.
  await pass(60);
  expect(screen.getByText(unclear)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
  await pass(62);
  expect(screen.getByText(token)).toBeOnTheScreen();
  // Another half minute brings no request beyond the 25th: the outcome has ended the asking.
  await pass(30);
  expect(sent).toHaveLength(25);
});

test('who leaves ends the asking, and comes to the bills', async () => {
  const sent = await openPaid('prepaidMeter', {});
  // The header with its Close button is there only once the first minute is over.
  await pass(61);
  await press('Close');
  expect(openRoute()?.name).toBe('BillsAndPrepaidPage');
  const asked = sent.length;
  await pass(30);
  expect(sent).toHaveLength(asked);
});

test('without a payment there is nothing to ask', async () => {
  // No `guid` is given, so there is no order to ask about, and a button to retry would have no
  // use.
  await renderPage('TransactionDetaisPage', TransactionDetaisPage, { fromPage: 'payBill' });
  await pass(0.1);
  expect(screen.getByText(unclear)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: again })).toBeNull();
});

/**
 * Its `guid` is the same as the `halwenOrderCode` of the order below, which ties the kept payment
 * to the purchase.
 */
const lost: PaymentPageParams = {
  url: 'https://gateway.example/pay/1',
  fromPage: 'prepaidMeter',
  guid: 'UT1',
  totalAmount: '100.00',
  easyPayNumber: null,
  dataResponse: null,
  serviceType: null,
  billData: null,
  idSmartCardNumber: null,
};

test('an earlier purchase shows its token, and where its money went', async () => {
  await keepOpenPayment({ subject: 'Home', goods: '', way: '', page: lost }); // the app was closed after paying
  const data = { halwenOrderCode: 'UT1', halwenUtilityOrderType: 'PREPAIDELECTRICITY' };
  // Read at each request, so that changing it later changes what the retry gets.
  let answer: object = { code: 'Error' };
  const sent = backEndAnswers({ [details]: () => answer });
  await renderPage('TransactionConfirmationPage', TransactionConfirmationPage, { fromPage: 'transactionDetail', data });
  await pass(0.1);
  expect(screen.getByText('error in accessing data')).toBeOnTheScreen();

  answer = sold;
  await press(again);
  await pass(0.1);
  for (const text of ['Prepaid purchase', token, 'R 100.00', '5 May']) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/points/)).toBeNull();
  // The details are asked for by the code of the order that was passed to the page.
  expect(sent.at(-1)?.body).toMatchObject({ halwenOrderCode: 'UT1' });
  expect(await openPaymentOf('Home')).toBeUndefined(); // the next press buys anew
  await press('Close');
  // From the history, Close goes back one page; after a payment it leads to the bills.
  expect(openRoute()?.name).toBe('PreviousPage');
});
