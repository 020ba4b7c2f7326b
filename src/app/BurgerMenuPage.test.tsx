import { act, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../test/backEnd';
import { openRoute, renderPage } from '../../test/renderPage';
import { dBConstants } from '../core/dBConstants';
import { Utility } from '../core/Utility';
import { BurgerMenuPage } from './BurgerMenuPage';

const api = '/rest/v2/halwen/halwenapp';
const orderHistory = `GET ${api}/customerOrders/orderHistory`;
const billsHistory = `POST ${api}/utilityPayment/userUtilityOrderHistory`;
const orders = (count: number) => ({ processingOrders: Array.from({ length: count }, () => ({})) });

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

async function openMenu() {
  await renderPage('BurgerMenuPage', BurgerMenuPage);
  await settle();
}

beforeEach(async () => {
  await Utility.clearMultipleValues(['OrderHistoryData', 'BillsHistoryData', 'UserOrderInteraction', 'OrderCount']);
  await Utility.setSecureValue(dBConstants.UserEmail, 'thandi@example.com');
  await Utility.setValue(dBConstants.IsLoggedIn, true);
});

test.each([
  ['never looked at', orders(3), null, null, '3'],
  ['two more than at the last look', orders(5), true, 3, '2'],
  ['fewer than at the last look', orders(2), true, 3, null],
  ['looked before the history had come', orders(2), true, null, '2'],
  ['no list', {}, null, null, null],
])('processing orders, %s', async (_case, history, hasLooked, seen, badge) => {
  await Utility.setValue(dBConstants.UserOrderInteraction, hasLooked);
  await Utility.setValue(dBConstants.OrderCount, seen);
  backEndAnswers({ [orderHistory]: history, [billsHistory]: {} });
  await openMenu();
  if (badge) expect(screen.getByText(badge)).toBeOnTheScreen();
  else expect(screen.queryByText(/^\d+$/)).toBeNull();
});

test('opening "My orders" takes the badge away, also for the next menu', async () => {
  const sent = backEndAnswers({ [orderHistory]: orders(4), [billsHistory]: {} });
  await openMenu();
  await userEvent.press(screen.getByText('My orders'));
  expect(openRoute()?.name).toBe('MyOrderPage');

  screen.unmount();
  await openMenu();
  expect(screen.queryByText('4')).toBeNull();
  expect(sent.filter(({ request }) => request === orderHistory)).toHaveLength(1);
});

test.each([
  ['no transactions yet', { code: 'Success', orderDataList: [] }, true],
  ['transactions', { code: 'Success', orderDataList: [{}] }, false],
])('bills, %s', async (_case, history, hasChip) => {
  const sent = backEndAnswers({ [orderHistory]: {}, [billsHistory]: history });
  await openMenu();
  expect(!!screen.queryByText(/Get points!/)).toBe(hasChip);
  expect(sent).toContainEqual({ request: billsHistory, body: { email: 'thandi@example.com' } });
});

test('bills are not asked for before the profile has brought the e-mail address', async () => {
  await Utility.clearSecureValue(dBConstants.UserEmail);
  const sent = backEndAnswers({ [orderHistory]: {} });
  await openMenu();
  expect(sent.map(({ request }) => request)).toEqual([orderHistory]);
});

test('signed out, a menu that a link opened asks for nobody’s orders and bills', async () => {
  await Utility.setValue(dBConstants.IsLoggedIn, false);
  const sent = backEndAnswers({});
  await openMenu();
  expect(sent).toEqual([]);
});

test('signing out takes a confirmation, and leaves nothing to go back to', async () => {
  await Utility.setValue(dBConstants.IsLoggedIn, true);
  await Utility.setSecureValue(dBConstants.AccessToken, 'token');
  backEndAnswers({ [orderHistory]: {}, [billsHistory]: {} });
  await openMenu();

  await userEvent.press(screen.getByText('Sign out'));
  await userEvent.press(screen.getByText('No, return to menu'));
  expect(screen.queryByText('Are you sure?')).toBeNull();
  expect(await Utility.getValue(dBConstants.IsLoggedIn)).toBe(true);

  await userEvent.press(screen.getByText('Sign out'));
  await userEvent.press(screen.getByText("Yes, I'm sure"));
  await settle();
  expect(openRoute()).toMatchObject({ name: 'LoginPage', params: { frompage: 'profilepage' } });
  expect(await Utility.getSecureValue(dBConstants.AccessToken)).toBeNull();
  expect(screen.queryByText('PreviousPage', { includeHiddenElements: true })).toBeNull();
});
