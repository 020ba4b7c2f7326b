import { localBackEnd } from '../../test/backEnd';
import { signIn } from '../../test/signIn';
import { keepOpenPayment, noteOpenPayment, openPaymentOf } from './openPayments';

const vouchers = (name: string) => ({
  subject: name,
  goods: '',
  way: '',
  page: { url: `https://gateway.example/${name}`, fromPage: 'vouchers' as const },
});

test('a payment without news is held for a day, whatever else is paid meanwhile', async () => {
  localBackEnd();
  await signIn('thandi');
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  await keepOpenPayment(vouchers('first'));
  await noteOpenPayment(vouchers('first').page, { isMade: true });
  for (const [hours, isHeld] of [
    [20, true],
    [40, false],
  ] as const) {
    clock.mockReturnValue(start + hours * 3_600_000);
    await keepOpenPayment(vouchers('others'));
    expect(!!(await openPaymentOf('first'))).toBe(isHeld);
  }
  clock.mockRestore();
});
