import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { recordsIn, textOf } from '../../core/records';
import { getService, postService } from '../../core/services';
import { delay } from '../../platform/delay';
import type { PaymentPageParams } from './routes';
import { askForUtilityOrder, isRefunded } from './utilityOrder';

type Refusal = { errors?: unknown };
type CartOrder = Refusal & { cart?: { halwenOrderCode?: string | null } };
type VoucherOrders = Refusal & Partial<Record<'processingOrders' | 'completedOrders', VoucherOrder[]>>;
type VoucherOrder = { orderNumber?: string; category?: string };

/** "open": the back end knows of no end. The payment may still be under way, or was never made. */
export type PaymentOutcome = 'paid' | 'refunded' | 'open';

const paidIf = (isPaid: boolean): PaymentOutcome => (isPaid ? 'paid' : 'open');

async function cartOutcome(cartID: string): Promise<PaymentOutcome | undefined> {
  const body = { cartID, source: appConstants.Source };
  const answer = await postService.serviceCall<CartOrder>(apiConstants.OrderConfirmationAPI, body, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return paidIf(!!textOf(answer.cart?.halwenOrderCode));
}

async function billOutcome(guid: string | undefined): Promise<PaymentOutcome | undefined> {
  const answer = await askForUtilityOrder(guid);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return isRefunded(answer) ? 'refunded' : paidIf(answer.code === 'Success');
}

/** The numbers of the customer's gift voucher orders; undefined when nobody could be asked. */
export async function voucherOrders(): Promise<string[] | undefined> {
  const answer = await getService.serviceCall<VoucherOrders>(apiConstants.OrderHistoryUrl, {}, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return [...recordsIn(answer.processingOrders), ...recordsIn(answer.completedOrders)].flatMap((order) =>
    order.category === appConstants.GiftVoucherOrders && order.orderNumber ? order.orderNumber : [],
  );
}

async function voucherOutcome(earlier: string[] | undefined): Promise<PaymentOutcome | undefined> {
  if (!earlier) return 'open';
  const now = await voucherOrders();
  return now && paidIf(now.some((number) => !earlier.includes(number)));
}

/** What became of a payment whose end the app has not seen; undefined when nobody could be asked. */
export function outcomeOf(page: PaymentPageParams): Promise<PaymentOutcome | undefined> {
  if (page.fromPage === 'shoppingCart') return cartOutcome(page.cartId);
  return page.fromPage === 'vouchers' ? voucherOutcome(page.earlier) : billOutcome(page.guid);
}

const pause = 5000;

/** The same for a payment that has probably been made: the back end takes its time to hear of it. */
export async function awaitOutcome(page: PaymentPageParams, asks = 3): Promise<PaymentOutcome | undefined> {
  for (let ask = 1; ; ask++) {
    const outcome = await outcomeOf(page);
    if (outcome !== 'open' || ask === asks) return outcome;
    await delay(pause);
  }
}
