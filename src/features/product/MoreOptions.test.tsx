import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { MoreOptionsButton } from './MoreOptions';

const toner = { id: '200001', brand: 'Karoo Care', name: 'Rose Toner', showFind: true, otcFlag: false };
const interestsPath = '/users/current/productinterests';

/** What Pieter can do about a sold-out product. */
async function open(product = toner) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await Utility.setSecureValue(dBConstants.UserEmail, 'pieter@example.com');
  await renderPage('ProductDetailsPage', () => <MoreOptionsButton {...product} />);
  await userEvent.press(screen.getByRole('button', { name: /^More options/ }));
  return {
    ...backEnd,
    asked: async () => {
      const requests: { method: string }[] = await backEnd.requests(interestsPath);
      return requests.filter(({ method }) => method === 'POST').length;
    },
  };
}

const askForNotice = () => userEvent.press(screen.getByRole('button', { name: 'Notify me when available online' }));

test('a notice is asked for once, and confirmed whenever the customer wants to know', async () => {
  const { asked, customer } = await open();
  for (const _time of ['asked', 'confirmed']) {
    await askForNotice();
    expect(await screen.findByText('pieter@example.com')).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('button', { name: 'Done' }));
  }
  expect(await asked()).toBe(1);
  expect((await customer('pieter@example.com')).interests).toEqual(['200001']);
});

test.each([
  ['says why', { json: { errors: [{ message: 'Not for this product' }] } }, 'Not for this product'],
  ['gives no reason', { json: {} }, /^Please try again, come back later/],
  ['can’t be reached', { cut: 'before' }, /^Please try again, come back later/],
])('no notice is promised when the server %s', async (_case, answer, message) => {
  const { control, asked } = await open();
  await control({ answer: { path: interestsPath, method: 'POST', ...answer } });
  await askForNotice();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Done' })).toBeNull();

  await askForNotice();
  expect(await screen.findByRole('button', { name: 'Done' })).toBeOnTheScreen();
  expect(await asked()).toBe(2);
});

test.each([
  ['medicine', { showFind: false, otcFlag: true }, ['Add to wishlist']],
  ['sent by its maker', { showFind: false }, ['Notify me when available online', 'Add to wishlist']],
  ['ours', {}, ['Find in store', 'Notify me when available online', 'Add to wishlist']],
])('%s: only what can be done is offered', async (_case, about, offered) => {
  await open({ ...toner, ...about });
  const names = ['Find in store', 'Notify me when available online', 'Add to wishlist'];
  expect(names.filter((name) => screen.queryByRole('button', { name }))).toEqual(offered);
});
