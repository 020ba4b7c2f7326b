import NetInfo from '@react-native-community/netinfo';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { checkoutPage, type ReturningShopperParams } from '../cart/checkoutParams';
import { priceCart } from '../cart/priceCart';
import { checkOut } from '../checkout/checkoutCall';
import type { CartPaymentParams } from '../checkout/paymentParams';
import { keepTenders } from '../checkout/tenders';
import { noteOpenPayment } from '../../shell/openPayments';
import type { BillPaymentParams, VoucherPaymentParams } from './routes';
import { SelectPaymentPage } from './SelectPaymentPage';

// What became of a payment is asked several times, with pauses.
jest.mock('../../platform/delay', () => {
  const { delay } = jest.requireActual('../../platform/delay');
  const betweenQuestions = 5000;
  return { delay: async (time: number) => time === betweenQuestions || delay(time) };
});

const app = 'POST /rest/v2/halwen/halwenapp';
const start = `${app}/pwaPayment`;
const question = `${app}/pwaOrderDetails/order`;
const vouchersStart = 'POST /payment/halwenapp/payu/voucher/init';
const history = 'GET /rest/v2/halwen/halwenapp/customerOrders/orderHistory';
const gateway = 'https://gateway.example/pay/1';
const noOrder = { cart: { halwenOrderCode: '' } };

const cart: CartPaymentParams = {
  fromPage: 'shoppingCart',
  request: {
    cart: { cartID: 'c1', products: [{ sku: '100001', quantity: 1 }] },
    source: 'HalwenApp',
    customer: {
      firstName: 'Thandi',
      lastName: 'M',
      uid: 'thandi@example.com',
      email: '',
      mobile: '',
      viraridCustomerId: '',
    },
    delivery: { clickAndCollectStoreID: 'NA', deliveryModeforCheckout: 'standard-gross', addresses: [] },
  },
  storeID: '',
  cashback: '150.00',
  total: '120.30',
  fee: '60.00',
  tax: '15.69',
  promo: '0.00',
  orderDiscount: '0.00',
  staffDiscount: '0.00',
  voucherTotal: '',
};
const bill: BillPaymentParams = {
  fromPage: 'trafficFine',
  meterName: 'Main Road',
  totalAmount: '350.75',
  billData: { utilityBiller: 'City', noticeNumber: 'N1', dataResponse: { utilityType: 'FINE' } },
};
const vouchers: VoucherPaymentParams = {
  fromPage: 'digitalVouchers',
  recipients: [{ recipientname: 'Sam', recipientphone: '831234567', voucherAmount: 250 }],
  customerName: 'Thandi',
  customerEmail: 'thandi@example.com',
  totalVoucherAmount: 250,
};

/** Answers the start of the cart's payment, before which the app asks whether the cart has changed. Gives the starts. */
function startAnswers(answer: object) {
  const sent = backEndAnswers({ [start]: answer, [`${app}/pwaExistingCart`]: cart.request, [question]: noOrder });
  return () => sent.filter(({ request }) => request === start);
}

const show = (params: CartPaymentParams | BillPaymentParams | VoucherPaymentParams) =>
  renderPage('SelectPaymentPage', SelectPaymentPage, params);
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
const choose = (name: string) => userEvent.press(screen.getByRole('radio', { name }));

beforeEach(async () => {
  await keepTenders({ cashback: '0.00', eBucks: '0' });
  await Utility.clearSecureValue(dBConstants.OpenPayments);
});

afterEach(() => jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: true } as never));

/** The profile as it lies on the phone since the sign-in. */
async function beKnown() {
  await Utility.setValue(dBConstants.IsLoggedIn, true);
  await Utility.setSecureValue(dBConstants.CurrentData, 'thandi@example.com');
  await Utility.setSecureValue(dBConstants.UserEmail, 'thandi@example.com');
}

test.each([
  ['card alone', '0.00', '0', 'CREDITCARD', 'payu:R 120.30', 'R120.30'],
  ['a part from eBucks', '0.00', '100', 'CREDITCARD', 'eBucks:R 100.00::|payu:R 20.30', 'R20.30'],
  ['cashback for everything', '120.3', '0', 'Cashback', 'cashback:R 120.30', 'R0.00'],
  // As numbers with a point, these two don't add up to the total.
  ['cashback and eBucks to the cent', '20.10', '100.20', 'Cashback', 'eBucks:R 100.20', 'R0.00'],
])('%s', async (_case, cashback, eBucks, payType, breakdown, due) => {
  const sent = startAnswers({ status: { code: '0' }, payment: { redirectUrl: gateway } });
  await keepTenders({ cashback, eBucks });
  await show(cart);
  expect(screen.getAllByText(due).length).toBeGreaterThan(0);

  if (payType === 'CREDITCARD') await choose('Credit card');
  await press(payType === 'CREDITCARD' ? 'Continue with credit card' : 'Continue');
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));
  expect(sent()[0].body).toMatchObject({
    cart: { cartID: 'c1' },
    payment: {
      payType,
      isCashbackUsed: cashback !== '0.00',
      isCashbackFullyUsed: payType === 'Cashback',
      cashbackUsedAmount: cashback,
    },
  });
  expect(await Utility.getJsonValue(dBConstants.OrderConfirmCache)).toMatchObject({ payment: { payType: breakdown } });
  expect(await Utility.getJsonValue(dBConstants.ExistingCart)).toEqual({});
});

