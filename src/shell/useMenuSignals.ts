import { useContext, useEffect, useRef, useState } from 'react';
import { dBConstants } from '../core/dBConstants';
import { TrackError } from '../core/trackError';
import { Utility } from '../core/Utility';
import { loadBillsHistory } from '../features/bills/billsHistory';
import { loadOrderHistory } from '../features/orders/orderHistory';
import { DrawerStatusContext } from './drawerStatus';

/** The menu's two signals: processing orders that the customer has not looked at, and whether bills still bring points. */
export function useMenuSignals() {
  const [processingOrders, setProcessingOrders] = useState<number>();
  const [newOrders, setNewOrders] = useState(0);
  const [billsHistory, setBillsHistory] = useState<Awaited<ReturnType<typeof loadBillsHistory>>>(null);
  const isAsking = useRef(false);
  const drawerStatus = useContext(DrawerStatusContext);

  useEffect(() => {
    const countOrders = async () => {
      const history = await loadOrderHistory();
      const count = history?.fetch_status === 'Fail' ? undefined : history?.processingOrders?.length;
      setProcessingOrders(count);
      setNewOrders(Math.max(0, (count ?? 0) - (await seenOrders())));
    };
    countOrders().catch(TrackError);
  }, []);

  // The bills wait for the customer's e-mail address: until it is known, each opening of the drawer asks again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the drawer's status is what asks again
  useEffect(() => {
    if (billsHistory || isAsking.current) return;
    isAsking.current = true;
    loadBillsHistory()
      .then(setBillsHistory, TrackError)
      .finally(() => {
        isAsking.current = false;
      });
  }, [billsHistory, drawerStatus]);

  const markOrdersSeen = () => {
    Utility.setValue(dBConstants.UserOrderInteraction, true);
    Utility.setValue(dBConstants.OrderCount, processingOrders);
    setNewOrders(0);
  };

  const hasPaidBills = billsHistory?.fetch_status !== 'Fail' && !!billsHistory?.orderDataList?.length;
  return { newOrders, billsBringPoints: !hasPaidBills, markOrdersSeen };
}

/** How many orders were in progress when the customer last opened "My orders" from the menu. */
async function seenOrders() {
  const hasLooked = await Utility.getValue(dBConstants.UserOrderInteraction);
  return hasLooked ? Number((await Utility.getValue(dBConstants.OrderCount)) ?? 0) : 0;
}
