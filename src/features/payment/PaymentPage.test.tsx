import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { BASE_URL } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import type { WebFrameProps } from '../../platform/WebFrame';
import { keepOpenPayment, openPaymentOf } from '../../shell/openPayments';
import { PaymentPage } from './PaymentPage';
import type { PaymentPageParams } from './routes';

let mockFrame: WebFrameProps;
jest.mock('../../platform/WebFrame', () => ({
  WebFrame: (props: WebFrameProps) => {
    mockFrame = props;
    return null;
  },
}));

const gateway = 'https://gateway.example/pay/1';
const cart: PaymentPageParams = { url: gateway, fromPage: 'shoppingCart', cartId: 'c1', storeID: 's1' };
const fine: PaymentPageParams = {
  url: gateway,
  fromPage: 'trafficFine',
  guid: 'g1',
  totalAmount: '350.00',
  easyPayNumber: null,
  dataResponse: null,
  serviceType: null,
  billData: null,
  idSmartCardNumber: null,
};
const recipients = [{ recipientname: 'Sam', recipientphone: '831234567', voucherAmount: 250 }];
const vouchers: PaymentPageParams = { url: gateway, fromPage: 'vouchers', recipients, earlier: ['4001'] };

const success = `${gateway}?id=1&action=success`;
const failure = `${gateway}?id=1&action=error`;
const cancel = `${gateway}?id=1&action=cancel`;
const signInPage = `${BASE_URL}/halwen/en/login`;
const vouchersPaid = `${BASE_URL}/halwen/en/giftVoucherCheckoutPage/orderConfirmation/5`;
const vouchersFailed = `${BASE_URL}/halwen/en/giftVoucherCheckoutPage`;

const app = 'POST /rest/v2/halwen/halwenapp';
const history = 'GET /rest/v2/halwen/halwenapp/customerOrders/orderHistory';
const ordered = { cart: { halwenOrderCode: '5001' } };
const notOrdered = { cart: { halwenOrderCode: '' } };
const later = { completedOrders: [{ orderNumber: '4002', category: 'Gift Voucher Orders', total: 'R 250.00' }] };
const details = 'GET /rest/v2/halwen/halwenapp/customerOrders/orderDetails/4002';

const reach = (...addresses: string[]) =>
  act(async () => {
    for (const address of addresses) mockFrame.onAddress?.(address);
  });

beforeEach(() => Utility.clearSingleValue(dBConstants.PaymentErrorMessage));
afterEach(() => jest.useRealTimers());

test.each<[string, PaymentPageParams, string, string, unknown]>([
  ['paid cart', cart, success, 'SuccessPage', null],
  ['refused cart', cart, failure, 'PreviousPage', true],
  ['cancelled cart', cart, cancel, 'PaymentPage', null],
  ['paid fine', fine, success, 'SuccessPage', null],
  ['refused fine', fine, failure, 'PreviousPage', true],
  ['cancelled fine', fine, cancel, 'PreviousPage', null],
  ['paid vouchers', vouchers, vouchersPaid, 'SuccessPage', null],
  ['refused vouchers', vouchers, vouchersFailed, 'PreviousPage', true],
  ['vouchers, on the way', vouchers, success, 'PaymentPage', null],
  ['vouchers at the sign-in page', vouchers, signInPage, 'PaymentPage', null],
])('%s', async (_case, params, address, page, flag) => {
  await renderPage('PaymentPage', PaymentPage, params);
  await act(async () => navigationRef.goBack()); // the back key is of no use here
  await reach(gateway, address, address);
  await waitFor(() => expect(openRoute()?.name).toBe(page));
  expect(await Utility.getValue(dBConstants.PaymentErrorMessage)).toBe(flag);
});

test('vouchers that were cancelled on the gateway’s page can be paid for on another one', async () => {
  await keepOpenPayment({ subject: 'vouchers', goods: '', way: '', page: vouchers });
  await renderPage('PaymentPage', PaymentPage, vouchers);
  await reach(cancel);
  expect(openRoute()?.name).toBe('PaymentPage');
  expect(await openPaymentOf('vouchers')).toMatchObject({ isCancelled: true });
});

