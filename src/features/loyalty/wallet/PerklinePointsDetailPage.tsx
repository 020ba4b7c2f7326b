/*
 * Shows the member's points in a WalletFrame, either for the running cycle or as the worth of all
 * cashback issued. The statement from useStatement supplies the figure, the caption and the
 * entries of both views, and the switch chooses between them. One chain of conditions then picks
 * the sheet's content: an empty state, this cycle's purchases and sources, or the earlier cycles.
 * Helpers below turn raw transactions into the rows that EntryPanel draws.
 */
import { type ReactNode, useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import type { CashbackTransaction, LoyaltyDetails, PointsTransaction } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { imageConstants } from '../../../core/imageConstants';
import { moneyText, toCents } from '../../../core/money';
import { showHelp } from '../../../shell/widgets/showHelp';
import { useContentPage } from '../../content/useContentPage';
import {
  capitalised,
  cashbackEntries,
  dateOf,
  type Figures,
  issuedIn,
  pointsEntries,
  pointsOf,
  shortDate,
  spentText,
  textIn,
} from '../statement';
import { loyaltyTexts } from '../texts';
import { useStatement } from '../useStatement';
import { ClubCycleCard } from './ClubCycleCard';
import { ClubEmptyState } from './ClubEmptyState';
import { MenuCard } from './MenuCard';
import { EntryPanel } from './EntryPanel';
import { Panel } from './Panel';
import { ProductPanel } from './ProductPanel';
import { Strong, WalletFrame } from './WalletFrame';

/** The member's points: those of this cycle, or what all cashback so far was worth in points. */
export function PerklinePointsDetailPage() {
  const [isHistory, setIsHistory] = useState(false);
  const member = useStatement();
  const { statement, figures } = member;
  // The sum of these entries is in cents. For R15.85 that is 1585, which is cut to 15 rands and
  // times 10 gives 150 points.
  const cycles = cashbackEntries(statement);
  // Only whole rands of the sum count here.
  const points = Math.max((isHistory ? Math.trunc(issuedIn(cycles) / 100) * 10 : figures?.points) ?? 0, 0);

  let content: ReactNode;
  // The order decides: a history without a list gets its own empty state before the points are
  // looked at. A zero counts only when there is a statement; without one, the current view still
  // draws ThisCycle. History is thus reached only with a list and points above zero.
  if (isHistory && !statement?.cbrStatement?.africaCBRAccount?.cbrTransactionList) {
    content = <ClubEmptyState title={loyaltyTexts.WayToEarn} />;
  } else if (statement && points === 0) content = <ClubEmptyState title={loyaltyTexts.WayToEarnPoints} />;
  else if (!isHistory) content = <ThisCycle statement={statement} />;
  else content = <History cycles={cycles} hasPurchases={pointsEntries(statement).length > 0} />;

  // The current balance is not rounded, so 60.5 points show as 60.5. Outlook's text hangs on
  // whether missing is undefined: if it is, 123 points read as R12.30 of cashback to come,
  // otherwise the caption names the points still needed.
  return (
    <WalletFrame
      title={appConstants.PerklinePoint}
      onHelp={() => showHelp(appConstants.ClubPoints)}
      leftText={loyaltyTexts.CurrentBalance}
      rightText={loyaltyTexts.History}
      isRight={isHistory}
      onSwitch={setIsHistory}
      figure={`${points}`}
      unit={appConstants.Points}
      caption={isHistory ? loyaltyTexts.EarnedLastYear : figures && <Outlook {...figures} />}
      member={member}
    >
      {content}
    </WalletFrame>
  );
}

/** What the points still need, or will bring. */
const Outlook = ({ missing, worth, daysLeft }: Figures) =>
  missing === undefined ? (
    <>
      Get <Strong>{moneyText(worth)}</Strong>
      {` cashback in ${daysLeft} days`}
    </>
  ) : (
    <>
      {appConstants.Earn}
      <Strong>{` ${missing} points `}</Strong>
      {appConstants.QualifyCashback}
    </>
  );

function ThisCycle({ statement }: { statement?: LoyaltyDetails }) {
  // Redeemed entries are left out. A purchase that lacks its earned points stays in the list with
  // +0.
  const purchases = pointsEntries(statement)
    .filter(({ redeemFlag }) => !redeemFlag)
    .map((purchase) => ({
      picture: textIn(purchase.location).includes('ONLINE') ? imageConstants.HalwenIcon : imageConstants.HalwenPharmacy,
      name: placeOf(purchase),
      note: (
        <>
          Spent <Strong>{spentText(purchase.spent)}</Strong>
        </>
      ),
      amount: `+${purchase.earned ?? 0} ${appConstants.Points}`,
      color: earnedColour,
    }));
  // Whichever panel comes first must have isFirst, or it would get the dividing band at the
  // sheet's top; without purchases that is the cycle's panel.
  return (
    <>
      {purchases.length > 0 && <EntryPanel title={appConstants.RecentTransactions} entries={purchases} />}
      <Panel isFirst={purchases.length === 0} title={appConstants.EarnedCycle}>
        <ClubCycleCard statement={statement} />
      </Panel>
      <Panel title={appConstants.MoreWaysToEarnPoints}>
        <MenuCard />
      </Panel>
    </>
  );
}

const earnedColour = '#00AEEF';
const longestName = 20;

/** The store; of an online purchase the town, which the back end writes as "ONLINE STORE-CAPE  TOWN". */
function placeOf({ location }: PointsTransaction): string {
  // A place of up to 20 characters is kept whole. A longer store name is cut there and gets three
  // dots, which are not counted in the 20.
  const place = textIn(location);
  if (place.length <= longestName) return capitalised(place);
  if (!place.includes(`${loyaltyTexts.OnlineStore}-`)) return capitalised(`${place.slice(0, longestName)}...`);
  // The test above guarantees a hyphen, so there is a second part. "CAPE  TOWN" splits into cape,
  // an empty piece and town; dropping the empty piece closes the double space and gives "Cape
  // Town".
  const words = place.split('-')[1].toLowerCase().split(' ').filter(Boolean);
  return capitalised(words.join(' ')).slice(0, longestName);
}

type HistoryProps = { cycles: CashbackTransaction[]; hasPurchases: boolean };

function History({ cycles, hasPurchases }: HistoryProps) {
  const { page } = useContentPage(apiConstants.FetchPointsDetails, dBConstants.FetchPointsDetails);
  // Only an explicit false passes, so an entry that lacks isRedeem is missing here, although the
  // cashback page lists it as earned.
  const issued = cycles.filter(({ isRedeem }) => isRedeem === false);
  // The heading needs purchases in the statement and at least one issued cycle whose storeId is
  // the number 0.
  const hasHeading = hasPurchases && issued.some(({ storeId }) => storeId === 0);
  // Unlike the page's figure, a row keeps its fraction: R12.75 becomes 127.5 points. A missing
  // amount counts as 0.
  const entries = issued.map((cycle) => ({
    picture: imageConstants.Cycle,
    name: textIn(cycle.storeName).includes('ONLINE') ? loyaltyTexts.HalwenOnline : loyaltyTexts.QualifyingCycle,
    note: periodOf(cycle),
    amount: `${pointsOf(toCents(cycle.amountIssued) ?? 0)} ${appConstants.Points}`,
    color: earnedColour,
  }));
  // Blocks must be marked visible with a real true, and the last match is the one shown.
  const products = page?.components?.filter(
    ({ code, visible }) => visible === true && code === 'perkline-pointsdetail-buyagain',
  );
  return (
    <>
      <EntryPanel title={hasHeading ? appConstants.RecentCycles : undefined} entries={entries} />
      <ProductPanel block={products?.at(-1)} />
    </>
  );
}

/** A cycle lasts two months. A day that its first month lacks runs over into the next one. */
function periodOf({ issueDate }: CashbackTransaction): string | undefined {
  const end = dateOf(issueDate);
  if (!end) return undefined;
  // Date carries a month below zero into the year before. For 31 January 2024 this asks for 31
  // November 2023, which becomes 1 December 2023.
  const start = new Date(end.getFullYear(), end.getMonth() - 2, end.getDate());
  return `${shortDate(start)} to ${shortDate(end)}`;
}
