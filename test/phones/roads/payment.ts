import assert from 'node:assert/strict';
import type { Phone } from '../phone';
import { inSight } from '../sight';

/** A customer buys a gift voucher on the payment gateway's page, which only its own end closes. */
export default async function payment(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.press('Buy a voucher');
  await phone.press('Create a voucher');
  await phone.type('Recipient Name', 'Sam');
  await phone.type('Phone Number', '083 123 4567');
  await phone.press('Create Voucher');
  await phone.press('Continue to payment');
  await phone.press('Credit card');
  phone.hardware.pageStorage.set('card', 'of the customer before');
  await phone.press('Continue with credit card');

  const { views, pageStorage } = phone.hardware;
  const isWebPage = ({ name }: { name: string }) => name === 'RNCWebView';
  const page = await phone.wait(() => inSight(views.roots).find(isWebPage), 'No web page shows');
  const { uri } = page.props.newSource as { uri: string };
  assert.match(uri, /\/gateway\//);
  if (phone.system === 'android') assert.equal(pageStorage.size, 0); // iPhones give each page a store of its own

  phone.back();
  const url = new URL('/halwen/en/giftVoucherCheckoutPage/orderConfirmation/1', uri).href;
  const state = { url, loading: false, title: '', canGoBack: true, canGoForward: false, lockIdentifier: 0 };
  phone.run(() => views.tell(page, 'topLoadingFinish', { target: page.tag, ...state }));
  await phone.see('Payment successful!');

  await phone.see('Create a voucher');
  if (phone.system === 'ios') return;
  phone.back();
  await phone.see('Welcome back,');
}