test('nothing starts without a method, and two presses start one payment', async () => {
  const sent = startAnswers({ status: { code: '0' }, payment: { redirectUrl: gateway } });
  await show(cart);
  await press('Continue');
  expect(sent()).toHaveLength(0);

  await choose('Visa Checkout');
  const button = screen.getByRole('button', { name: 'Continue with visa checkout' });
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));
  expect(sent()).toHaveLength(1);
  expect(sent()[0].body).toMatchObject({ payment: { payType: 'CREDITCARD_VCO' } });
});

test.each([
  ['an address to return to', `${gateway}?returnUrl=https%3A%2F%2Fshop.example%2ForderConfirmation`, 'PaymentPage'],
  ['a confirmation', 'https://shop.example/checkout/OrderConfirmation/5001', 'SuccessPage'],
])('the start is answered with %s', async (_case, redirectUrl, page) => {
  startAnswers({ status: { code: '0' }, payment: { redirectUrl } });
  await show(cart);
  await choose('Credit card');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe(page));
});

test.each([
  ['5', /^Payment is in progress/],
  ['7', 'Please provide a valid delivery postal code'],
  ['26', /^Sorry, it looks like something went wrong/],
])('refused with code %s', async (code, message) => {
  startAnswers({ status: { code } });
  await show(cart);
  await choose('Credit card');
  await press(/^Continue/);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('SelectPaymentPage');
});

test('a cart that has changed waits on its own page', async () => {
  startAnswers({ status: { code: '2' } });
  await show(cart);
  await choose('Credit card');
  await press(/^Continue/);
  await userEvent.press(await screen.findByText('View Cart'));
  expect(openRoute()?.name).toBe('ShoppingCartPage');
  expect(await Utility.getJsonValue(dBConstants.ExistingCart)).toEqual(cart.request);
});

test.each([
  [cart, true, /^Sorry, there was an issue completing your request/],
  [bill, true, /^Sorry, there was an issue completing your request/],
  [vouchers, true, 'Payment has been cancelled!'],
  [vouchers, 'unclear', /^We could not find out how your payment ended/],
  [bill, 'open', /^We have no news of your payment yet/],
])('how the gateway was left is said once', async (params, failure, message) => {
  await Utility.setValue(dBConstants.PaymentErrorMessage, failure);
  await show(params);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(await Utility.getValue(dBConstants.PaymentErrorMessage)).toBeNull();
});

const startBill = `${app}/utilityPayment/initiatePayment`;
const askForBill = `${app}/utilityPayment/utilityOrderConfirmation`;
const billStarted = { status: 'Success', payuURL: 'https://gateway.example/pay?id=', payuReference: 'p1', guid: 'g1' };

test('a fine is paid to the cent that shows', async () => {
  await beKnown();
  const sent = backEndAnswers({ [startBill]: billStarted });
  await show(bill);
  expect(screen.getByText('R350.75')).toBeOnTheScreen();
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  await choose('Visa Checkout');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));
  expect(openRoute()?.params).toMatchObject({
    url: 'https://gateway.example/pay?id=p1',
    guid: 'g1',
    easyPayNumber: null,
  });
  expect(sent[0].body).toMatchObject({
    email: 'thandi@example.com',
    payType: 'CREDITCARD_VCO',
    tenderAmount: '350.75',
    dataRequest: { easypayNumber: '', billerName: 'Main Road', noticeNumber: 'N1', utilityType: 'FINE' },
  });
});

