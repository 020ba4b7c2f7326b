import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { CheckOutOrderDetailsPage } from './CheckOutOrderDetailsPage';
import type { OrderSummaryParams } from './routes';

const amounts = {
  ...{ storeID: '', cashback: '25', total: '100.00', fee: '45', tax: '13.04', eBucks: '0.00' },
  ...{ promo: '5.00', orderDiscount: '', staffDiscount: '', voucherTotal: '' },
};
const request = {
  cart: { cartID: 'c1', products: [{ sku: '100005', quantity: 2 }] },
  source: 'HalwenApp',
  customer: { viraridCustomerId: '', uid: 't', firstName: 'T', lastName: 'N', email: 't', mobile: '00' },
  delivery: { clickAndCollectStoreID: 'NA', deliveryModeforCheckout: 'standard-gross', addresses: [] },
};
const entries = [
  { minimumETA: 2, maximumETA: 2, vendorName: ' ', products: [{ imageURL: '/medias/a' }] },
  { minimumETA: 5, maximumETA: '7', vendorName: 'Kaapse Hare' },
  { vendorName: 4711 as unknown as string },
];

async function open({ data = {}, code = '0', kept = {} } = {}) {
  backEndAnswers({});
  await Utility.setSecureValue('CashBackAmount', '0.00');
  await Utility.setSecureValue('EBucksAmount', '0');
  for (const [key, value] of Object.entries(kept)) await Utility.setSecureValue(key as 'EBucksAmount', value);
  const params: OrderSummaryParams = {
    response: { cart: { sourcingEntries: entries } },
    request,
    data: { ...amounts, ...data },
    productItems: { value: 55, currency: 'ZAR', items: [] },
    code,
  };
  await renderPage('CheckOutOrderDetailsPage', CheckOutOrderDetailsPage, params);
  return params;
}
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

test.each([
  ['0', 'Delivery'],
  ['1', 'Collection'],
])('with code %s each part of the order is a %s with its time', async (code, name) => {
  await open({ code });
  for (const number of [1, 2, 3]) expect(screen.getByText(`${name} ${number}`)).toBeOnTheScreen();
  expect(screen.getAllByText(/working days/).map(({ props }) => props.children)).toEqual([
    '2 working days',
    '5 - 7 working days',
  ]);
  expect(screen.getAllByText(/^Fulfilled by/)).toHaveLength(2);
  expect(screen.getByText('Fulfilled by Kaapse Hare')).toBeOnTheScreen();
  expect(screen.getByText('Fulfilled by 4711')).toBeOnTheScreen();
});

test('cashback comes off the total, is kept for the payment, and can be taken off again', async () => {
  await open();
  await press('Use CashBack');
  await userEvent.type(await screen.findByPlaceholderText('R0.00'), '10.5');
  await userEvent.press((await screen.findAllByRole('button', { name: 'Use CashBack' }))[1]);
  expect(await screen.findByText('Using R10.50 Cashback.')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByPlaceholderText('R0.00')).toBeNull());
  for (const text of ['R14.50 CashBack available', '-R10.50', 'R89.50', 'R45.00', 'Total includes R13.04 VAT']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(await Utility.getSecureValue('CashBackAmount')).toBe('10.5');

  await press(/^Remove/);
  expect(await screen.findByText('R100.00')).toBeOnTheScreen();
  expect(screen.getByText('R25.00 CashBack available')).toBeOnTheScreen();
  expect(await Utility.getSecureValue('CashBackAmount')).toBe('0.00');
});

test('the payment gets the order, and what it changes shows on the way back', async () => {
  const { request: _, response, code, data, ...params } = await open();
  await press('Continue to payment');
  expect(openRoute()).toMatchObject({
    name: 'SelectPaymentPage',
    params: { ...params, ...data, request, fromPage: 'shoppingCart' },
  });
  await Utility.setSecureValue('CashBackAmount', '25');
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('R75.00')).toBeOnTheScreen();
});

test.each([
  ['beside eBucks', { kept: { EBucksAmount: '150.00' } }, 'R25.00 CashBack available'],
  ['without a balance', { data: { cashback: '' } }, 'R0.00 CashBack available'],
])('%s no cashback can be used', async (_case, options, balance) => {
  await open(options);
  expect(screen.getByText(balance)).toBeOnTheScreen();
  await press('Use CashBack');
  expect(screen.queryByPlaceholderText('R0.00')).toBeNull();
});
