import type { Cart } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';

type HeldVoucher = { cartID: string; code: string };

/** The server takes a voucher off a cart that is stated without its code, so the phone keeps that as long as the cart. */
export async function heldVoucher(cartID: string): Promise<string> {
  const held = await Utility.getJsonValue<HeldVoucher>(dBConstants.CartVoucher);
  return held && held.cartID === cartID ? held.code : '';
}

/** Whether the cart is priced with a voucher. */
export const hasVoucher = ({ voucherMsg, voucherTotal }: Cart) =>
  voucherMsg ? voucherMsg.includes('applied') : (voucherTotal ?? '0.0') !== '0.0';

/** Keeps the code with which a cart was priced, unless the server refused it. Gives what is held from now on. */
export async function holdVoucher(cart: Cart, code: string): Promise<string> {
  const held = hasVoucher(cart) ? code : '';
  await Utility.setJsonValue(dBConstants.CartVoucher, { cartID: cart.cartID, code: held } satisfies HeldVoucher);
  return held;
}
