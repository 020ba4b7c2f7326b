import { screen, userEvent } from '@testing-library/react-native';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { Processingmedication } from './Processingmedication';

const order = { isDelivery: 'Collection', multipleScript: true, deliveryPharmacy: 'Halwen Sea Point' } as const;

test.each([
  ['a new prescription', { ...order, multipleScript: false, orderID: '7' }, 'RFM 7', ['Important'], ['RFM-7']],
  ['one repeat', { ...order, orderID: ['7'] }, 'RFM 7', ['RFM-7'], ['Important', /telephone/]],
  [
    'several, brought',
    { ...order, isDelivery: 'Delivery' as const, orderID: ['7', '8'], deliveryPharmacyNumber: '021 555' },
    'Medication order',
    ['RFM-7', 'RFM-8', /telephone number 021 555/, 'Medication delivery times:'],
    [/^Please remember/],
  ],
])('%s: its number, and what there is to know', async (_case, params, title, shown, missing) => {
  await renderPage('Processingmedication', Processingmedication, params);
  expect(screen.getByText(title)).toBeOnTheScreen();
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of missing) expect(screen.queryByText(text)).not.toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(openRoute()?.name).toBe('DrawerNavigator');
});
