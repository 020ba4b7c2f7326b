import { type BackEnd, fieldsOf, Refusal, textOf, type VoucherRecipient } from './backEnd';
import { recordsIn } from './checkout';
import { startPayment } from './gateway';
import { toCents } from './money';
import { newOrder } from './orderRecord';

const isRecipient = ({ name, mobile, amount }: VoucherRecipient) =>
  /^[a-z][a-z ]{0,9}$/i.test(name.trim()) && /^\d{9}$/.test(mobile) && amount >= 5000 && amount <= 250_000;

/** Gift vouchers, which reach their recipients by SMS once they are paid for. */
export function vouchers(backEnd: BackEnd) {
  backEnd.routes.post('/payment/halwenapp/payu/voucher/init', (context) => {
    const customer = backEnd.customerOf(context);
    const { recipients, totalVoucherAmount, payType } = fieldsOf(context);
    const named = recordsIn(recipients).map(({ recipientname, recipientphone, voucherAmount }) => ({
      name: textOf(recipientname),
      mobile: textOf(recipientphone),
      amount: toCents(Number(textOf(voucherAmount))),
    }));
    const total = named.reduce((sum, { amount }) => sum + amount, 0);
    const isRight = named.length > 0 && named.length <= 20 && named.every(isRecipient);
    if (!isRight || total !== toCents(Number(textOf(totalVoucherAmount)))) {
      throw new Refusal(400, 'ValidationError', 'The vouchers need recipients, amounts and their right total');
    }

    const book = () => {
      const order = newOrder({
        orderNumber: backEnd.newOrderNumber(),
        category: 'Gift Voucher Orders',
        status: 'completed',
        total,
        payType: textOf(payType),
        recipients: named,
      });
      customer.vouchers = [order, ...customer.vouchers];
      return order.orderNumber;
    };
    const shopPage = '/halwen/en/giftVoucherCheckoutPage';
    const { payuURL, payuReference } = startPayment(backEnd, context, { amount: total, shopPage, book });
    return context.json(payuURL + payuReference);
  });
}
