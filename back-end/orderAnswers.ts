import type { CartLine, Customer, Order, Parcel } from './backEnd';
import { linesOf, lineTotal, totalsOf } from './basket';
import { pictureOf } from './catalogue';
import { cartSummary, deliveryMode } from './checkout';
import { amountText, decimalText, moneyText } from './money';
import { feeOf } from './orderRecord';
import { storeOf } from './seeds/stores';

/** "12 Mar 2025", which phones can read back as a date. */
const dayText = (moment: string) => new Date(moment.slice(0, 10)).toUTCString().slice(5, 16);

export function historyEntry({ orderNumber, category, status, placed, storeCode, products, recipients, total }: Order) {
  const store = storeOf(storeCode ?? '');
  const pictures = linesOf(products).flatMap(({ product }) => (product.noPictures ? [] : pictureOf(product)));
  return {
    orderNumber,
    category,
    statusDisplay: status,
    date: dayText(placed),
    store: store?.name ?? 'Halwen Online',
    deliveryMode: store ? 'Store pick up' : 'Delivery',
    ...(recipients ? { noOfVouchersApplied: recipients.length } : { orderedProductsImages: pictures }),
    total: moneyText(total),
    ...(store && {
      storeCode: store.code,
      storeName: store.name,
      storeAddressLine1: store.line1,
      storeAddressLine2: store.line2 ?? '',
      storePostalCode: store.postalCode,
    }),
  };
}

/** Who paid how much, as "eBucks:R 100.00::|payu:R 250.00"; a card is named when it paid for everything. */
function tenders({ total, cashback = 0, eBucks = 0, payType = 'CREDITCARD' }: Order): string {
  if (cashback === total) return `cashback:R ${decimalText(cashback)}`;
  const rest = total - cashback - eBucks;
  const parts = [eBucks && `eBucks:R ${decimalText(eBucks)}`, rest && `payu:R ${decimalText(rest)}`].filter(Boolean);
  return !eBucks && payType.startsWith('CREDITCARD') ? 'visa:4000********1091' : parts.join('::|');
}

export function confirmation({ profile, card }: Customer, order: Order) {
  const { storeCode, products, voucher = 0, cashback = 0, total, addresses = [] } = order;
  const postalCode = addresses.find(({ type }) => type === 'delivery')?.pinCode ?? '';
  const fee = feeOf(order);
  return {
    cart: {
      cartID: order.cartID,
      halwenOrderCode: order.orderNumber,
      ...cartSummary(linesOf(products), voucher, { storeCode, postalCode }),
      deliveryModes: [deliveryMode(storeCode ? 'Click and Collect' : 'Standard Courier', total - fee, fee)],
      totalPrice: decimalText(total - cashback),
      totalPriceWithTax: decimalText(total),
    },
    customer: {
      uid: profile.emailAddress,
      firstName: profile.firstName,
      lastName: profile.lastName,
      perkline: card,
      cashBack: { cashBackUsed: decimalText(cashback) },
    },
    delivery: { addresses },
    payment: { payType: tenders(order) },
  };
}

const stageNames = ['processing', 'dispatched', 'outOnDelivery', 'delivered'];

/** Flags and dates of the stages that a parcel has come to: `isProcessing`, `processingDate` and so on. */
const progressOf = ({ stages }: Parcel) =>
  Object.fromEntries(
    stageNames.flatMap((name, index) => [
      [`is${name[0].toUpperCase()}${name.slice(1)}`, index < stages.length],
      [`${name}Date`, stages[index] ? dayText(stages[index]).replace(/20(?=\d\d$)/, '') : ''],
    ]),
  );

const courierEvents = [
  'Order confirmed',
  'Arrived at the Cape Town depot',
  'Out for delivery',
  'Delivered to customer',
];
const storeEvents = [
  'Order confirmed',
  'Arrived at the store',
  'Ready for customer collection',
  'Collected by the customer',
];

/** "02:05:00 PM" */
const clockText = (moment: string) =>
  new Date(`${moment.slice(0, 19)}Z`)
    .toLocaleTimeString('en-US', { timeZone: 'UTC', hour: '2-digit', minute: '2-digit', second: '2-digit' })
    .replace(/\s/, ' ');

const productLines = (products: CartLine[]) =>
  linesOf(products).map((line) => ({
    sku: line.product.code,
    productImageURL: line.product.noPictures ? undefined : pictureOf(line.product),
    title: line.product.name,
    brandName: line.product.brand,
    quantity: line.quantity,
    total: `R${amountText(lineTotal(line) / 100)}`,
    vendorCode: line.product.vendor ?? 'OTD',
  }));

const parcelRecord = (parcel: Parcel, storeCode?: string) => ({
  value: {
    trackingID: parcel.trackingID,
    parcel: productLines(parcel.products),
    deliveryHighLevelTracking: progressOf(parcel),
    deliverylowLevelTracking: parcel.stages.map((moment, index) => ({
      statusDate: dayText(moment),
      statusTime: clockText(moment),
      statusText: (storeCode ? storeEvents : courierEvents)[index],
    })),
  },
});

/** What stands in an order's `deliveryMethod`: nothing for medicine, which is paid for in the store. */
function deliveryMethod({ category, storeCode }: Order): string {
  if (category === 'Gift Voucher Orders') return 'Digital';
  if (category === 'Over-the-Counter orders') return '';
  return storeCode ? 'Click and Collect' : 'Standard Courier';
}

export function orderDetails({ profile }: Customer, order: Order) {
  const { orderNumber, category, status, products, storeCode, total, cashback = 0, undelivered, recipients } = order;
  const isPaidInStore = category === 'Over-the-Counter orders';
  const parcels = order.parcels ?? (isPaidInStore ? [{ trackingID: '', products, stages: [order.placed] }] : []);
  const { saving, voucher, total: goods } = totalsOf(linesOf(products), order.voucher);
  const fee = feeOf(order);
  const store = storeOf(storeCode ?? '');
  return {
    orderNumber,
    statusDisplay: status,
    deliveryMethod: deliveryMethod(order),
    parcels: parcels.map((parcel) => parcelRecord(parcel, storeCode)),
    ...(undelivered && {
      unDeliveredProducts: { products: productLines(undelivered.products), message: undelivered.message },
    }),
    ...(recipients && {
      digitalVoucher: {
        recipients: recipients.map(({ name, mobile, amount }) => ({
          recipientName: name,
          recipientNumber: mobile,
          recipientVoucherAmount: decimalText(amount),
        })),
      },
    }),
    deliveryAddress: {
      customer: { email: profile.emailAddress },
      address: store
        ? {
            companyName: store.code,
            line1: store.line1,
            line2: store.line2 ?? '',
            suburb: '',
            town: store.town,
            pinCode: store.postalCode,
          }
        : order.addresses?.find(({ type }) => type === 'delivery'),
    },
    orderDiscount: '-R0.00',
    staffDiscount: '-R0.00',
    promotionalDiscounts: `-R${decimalText(saving)}`,
    vouchers: `-R${decimalText(voucher)}`,
    cashBack: `-R${decimalText(cashback)}`,
    delivery: fee ? moneyText(fee) : 'FREE',
    subTotal: moneyText(goods),
    total: moneyText(total - cashback),
    payment: { payType: isPaidInStore ? '' : tenders(order) },
  };
}
