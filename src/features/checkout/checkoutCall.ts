import { withoutNulls } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { forgetCarts } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { inRands, moneyText, toCents } from '../../core/money';
import { recordsIn } from '../../core/records';
import type { Answered, ServiceAnswer } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import type { CartCheckoutRequest, PickupStore, UserDetails } from '../cart/checkoutParams';
import { isStillCart } from '../cart/priceCart';
import { isWhole } from '../location/addresses';
import type { AddressDetails } from '../location/places';
import type { CartPaymentParams, OrderAddress, PaymentRequest } from './paymentParams';
import { CheckoutStatusCodes } from './statusCodes';
import { keepTenders } from './tenders';

/** What one sender brings, or takes to the store, together. */
export type SourcingEntry = {
  /** In working days. */
  minimumETA?: number | string;
  maximumETA?: number | string;
  vendorName?: string;
  products?: { imageURL?: string }[];
};

type DeliveryMode = Partial<Record<'deliveryMode' | 'deliveryFee' | 'totalPriceWithDeliveryFee' | 'totalTax', string>>;

/** The back end's answer to a checkout. A list of deliveries means that it was accepted. */
export type CheckoutCache = {
  status?: { code?: string };
  cart?: {
    sourcingEntries?: SourcingEntry[];
    deliveryModes?: DeliveryMode[];
    voucherTotal?: string;
    totalPromotionalDiscount?: string;
    orderDiscount?: string;
    staffDiscount?: string;
  };
  customer?: {
    perkline?: string;
    /** In rand. */
    ebucks?: { EBucksAmt?: string };
    cashBack?: { cashBackBalance?: string };
  };
};

/** What the order costs, as the payment needs to know it; also what has been paid with eBucks already. */
export type CheckoutSummary = Omit<CartPaymentParams, 'fromPage' | 'request' | 'productItems'> & { eBucks: string };

/** How the customer wants the order. */
export type CheckoutChoices = {
  isPickUp: boolean;
  recipient: UserDetails;
  /** Where it is delivered. */
  address: AddressDetails;
  store?: PickupStore;
  billing: AddressDetails;
  instructions: string;
};

export type CheckoutOutcome =
  | { response: CheckoutCache; request: PaymentRequest; data: CheckoutSummary }
  /** Why there is no order summary. More eBucks than the order costs can be taken off it. */
  | { failure: string; hasTooManyEBucks?: boolean }
  /** The stock has changed: the cart's page looks at it again, and says so. */
  | { isSentBack: true };

const modeOf = ({ isPickUp, store }: CheckoutChoices) => ({
  deliveryModeforCheckout: isPickUp ? 'clickCollect' : 'standard-gross',
  clickAndCollectStoreID: isPickUp ? (store?.code ?? '') : 'NA',
});

/** Places the checkout of a cart. What it has changed on the phone is written before it ends. */
export async function checkOut(request: CartCheckoutRequest, choices: CheckoutChoices): Promise<CheckoutOutcome> {
  const isSame = await sameSignIn();
  const { pinCode = '' } = choices.isPickUp ? (choices.store ?? {}) : choices.address;
  const body = { ...request, delivery: { ...modeOf(choices), addresses: [{ pinCode }] } };
  const isCurrent = await isStillCart(request.cart.products);
  if (!(await isSame())) return { failure: errorConstants.CLPEError };
  const answer = await postService.serviceCall<CheckoutCache>(apiConstants.ShoppingCheckoutUrl, body, true);
  if (!(await isSame())) return { failure: errorConstants.CLPEError };
  await Promise.all([forgetCarts(), keepTenders({ cashback: '0.00' })]);
  return answer.fetch_status !== 'Fail' && recordsIn(answer.cart?.sourcingEntries).length > 0
    ? accepted(answer, request, choices)
    : refused(answer, isCurrent && request);
}

