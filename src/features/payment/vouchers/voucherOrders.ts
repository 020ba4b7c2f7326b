import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { sumOf, toCents } from '../../../core/money';
import { recordsIn, textOf } from '../../../core/records';
import { fetchFail, type ServiceAnswer } from '../../../core/serviceAnswer';
import { getService } from '../../../core/services';
import type { PaymentPageParams, VoucherRecipient } from '../routes';

type Refusal = { errors?: unknown };

/** What the order history tells of a purchase of gift vouchers. */
type VoucherOrder = {
  orderNumber: string;
  total?: string | null;
  noOfVouchersApplied?: number | null;
  statusDisplay?: string | null;
};

/** Whether an order was paid for, by its status; undefined when that doesn't tell. */
function isPaidFor({ statusDisplay }: VoucherOrder): boolean | undefined {
  const status = textOf(statusDisplay).toLowerCase();
  if (!status || status === appConstants.ProcessingText || status === appConstants.Completed) return true;
  return status.includes('cancel') ? false : undefined;
}

/** A customer without orders has neither list, but a status. */
type History = Refusal & { status?: object | null } & Partial<
    Record<'processingOrders' | 'completedOrders', (VoucherOrder & { category?: string })[] | null>
  >;

/** The customer's gift voucher orders. */
export async function askForVoucherOrders(): Promise<ServiceAnswer<{ orders: VoucherOrder[] }>> {
  const answer = await getService.serviceCall<History>(apiConstants.OrderHistoryUrl, {}, true);
  if (answer.fetch_status === 'Fail') return answer;
  const { processingOrders, completedOrders, status, errors } = answer;
  if (errors || !(status || processingOrders || completedOrders)) return fetchFail(errorConstants.PleaseTryAgain);
  const orders = [...recordsIn(processingOrders), ...recordsIn(completedOrders)];
  return {
    orders: orders.filter(({ category, orderNumber }) => category === appConstants.GiftVoucherOrders && orderNumber),
  };
}

type OrderDetails = Refusal & { digitalVoucher?: { recipients?: { recipientNumber?: string | null }[] } | null };

/** Numbers without their leading 0, in any order. */
const asOne = (numbers: string[]) =>
  numbers
    .map((number) => number.slice(-9))
    .sort()
    .join();

/** Whether an order is for these recipients: two purchases may cost the same. Undefined when it can't be read. */
async function isFor(recipients: VoucherRecipient[], { orderNumber }: VoucherOrder): Promise<boolean | undefined> {
  const path = `${apiConstants.OrderDetailsUrl}${encodeURIComponent(orderNumber)}?source=halwenApp`;
  const answer = await getService.serviceCall<OrderDetails>(path, {}, true);
  if (answer.fetch_status === 'Fail' || answer.errors) return undefined;
  const told = recordsIn(answer.digitalVoucher?.recipients).flatMap(
    ({ recipientNumber }) => textOf(recipientNumber) || [],
  );
  return (
    told.length < recipients.length || asOne(told) === asOne(recipients.map(({ recipientphone }) => recipientphone))
  );
}

/**
 * Whether vouchers were paid for. The customer may have bought others meanwhile, on another phone too, or the history
 * may be late with earlier ones: only a new order of these counts.
 */
export async function voucherOutcome({
  earlier,
  recipients,
}: Extract<PaymentPageParams, { fromPage: 'vouchers' }>): Promise<'paid' | 'open' | undefined> {
  if (!recipients) return 'open';
  const history = await askForVoucherOrders();
  if (history.fetch_status === 'Fail') return undefined;
  const sum = sumOf(recipients.map(({ voucherAmount }) => voucherAmount));
  const alike = history.orders.filter(
    (order) =>
      !earlier?.includes(order.orderNumber) &&
      isPaidFor(order) !== false &&
      toCents(order.total) === sum &&
      Number(order.noOfVouchersApplied ?? recipients.length) === recipients.length,
  );
  const answers = await Promise.all(alike.map((order) => isFor(recipients, order)));
  if (earlier && alike.some((order, index) => answers[index] && isPaidFor(order))) return 'paid';
  // What was found may be an earlier purchase, or one that nobody paid for.
  return answers.every((isForThem) => isForThem === false) ? 'open' : undefined;
}
