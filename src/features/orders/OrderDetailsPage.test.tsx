import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { OrderDetailsPage } from './OrderDetailsPage';

const open = (orderNumber: string) => renderPage('OrderDetailsPage', OrderDetailsPage, { orderNumber });

/** The sheet comes once the page knows how high the status above it is. */
async function findStatus(headline: string | RegExp) {
  const layout = { height: 400 };
  fireEvent(await screen.findByText(headline), 'layout', { nativeEvent: { layout } });
  await act(() => delay(20)); // how products are returned stands at its end
}

const thanks = /Thank you for your order/;

test.each([
  ['OH100001', thanks, ['Your parcels will show here as soon as they are packed.', 'Total paid', 'R 339.90']],
  ['OH100002', thanks, ['Total to be paid in-store', 'Collecting from:', 'Halwen Claremont', 'Closes 7pm']],
  ['OH100003', 'Your order is on its way to you.', ['Parcel 1', 'Parcel 2', '-R 50.00', 'Delivering to:']],
  ['OH100004', 'Your order is ready for collection.', ['Ready', 'Collecting from:', 'eBucks', 'R 100.00']],
  ['OH100006', 'Your order has been collected.', ['Collected', 'Order again']],
  ['OH100008', 'Vouchers purchased!', ['083 111 2223', 'Voucher 2', 'R 500.00']],
  ['OH100009', 'Your order has been delivered.', ['This product is sold out. We have paid your money back.']],
])('%s, from a link, reads true', async (number, headline, texts) => {
  localBackEnd();
  await signIn('thandi');
  await open(number);
  await findStatus(headline);
  for (const text of texts) expect(screen.getAllByText(text)).not.toHaveLength(0);
});

test("somebody else's order shows nothing of itself and thanks nobody", async () => {
  localBackEnd();
  await signIn('pieter');
  await open('OH100003');
  expect(await screen.findByText('We can’t find this order')).toBeOnTheScreen();
  expect(screen.queryByText(/your order|Delivering|Parcel/i)).toBeNull();
});

test('a link to another order never shows the one before', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await open('OH100005');
  await findStatus('Your order has been delivered.');
  await backEnd.control({ answer: { path: '/orderDetails/*', hold: 'slow' } });
  await act(async () => navigationRef.navigate('OrderDetailsPage', { orderNumber: 'OH100003' }));
  expect(screen.getByText('Order OH100003')).toBeOnTheScreen();
  expect(screen.queryByText(/delivered/)).toBeNull();
  await backEnd.control({ release: { name: 'slow' } });
  await findStatus('Your order is on its way to you.');
});

test('a number from a link stays a number, and a lost answer can be asked for again', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/orderDetails/*', cut: 'before' } });
  await open('../orderHistory');
  await userEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('We can’t find this order')).toBeOnTheScreen();
  expect(await backEnd.requests('/orderHistory')).toEqual([]);
});

test('a parcel shows its steps and leads to its courier', async () => {
  localBackEnd();
  await signIn('thandi');
  await open('OH100005');
  await findStatus('Your order has been delivered.');
  await userEvent.press(await screen.findByRole('button', { name: 'Delivered' }));
  expect(await screen.findByText('Estimated delivery date:')).toBeOnTheScreen();
  await userEvent.press(screen.getAllByRole('button', { name: 'Close' })[1]);
  await userEvent.press(screen.getByRole('link', { name: 'Track Parcel HW1000051' }));
  expect(openRoute()).toMatchObject({
    name: 'OrderTrackingPage',
    params: { tracking: 'HW1000051', orderNumber: 'OH100005', color: '#003268' },
  });
});

test('a link asks a customer who is signed out to sign in', async () => {
  localBackEnd();
  await Utility.setValue('IsLoggedIn', false);
  await open('OH100003');
  expect(await screen.findByText('Sign in to see this order')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  expect(openRoute()?.name).toBe('LoginPage');
});
