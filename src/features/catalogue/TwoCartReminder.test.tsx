import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { Utility } from '../../core/Utility';
import { remindOfOtherCart } from './TwoCartReminder';

const line = { sku: '100001', quantity: 1 };

async function remind(left: string, products?: object[]) {
  await Utility.clearMultipleValues(['ExistingCartUrl', 'GetOTCCartUrl']);
  await Utility.setValue('TwoCartNotification', left);
  backEndAnswers({
    'POST /rest/v2/halwen/halwenapp/pwaExistingCart?source=HalwenApp': { cart: { cartID: 'c1', products } },
    'GET /rest/v2/halwen/halwenapp/pwaCart/getOtcCart': { result: { code: '0' }, products },
  });
  await renderPage('ShoppingLandingPage', () => null);
  const page = jest.fn();
  await act(async () => void remindOfOtherCart().then(page));
  return page;
}

test.each([
  ['shoppingCart', 'Shopping', 'Yes, go to my Shopping cart.', 'ShoppingCartPage'],
  ['otcCart', 'Over-the-counter', 'Yes, go to my Over-the-counter cart.', 'OTCCartPage'],
  ['otcCart', 'Over-the-counter', 'I’ll order my Over-the-counter items later.', undefined],
])('"%s" asks about the %s cart: "%s"', async (left, label, answer, page) => {
  const answered = await remind(left, [line]);
  expect(await screen.findByText(`You have something in your ${label} cart.`)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: answer }));
  await waitFor(() => expect(answered).toHaveBeenCalledWith(page));
});

test.each([
  ['a cart with an empty list', 'shoppingCart', []],
  ['a cart without a list', 'otcCart', undefined],
  ['no order before', '', [line]],
])('nobody is reminded with %s, now or later', async (_case, left, products) => {
  const answered = await remind(left, products);
  await waitFor(() => expect(answered).toHaveBeenCalledWith(undefined));
  expect(await Utility.getValue('TwoCartNotification')).toBe('');
});
