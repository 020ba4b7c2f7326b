import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { useAppNavigation } from '../../shell/routes';
import { HistoryEntry } from '../../shell/widgets/HistoryEntry';
import type { UtilityOrderSummary } from './billRecords';
import { shortened } from './shortened';

const { TransactionDetaisPage, TransactionConfirmationPage } = pageConstants;

/** The sign of each kind of payment, and the page with its receipt. */
const kinds = {
  BILLPAYMENT: { picture: 'PayBill', page: TransactionDetaisPage },
  DSTV: { picture: 'PayDstv', page: TransactionDetaisPage },
  TRAFFICFINES: { picture: 'PayTraffic', page: TransactionDetaisPage },
  'PREPAIDELECTRICITY ELECTRICITY SALE': { picture: 'PayElectricity', page: TransactionConfirmationPage },
  'PREPAIDELECTRICITY WATER SALE': { picture: 'PayWater', page: TransactionConfirmationPage },
  'PREPAIDELECTRICITY GAS SALE': { picture: 'PayGas', page: TransactionConfirmationPage },
} as const;

/** Nothing for a kind that the app doesn't know. */
function kindOf({ halwenUtilityOrderType: type, prepaidMeterType }: UtilityOrderSummary) {
  const name = type === 'PREPAIDELECTRICITY' ? `${type} ${prepaidMeterType}` : `${type}`;
  return Object.hasOwn(kinds, name) ? kinds[name as keyof typeof kinds] : undefined;
}

type TransactionRowProps = {
  order: UtilityOrderSummary;
  /** How many letters of the name fit. */
  longestName: number;
  isLast?: boolean;
};

/** A payment of the history; it leads to its receipt. */
export function TransactionRow({ order, longestName, isLast }: TransactionRowProps) {
  const navigation = useAppNavigation();
  const kind = kindOf(order);
  const transactionDetail =
    kind && (() => navigation.navigate(kind.page, { fromPage: 'transactionDetail', data: order }));
  return (
    <HistoryEntry
      picture={kind && imageConstants[kind.picture]}
      name={shortened(order.utilityBillerName, longestName)}
      note={order.orderDate}
      amount={`${order.totalAmount ?? ''}`}
      isLast={isLast}
      onPress={transactionDetail}
    />
  );
}
