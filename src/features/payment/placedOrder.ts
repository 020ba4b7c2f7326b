import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { textOf } from '../../core/records';
import { postService } from '../../core/services';
import { delay } from '../../platform/delay';
import type { PaymentPageParams } from './routes';
import { askForUtilityOrder, isRefunded } from './utilityOrder';
import { voucherOutcome } from './vouchers/voucherOrders';

type CartOrder = { cart?: { halwenOrderCode?: string | null }; errors?: unknown };

/**
 * "refused": nothing was paid, and nothing will be. "open": the back end knows of no end. The payment may still be under
 * way, or was never made.
 */
export type PaymentOutcome = 'paid' | 'refunded' | 'refused' | 'open';

async function cartOutcome(cartID: string): Promise<PaymentOutcome | undefined> {
  const body = { cartID, source: appConstants.Source };
  const answer = await postService.serviceCall<CartOrder>(apiConstants.OrderConfirmationAPI, body, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  return textOf(answer.cart?.halwenOrderCode) ? 'paid' : 'open';
}

async function billOutcome(guid: string | undefined): Promise<PaymentOutcome | undefined> {
  const answer = await askForUtilityOrder(guid);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  if (isRefunded(answer)) return 'refunded';
  if (!answer.code) return 'open';
  if (typeof answer.code !== 'string') return undefined; // a number comes from what stands before the back end
  return answer.code === 'Success' ? 'paid' : 'refused';
}

/** What became of a payment whose end the app has not seen; undefined when nobody could be asked. */
export function outcomeOf(page: PaymentPageParams): Promise<PaymentOutcome | undefined> {
  if (page.fromPage === 'shoppingCart') return cartOutcome(page.cartId);
  return page.fromPage === 'vouchers' ? voucherOutcome(page) : billOutcome(page.guid);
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
