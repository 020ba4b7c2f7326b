import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { recordsIn } from '../../core/records';
import { getService, postService } from '../../core/services';
import { Utility } from '../../core/Utility';
import type { PaymentPageParams } from './routes';

type Refusal = { errors?: unknown };
type CartOrder = Refusal & { cart?: { halwenOrderCode?: string } };
type BillOrder = Refusal & { code?: string; refundStatus?: unknown };
type VoucherOrders = Refusal & Partial<Record<'processingOrders' | 'completedOrders', VoucherOrder[]>>;
type VoucherOrder = { orderNumber?: string; category?: string };

/** Whether a cart has become an order; undefined when nobody could be asked. */
export async function isOrdered(cartID: string): Promise<boolean | undefined> {
  const body = { cartID, source: appConstants.Source };
  const answer = await postService.serviceCall<CartOrder>(apiConstants.OrderConfirmationAPI, body, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return !!answer.cart?.halwenOrderCode?.trim();
}

async function isBillPaid(guId: string | undefined): Promise<boolean | undefined> {
  const userEmail = await Utility.getSecureValue(dBConstants.UserEmail);
  const answer = await postService.serviceCall<BillOrder>(apiConstants.OrderConfirmation, { userEmail, guId }, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return answer.code === 'Success' && !('refundStatus' in answer);
}

/** The numbers of the customer's gift voucher orders; undefined when nobody could be asked. */
export async function voucherOrders(): Promise<string[] | undefined> {
  const answer = await getService.serviceCall<VoucherOrders>(apiConstants.OrderHistoryUrl, {}, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return [...recordsIn(answer.processingOrders), ...recordsIn(answer.completedOrders)].flatMap((order) =>
    order.category === appConstants.GiftVoucherOrders && order.orderNumber ? order.orderNumber : [],
  );
}

async function areVouchersPaid(earlier: string[] | undefined): Promise<boolean | undefined> {
  const now = earlier && (await voucherOrders());
  return now?.some((number) => !earlier?.includes(number));
}

/** What became of a payment whose end the app has not seen; undefined when nobody could be asked. */
export function isPaid(params: PaymentPageParams): Promise<boolean | undefined> {
  if (params.fromPage === 'shoppingCart') return isOrdered(params.cartId);
  return params.fromPage === 'vouchers' ? areVouchersPaid(params.earlier) : isBillPaid(params.guid);
}
