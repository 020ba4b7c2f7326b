import { act, screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { clearLogoutCache } from '../../../core/cacheGroups';
import { leaveAccount } from '../../../core/leaveAccount';
import { marketingInbox } from '../../../core/marketingInbox';
import { marketing, type RawMessage } from '../../../platform/marketing';
import { NotificationPage } from './NotificationPage';

const open = () => renderPage('NotificationPage', NotificationPage);
const texts = (text: RegExp) => screen.queryAllByText(text).map(({ props }) => String(props.children));

let backEnd: ReturnType<typeof localBackEnd>;
beforeEach(async () => {
  backEnd = localBackEnd();
  await clearLogoutCache();
  marketing.setContactKey('');
  await marketingInbox.refreshMessages(); // forgets the messages of the test before
});

const sendMessages = (messages: Partial<RawMessage>[]) =>
  backEnd.control({
    answer: { path: '/outside/inbox', json: messages.map((message, place) => ({ id: `m${place}`, ...message })) },
  });

test('all messages stand under their headings, the newest first, and count as read from then on', async () => {
  await signIn('thandi');
  await open();

  expect(await screen.findByText(/Rooibos Hand Cream is back/)).toBeOnTheScreen();
  expect(texts(/^(YESTERDAY|LAST 7 DAYS)$|medicine|cashback/)).toEqual([
    ...['YESTERDAY', 'Your repeat medicine is ready to be ordered.'],
    ...['LAST 7 DAYS', 'You have earned cashback. See what you can do with it.'],
  ]);
  expect(screen.getAllByRole('img', { name: 'Unread' })).toHaveLength(1);

  expect(await marketingInbox.getUnreadMessageCount()).toBe(0);
  expect((await backEnd.customer('thandi@example.com')).inbox[0].read).toBe(true);
});

test('both filters hold together; headings stay', async () => {
  await signIn('thandi');
  await open();
  await userEvent.press(await screen.findByRole('button', { name: 'All notifications' }));
  await userEvent.press(screen.getByRole('radio', { name: 'Perkline' }));
  expect(await screen.findByRole('button', { name: 'Perkline' })).toBeOnTheScreen();
  expect(texts(/medicine|cashback|OH100001/)).toEqual(['You have earned cashback. See what you can do with it.']);

  await userEvent.press(screen.getByRole('button', { name: 'All time' }));
  await userEvent.press(screen.getByRole('radio', { name: 'Last 14 days' }));
  expect(await screen.findByRole('button', { name: 'Last 14 days' })).toBeOnTheScreen();
  expect(texts(/medicine|cashback|OH100001/)).toEqual([]);
  expect(screen.getByText('LAST 7 DAYS')).toBeOnTheScreen();
});

const help = 'https://help.example/';
test.each([
  ['1', {}, 'PerklineLandingPage', undefined],
  ['2', { sku: '100003' }, 'ProductDetailsPage', { productCode: '100003' }],
  ['2', {}, 'ProductDetailsPage', { productCode: '41481' }],
  ['4', {}, 'ShoppingLandingPage', undefined],
  ['5', {}, 'Pharmacy', undefined],
  ['7', {}, 'StoreLocatorPage', undefined],
  ['9', { url: help }, 'WebviewPage', { url: help }],
  ['9', { url: 'javascript:alert(1)' }, 'WebviewPage', { url: expect.stringMatching(/^https?:/) }],
  ['10', { orderNumber: 'OH100001' }, 'OrderDetailsPage', { orderNumber: 'OH100001', category: '' }],
  ['11', {}, 'NotificationPage', undefined],
])('a link of the kind %s with %j opens %s', async (UrlType, { url, ...own }: Record<string, string>, name, params) => {
  await signIn('thandi');
  const keys = Object.entries({ UrlType, ...own }).map(([key, value]) => ({ key, value }));
  await sendMessages([{ alert: 'News', keys, url }]);
  await open();
  await userEvent.press(await screen.findByRole('link', { name: 'Click here, News' }));
  expect(openRoute()).toEqual({ name, params });
});

test('messages that hold what nobody expects cost no other message', async () => {
  await signIn('thandi');
  const odd = [
    { alert: null, keys: [null], sendDateUtc: 5 },
    { alert: 12, keys: 5 },
    { alert: 'Well made', keys: null },
  ];
  await sendMessages(odd as unknown as RawMessage[]);
  await open();
  expect(await screen.findByText('Well made')).toBeOnTheScreen();
  expect(screen.getByText('12')).toBeOnTheScreen();
});

test.each([500, 200])('an inbox that could not be had is no empty one, whatever the status: %i', async (status) => {
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/outside/inbox', status, json: {} } });
  await open();
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
  expect(screen.queryByText('No Notifications available')).toBeNull();

  await sendMessages([]);
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('No Notifications available')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'All time' })).toBeNull();
});

test('a visitor sees nobody’s messages, and is asked to sign in', async () => {
  await signIn('thandi');
  await open();
  await screen.findByText(/Rooibos Hand Cream/);
  await act(() => leaveAccount());
  screen.unmount();
  await open();
  await userEvent.press(await screen.findByRole('button', { name: 'Sign in' }));
  expect(openRoute()?.name).toBe('LoginPage');
  expect(screen.queryByText(/Rooibos/)).toBeNull();
});

test('what comes late for one customer neither shows nor reads the messages of the next', async () => {
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/outside/inbox', delay: 300 } });
  await open();
  await act(() => leaveAccount());
  screen.unmount();

  await signIn('pieter');
  await open();
  expect(await screen.findByText('Welcome to Halwen.')).toBeOnTheScreen();
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText(/Rooibos/)).toBeNull();
  expect((await backEnd.customer('thandi@example.com')).inbox[0].read).toBe(false);
});
