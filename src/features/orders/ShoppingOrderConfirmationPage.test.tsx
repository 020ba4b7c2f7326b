/*
 * Drives the confirmation page through its two kinds of order, shopping and medicine, and through
 * the case where no order can be confirmed. Each test sets up stored values and back end answers
 * first, then opens the page, moves the fake clock forward and looks at the screen, the requests
 * sent and what is left in storage. The clock has to be moved by hand, because the page asks again
 * after a wait.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { Utility } from '../../core/Utility';
import type { OrderConfirmationParams } from './routes';
import { ShoppingOrderConfirmationPage } from './ShoppingOrderConfirmationPage';

/**
 * User events wait on timers between their steps. With fake timers those waits would not end
 * unless the library is given a way to advance them.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

// The first test stores an order in the cache. Clearing it before each test keeps that order from
// showing in the later ones, which count on an empty cache.
beforeEach(async () => {
  jest.useFakeTimers();
  await Utility.clearSingleValue('OrderConfirmCache');
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between the timers, so an answer that arrives can start the
 * next timer within the same call. The act around it applies the state updates before the test
 * looks at the screen.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const open = (params: OrderConfirmationParams) =>
  renderPage('ShoppingOrderConfirmationPage', ShoppingOrderConfirmationPage, params);
const thanks = 'Thank you for your order! We are busy processing it.';
/**
 * No native layout runs under Jest, so the layout event is sent by hand with a height, and the
 * time after it lets the page respond.
 */
const showSheet = async () => {
  fireEvent(screen.getByText(thanks), 'layout', { nativeEvent: { layout: { height: 400 } } });
  await pass(100);
};

const confirmation = 'POST /rest/v2/halwen/halwenapp/pwaOrderDetails/order';
const returnOptions = 'GET /rest/v2/halwen/halwenapp/cms/page/shop/order/return-options';
/**
 * The amounts add up: 1105.98 + 45.00 for products, plus 60.00 for delivery, less 12.50 discount,
 * is 1198.48. Product '2' is left out of the cart's products, so it is drawn without a title.
 */
const summary = (halwenOrderCode: string) => ({
  cart: {
    halwenOrderCode,
    deliveryModes: [{ deliveryMode: 'Standard Courier', deliveryFee: '60.00' }],
    sourcingEntries: [
      { minimumETA: 3, maximumETA: 3, products: [{ sku: '1', brand: 'Novara', quantity: 2, totalPrice: '1,105.98' }] },
      { minimumETA: 2, maximumETA: 4, products: [{ sku: '2', brand: 'Brillo', quantity: 1, totalPrice: '45.00' }] },
    ],
    products: [{ sku: '1', vendorCode: 'OTD', title: 'Shampoo' }],
    orderDiscount: '12.5',
    staffDiscount: '0.00',
    totalPrice: '1,198.48',
  },
  customer: { uid: 't@example.com' },
});

test('an order without a number shows as the phone knows it, until the back end has one', async () => {
  // The cached order has an empty number, so the title has to read as "Order " with nothing behind
  // it.
  await Utility.setJsonValue('OrderConfirmCache', summary(''));
  await Utility.setJsonValue('UpfrontData', { code: '0', data: { line1: '1 Kloof Street' } });
  // The answer is a function over this variable, so giving it a new value later changes what the
  // next request gets. A code of one blank must count as no number.
  let order: object = { cart: { halwenOrderCode: ' ' } };
  const sent = backEndAnswers({ [confirmation]: () => order, [returnOptions]: {} });
  await open({ cartId: 'c1', storeID: '' });
  await pass(100);
  await showSheet();

  expect(screen.getByText('Order ')).toBeOnTheScreen();
  // Equal estimates shrink to one figure and different ones show as a range. The comma of
  // '1,105.98' goes, and '12.5' is filled up to two decimals with a minus in front.
  for (const text of ['3 working days', '2 - 4 working days', 'R1105.98', '-R 12.50', 'R 1198.48']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // A discount of '0.00' gets no row.
  expect(screen.queryByText('Staff discount')).toBeNull();

  // The new answer must be in place before the clock moves, since the repeated request goes out
  // within these five seconds.
  order = summary('OH100010');
  await pass(5000);
  expect(screen.getByText('Order OH100010')).toBeOnTheScreen();
  // Thirty more seconds show that the asking ends once a number has come: the list below holds
  // exactly two requests, one without a number in its answer and one with it.
  await pass(30_000);
  expect(sent.filter(({ request }) => request === confirmation)).toEqual(
    Array(2).fill({ request: confirmation, body: { cartID: 'c1', source: 'HalwenApp' } }),
  );

  // After a shopping order the stored reminder names the medicine cart.
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(openRoute()?.name).toBe('ShoppingLandingPage');
  expect(await Utility.getValue('TwoCartNotification')).toBe('otcCart');
  expect(await Utility.getJsonValue('UpfrontData')).toBeNull(); // the next order asks where it goes
});

// The code may be a number in the JSON, and string methods called on it directly would throw.
// Nothing is cached here, so the title can come only from the answer.
test('an order whose number comes as a number is thanked for', async () => {
  backEndAnswers({ [confirmation]: { cart: { ...summary('').cart, halwenOrderCode: 5001 } }, [returnOptions]: {} });
  await open({ cartId: 'c1', storeID: '' });
  await pass(100);
  expect(screen.getByText('Order 5001')).toBeOnTheScreen();
});

test('nobody is thanked for an order that nobody knows', async () => {
  // Every answer is an error and no cached order can stand in. Within a minute the page gives up
  // after six requests in all and shows the alert instead of the thanks.
  const sent = backEndAnswers({ [confirmation]: { errors: [{ type: 'ServerError' }] } });
  await open({ cartId: 'c1', storeID: '' });
  await pass(60_000);
  expect(screen.getByText('Error in processing the status of your transaction')).toBeOnTheScreen();
  expect(screen.queryByText(thanks)).toBeNull();
  expect(sent).toHaveLength(6);
});

test('medicine is paid for in its store', async () => {
  await Utility.setSecureValue('UserEmail', 't@example.com');
  backEndAnswers({ 'GET /rest/v2/halwen/stores/401': { name: '401', displayName: 'Halwen Claremont' } });
  // The line has both quantities, and the one added wins: 2 at R 625.00 makes the fare of R
  // 1,250.00. The screen must therefore say "Quantity: 2".
  const line = {
    sku: '3',
    description: 'Somnil',
    title: 'Capsules',
    totalPrice: 'R 625.00',
    quantity: 1,
    quantityAdded: 2,
  };
  // The order itself comes with the params, so no confirmation answer is set up; the back end is
  // needed for the store's name, looked up by the id 401.
  await open({
    forPage: 'otcCart',
    result: {
      orderNumber: '700001',
      totalFare: 'R 1,250.00',
      storeDetails: { storeId: '401' },
      productDetials: [line],
    },
  });
  await pass(100);
  await showSheet();
  const texts = ['RFM 700001', 'Total to be paid in-store', 'R 1250.00', 'Quantity: 2', 'Halwen Claremont'];
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  // Medicine is paid for and fetched in the store, so the rows on payment, delivery and returns
  // must stay away. No closing time shows either, as the store's answer has no opening hours.
  expect(screen.queryByText(/Paid with|Delivery fee|Return options|call centre|Closes/)).toBeNull();

  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(await Utility.getValue('TwoCartNotification')).toBe('shoppingCart');
});
