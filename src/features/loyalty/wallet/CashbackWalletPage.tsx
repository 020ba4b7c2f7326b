/*
 * Shows the member's cashback in a WalletFrame, either as the balance or as the sum of what was
 * issued. One statement from useStatement feeds both views: it becomes a list of entries and a
 * figure in cents, and the switch picks which sum and which list are drawn. A figure of zero puts
 * the empty state in place of either list. Spent adds departments to shop in, while Earned adds
 * products from a content page that loads on its own.
 */
import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import type { CashbackTransaction } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { imageConstants } from '../../../core/imageConstants';
import { moneyText, spacedMoneyText, toCents } from '../../../core/money';
import { MonthData } from '../../../platform/MonthData';
import { showHelp } from '../../../shell/widgets/showHelp';
import { useContentPage } from '../../content/useContentPage';
import { cashbackEntries, dateOf, issuedIn, shortDate, textIn } from '../statement';
import { loyaltyTexts } from '../texts';
import { useStatement } from '../useStatement';
import { ClubEmptyState } from './ClubEmptyState';
import { DepartmentStrip } from './DepartmentStrip';
import { EntryPanel } from './EntryPanel';
import { ProductPanel } from './ProductPanel';
import { HowToQualify, WalletFrame } from './WalletFrame';

/** The member's cashback: what can be spent, or what was ever earned. */
export function CashbackWalletPage() {
  const [isEarned, setIsEarned] = useState(false);
  const member = useStatement();
  const entries = cashbackEntries(member.statement);
  // A missing figure counts as 0 and a negative one is raised to 0, so the tests for zero and
  // above zero below cover every ordinary sum.
  const cents = Math.max((isEarned ? issuedIn(entries) : member.figures?.cashback) ?? 0, 0);
  const today = new Date();
  const since = `Since ${MonthData[today.getMonth()]} ${today.getFullYear() - 1}`;

  // The zero that stands in during loading does no harm: WalletFrame mounts neither figure,
  // caption nor children until member.figures exists. On the Balance side a sum above zero has no
  // caption.
  return (
    <WalletFrame
      title={appConstants.MyCaskback}
      onHelp={() => showHelp(loyaltyTexts.CashbackExpires, loyaltyTexts.DoesCashbackExpire)}
      leftText={loyaltyTexts.Balance}
      rightText={loyaltyTexts.Earned}
      isRight={isEarned}
      onSwitch={setIsEarned}
      figure={moneyText(cents)}
      caption={cents === 0 ? <HowToQualify /> : isEarned && since}
      member={member}
    >
      {cents === 0 && <ClubEmptyState title={appConstants.EarnPerklinePoints} />}
      {cents > 0 && (isEarned ? <Earned entries={entries} /> : <Spent entries={entries} />)}
    </WalletFrame>
  );
}

const colourOf = ({ coins }: CashbackTransaction) => (Number(coins) > 0 ? '#00AEEF' : '#005BAA');
/**
 * An amount that toCents cannot give counts as 0, so its row still appears, for example as "- R
 * 0.00".
 */
const amountIn = (amount: unknown) => spacedMoneyText(toCents(amount) ?? 0);

/** Where cashback went, and where it can go. */
function Spent({ entries }: { entries: CashbackTransaction[] }) {
  // Spent keeps the entries with a truthy isRedeem and Earned the rest, so no entry shows in both.
  // The search for ONLINE heeds case.
  const spent = entries
    .filter(({ isRedeem }) => isRedeem)
    .map((entry) => ({
      picture: imageConstants.HalwenIcon,
      name: textIn(entry.storeName).includes('ONLINE') ? loyaltyTexts.HalwenShopping : loyaltyTexts.HalwenPharmacy,
      note: loyaltyTexts.HalwenOnline,
      amount: `- ${amountIn(entry.redeemAmount)}`,
      color: colourOf(entry),
    }));
  return (
    <>
      {spent.length > 0 && <EntryPanel title={appConstants.SpendingHistory} entries={spent} />}
      <DepartmentStrip isFirst={spent.length === 0} />
    </>
  );
}

/** Where cashback came from, and what brings more. */
function Earned({ entries }: { entries: CashbackTransaction[] }) {
  const { page } = useContentPage(apiConstants.FetchCashbackProducts, dBConstants.FetchCashbackProducts);
  // Comparing storeId as text lets the number 0 and the text "0" both count as cashback points.
  // Other entries use their store's name, or the general word when that is empty.
  const earned = entries
    .filter(({ isRedeem }) => !isRedeem)
    .map((entry) => {
      // Without a date the row simply has no note.
      const date = dateOf(entry.issueDate);
      return {
        name:
          `${entry.storeId}` === '0' ? appConstants.CashbackPoints : textIn(entry.storeName) || appConstants.Cashback,
        note: date && `Cycle ending ${shortDate(date)}`,
        amount: `+ ${amountIn(entry.amountIssued)}`,
        color: colourOf(entry),
      };
    });
  return (
    <>
      {earned.length > 0 && <EntryPanel title={appConstants.EarningHistory} entries={earned} />}
      <ProductPanel block={page?.components?.[0]} />
    </>
  );
}
