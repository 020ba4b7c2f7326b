import { withoutNulls } from '../../../core/onlyShown';
import { TrackError } from '../../../platform/trackError';
import { isRefunded, type UtilityOrderResult } from '../../payment/utilityOrder';

/** One fact of a receipt. */
export type ReceiptRow = { lebel: string; value: string };

type Fact = [lebel: string, read: (answer: UtilityOrderResult) => unknown];

const fromOrder =
  (name: keyof NonNullable<UtilityOrderResult['orderData']>) =>
  ({ orderData }: UtilityOrderResult) =>
    orderData?.[name];
const transaction: Fact = ['Transaction ID:', ({ dataResponse }) => dataResponse?.transID];
const easyPay = ({ dataResponse }: UtilityOrderResult) => dataResponse?.easypayNumber;
const vendor: Fact = ['Vendor:', fromOrder('utilityBillerName')];
const date: Fact = ['Payment date:', fromOrder('orderDate')];
const amount: Fact = ['Amount paid:', fromOrder('totalAmount')];

const receipts: Record<string, Fact[]> = {
  BILLPAYMENT: [transaction, vendor, date, ['EasyPay number:', easyPay], amount],
  TRAFFICFINES: [
    transaction,
    date,
    ['Fine name:', fromOrder('utilityBillerName')],
    ['Notice number / EasyPay number:', easyPay],
    amount,
  ],
  DSTV: [vendor, ['Cutomer name:', fromOrder('customerName')], transaction, date, ['EasyPay number:', easyPay], amount],
};

const failure: Fact[] = [
  ['Payu Reference:', ({ payuReference }) => payuReference],
  ['Message:', ({ responseMessage }) => responseMessage],
  ['Refund Status:', ({ refundStatus }) => refundStatus],
  ['Response Code:', ({ responseCode }) => responseCode],
];

/** A fact that can't be read costs its own row, never the token below it. */
function rowsOf(answer: UtilityOrderResult, facts: Fact[]): ReceiptRow[] {
  return facts.flatMap(([lebel, read]) => {
    try {
      const value = read(answer);
      return value ? { lebel, value: String(value) } : [];
    } catch (error) {
      TrackError(error);
      return [];
    }
  });
}

const saleOf = ({ dataResponse }: UtilityOrderResult) => dataResponse?.prepaidElectricityData ?? undefined;
type SaleField = keyof NonNullable<ReturnType<typeof saleOf>>;

const trimmed = (value: unknown) => String(value).trim();
const onOneLine = (value: unknown) => String(value).replace(/\s+/g, ' ');

/** Providers part the lines of a message by "-". */
const inLines = (message: unknown) =>
  onOneLine(message)
    .split('-')
    .reduce((lines, line) => `${lines.trim()}\n${line.trim()}`, '');

function prepaidMeterOrder(answer: UtilityOrderResult): ReceiptRow[] {
  const sale = saleOf(answer);
  const fact = (lebel: string, name: SaleField, asText = trimmed): Fact => [
    lebel,
    () => sale?.[name] && asText(sale[name]),
  ];
  const technology = { lebel: 'TT', value: trimmed(sale?.tokenTechnology ?? '') };
  return [
    ...rowsOf(answer, [
      fact('Transaction type', 'slipName'),
      fact('Meter number', 'meter'),
      ['Meter name', ({ orderData }) => trimmed(orderData?.utilityBillerName ?? '')],
      ['Receiver name', ({ orderData }) => trimmed(orderData?.receiverName ?? '')],
      fact('Created date time ', 'auth'),
      fact('Receiver ID', 'receiver'),
      fact('SGC', 'supplierGroupCode'),
      fact('KRN', 'keyRevisionCode'),
      fact('TSN', 'transactionSequenceNumber'),
    ]),
    ...(sale ? [technology] : []), // stands there also without a value
    ...rowsOf(answer, [
      fact('TI', 'tariffIndex'),
      fact('Units', 'units'),
      fact('Token', 'token'),
      fact('VAT', 'vat'),
      fact('Summary message', 'summaryMessage', inLines),
      fact('Receiver message:', 'rcvrMessage', inLines),
    ]),
  ];
}

/** What the receipt of an order tells, in its order; of a payment that failed, where the money is. */
export function orderDetails(raw: UtilityOrderResult): ReceiptRow[] {
  const answer = withoutNulls(raw);
  const type = answer.orderData?.halwenUtilityOrderType ?? '';
  if (type !== 'PREPAIDELECTRICITY' && !Object.hasOwn(receipts, type)) return [];
  if (isRefunded(raw)) return rowsOf(answer, failure);
  return type === 'PREPAIDELECTRICITY' ? prepaidMeterOrder(answer) : rowsOf(answer, receipts[type]);
}

/** The tokens of a prepaid sale, in the order in which the meter wants them. */
export function salesTokenOrder(answer: UtilityOrderResult): ReceiptRow[] {
  const sale = saleOf(withoutNulls(answer));
  if (!sale) return [];
  const token = (lebel: string, name: SaleField, quantity?: SaleField): Fact => [
    quantity ? `${lebel} ${trimmed(sale[quantity] ?? '')}` : lebel,
    () => sale[name] && onOneLine(sale[name]),
  ];
  return [
    ...keyChangeTokens(onOneLine(sale.kcToken ?? '')),
    ...rowsOf(answer, [
      token('Sales token', 'saleToken', 'saleKWH'),
      token('FBE token', 'fbeToken', 'fbeKWH'),
      token('OverRec token', 'overRecToken', 'overRecKWH'),
      token('PwrLmt token', 'pwrLmtToken'),
    ]),
  ];
}

/** They prepare the meter for the others, and come first. */
function keyChangeTokens(tokens: string): ReceiptRow[] {
  if (!tokens) return [];
  if (!tokens.includes(',')) return [{ lebel: 'KC token', value: tokens }];
  return tokens.split(',').map((value, place) => ({ lebel: `KC token ${place + 1}`, value: value.trim() }));
}

/** The token that is shared with whoever stands at the meter. */
export const saleToken = (answer: UtilityOrderResult) => onOneLine(saleOf(answer)?.saleToken ?? '').trim();
