import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { Utility } from '../../core/Utility';
import { BillsAndPrepaidPage } from './BillsAndPrepaidPage';

const ready = () => waitFor(() => expect(screen.queryByRole('progressbar', { name: 'Loading...' })).toBeNull());

/** Opens the page of a customer, after the back end was set up. */
async function arrive(name?: 'thandi' | 'pieter', setUp: object = {}) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  if (name) await signIn(name);
  await Utility.setJsonValue('IsLoggedIn', !!name);
  await backEnd.control(setUp);
  await renderPage('BillsAndPrepaidPage', BillsAndPrepaidPage);
  await ready();
  return backEnd;
}

const somethingWentWrong =
  'Sorry, it looks like something went wrong. Try again later or send us a message if it persists.';
const recent = 'Recent transactions';
const history = '/userUtilityOrderHistory';

test('a tile leads to the entry of its number with the name and address of the customer', async () => {
  await arrive('thandi');
  await userEvent.press(screen.getByRole('link', { name: 'Pay traffic fines' }));
  expect(openRoute()).toEqual({
    name: 'PayTrafficFinePage',
    params: { parameter: { name: 'Thandi', email: 'thandi@example.com', serviceType: 'TRAFFICFINES', uid: '1003' } },
  });
});

test('the three latest payments show, each with its receipt, and lead to all', async () => {
  await arrive('thandi');
  expect(screen.getAllByRole('link', { name: /R [\d,]+\.\d\d$/ })).toHaveLength(3);
  await userEvent.press(screen.getByRole('link', { name: /^Home/ }));
  const data = expect.objectContaining({ halwenOrderCode: 'UT200008' });
  expect(openRoute()).toEqual({ name: 'TransactionConfirmationPage', params: { fromPage: 'transactionDetail', data } });
});

test('no payments yet are no failure, and a failure is not "no payments yet"', async () => {
  await arrive('pieter');
  expect(screen.queryByText(recent)).toBeNull();
  expect(screen.queryByText(somethingWentWrong)).toBeNull();
  screen.unmount();

  await arrive('thandi', { answer: { path: history, json: { code: 'Error' } } });
  expect(screen.queryByText(recent)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: /^Retry/ }));
  expect(await screen.findByText(recent)).toBeOnTheScreen();
});

test('without the services the page says so, keeps the tokens within reach, and asks only for the services again', async () => {
  const { requests } = await arrive('thandi', { answer: { path: '/fetchBillPayServices', cut: 'before' } });
  expect(screen.getByText(somethingWentWrong)).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: /^Home/ })).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Buy prepaid')).toBeOnTheScreen();
  expect(screen.queryByText(somethingWentWrong)).toBeNull();
  expect(await requests(history)).toHaveLength(1);
});

test('without the profile nobody’s payments are asked for', async () => {
  const { requests } = await arrive('thandi', { answer: { path: '/users/current/new', status: 503, json: {} } });
  expect(screen.getByText(somethingWentWrong)).toBeOnTheScreen();
  expect(await requests('/utilityPayment/*')).toEqual([]);
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Buy prepaid')).toBeOnTheScreen();
  expect(await requests(history)).toEqual([expect.objectContaining({ body: { email: 'thandi@example.com' } })]);
});

test('a visitor is asked to sign in, and nothing is asked for', async () => {
  const { requests } = await arrive();
  expect(screen.getByRole('button', { name: 'Sign in' })).toBeOnTheScreen();
  expect(await requests('/utilityPayment/*')).toEqual([]);
});
