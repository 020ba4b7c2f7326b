import { appConstants } from '../../core/appConstants';
import type { CartLine } from '../../core/cartLookups';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { toCents } from '../../core/money';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import type { AddressDetails } from '../location/places';
import type { ShoppingMode } from '../location/shoppingMode';
import type { Store } from '../location/stores';
import type { PricedCart } from './priceCart';

/** Travels from the cart through checkout to the payment; each adds what it has learnt. */
export type CartCheckoutRequest = {
  cart: { cartID: string; products: Pick<CartLine, 'sku' | 'quantity'>[]; vouchers?: [code: string] };
  source: string;
};

/** Who orders; null where the phone doesn't know. */
export type UserDetails = Record<'firstName' | 'surname' | 'emailAddress' | 'contactNumber', string | null>;

/** The cart as shopping events report it, in whole rands. */
export type ProductItems = {
  value: number;
  currency: 'ZAR';
  items: { item_id: string; item_name?: string; quantity: number; price: number }[];
};

/** The store of an order that is collected. */
export type PickupStore = Record<'name' | 'code' | 'pinCode' | 'line1' | 'line2', string>;

/** What every page of checkout receives from the cart. */
export type ShoppingCheckoutParams = {
  /** How many pages checkout removes to come back to the cart. */
  popCount: number;
  userDetails: UserDetails;
  request: CartCheckoutRequest;
  productItems: ProductItems;
  /** {} where the customer has none. */
  billingAddress: AddressDetails;
};

/** What the page that confirms a new address receives. */
export type NewAddressParams = ShoppingCheckoutParams & { addressDetails: AddressDetails; code: string; pk?: string };

/** What the checkout page of a customer receives who has chosen where the order goes. */
export type ReturningShopperParams = ShoppingCheckoutParams & {
  /** "0": the order is delivered; "1": it is collected. */
  code: string;
  addressDetails?: AddressDetails;
  storeDetails?: PickupStore;
  /** The stores that were offered, to be offered again. */
  storeResults?: Store[];
};

export const checkoutRequest = ({ cart, voucher }: PricedCart): CartCheckoutRequest => ({
  cart: {
    cartID: cart.cartID,
    products: (cart.products ?? []).map(({ sku, quantity }) => ({ sku, quantity })),
    ...(voucher.trim() && { vouchers: [voucher] }),
  },
  source: appConstants.Source,
});

const wholeRands = (amount: unknown) => Math.round((toCents(amount) ?? Number.NaN) / 100);

type ReportedLine = Pick<CartLine, 'sku' | 'title' | 'quantity' | 'basePrice'>;

export const productItems = (total: unknown, lines: readonly ReportedLine[] = []): ProductItems => ({
  value: wholeRands(total),
  currency: 'ZAR',
  items: lines.map(({ sku, title, quantity, basePrice }) => ({
    item_id: sku,
    item_name: title,
    quantity,
    price: wholeRands(basePrice),
  })),
});

async function readUserDetails(): Promise<UserDetails> {
  await getCustomerDetails(); // right after a sign-in the profile may still be on its way
  const [firstName, surname, emailAddress, contactNumber] = await Promise.all(
    [dBConstants.FirstName, dBConstants.LastName, dBConstants.UserEmail, dBConstants.MobileNumber].map((key) =>
      Utility.getSecureValue<string>(key),
    ),
  );
  return { firstName, surname, emailAddress, contactNumber };
}

export function pickupStore({ displayName = '', name = '', address = {} }: Store): PickupStore {
  const { postalCode = '', line1 = '', line2 = '' } = address;
  return { name: displayName, code: name, pinCode: postalCode, line1, line2 };
}

/** Saved in the account, or confirmed at checkout. */
const isSaved = (mode: ShoppingMode) =>
  mode.code === '0' && !!mode.pk?.trim() && mode.data.newAddress === '0' && mode.type !== undefined;

/** The page with which checkout begins, given where the order goes: a stack, and what to push there. */
export async function checkoutPage(priced: PricedCart, mode: ShoppingMode | null) {
  const common: ShoppingCheckoutParams = {
    popCount: 1,
    userDetails: await readUserDetails(),
    request: checkoutRequest(priced),
    productItems: productItems(priced.cart.totalPrice, priced.cart.products),
    billingAddress: priced.addresses.find(({ type }) => type?.toLowerCase() === 'billing') ?? {},
  };
  if (!mode?.code) {
    return [
      pageConstants.CheckoutNavigator,
      { screen: pageConstants.SelectDeliveryMethodPage, params: common },
    ] as const;
  }
  if (mode.code === '0' && !isSaved(mode)) {
    const params: NewAddressParams = {
      ...common,
      addressDetails: { ...mode.data, pk: mode.pk },
      code: mode.code,
      pk: mode.pk,
    };
    return [
      pageConstants.ShoppingNavigator,
      { screen: pageConstants.ConfirmNewDeliveryAddressDetailsPage, params },
    ] as const;
  }
  const params: ReturningShopperParams = {
    ...common,
    ...(mode.code === '1'
      ? { storeDetails: pickupStore(mode.data), storeResults: mode.storeResults ?? [] }
      : { addressDetails: mode.data }),
    code: mode.code,
  };
  return [pageConstants.CheckoutNavigator, { screen: pageConstants.ReturningUserShoppingPage, params }] as const;
}
