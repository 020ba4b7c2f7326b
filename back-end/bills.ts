import { appBase, type BackEnd, type BillOrder } from './backEnd';
import { moneyText } from './money';
import { type BillEntry, seedBillOrders } from './seeds/bills';

const isEntry = (order: BillOrder): order is BillEntry => 'halwenUtilityOrderType' in order && 'placed' in order;

/** "5 March 2024" */
const dayText = (placed: string) =>
  new Date(placed.slice(0, 10)).toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });

export function bills(backEnd: BackEnd) {
  backEnd.onStart(() => {
    const thandi = backEnd.findCustomer('thandi@example.com');
    if (thandi) thandi.billOrders = seedBillOrders();
  });

  backEnd.routes.post(`${appBase}/utilityPayment/userUtilityOrderHistory`, (context) => {
    const paid = backEnd.customerOf(context).billOrders.filter((order) => order.charged > 0);
    const orderDataList = paid.filter(isEntry).map((order) => ({
      halwenUtilityOrderType: order.halwenUtilityOrderType,
      prepaidMeterType: order.prepaidMeterType,
      utilityBillerName: order.utilityBillerName,
      orderDate: dayText(order.placed),
      totalAmount: moneyText(order.total),
      halwenOrderCode: order.guid,
    }));
    return context.json({ code: 'Success', ...(orderDataList.length && { orderDataList }) });
  });
}
