import type { Phone } from '../phone';

/** A customer looks an order up, follows its parcel, and opens another one from a link. */
export default async function orders(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Menu');
  await phone.press(/^My orders/);
  await phone.press('Shopping Orders');
  await phone.press('Sort by');
  await phone.press('Date');
  await phone.press(/OH100003/);
  await phone.see('Your order is on its way to you.');
  await phone.press('Your order details');
  await phone.press(/^On its way/);
  await phone.see('Estimated delivery date:');
  await phone.press('Close');
  await phone.press('Track Parcel HW1000031');
  await phone.see('Out for delivery');
  await phone.press('Back');

  phone.follow('halwenapp://my/order/OH100004');
  await phone.see('Your order is ready for collection.');
  await phone.seeNoMore('Your order is on its way to you.');
}
