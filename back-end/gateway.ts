/*
 * Keeps payments in `backEnd.payments` under random references and serves the pages on which they
 * are paid, declined or cancelled. `startPayment` stores what its caller hands over, with a time
 * limit; a press on the form then settles the outcome, books the order if it was paid, and sends
 * the customer on. Only an open payment can change: one without an outcome whose time is not over.
 * Later visits to its page show how it ended.
 */
import { randomUUID } from 'node:crypto';
import { type BackEnd, type Call, ConnectionCut, fieldsOf } from './backEnd';
import { moneyText } from './money';
import { page } from './pages';

type Payment = {
  /** In cents. */
  amount: number;
  /** Where the web shop goes on afterwards. */
  shopPage: '/halwen/en/checkout' | '/halwen/en/giftVoucherCheckoutPage';
  /** Books what has been paid for and gives the order's number. Runs once at most. */
  book: () => string;
};

/**
 * A payment that runs out of time gets no `outcome`; only `until` tells. `orderNumber` comes with
 * 'paid' alone.
 */
export type GatewayPayment = Payment & {
  until: number;
  outcome?: 'paid' | 'declined' | 'cancelled';
  orderNumber?: string;
};

/** A customer who closed the page without an answer can pay again after this time. */
const patience = 15 * 60 * 1000;

const isOpen = ({ outcome, until }: GatewayPayment) => !outcome && Date.now() < until;

/** Whether the gateway still waits for this payment. */
export function isWaiting(backEnd: BackEnd, reference = ''): boolean {
  // An unknown reference counts as not waiting, so a basket without a payment does not hold
  // anything up.
  const payment = backEnd.payments.get(reference);
  return !!payment && isOpen(payment);
}

/** Opens a page where the customer pays. Its address is `payuURL` followed by `payuReference`. */
export function startPayment(backEnd: BackEnd, context: Call, payment: Payment) {
  const reference = randomUUID();
  backEnd.payments.set(reference, { ...payment, until: Date.now() + patience });
  const { origin } = new URL(context.req.url);
  // A whole address inside a query value has to be encoded. The query is no part of the
  // `:reference` parameter, so the payment is still found by its key.
  const returnUrl = encodeURIComponent(`${origin}${payment.shopPage}/orderConfirmation`);
  return { reference, payuURL: `${origin}/gateway/`, payuReference: `${reference}?returnUrl=${returnUrl}` };
}

/**
 * The form posts these keys as `press`, and the post route compares them as plain texts, so both
 * must change together. The first entry gets the filled look from `button:first-of-type`.
 */
const buttons = {
  pay: 'Pay',
  decline: 'Decline',
  cancel: 'Cancel',
  lose: 'Pay, then sign-in page',
  break: 'Broken page',
};

const style = `<style>
  strong { display: block; margin: 8px 0 24px; font-size: 32px }
  button { display: block; width: 100%; margin: 12px 0; padding: 12px; border: 1px solid #005baa; border-radius: 24px;
    background: #fff; color: #005baa; font: inherit }
  button:first-of-type { background: #005baa; color: #fff }
</style>`;

/**
 * Without an action the form posts to the address it was loaded from, where the post route for the
 * same reference answers.
 */
const form = (amount: number) => `${style}
<p>To pay <strong>${moneyText(amount)}</strong></p>
<form method="post">
${Object.entries(buttons)
  .map(([value, text]) => `<button name="press" value="${value}">${text}</button>`)
  .join('\n')}
</form>`;

const endings = {
  paid: 'The payment has been made.',
  declined: 'The payment was declined. Nothing has been charged.',
  cancelled: 'The payment was cancelled. Nothing has been charged.',
};

/** The payment company's pages: one button for each way in which a payment can end. */
export function gateway(backEnd: BackEnd) {
  const { routes } = backEnd;

  const confirmation = ({ shopPage, orderNumber }: GatewayPayment) => `${shopPage}/orderConfirmation/${orderNumber}`;

  // Stands before `/gateway/:reference`, whose pattern fits this path as well and would take its
  // last part for a reference.
  routes.get('/gateway/secure3DSuccess.do', (context) => {
    const payment = backEnd.payments.get(context.req.query('payUReference') ?? '');
    // False for an unknown or unpaid payment; otherwise the header that moves the browser on after
    // one second.
    const next = payment?.outcome === 'paid' && { refresh: `1; url=${confirmation(payment)}` };
    return context.html(
      page('Payment', `<p>${next ? endings.paid : 'There is no such payment.'}</p>`),
      200,
      next || {},
    );
  });

  routes.get('/gateway/secure3DFailure.do', (context) => context.html(page('Payment', `<p>${endings.declined}</p>`)));

  routes.get('/gateway/:reference', (context) => {
    const payment = backEnd.payments.get(context.req.param('reference'));
    if (!payment) return context.html(page('Payment', '<p>There is no such payment.</p>'), 404);
    if (isOpen(payment)) return context.html(page('Payment', form(payment.amount)));
    // The payment is not open here, so a missing outcome can only mean that its time ran out.
    const ending = payment.outcome ? endings[payment.outcome] : 'The time to pay is over. Nothing has been charged.';
    return context.html(page('Payment', `<p>${ending}</p>`));
  });

  /** Where the customer is sent when the payment has ended, by this press or by an earlier one. */
  const nextAddress = (payment: GatewayPayment, reference: string, press: unknown) => {
    const isForVouchers = payment.shopPage === '/halwen/en/giftVoucherCheckoutPage';
    switch (payment.outcome) {
      case 'paid':
        // This depends on the press, not on the payment: a later press on 'pay' for the same
        // payment leads to the confirmation.
        if (press === 'lose') return '/halwen/en/login';
        return isForVouchers ? confirmation(payment) : `/gateway/secure3DSuccess.do?payUReference=${reference}`;
      case 'declined':
        return isForVouchers ? payment.shopPage : `/gateway/secure3DFailure.do?payUReference=${reference}`;
      case 'cancelled':
        return `/gateway/${reference}?step=2&action=cancel`;
      // Time ran out, or the press was none of the buttons; the payment's own page shows which.
      default:
        return `/gateway/${reference}`;
    }
  };

  routes.post('/gateway/:reference', (context) => {
    const reference = context.req.param('reference');
    const payment = backEnd.payments.get(reference);
    if (!payment) return context.notFound();
    const { press } = fieldsOf(context);
    // Thrown before the payment is touched, so it stays open and can be tried again.
    if (press === 'break') throw new ConnectionCut('The page broke');
    if (isOpen(payment)) {
      if (press === 'pay' || press === 'lose') {
        // Booking comes first: if it throws, the payment is not marked as paid. Once the outcome
        // is set, another press skips this block.
        payment.orderNumber = payment.book();
        payment.outcome = 'paid';
      }
      if (press === 'decline') payment.outcome = 'declined';
      if (press === 'cancel') payment.outcome = 'cancelled';
    }
    // Status 303 makes the browser fetch the next page with GET, so that reloading it does not
    // post the press again.
    return context.redirect(nextAddress(payment, reference, press), 303);
  });
}
