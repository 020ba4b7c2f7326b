import { StackActions } from '@react-navigation/native';
import { backEndAnswers } from '../../test/backEnd';
import { Utility } from '../core/Utility';
import { openCart, readCarts } from './cartState';

const shopping = 'POST /rest/v2/halwen/halwenapp/pwaExistingCart';
const medication = 'GET /rest/v2/halwen/halwenapp/pwaCart/getOtcCart';
const filled = { cart: { cartID: 'c1', products: [{ sku: '100001', quantity: 2 }] } };
const none = { result: { code: '02' } };

test('before the carts are read, and after a reading that failed, a press still opens the only cart', async () => {
  await Utility.clearMultipleValues(['ExistingCartUrl', 'GetOTCCartUrl']);
  backEndAnswers({ [shopping]: { errors: [] }, [medication]: none });
  const { cartRedirection } = await readCarts({ onlyFound: false });

  backEndAnswers({ [shopping]: filled, [medication]: none });
  const navigation = { navigate: jest.fn(), dispatch: jest.fn() };
  await openCart(navigation, cartRedirection);
  expect(navigation.dispatch).toHaveBeenCalledWith(
    StackActions.push('ShoppingNavigator', { screen: 'ShoppingCartPage' }),
  );
  expect(navigation.navigate).not.toHaveBeenCalled();
});
