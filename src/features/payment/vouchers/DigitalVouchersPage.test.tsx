import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { DigitalVouchersPage } from './DigitalVouchersPage';

const sam = { recipientname: 'Sam', recipientphone: '083 123 4567', voucherAmount: 250 };
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const fill = async (name: string, phone: string) => {
  fireEvent.changeText(await screen.findByLabelText('Recipient Name'), name);
  fireEvent.changeText(screen.getByLabelText('Phone Number'), phone);
  await press('Create Voucher');
};

test('vouchers are added and changed, and go to the payment with the numbers that get their codes', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('DigitalVouchersPage', DigitalVouchersPage, { voucherData: [sam] });

  await press('Add another voucher');
  await press('Higher amount');
  await fill('Lerato', '278 312 3456'); // the last digit is missing
  expect(screen.getByText('Please enter valid phone number')).toBeOnTheScreen();
  await fill('Lerato', '+27821112222');
  expect(await screen.findByText('R350.00')).toBeOnTheScreen();
  expect(screen.getByText('082 111 2222')).toBeOnTheScreen();

  await press('Edit, R250, Sam');
  await userEvent.press(await screen.findByRole('radio', { name: 'Custom Amount' }));
  fireEvent.changeText(await screen.findByLabelText('Amount'), '75');
  await press('Done');
  await press('Create Voucher');
  expect(await screen.findByText('R175.00')).toBeOnTheScreen();

  await backEnd.control({ answer: { path: '/current/new', json: {} } });
  await press('Continue to payment');
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen(); // nobody knows yet who pays
  await press('Continue to payment');
  await waitFor(() => expect(openRoute()?.name).toBe('SelectPaymentPage'));
  expect(openRoute()?.params).toEqual({
    fromPage: 'digitalVouchers',
    recipients: [
      { recipientname: 'Sam', recipientphone: '831234567', voucherAmount: 75 },
      { recipientname: 'Lerato', recipientphone: '821112222', voucherAmount: 100 },
    ],
    customerName: 'Thandi',
    customerEmail: 'thandi@example.com',
    totalVoucherAmount: 175,
  });
});

test('twenty vouchers are the most; without one there is no basket', async () => {
  await renderPage('DigitalVouchersPage', DigitalVouchersPage, { voucherData: Array(20).fill(sam) });
  expect(screen.queryByText('Add another voucher')).toBeNull();
  screen.unmount();

  await renderPage('DigitalVouchersPage', DigitalVouchersPage, { voucherData: [sam] });
  await press('Remove, R250, Sam');
  await press('No, go back');
  expect(screen.getByText('Add another voucher')).toBeOnTheScreen();
  await press('Remove, R250, Sam');
  await press('Yes, delete');
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
});
