/** Leaves an amount two decimals, after a point or a comma. */
export function ConTwoDecDigit(text: string): string {
  const separator = ['.', ','].find((sign) => text.indexOf(sign) > 0);
  if (!separator) return text;
  const [rands, cents] = text.split(separator);
  return `${rands}.${cents.slice(0, 2)}`;
}

/** The figures of what an amount's field shows. */
export const withoutR = (text: string) => text.replace(/^R/, '');

/** What an amount's field shows after it was typed in: figures get an "R", which may be deleted again. */
export function typedAmount(text: string, before: string): string {
  const amount = ConTwoDecDigit(text).replace(/^(R?)[.,]/, (_point, sign) => `${sign}0.`);
  return !amount || amount === withoutR(before) ? amount : `R${withoutR(amount)}`;
}
