import { standWithNulls } from '../../../test/nullMembers';
import { checkoutPages } from './pages';

standWithNulls(checkoutPages, {
  SelectDeliveryMethodPage: {
    popCount: 1,
    userDetails: { firstName: 'Thandi', surname: 'Nkosi', emailAddress: 'thandi@example.com', contactNumber: null },
    request: { cart: { cartID: 'c1', products: [{ sku: '100001', quantity: 2 }] }, source: 'HalwenApp' },
    productItems: { value: 106, currency: 'ZAR', items: [] },
    billingAddress: {},
  },
});
