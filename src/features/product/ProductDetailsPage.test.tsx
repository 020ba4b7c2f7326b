import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { store } from '../../core/store';
import { Utility } from '../../core/Utility';
import { renewDeviceToken } from '../auth/deviceToken';
import { ProductDetailsPage } from './ProductDetailsPage';

/** Pieter's visit of a product's page. `answer` is planned before it, `cart` is what he has. */
async function visit(productCode: string, { answer, cart = [] }: { answer?: object; cart?: [string, number][] } = {}) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ customer: { 'pieter@example.com': { cart } }, ...(answer && { answer }) });
  await renderPage('ProductDetailsPage', ProductDetailsPage, { productCode });
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  return backEnd;
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

const notices = {
  add: 'Add to cart',
  find: 'Check if we have this item in a store near you.',
  soldOut: 'This product is sold out online.',
  notify: 'Notify me',
  notifyOnly: 'Notify me when available',
  medicine: /^The listed price is subject to change/,
  points: /^You will earn/,
};

test.each<[string, string, (keyof typeof notices)[], (string | RegExp)[]]>([
  [
    'reduced',
    '100002',
    ['add', 'find', 'points'],
    ['R245.00', 'eB2450', 'You will earn 49 Perkline points for this cart.', 'Get it in 2-4 working days', /^Save 30%/],
  ],
  ['here in a day', '100003', ['add', 'find', 'points'], ['R89.90', 'eB899', 'Get it in 1 working day']],
  ['online only', '100011', ['add', 'points'], ['R79.95', 'eB800']],
  ['medicine', '300001', ['add', 'medicine'], ['Schedule 1 | Product ID: 300001', 'R72.99', 'eB730']],
  ['sold out', '200001', ['find', 'soldOut', 'notify', 'points'], ['R120.00']],
  ['sold out by its maker', '200002', ['soldOut', 'notifyOnly', 'points'], ['R80.00']],
  ['medicine that is sold out', '300003', ['soldOut', 'notifyOnly', 'medicine'], ['R65.00']],
])('%s: what is told and offered', async (_case, code, expected, texts) => {
  await visit(code);
  const shown = Object.entries(notices).flatMap(([name, text]) => (screen.queryByText(text) ? name : []));
  expect(shown).toEqual(Object.keys(notices).filter((name) => expected.includes(name as keyof typeof notices)));
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['can’t be had', { path: '/productsDetails/*', cut: 'before' }],
  ['is unknown', { path: '/productsDetails/*', json: { errors: [{ type: 'UnknownIdentifierError' }] }, status: 400 }],
])('nothing can be bought while the product %s, and nobody is said to have seen it', async (_case, answer) => {
  const { events } = await visit('100003', { answer });
  expect(screen.queryByText(/^R\d/)).toBeNull();
  expect(screen.queryByText('Add to cart')).toBeNull();
  expect(await events('personalisation')).not.toContainEqual(expect.objectContaining({ name: 'viewItem' }));

  await press('Retry');
  expect(await screen.findByText('Rooibos Hand Cream')).toBeOnTheScreen();
  const seen = { name: 'viewItem', data: { item: expect.objectContaining({ id: '100003' }) } };
  await waitFor(async () => expect(await events('personalisation')).toContainEqual(expect.objectContaining(seen)));
  await waitFor(async () =>
    expect(await events('analytics')).toContainEqual(expect.objectContaining({ name: 'view_item' })),
  );
});

test('a code from a link stays one segment of the path', async () => {
  const { requests } = await visit('../users/current?fields=all#');
  const [{ path, query }] = await requests('/productsDetails/*');
  expect(path).toMatch(/\/productsDetails\/\.\.%2Fusers%2Fcurrent%3Ffields%3Dall%23$/);
  expect(query).toEqual({ postalCode: '' });
});

test('the page counts what the cart holds, also after the product has left it', async () => {
  const { control } = await visit('100003', { cart: [['100003', 2]] });
  expect(await screen.findByLabelText('In your cart')).toHaveTextContent('2');
  expect(await screen.findByRole('button', { name: 'Cart, 2' })).toBeOnTheScreen();

  await control({ customer: { 'pieter@example.com': { cart: [] } } });
  await Utility.clearSingleValue(dBConstants.ExistingCartUrl);
  act(() => void store.dispatch({ type: 'change_cart' }));
  expect(await screen.findByRole('button', { name: 'Add to cart' })).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'Cart' })).toBeOnTheScreen();
});

test.each([
  ['300001', { cart: [], medicationCart: [['300001', 1]] }],
  ['100003', { cart: [['100003', 1]], medicationCart: null }],
])('%s goes into the cart of its kind', async (productCode, carts) => {
  const { customer } = await visit(productCode);
  await Utility.setValue(dBConstants.UserUpfrontInteraction, true);
  await press('Add to cart');
  expect(await screen.findByText('Added to cart (1)')).toBeOnTheScreen();
  expect(await customer('pieter@example.com')).toMatchObject(carts);
});

test('sections open one at a time, and the reviews on demand', async () => {
  await visit('100002');
  await press('Product detail');
  expect(screen.getByText('Quantity in pack')).toBeOnTheScreen();
  await press('How to use');
  expect(screen.getByText('Usage instructions')).toBeOnTheScreen();
  expect(screen.queryByText('Quantity in pack')).toBeNull();
  await press('How to use');
  expect(screen.queryByText('Usage instructions')).toBeNull();

  const reviewers = () => screen.getAllByText(/^[A-Z][\w ]+\. \d\d [A-Z][a-z]+ \d{4}$/);
  expect(reviewers()).toHaveLength(2);
  await press('View all reviews');
  expect(reviewers()).toHaveLength(5);
  await press('Write a review');
  expect(openRoute()).toEqual({ name: 'ReviewPage', params: { sku: '100002' } });
});

test('another size opens a page of its own', async () => {
  await visit('100002');
  expect(screen.queryByRole('button', { name: '50ml' })).toBeNull(); // this one
  await press('30ml');
  expect(openRoute()).toEqual({ name: 'ProductDetailsPage', params: { productCode: '100021' } });
});

test.each<[string, string | RegExp]>([
  ['100003', 'Add to cart'],
  ['100003', /^Add to wishlist/],
  ['100003', 'Write a review'],
  ['200001', 'Notify me'],
])('%s: a visitor who presses %s is asked to sign in first', async (productCode, action) => {
  localBackEnd();
  await clearLogoutCache();
  await Utility.setValue(dBConstants.IsLoggedIn, false);
  await renewDeviceToken();
  await renderPage('ProductDetailsPage', ProductDetailsPage, { productCode });
  await userEvent.press((await screen.findAllByRole('button', { name: action }))[0]);
  expect(await screen.findByText('Sign in to go on')).toBeOnTheScreen();

  await press('Sign in');
  expect(openRoute()?.name).toBe('LoginPage');
});
