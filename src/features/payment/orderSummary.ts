import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { inRands, spacedMoneyText, toCents } from '../../core/money';
import { recordsIn } from '../../core/records';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import type { CheckoutCache } from '../checkout/checkoutCall';
import type { CartPaymentParams } from '../checkout/paymentParams';
import type { Tenders } from '../checkout/tenders';

/** The fields of checkout's answer that the summary takes over. */
type CheckedOut = {
  cart?: CheckoutCache['cart'] & {
    products?: { quantity?: number }[];
    perklinePoints?: number | string;
    totalItem?: number;
    totalUnit?: number;
  };
};

const { ZeroPointZero } = appConstants;

/** Who pays how much, in the form of the back end's orders. Amounts are in cents. */
export function tenderBreakdown(total: number, cashback: number, eBucks: number): string {
  const due = total - cashback - eBucks;
  if (total === cashback) return `cashback:${spacedMoneyText(cashback)}`;
  if (due === 0) return `eBucks:${spacedMoneyText(eBucks)}`;
  return `${eBucks > 0 ? `eBucks:${spacedMoneyText(eBucks)}::|` : ''}payu:${spacedMoneyText(due)}`;
}

/** The order as the phone knows it, for the confirmation page while the back end doesn't have it yet. */
export async function keepOrderSummary({ request, ...order }: CartPaymentParams, tenders: Tenders): Promise<void> {
  try {
    const { cart = {} } = (await Utility.getJsonValue<CheckedOut>(dBConstants.CheckoutCache)) ?? {};
    const [total, cashback, eBucks] = [order.total, tenders.cashback, tenders.eBucks].map((sum) => toCents(sum) ?? 0);
    const isDelivered = request.delivery.deliveryModeforCheckout === 'standard-gross';
    const { perkline, firstName, lastName, uid } = request.customer;
    await Utility.setJsonValue(dBConstants.OrderConfirmCache, {
      cart: {
        cartID: '',
        halwenOrderCode: '',
        perklinePoints: cart.perklinePoints ?? '',
        deliveryModes: [
          {
            deliveryFee: order.fee,
            deliveryMode: isDelivered ? 'Standard Courier' : 'Click and Collect <br/>  1-3 working days',
            totalPriceWithDeliveryFee: order.total,
            totalTax: order.tax,
          },
        ],
        orderDiscount: cart.orderDiscount ?? ZeroPointZero,
        products: recordsIn(cart.products).map((product) => ({ ...product, quantityAdded: product.quantity })),
        sourcingEntries: cart.sourcingEntries,
        staffDiscount: cart.staffDiscount ?? ZeroPointZero,
        totalItem: cart.totalItem,
        totalPrice: inRands(total - cashback),
        totalPriceWithTax: order.total,
        totalPromotionalDiscount: cart.totalPromotionalDiscount,
        totalTax: order.tax,
        totalUnit: cart.totalUnit,
        voucherTotal: cart.voucherTotal ?? ZeroPointZero,
      },
      customer: { cashBack: { cashBackUsed: tenders.cashback }, perkline, firstName, lastName, uid },
      delivery: request.delivery,
      payment: {
        isCashbackFullyUsed: false,
        isCashbackUsed: false,
        payType: tenderBreakdown(total, cashback, eBucks),
      },
    });
  } catch (error) {
    TrackError(error); // the back end will have the order soon
  }
}
