import { BASE_URL } from '../../core/apiConstants';

/** How a payment ended, as far as an address of the gateway tells. */
export type Ending =
  | 'success'
  | 'failure'
  | 'cancel'
  /** The web shop's own page after the payment of gift vouchers. */
  | 'vouchersPaid'
  | 'vouchersFailed'
  /** The web shop asks for a sign-in, or knows no such page: the payment may have been made or not. */
  | 'shopPage';

const failures = ['secure3DFailure.do?payUReference', '&action=error', 'Status=Error'];
const cancellations = ['cancelRedirect', '&action=cancel', 'CancelRequest', 'Status=Cancelled'];
const successes = [
  'secure3DSuccess.do?payUReference',
  '&action=success',
  'spm=CREDITCARD_VCO',
  'orderConfirmation',
  'orderconfirmation',
  'Status=Complete',
  'status=complete',
];
const shopPages = ['', '/en', '/halwen', '/halwen/en'].flatMap((shop) => [`${shop}/404`, `${shop}/login`]);

/** Gateways carry the address to return to along: it says nothing of where the customer is. */
export const withoutReturnAddresses = (address: string) =>
  address.replace(/=(?:https?(?::|%(?:25)*3A)|\/|%(?:25)*2F)[^&#]*/gi, '=');

/** What an address that the gateway's page has come to says of the payment; undefined while it goes on. */
export function endingAt(reported: string): Ending | undefined {
  const address = withoutReturnAddresses(reported);
  const has = (marker: string) => address.includes(marker);
  const isRefused = failures.some(has) || cancellations.some(has);

  if (has('giftVoucherCheckoutPage')) return has('orderConfirmation') && !isRefused ? 'vouchersPaid' : 'vouchersFailed';
  if (failures.some(has)) return 'failure';
  if (cancellations.some(has)) return 'cancel';
  if (successes.some(has)) return 'success';
  const isConfirmation = address.toLowerCase().includes('orderconfirmation');
  return !isConfirmation && shopPages.some((page) => has(BASE_URL + page)) ? 'shopPage' : undefined;
}
