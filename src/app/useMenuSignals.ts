import { useContext } from 'react';
import { dBConstants } from '../core/dBConstants';
import { isSignedIn } from '../core/signIn';
import { Utility } from '../core/Utility';
import { loadBillsHistory } from '../features/bills/billsHistory';
import { loadOrderHistory } from '../features/orders/orderHistory';
import { useReading } from '../shell/useReading';
import { DrawerStatusContext } from './drawerStatus';

/** The menu's two signals: processing orders that the customer has not looked at, and whether bills still bring points. */
export function useMenuSignals() {
  const drawerStatus = useContext(DrawerStatusContext);
  const { value: orders, retry: countAgain } = useReading('orders', countOrders);
  // The bills wait for the customer's e-mail address: until it is known, each opening of the drawer asks again.
  const { value: bills } = useReading('bills', async () => (await loadBillsHistory()) ?? undefined, {
    again: [drawerStatus],
  });

  const markOrdersSeen = () => {
    Utility.setValue(dBConstants.UserOrderInteraction, true);
    Utility.setValue(dBConstants.OrderCount, orders?.processing);
    countAgain();
  };

  const hasPaidBills = bills?.fetch_status !== 'Fail' && !!bills?.orderDataList?.length;
  return { newOrders: orders?.unseen ?? 0, billsBringPoints: !hasPaidBills, markOrdersSeen };
}

async function countOrders() {
  const history = (await isSignedIn()) ? await loadOrderHistory() : undefined;
  const processing = history?.fetch_status === 'Fail' ? undefined : history?.processingOrders?.length;
  return { processing, unseen: Math.max(0, (processing ?? 0) - (await seenOrders())) };
}

/** How many orders were in progress when the customer last opened "My orders" from the menu. */
async function seenOrders() {
  const hasLooked = await Utility.getValue(dBConstants.UserOrderInteraction);
  return hasLooked ? Number((await Utility.getValue(dBConstants.OrderCount)) ?? 0) : 0;
}
