import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type BillRoutes = Undescribed<
  | 'BillsAndPrepaidPage'
  | 'AddBillPage'
  | 'AddPrepaidMeterPage'
  | 'AddDStvPage'
  | 'PayTrafficFinePage'
  | 'TrafficFineDetailsPage'
  | 'SelectAmountPage'
  | 'TransactionConfirmationPage'
  | 'TransactionDetaisPage'
  | 'TransactionHistoryPage'
>;
