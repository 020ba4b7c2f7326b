import { BASE_URL } from '../../core/apiConstants';
import { endingAt } from './gatewayAddress';

const gateway = 'https://gateway.example';
const confirmation = encodeURIComponent('https://shop.example/checkout/orderConfirmation?&action=success');

test.each([
  [`${gateway}/secure3DSuccess.do?payUReference=1`, 'success'],
  [`${gateway}/pay?id=1&action=success`, 'success'],
  [`${BASE_URL}/halwen/en/checkout/orderConfirmation/5001`, 'success'],
  [`${gateway}/secure3DFailure.do?payUReference=1`, 'failure'],
  [`${gateway}/pay?id=1&action=cancel`, 'cancel'],
  [`${BASE_URL}/halwen/en/login`, 'shopPage'],
  [`${BASE_URL}/404`, 'shopPage'],
  [`${BASE_URL}/halwen/en/giftVoucherCheckoutPage/orderConfirmation/5001`, 'vouchersPaid'],
  [`${BASE_URL}/halwen/en/giftVoucherCheckoutPage`, 'vouchersFailed'],
  // The letter case counts.
  [`${BASE_URL}/halwen/en/giftVoucherCheckoutPage/OrderConfirmation/5001`, 'vouchersFailed'],
  [`${BASE_URL}/halwen/en/login?from=OrderConfirmation`, undefined],
  // Where the gateway will send the customer later is no ending.
  [`${gateway}/pay/1?returnUrl=${confirmation}`, undefined],
  [`${gateway}/pay/1?returnUrl=${encodeURIComponent(confirmation)}&step=2`, undefined],
  [`${gateway}/pay/1?returnUrl=https://shop.example/orderConfirmation`, undefined],
  [`${gateway}/secure3DFailure.do?payUReference=1&returnUrl=${confirmation}`, 'failure'],
  // A payment that was refused is not a paid one, whatever else stands there.
  [`${BASE_URL}/halwen/en/checkout/orderConfirmation?id=1&action=error`, 'failure'],
  [`${BASE_URL}/giftVoucherCheckoutPage/orderConfirmation?id=1&action=cancel`, 'vouchersFailed'],
  [`${gateway}/pay/1`, undefined],
])('%s: %s', (address, ending) => expect(endingAt(address)).toBe(ending));