test.each([
  ['a bill', bill, startBill, { status: 'Success' }, 'Something went wrong, try again'],
  ['vouchers', vouchers, vouchersStart, { errors: [{ type: 'ValidationError' }] }, /^Currently, we are facing payment/],
])('the start of %s without an address opens nothing', async (_case, params, request, answer, message) => {
  await beKnown();
  backEndAnswers({ [request]: answer, [history]: { status: { code: '1' } } });
  await show(params);
  await choose('Credit card');
  await press(/^Continue/);
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('a bill is not paid for by nobody', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/current/new', json: {} } });
  await show(bill);
  await choose('Credit card');
  await press(/^Continue/);
  expect(await screen.findByText('Something went wrong, try again')).toBeOnTheScreen();
  expect(await backEnd.requests('/initiatePayment')).toHaveLength(0);
});

const noVouchers = { completedOrders: [] };
const newOrder = { orderNumber: '4002', category: 'Gift Voucher Orders', total: 'R 250.00', noOfVouchersApplied: 1 };
const newVoucher = {
  [history]: { completedOrders: [newOrder] },
  'GET /rest/v2/halwen/halwenapp/customerOrders/orderDetails/4002': {},
};
const otherVouchers = { ...vouchers, recipients: [{ ...vouchers.recipients[0], voucherAmount: 100 }] };

const starts = { [startBill]: billStarted, [vouchersStart]: gateway };

/** Opens a payment whose end the customer doesn't see: the app ends meanwhile. */
async function leaveOpen(params: typeof bill | typeof vouchers) {
  await beKnown();
  backEndAnswers({ ...starts, [history]: noVouchers });
  const view = await show(params);
  await choose('Credit card');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));
  view.unmount();
}

/** A payment was opened and left without its end; then the customer presses again. */
test.each<[string, typeof bill | typeof vouchers, typeof bill | typeof vouchers, object, string, string | RegExp]>([
  ['a bill that was paid', bill, bill, { [askForBill]: { code: 'Success' } }, 'Credit card', 'SuccessPage'],
  ['a bill, still open', bill, bill, { [askForBill]: {} }, 'Credit card', 'PaymentPage'],
  ['a bill, still open, by another way', bill, bill, { [askForBill]: {} }, 'Visa Checkout', /^A payment is still open/],
  [
    'a bill of which nobody knows',
    bill,
    bill,
    { [askForBill]: { errors: [] } },
    'Credit card',
    /^We could not find out/,
  ],
  [
    'a bill, when something else answers',
    bill,
    bill,
    { [askForBill]: { code: 503 } },
    'Credit card',
    /^We could not find/,
  ],
  ['vouchers that were paid', vouchers, vouchers, newVoucher, 'Credit card', 'SuccessPage'],
  ['vouchers, still open', vouchers, vouchers, { [history]: noVouchers }, 'Credit card', 'PaymentPage'],
  ['other vouchers', vouchers, otherVouchers, newVoucher, 'Credit card', /^Your earlier payment went/],
])('no second payment is started: %s', async (_case, before, params, answers, method, outcome) => {
  await leaveOpen(before);
  const sent = backEndAnswers({ ...starts, ...answers });
  await show(params);
  await choose(method);
  await press(/^Continue/);
  if (typeof outcome === 'string') await waitFor(() => expect(openRoute()?.name).toBe(outcome));
  else expect(await screen.findByText(outcome)).toBeOnTheScreen();
  // It must not read as if this press had paid.
  const isPaidBill = params === bill && outcome === 'SuccessPage';
  if (isPaidBill)
    expect(openRoute()?.params).toMatchObject({ descriptionText: expect.stringMatching(/^Your earlier payment/) });
  expect(sent.filter(({ request }) => request in starts)).toEqual([]);
  if (method === 'Credit card') return;
  await press('Open payment');
  expect(openRoute()).toMatchObject({ name: 'PaymentPage', params: { guid: 'g1' } });
  await act(async () => navigationRef.goBack());
  expect(screen.queryByText(outcome)).toBeNull(); // it may have been cancelled there
});

test.each([
  ['the same amount', bill.totalAmount],
  ['another one', '100.00'],
])('a bill whose payment was refused can be paid for again, with %s', async (_case, totalAmount) => {
  await leaveOpen(bill);
  const refused = { code: 'Error', dataResponse: { utilityResponseMessage: 'Payment not Successful' } };
  backEndAnswers({ [askForBill]: refused, [startBill]: { ...billStarted, guid: 'g2' } });
  await show({ ...bill, totalAmount });
  await choose('Credit card');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()).toMatchObject({ name: 'PaymentPage', params: { guid: 'g2' } }));
});

test('a bill that was paid at the gateway isn’t paid for again, however late its news is', async () => {
  await leaveOpen(bill);
  await noteOpenPayment({ url: 'https://gateway.example/pay?id=p1' }, { isMade: true });
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60 * 60_000);
  const sent = backEndAnswers({ ...starts, [askForBill]: {} });
  await show(bill);
  await choose('Credit card');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe('SuccessPage'));
  expect(sent.filter(({ request }) => request in starts)).toEqual([]);
  later.mockRestore();
});

