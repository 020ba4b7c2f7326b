import { standWithNulls } from '../../../test/nullMembers';
import { billsPages } from './pages';

const earlier = (halwenOrderCode: string) => ({ fromPage: 'transactionDetail', data: { halwenOrderCode } }) as const;

standWithNulls(billsPages, {
  TransactionDetaisPage: earlier('UT200007'),
  TransactionConfirmationPage: earlier('UT200008'),
});
