import { dBConstants } from '../core/dBConstants';
import { ownRecords } from '../core/ownRecords';
import type { Routes } from './routes';

/** The gateway's page, with what is paid for there. */
type PaymentPage = NonNullable<Routes['PaymentPage']>;

/** A payment that was opened, and whose end the app has not seen. */
export type OpenPayment = {
  /** What is paid for, such as a cart: no second payment of it is opened as long as this one may be made. */
  subject: string;
  /** What may change about it before it is paid for, such as an amount. */
  goods: string;
  /** How it is paid. */
  way: string;
  /** Its `url` is empty where the answer to the start was lost. */
  page: PaymentPage;
  since: number;
  /** It was cancelled there: the page is of no more use, but the payment may have been made by another try on it. */
  isCancelled?: boolean;
  /** It was made there, as far as the gateway tells: it may take long until the back end says how it ended. */
  isMade?: boolean;
};

const { owner, read, write, own } = ownRecords<OpenPayment>(dBConstants.OpenPayments);

/** Keeps a payment that is about to be opened, in place of an earlier one for the same thing. */
export async function keepOpenPayment(payment: Omit<OpenPayment, 'since'>): Promise<void> {
  const email = await owner();
  const others = (await read()).filter(({ subject, owner }) => subject !== payment.subject || owner !== email);
  await write([{ ...payment, since: Date.now(), owner: email }, ...others]);
}

export const openPaymentOf = async (subject: string): Promise<OpenPayment | undefined> =>
  (await own()).find((payment) => payment.subject === subject);

/** The page where the customer's cart is being paid for. */
export const openCartPayment = async (): Promise<PaymentPage | undefined> =>
  (await own()).find(({ page }) => page.fromPage === 'shoppingCart' && page.url)?.page;

/** Keeps what the gateway's page has told of a payment. */
export async function noteOpenPayment(
  { url }: Pick<PaymentPage, 'url'>,
  told: Pick<OpenPayment, 'isCancelled' | 'isMade'>,
): Promise<void> {
  const payments = await read();
  await write(payments.map((payment) => (payment.page.url === url ? { ...payment, ...told } : payment)));
}

async function forget(isOver: (page: PaymentPage) => boolean) {
  const payments = await read();
  const others = payments.filter(({ page }) => !isOver(page));
  if (others.length < payments.length) await write(others);
}

/** Forgets a payment whose end is known: it was made, refused or cancelled. */
export const endOpenPayment = ({ url }: PaymentPage) => forget((page) => page.url === url);

/** The same for a bill, which counts as open until its customer has seen the receipt: a token may stand there. */
export const endBillPayment = (guid: string | undefined) => forget((page) => 'guid' in page && page.guid === guid);
