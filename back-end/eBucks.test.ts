/*
 * Plays a shopper who pays with eBucks: sign in to the account, have a PIN sent for an amount,
 * validate the PIN with the same amount, then check out or cancel. The helper signs in first
 * because the later steps need its session key and account number. Balances are read from the
 * customer's record, not from the answers.
 */
import { startShopper } from './testShopper';

async function eBucksPayer() {
  const shopper = await startShopper();
  const call = async (step: string, query: Record<string, string> = {}) => {
    const answer = await shopper.ask('POST', `/eBucksService/${step}?${new URLSearchParams(query)}`, {});
    // Some steps answer JSON and others plain text, such as "OTP validation successful".
    return answer.startsWith('{') ? JSON.parse(answer) : answer;
  };
  const signIn = (eBucksCardNumber: string, eBucksCardPin = '1234') =>
    call('authenticateeBucksDetails', { eBucksCardNumber, eBucksCardPin });
  const { eBucksData, eBucksAccountDetails } = await signIn('8503120123083');
  const key = eBucksData.eBucksSessionKey;
  const askPin = (eBucksAmount: string) => call('generateOTP', { eBucksAmount, eBucksZarAmount: '', key });
  const validate = (eBucksAmount: string, userEnteredOTP = '123456') =>
    call('validateOTP', {
      eBucksAmount,
      userEnteredOTP,
      eBucksSessionKey: key,
      eBucksAccountNumber: eBucksAccountDetails[0].accountNumber,
    });
  const balance = async () => (await shopper.record()).eBucks.balance;
  return { ...shopper, call, signIn, askPin, validate, balance };
}

test.each([
  ['5110001234567890', '0000', 'Invalid PIN'],
  ['123', '1234', 'Could not find'],
])('no eBucks account for %s with %s', async (number, pin, message) => {
  const { signIn } = await eBucksPayer();
  expect(await signIn(number, pin)).toEqual({ eBucksData: { responseMessage: expect.stringContaining(message) } });
});

test('a PIN pays once, and only the amount that it was sent for', async () => {
  const { askPin, validate, balance, fill, checkOut, pay, press, record } = await eBucksPayer();
  await fill(['100001', 2]);
  expect((await askPin('1000.00')).eBucksData.otpMobileNumber).toBe('0821234567');
  // Neither a wrong PIN nor a wrong amount uses up the PIN that was sent, so the right pair below
  // still succeeds.
  expect(await validate('1000.00', '111111')).toBe('OTP validation unsuccessful');
  expect(await validate('2000.00')).toBe('OTP validation unsuccessful');
  expect(await validate('1000.00')).toBe('OTP validation successful');
  expect(await validate('1000.00')).toBe('OTP validation unsuccessful');
  // The account is charged at validation, before any checkout: 5000 less 1000 leaves 4000.
  expect(await balance()).toBe(4000);

  expect((await checkOut()).customer.ebucks).toEqual({ EBucksAmt: '100.00' });
  await press((await pay()).payment.redirectUrl, 'pay');
  // Order amounts are in cents. The 1000 eBucks are worth R100.00, so the order holds 10000.
  expect((await record()).orders[0]).toMatchObject({ total: 16598, eBucks: 10000 });
  // Placing the order must not charge the account a second time.
  expect(await balance()).toBe(4000);
});

test('a removed payment returns to the account, R50.00 only when asked twice', async () => {
  const { askPin, validate, balance, call } = await eBucksPayer();
  await askPin('500.00');
  await validate('500.00');
  expect((await call('canceleBucksPayment')).eBucksData.responseMessage).toBe('Unsuccessful');
  // The first cancellation was refused and returned nothing, so the 500 are still taken off.
  expect(await balance()).toBe(4500);
  expect((await call('canceleBucksPayment')).eBucksData.responseMessage).toBe('Successful');
  expect(await balance()).toBe(5000);
});

test('an account that has paid an odd amount still holds whole cents', async () => {
  const { askPin, validate, balance } = await eBucksPayer();
  await askPin('2952.20');
  await validate('2952.20');
  // `toBe` compares exactly, so a floating-point remainder left by 5000 less 2952.20 would fail
  // here.
  expect(await balance()).toBe(2047.8);
});
