import type { Phone } from '../phone';

/** A customer finds a product by a few letters, in the order and the list that suit them, and keeps another one. */
export default async function search(phone: Phone) {
  await phone.signIn('thandi');
  await phone.press('Shop');
  await phone.press('Search Products, Brands & Categories');
  await phone.see('Popular brands');
  await phone.type('Products, Brands & Categories', 'karoo');
  await phone.press('Add to wishlist, Karoo Care Rooibos Hand Cream');
  await phone.press('Change'); // in the message, which stands above the keyboard as the switch does
  await phone.press('Close');
  await phone.type('Products, Brands & Categories', 'karoo care');
  await phone.press('List');
  await phone.press('Sort by');
  await phone.press('Price low to high');
  await phone.seeNoMore('Price low to high');
  await phone.press(/Everyday Soap 02, On Promotion, R11.00/);
}