test.each<[string, typeof bill | typeof vouchers, string]>([
  ['a bill', bill, askForBill],
  ['vouchers', vouchers, history],
])('one lost answer doesn’t have %s paid for again', async (_case, params, question) => {
  await leaveOpen(params);
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 16 * 60_000);
  const sent = backEndAnswers({ ...starts, [question]: () => new Response('<h1>') });
  await show(params);
  await choose('Credit card');
  await press(/^Continue/);
  expect(await screen.findByText(/^We could not find out/)).toBeOnTheScreen();
  const started = () => sent.filter(({ request }) => request in starts).length;
  expect(started()).toBe(0);
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));

  // The new one may be paid for as well.
  await act(async () => navigationRef.goBack());
  later.mockReturnValue(Date.now() + 16 * 60_000);
  await press(/^Continue/);
  expect(await screen.findByText(/^We could not find out/)).toBeOnTheScreen();
  expect(started()).toBe(1);
  later.mockRestore();
});

test('without a connection vouchers can’t be paid for, and the customer reads why', async () => {
  await beKnown();
  jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: false } as never);
  await show(vouchers);
  await choose('Credit card');
  await press(/^Continue/);
  expect(await screen.findByText(/^Currently, we are facing connectivity issue/)).toBeOnTheScreen();
});

test('vouchers can be paid for while the order history can’t be read', async () => {
  await beKnown();
  backEndAnswers({ [history]: { errors: [] }, [vouchersStart]: gateway });
  await show(vouchers);
  await choose('Credit card');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));
});

test('a part is paid with eBucks, and taken back', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await show(cart);
  await press('Use eBucks');
  fireEvent.changeText(await screen.findByLabelText('SA ID Number or eBucks Card Number'), '5110 0012 3456 7890');
  fireEvent.changeText(screen.getByLabelText('4 Digit eBucks PIN'), '0000');
  await press('Next');
  expect(await screen.findByText('Please provide valid pin')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('4 Digit eBucks PIN'), '1234');
  await press('Next');
  await userEvent.press(await screen.findByRole('button', { name: /4000100/ }));

  const amount = await screen.findByLabelText('Amount');
  const use = () => userEvent.press(screen.getAllByRole('button', { name: 'Use eBucks' }).at(-1) as never);
  fireEvent.changeText(amount, '120.31');
  await use();
  expect(await screen.findByText('Please enter a value less or equal to the total')).toBeOnTheScreen();
  fireEvent.changeText(amount, 'R100');
  await use();

  const pin = await screen.findByLabelText('Enter your OTP');
  fireEvent.changeText(pin, '111111');
  expect(await screen.findByText('INVALID OTP')).toBeOnTheScreen(); // "OTP validation unsuccessful"
  fireEvent.changeText(pin, '123456');
  expect(await screen.findByText('R100.00 as eBucks used.')).toBeOnTheScreen();
  expect(screen.getByText('R20.30')).toBeOnTheScreen();
  expect(await Utility.getSecureValue(dBConstants.EBucksAmount)).toBe('100.00');

  const unsuccessful = {
    path: '/canceleBucksPayment',
    json: JSON.stringify({ eBucksData: { responseMessage: 'Unsuccessful' } }),
  };
  await backEnd.control({ answer: unsuccessful });
  await press('Remove, eBucks');
  expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
  expect(screen.getByText('R20.30')).toBeOnTheScreen();
  await press('Remove, eBucks');
  expect(await screen.findByText('eBucks Removed.')).toBeOnTheScreen();
  expect(screen.getByText('R120.30')).toBeOnTheScreen();
});

/** Opens the page with a real cart that costs R82.99, which `cashback` may cover, and whatever else it shall hold. */
async function arriveFromCheckout(cashback: string, ...more: [string, number][]) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('thandi');
  await backEnd.control({ customer: { 'thandi@example.com': { cart: [['100035', 1], ...more] } } });
  const { priced } = await priceCart({ postalCode: '' });
  if (!priced) throw new Error('The cart has no price');
  const [, { params }] = await checkoutPage(priced, { code: '0', data: {} });
  const outcome = await checkOut((params as ReturningShopperParams).request, {
    isPickUp: false,
    recipient: { firstName: 'Thandi', surname: 'Nkosi', emailAddress: 'thandi@example.com', contactNumber: null },
    address: { line1: '12 Main Road', suburb: 'Claremont', pinCode: '7708' },
    billing: {},
    instructions: '',
  });
  if (!('data' in outcome)) throw new Error('The cart was not checked out');
  await keepTenders({ cashback });
  const before = (await backEnd.customer('thandi@example.com')).orders.length;
  await show({ ...outcome.data, request: outcome.request, fromPage: 'shoppingCart' });
  if (cashback === '0.00') await choose('Credit card');
  return {
    ...backEnd,
    newOrders: async () => (await backEnd.customer('thandi@example.com')).orders.length - before,
  };
}

