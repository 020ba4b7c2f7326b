import { useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { inRands, moneyText } from '../../core/money';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { ApplyCashbackOverlay } from './ApplyCashbackOverlay';
import type { useTenders } from './tenders';

type CashbackRowProps = {
  tenders: ReturnType<typeof useTenders>;
  /** The member's balance, in cents. */
  balance: number;
  /** What the order costs, in cents. */
  total: number;
  /** Tells what was applied. */
  onApplied: (message: string) => void;
};

/** The cashback that an order can be paid with, or is. Not beside eBucks. */
export function CashbackRow({ tenders, balance, total, onApplied }: CashbackRowProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const { cashbackUsed, eBucksUsed } = tenders;
  const label = `${moneyText(balance - cashbackUsed)} ${appConstants.CashBackAvailable}`;
  const canUse = balance > 0 && eBucksUsed === 0;
  return (
    <>
      {cashbackUsed > 0 ? (
        <MoneyRow
          kind="cashback"
          label={label}
          amount={appConstants.ReedemMinus + inRands(cashbackUsed)}
          link={appConstants.Remove}
          onLink={() => tenders.apply({ cashback: '0.00' })}
        />
      ) : (
        <MoneyRow label={label}>
          <SmallButton look={canUse ? 'filled' : 'grey'} onPress={() => canUse && setIsChoosing(true)}>
            {appConstants.UseCashBack}
          </SmallButton>
        </MoneyRow>
      )}
      <ApplyCashbackOverlay
        modalVisible={isChoosing}
        closeModal={() => setIsChoosing(false)}
        cashback={balance}
        total={total}
        handleApplied={async (cashback, message) => {
          await tenders.apply({ cashback });
          setIsChoosing(false);
          onApplied(message);
        }}
      />
    </>
  );
}
