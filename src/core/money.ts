/**
 * An amount of the back end in whole cents, so that sums are exact. It comes as a number of rands or as a text: "52.99",
 * "R1,250.00", "R 1 250.5". Undefined for whatever holds no amount.
 */
export function toCents(amount: unknown): number | undefined {
  if (typeof amount !== 'number' && typeof amount !== 'string') return undefined;
  const plain = String(amount)
    .replace(/^\s*(-?)\s*R\s*/i, '$1')
    .replace(/[\s,]/g, '');
  const [, sign, rands, fraction = ''] = /^(-?)(\d+)(?:\.(\d*))?$/.exec(plain) ?? [];
  if (!rands) return undefined;
  const thousandths = Number(fraction.padEnd(3, '0').slice(0, 3));
  const cents = Number(rands) * 100 + Math.floor((thousandths + 5) / 10);
  return sign && cents ? -cents : cents;
}

/** The sum of amounts in whole cents; what holds no amount adds nothing. */
export const sumOf = (amounts: readonly unknown[]): number =>
  amounts.reduce<number>((sum, amount) => sum + (toCents(amount) ?? 0), 0);

/** "1250.00", as requests carry it. */
export function inRands(cents: number): string {
  const digits = String(Math.abs(cents)).padStart(3, '0');
  return `${cents < 0 ? '-' : ''}${digits.slice(0, -2)}.${digits.slice(-2)}`;
}

/** "R1250.00", as people read it. */
export const moneyText = (cents: number): string => `${cents < 0 ? '-' : ''}R${inRands(Math.abs(cents))}`;

/** "R 1250.00", as the back end writes amounts: for what stands beside its own, and for what it reads. */
export const spacedMoneyText = (cents: number): string => `R ${inRands(cents)}`;