test('the first ending counts, and the result knows what was paid', async () => {
  await keepOpenPayment({ subject: 'fine', goods: '', way: '', page: fine });
  await renderPage('PaymentPage', PaymentPage, fine);
  await reach(success, failure, success);
  expect(openRoute()).toMatchObject({
    name: 'SuccessPage',
    params: { headerText: 'Payment successful', isBillPaymentSuccess: true, fromPage: 'trafficFine', guid: 'g1' },
  });
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['DrawerNavigator', 'CommonNavigator']);
  expect(await openPaymentOf('fine')).toMatchObject({ isMade: true });
  expect(await Utility.getValue(dBConstants.PaymentErrorMessage)).toBeNull();
});

/** The first two asks are told nothing. */
const late = (before: object, after: object) => {
  let asks = 0;
  return () => (++asks > 2 ? after : before);
};
const question = `${app}/pwaOrderDetails/order`;
const billQuestion = `${app}/utilityPayment/utilityOrderConfirmation`;
const refund = { refundStatus: 'REFUNDED', responseCode: 'A1' };

test.each<[string, PaymentPageParams, Record<string, unknown>, string, unknown]>([
  ['an order', cart, { [question]: ordered }, 'SuccessPage', null],
  ['a numeric order', cart, { [question]: { cart: { halwenOrderCode: 5001 } } }, 'SuccessPage', null],
  ['no order', cart, { [question]: notOrdered }, 'PreviousPage', null],
  ['no answer', cart, { [question]: () => new Response('<h1>') }, 'PreviousPage', 'unclear'],
  ['a paid fine', fine, { [billQuestion]: { code: 'Success' } }, 'SuccessPage', null],
  ['a fine whose news is late', fine, { [billQuestion]: late({}, { code: 'Success' }) }, 'SuccessPage', null],
  ['a refund', fine, { [billQuestion]: { code: 'Success', ...refund } }, 'TransactionDetaisPage', null],
  ['a refusal', fine, { [billQuestion]: { code: 'Error' } }, 'PreviousPage', true],
  ['no word of a fine', fine, { [billQuestion]: {} }, 'PreviousPage', 'unclear'],
  ['another voucher order', vouchers, { [history]: later, [details]: {} }, 'SuccessPage', null],
  ['no new voucher order', { ...vouchers, earlier: ['4002'] }, { [history]: later }, 'PreviousPage', null],
])('who leaves the page learns of %s', async (_case, params, answers, page, flag) => {
  jest.useFakeTimers();
  backEndAnswers(answers);
  await renderPage('PaymentPage', PaymentPage, params);
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(openRoute()?.name).toBe(page);
  expect(await Utility.getValue(dBConstants.PaymentErrorMessage)).toBe(flag);
});

test('who closes the page of a bill as it has opened doesn’t wait', async () => {
  const sent = backEndAnswers({ [billQuestion]: {} });
  await renderPage('PaymentPage', PaymentPage, fine);
  await reach(gateway);
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
  expect(sent).toHaveLength(1);
  expect(await Utility.getValue(dBConstants.PaymentErrorMessage)).toBe('open');
});

test('a bill may have been paid on a page that then broke down', async () => {
  jest.useFakeTimers();
  backEndAnswers({ [billQuestion]: late({}, { code: 'Success' }) });
  await renderPage('PaymentPage', PaymentPage, fine);
  await reach(gateway);
  await act(async () => mockFrame.onFailure?.());
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: 'Go back' }));
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(openRoute()?.name).toBe('SuccessPage');
});

test.each([
  ['has the order a little later', late(notOrdered, ordered), 'SuccessPage', null],
  ['gives it no number', notOrdered, 'PreviousPage', 'unclear'],
])('the shop’s own page follows a payment, and the back end %s', async (_case, answer, page, flag) => {
  jest.useFakeTimers();
  backEndAnswers({ [question]: answer });
  await renderPage('PaymentPage', PaymentPage, cart);
  await reach(signInPage);
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(openRoute()?.name).toBe(page);
  expect(await Utility.getValue(dBConstants.PaymentErrorMessage)).toBe(flag);
});