const starting = { path: '/pwaPayment' };
const asking = { path: '/pwaOrderDetails/order' };
const errorPage = { status: 500, text: '<h1>Server error</h1>' };
const noToken = { status: 401, json: { errors: [{ type: 'InvalidTokenError' }] } };
const again = 'Please try again';

/** What the customer reads, or the page that opens, after each press of the button. */
test.each<[string, string, object[], string[], number]>([
  ['by card, cut before', '0.00', [{ ...starting, cut: 'before' }], [again, 'PaymentPage'], 0],
  ['by card, cut after', '0.00', [{ ...starting, cut: 'after' }], [again, 'Payment is in progress'], 0],
  [
    'by card, cut before, and nobody tells what became of it',
    '0.00',
    [
      { ...starting, cut: 'before' },
      { ...asking, status: 503, json: { message: 'Service Unavailable' }, times: 0 },
    ],
    [again, 'PaymentPage'],
    0,
  ],
  ['by card, a refused token', '0.00', [{ ...starting, ...noToken }], ['LoginPage'], 0],
  ['with cashback, cut before', '82.99', [{ ...starting, cut: 'before' }], [again, 'SuccessPage'], 1],
  ['with cashback, an error page', '82.99', [{ ...starting, ...errorPage }], [again, 'SuccessPage'], 1],
  ['with cashback, cut after', '82.99', [{ ...starting, cut: 'after' }], ['SuccessPage'], 1],
  [
    'with cashback, and the question what became of it is lost as well',
    '82.99',
    [
      { ...starting, cut: 'after' },
      { ...asking, cut: 'before' },
    ],
    [again, 'SuccessPage'],
    1,
  ],
])('a start that fails places one order at most: %s', async (_case, cashback, answer, outcomes, orders) => {
  const backEnd = await arriveFromCheckout(cashback);
  await backEnd.control({ answer });
  for (const outcome of outcomes) {
    await press(/^Continue/);
    if (/^[A-Z]\w+Page$/.test(outcome)) await waitFor(() => expect(openRoute()?.name).toBe(outcome));
    else expect(await screen.findByText(new RegExp(`^${outcome}`))).toBeOnTheScreen();
  }
  expect(await backEnd.newOrders()).toBe(orders);
});

test('what another phone takes out of a cart on its way to the payment stays out', async () => {
  const backEnd = await arriveFromCheckout('0.00', ['100005', 1]);
  await backEnd.control({ customer: { 'thandi@example.com': { cart: [['100035', 1]] } } });
  await press(/^Continue/);
  await userEvent.press(await screen.findByText('View Cart'));
  expect((await priceCart()).priced?.cart.products).toEqual([expect.objectContaining({ sku: '100035' })]);
});

test.each([
  ['the start', starting, 1],
  ['the question before it', { path: '/pwaExistingCart' }, 0],
])('%s is answered after its customer has left: it means nothing to the next one', async (_case, request, starts) => {
  const backEnd = await arriveFromCheckout('0.00');
  await backEnd.control({ answer: { ...request, hold: 'start' } });
  await press(/^Continue/);
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ release: { name: 'start' } });
  expect(await screen.findByText(again)).toBeOnTheScreen();
  expect(await backEnd.requests(starting.path)).toHaveLength(starts);
  expect(await Utility.getJsonValue(dBConstants.OrderConfirmCache)).toBeNull();
  expect(openRoute()?.name).toBe('SelectPaymentPage');
});

test('the page of a payment that was left doesn’t open for the next customer', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const view = await show(vouchers);
  await choose('Credit card');
  await press(/^Continue/);
  await waitFor(() => expect(openRoute()?.name).toBe('PaymentPage'));
  view.unmount();

  await show(vouchers);
  await choose('Credit card');
  await backEnd.control({ answer: { path: '/orderHistory', hold: 'question' } });
  await press(/^Continue/);
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ release: { name: 'question', json: noVouchers } });
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(openRoute()?.name).toBe('SelectPaymentPage');
});

test('two presses on “Use CashBack” open one sheet', async () => {
  await show(cart);
  const button = screen.getByRole('button', { name: 'Use CashBack' });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(screen.getAllByLabelText('Amount')).toHaveLength(1);
});
