import { appConstants } from '../../../core/appConstants';
import { spacedMoneyText, toCents } from '../../../core/money';
import { parseJson } from '../../../core/parseJson';
import { isRecord, recordsIn } from '../../../core/records';
import type { SelectAmountParams } from '../routes';

/** The row of the back end's table for each kind of payment. */
const rows = { payBill: 'billpayment', payDsTV: 'dstv', prepaidMeter: 'prepaidelectricity' } as const;

export const ownAmount = 'Own amount';

/** An amount that is offered: in cents, and as its pill shows it. */
export type OfferedAmount = { label: string; cents: number };

/** The least that has to be paid for something, in cents; 0 where there is no such limit. */
export const leastAmount = ({ billData }: SelectAmountParams) => toCents(billData.dataResponse.minAmount) ?? 0;

/** What the back end offers for this kind of payment, from its table, which is a JSON text. */
export function offeredAmounts(table: string, params: SelectAmountParams): (OfferedAmount | typeof ownAmount)[] {
  const row: unknown = parseJson<Record<string, unknown>>(table)[rows[params.fromPage]];
  const [first] = recordsIn(row as { Amount?: object[] }[]);
  if (!isRecord(first)) throw new TypeError('There are no amounts for this kind of payment');
  const values = recordsIn(first.Amount as Record<string, unknown>[]).flatMap((entry) => Object.values(entry));
  const least = leastAmount(params);
  const minimum = least > 0 && { label: `${spacedMoneyText(least)} (full amount)`, cents: least };
  const offered = [...new Set(values)].flatMap((value) => {
    if (value === ownAmount) return ownAmount;
    const cents = toCents(value) ?? 0; // one that is no amount can't be paid
    return cents > 0 ? { label: `${appConstants.Reedem} ${value}`, cents } : [];
  });
  return minimum ? [minimum, ...offered] : offered;
}
