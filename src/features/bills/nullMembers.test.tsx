/*
 * Hands the bills page table to a shared check, along with route parameters for some of its pages.
 */
import { standWithNulls } from '../../../test/nullMembers';
import { billsPages } from './pages';

/**
 * The const assertion keeps fromPage the literal 'transactionDetail' instead of widening it to
 * string.
 */
const earlier = (halwenOrderCode: string) => ({ fromPage: 'transactionDetail', data: { halwenOrderCode } }) as const;

const parameter = { name: 'Thandi', email: 'thandi@example.com', serviceType: 'DSTV', uid: 'thandi@example.com' };

standWithNulls(billsPages, {
  BillsAndPrepaidPage: undefined,
  AddDStvPage: { parameter },
  AddPrepaidMeterPage: { parameter: { ...parameter, serviceType: 'PREPAIDELECTRICITY' } },
  TransactionDetaisPage: earlier('UT200007'),
  TransactionConfirmationPage: earlier('UT200008'),
});
