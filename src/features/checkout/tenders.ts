import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { dBConstants } from '../../core/dBConstants';
import { toCents } from '../../core/money';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';

/** What a member pays an order with beside money, as numeric texts in rand. */
export type Tenders = {
  /** As the member entered it, such as "10.5". */
  cashback: string;
  eBucks: string;
};

const none: Tenders = { cashback: '0.00', eBucks: '0.00' };

/** Keeps what is applied to the order under way. Wait for it before a screen opens that reads it. */
export async function keepTenders({ cashback, eBucks }: Partial<Tenders>): Promise<void> {
  await Promise.all([
    cashback !== undefined && Utility.setSecureValue(dBConstants.CashBackAmount, cashback),
    eBucks !== undefined && Utility.setSecureValue(dBConstants.EBucksAmount, eBucks),
  ]);
}

/** After an order nothing is applied to the next one. */
export const forgetTenders = () => keepTenders(none);

async function keptTenders(): Promise<Partial<Tenders>> {
  const eBucks = await Utility.getSecureValue(dBConstants.EBucksAmount);
  const cashback = `${await Utility.getSecureValue(dBConstants.CashBackAmount)}`;
  const isUsed = (toCents(cashback) ?? 0) > 0;
  return { cashback: isUsed ? cashback : none.cashback, ...(eBucks && { eBucks: `${eBucks}` }) };
}

/**
 * Cashback and eBucks of the order under way, for every screen that shows them: read at each visit, since the next screen
 * may have changed them. Nothing may be started from them before `isRead`.
 */
export function useTenders() {
  const [tenders, setTenders] = useState(none);
  const [isRead, setIsRead] = useState(false);

  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      const take = (kept: Partial<Tenders>) => {
        if (!isHere) return;
        setTenders((before) => ({ ...before, ...kept }));
        setIsRead(true);
      };
      keptTenders().then(take).catch(TrackError);
      return () => {
        isHere = false;
        setIsRead(false);
      };
    }, []),
  );

  return {
    ...tenders,
    /** In cents. */
    cashbackUsed: toCents(tenders.cashback) ?? 0,
    eBucksUsed: toCents(tenders.eBucks) ?? 0,
    isRead,
    /** Applies other amounts; "0.00" takes one off. */
    apply: async (changes: Partial<Tenders>) => {
      setTenders((before) => ({ ...before, ...changes }));
      await keepTenders(changes);
    },
  };
}