async function accepted(
  answer: Answered<CheckoutCache>,
  request: CartCheckoutRequest,
  choices: CheckoutChoices,
): Promise<CheckoutOutcome> {
  const response = withoutNulls(answer);
  const eBucks = response.customer?.ebucks?.EBucksAmt;
  await Promise.all([
    Utility.setJsonValue(dBConstants.CheckoutCache, response),
    keepTenders({ eBucks: textOf(eBucks, '0') }),
  ]);
  const data = summaryOf(response, choices);
  const total = toCents(data?.total);
  if (!data || total === undefined) return { failure: errorConstants.CLPEError };
  const paid = toCents(eBucks) ?? 0;
  if (total < paid) return { failure: tooManyEBucks(paid), hasTooManyEBucks: true };
  return { response, data, request: paymentRequest(request, choices, answer.customer?.perkline) };
}

/** Ten eB are one rand. */
const tooManyEBucks = (cents: number) =>
  `${errorConstants.EBucksPaymentExceeds}${inRands(cents * 10)}(${moneyText(cents)}${errorConstants.EBucksPaymentCancel}`;

async function refused(
  answer: ServiceAnswer<CheckoutCache>,
  waiting: CartCheckoutRequest | false,
): Promise<CheckoutOutcome> {
  const code = (answer.fetch_status !== 'Fail' && answer.status?.code) || '';
  if (!['2', '25', '26'].includes(code)) return { failure: CheckoutStatusCodes[code] ?? errorConstants.CLPEError };
  await Promise.all([
    Utility.setJsonValue(dBConstants.ExistingCart, waiting || {}),
    Utility.setValue(dBConstants.SourcingErrorMessage, true),
  ]);
  return { isSentBack: true };
}

const textOf = (amount: string | number | null | undefined, without = '') => `${amount || without}`;

/** Nothing without a price for the way that the customer has chosen: it would pass for an order that costs nothing. */
function summaryOf({ cart = {}, customer }: CheckoutCache, choices: CheckoutChoices): CheckoutSummary | undefined {
  const name = choices.isPickUp ? 'clickCollect' : 'standard';
  const mode = recordsIn(cart.deliveryModes).find(({ deliveryMode }) => deliveryMode?.includes(name));
  if (!mode) return undefined;
  return {
    storeID: choices.isPickUp ? (choices.store?.code ?? '') : '',
    voucherTotal: textOf(cart.voucherTotal),
    eBucks: textOf(customer?.ebucks?.EBucksAmt, '0.00'),
    cashback: textOf(customer?.cashBack?.cashBackBalance),
    total: `${mode.totalPriceWithDeliveryFee}`,
    fee: textOf(mode.deliveryFee, '0.00'),
    tax: textOf(mode.totalTax, '0.00'),
    promo: textOf(cart.totalPromotionalDiscount),
    orderDiscount: textOf(cart.orderDiscount),
    staffDiscount: textOf(cart.staffDiscount),
  };
}

function paymentRequest(request: CartCheckoutRequest, choices: CheckoutChoices, perkline?: string): PaymentRequest {
  const { firstName, surname, emailAddress, contactNumber } = choices.recipient;
  return {
    ...request,
    customer: {
      perkline,
      viraridCustomerId: '',
      uid: emailAddress ?? '',
      firstName: firstName ?? '',
      lastName: surname ?? '',
      email: emailAddress ?? '',
      mobile: contactNumber?.replace(/\s/g, '') || '00',
    },
    delivery: { ...modeOf(choices), addresses: orderAddresses(choices) },
  };
}

/** An order that is delivered is billed there too, unless the customer has given another whole address. */
function orderAddresses({ isPickUp, address, billing, instructions }: CheckoutChoices): OrderAddress[] {
  const note = instructions.trim();
  if (isPickUp) return [orderAddress(billing, 'billing', note)];
  return [orderAddress(address, 'delivery', note), orderAddress(isWhole(billing) ? billing : address, 'billing')];
}

const orderAddress = (
  address: AddressDetails,
  type: 'delivery' | 'billing',
  deliveryInstruction = '',
): OrderAddress => ({
  line1: address.line1 ?? '',
  line2: address.line2 ?? '',
  pinCode: address.pinCode ?? '',
  suburb: address.suburb ?? '',
  town: address.town ?? '',
  province: address.province ?? '',
  deliveryInstruction,
  type,
});
