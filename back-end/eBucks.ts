/*
 * Lets a customer pay for a basket from an eBucks account through posted calls: sign in, ask for a
 * PIN, confirm it, or take the payment back. Signing in files a session under a random key, the
 * PIN call writes an amount into it, and confirming compares the request with that session before
 * money moves. The start handler empties the sessions and sets the records anew. Balances are held
 * in eB, but the sums are done in whole cents.
 */
import { randomUUID } from 'node:crypto';
import type { BackEnd, Call, Customer, EBucksAccount } from './backEnd';
import { isWaiting } from './gateway';

/** One sign-in to an eBucks account. It serves only the customer who signed in. */
type Session = {
  customer: Customer;
  account: EBucksAccount;
  mobile: string /** In cents, with a PIN under way. */;
  amount: number;
};

/** Ten eB are one rand. */
const centsOf = (eB: unknown) => Math.round(Number(eB) * 10);

/** Puts cents into an account; what is paid from it comes with a minus. */
function book(account: EBucksAccount, cents: number) {
  // Both parts are whole cents when they are added, so fractions do not pile up. A balance of 5000
  // eB less 12345 cents is 50000 - 12345 = 37655 cents, stored as 3765.5.
  account.balance = (centsOf(account.balance) + cents) / 10;
}

/** These answers are a JSON text inside a JSON text. */
const sentence = (context: Call, eBucksData: object, more = {}) =>
  context.json(JSON.stringify({ ...more, eBucksData }));

/** Payments with eBucks: each comes off the account at once, and stands in the basket until it is ordered. */
export function eBucks(backEnd: BackEnd) {
  const { routes } = backEnd;
  const sessions = new Map<string, Session>();
  backEnd.onStart(() => {
    sessions.clear();
    backEnd.setRecords({
      'thandi@example.com': {
        eBucks: { cardNumber: '5110001234567890', accountNumber: '4000100', accountName: 'eBucks', balance: 5000 },
      },
    });
  });

  // Another customer's key gives undefined, just as an unknown one does.
  const sessionOf = (context: Call, key: string) => {
    const customer = backEnd.customerOf(context);
    const session = sessions.get(key);
    return session?.customer === customer ? session : undefined;
  };

  // Clearing both fields keeps a second call from crediting the same amount again.
  const giveBack = ({ basket }: Customer) => {
    if (basket.eBucksAccount) book(basket.eBucksAccount, basket.eBucks);
    basket.eBucks = 0;
    basket.eBucksAccount = undefined;
  };

  routes.post('/eBucksService/authenticateeBucksDetails', (context) => {
    const customer = backEnd.customerOf(context);
    const { eBucksCardNumber: number, eBucksCardPin } = context.req.query();
    // The owner need not be the customer of this call, so the session keeps both. Without the test
    // of `number`, a missing parameter could match a missing ID number.
    const owner = backEnd.customers.find(
      ({ eBucks, profile }) => eBucks && number && [eBucks.cardNumber, profile.idNumber].includes(number),
    );
    if (!owner?.eBucks) return sentence(context, { responseMessage: 'Could not find the eBucks account' });
    if (eBucksCardPin !== '1234') return sentence(context, { responseMessage: 'Invalid PIN' });

    const { accountNumber, accountName, balance } = owner.eBucks;
    const eBucksSessionKey = randomUUID();
    const mobile = owner.profile.contactDetails?.find(({ typeID }) => typeID === '2')?.number ?? '';
    sessions.set(eBucksSessionKey, { customer, account: owner.eBucks, mobile, amount: 0 });
    const eBucksAccountDetails = [{ accountNumber, accountName, accountBalence: balance }];
    return sentence(context, { eBucksSessionKey, responseMessage: 'Login successful' }, { eBucksAccountDetails });
  });

  routes.post('/eBucksService/generateOTP', (context) => {
    const { eBucksAmount, key = '' } = context.req.query();
    const session = sessionOf(context, key);
    const amount = centsOf(eBucksAmount);
    // Written as a negation so that NaN, from a missing or unreadable amount, is turned down too.
    if (!session || !(amount > 0 && amount <= centsOf(session.account.balance))) {
      return sentence(context, { otpMobileNumber: '', responseMessage: 'The OTP was not sent' });
    }
    session.amount = amount;
    return sentence(context, { otpMobileNumber: session.mobile, responseMessage: 'The OTP was sent' });
  });

  // Each PIN pays once, and only what it was sent for.
  routes.post('/eBucksService/validateOTP', (context) => {
    const { eBucksAmount, userEnteredOTP, eBucksSessionKey = '', eBucksAccountNumber } = context.req.query();
    const session = sessionOf(context, eBucksSessionKey);
    // An amount of 0 means that no PIN is under way; a request for 0 would otherwise match a new
    // session.
    const isRight =
      session &&
      userEnteredOTP === '123456' &&
      session.amount > 0 &&
      session.amount === centsOf(eBucksAmount) &&
      session.account.accountNumber === eBucksAccountNumber &&
      !isWaiting(backEnd, session.customer.basket.payment);
    if (!isRight) return context.json('OTP validation unsuccessful');

    const { customer, account, amount } = session;
    // The basket holds one payment, so the former one goes back first. With 4000 eB left after
    // paying 1000, a new payment of 2000 leaves 5000 - 2000 = 3000.
    giveBack(customer);
    book(account, -amount);
    Object.assign(customer.basket, { eBucks: amount, eBucksAccount: account });
    session.amount = 0;
    return context.json('OTP validation successful');
  });

  routes.post('/eBucksService/canceleBucksPayment', (context) => {
    const customer = backEnd.customerOf(context);
    const { basket } = customer;
    // The basket counts in cents, so this is a payment of 500 eB.
    const isRefused = basket.eBucks === 5000 && backEnd.isFirst(`eBucks ${basket.id}`);
    if (isRefused || isWaiting(backEnd, basket.payment)) return sentence(context, { responseMessage: 'Unsuccessful' });
    giveBack(customer);
    return sentence(context, { responseMessage: 'Successful' });
  });
}
