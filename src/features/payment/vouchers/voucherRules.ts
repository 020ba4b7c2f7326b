/** What "Custom Amount" gives room for, in rand. */
export const leastAmount = 50;
export const mostAmount = 2500;

export const mostVouchers = 20;

/**
 * The nine digits to which the back end sends a voucher's code. They come behind a 0 or the country's 27; anything else
 * might be somebody else's number, and has none.
 */
export const recipientDigits = (phone: string): string | undefined =>
  /^(?:0|27)(\d{9})$/.exec(phone.replace(/\D/g, ''))?.[1];

/** The amount of a text such as "R250"; undefined for anything but whole rands that a voucher can have. */
export function customAmount(text: string): number | undefined {
  const digits = text.replace(/^R/, '');
  const amount = Number(digits);
  return /^\d+$/.test(digits) && amount >= leastAmount && amount <= mostAmount ? amount : undefined;
}
