import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { MyCartOrdersPage } from './MyCartOrdersPage';
import { MyOrderPage } from './MyOrderPage';
import type { MyCartOrdersParams } from '../routes';

test('a history that could not be read is no empty one', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const path = '/orderHistory';
  const failures = [
    { path, cut: 'before' },
    { path, json: {} },
    { path, cut: 'before' },
  ];
  await backEnd.control({ answer: failures });
  await renderPage('MyOrderPage', MyOrderPage);
  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();

  const vouchers = () => userEvent.press(screen.getByRole('link', { name: 'Digital Vouchers' }));
  await vouchers();
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('MyOrderPage');
  await vouchers();
  await screen.findByText('MyCartOrdersPage');
  expect(openRoute()?.params).toMatchObject({ processingOrders: [], completedOrders: [{ orderNumber: 'OH100008' }] });
});

const medicine = 'Over-the-Counter orders';
const orders = [
  { orderNumber: 'A1', category: 'Shopping Orders', statusDisplay: 'cancelled', total: 'R 12,345.67' },
  { orderNumber: 'B2', category: medicine, statusDisplay: 'completed', total: 'R 9.00' },
];
const open = (params: Partial<MyCartOrdersParams>) =>
  renderPage('MyCartOrdersPage', MyCartOrdersPage, {
    response: { completedOrders: orders },
    completedOrders: [],
    processingOrders: [],
    ...params,
  });

test('a filter leads to the orders of another kind, and each order to its page', async () => {
  await open({ completedOrders: orders.slice(0, 1), processingOrders: [{ total: 'R 5.00' }] });
  expect(screen.getAllByText(/^#/)).toHaveLength(1); // the other one still has to get its number
  expect(screen.getByText('Cancelled')).toBeOnTheScreen();
  expect(screen.getByText('R12,345.67')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: 'All orders' }));
  await userEvent.press(await screen.findByText(medicine));
  expect(screen.queryByText('#A1')).toBeNull();
  await userEvent.press(screen.getByText('#B2'));
  expect(openRoute()).toEqual({ name: 'OrderDetailsPage', params: { orderNumber: 'B2', category: medicine } });
});

test('a customer without such orders is led to the shop', async () => {
  await open({});
  expect(screen.getByText('You don’t have any orders')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Start shopping' }));
  expect(openRoute()?.name).toBe('DrawerNavigator');
});
