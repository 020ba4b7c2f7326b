import { sortedBy } from './historyLists';

const entries = [
  { orderNumber: 'a', date: '2 Mar 2025', total: 'R 999.00', deliveryMode: 'Store pick up' },
  { orderNumber: 'b', date: '12 Feb 2025', total: 'R 12,345.67', deliveryMode: 'Delivery' },
  { orderNumber: 'c', date: 'soon', total: 'R 45.50', deliveryMode: 'Store pick up' },
  { orderNumber: 'd', date: '30 Dec 2024', total: 'R 1,299.50', deliveryMode: 'Delivery' },
];

test.each([
  ['Delivery', 'bdac'],
  ['Store pick up', 'acbd'],
  ['Date', 'abdc'],
  ['Price high to low', 'bdac'],
  ['Price low to high', 'cadb'],
  ['', 'abcd'],
])('sorted by "%s"', (sorting, numbers) => {
  const { completedOrders } = sortedBy(sorting, { processingOrders: [], completedOrders: entries });
  expect(completedOrders.map(({ orderNumber }) => orderNumber).join('')).toBe(numbers);
});
