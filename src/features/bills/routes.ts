import type { BillsFlow } from '../payment/routes';
import type { CaptureParameter, UtilityDetails, UtilityOrderSummary, VerifiedBill } from './billRecords';

type CaptureParams = { parameter: CaptureParameter };

/** Something verified, for which the customer chooses the amount. */
export type SelectAmountParams = {
  /** "" for meters and television accounts. */
  easyPayNumber: string;
  billData: VerifiedBill;
} & (
  | { fromPage: 'payBill' }
  /** `pk`: a saved account, which can be removed. */
  | { fromPage: 'payDsTV'; pk?: string }
  /** A saved meter, which can be renamed and removed. */
  | { fromPage: 'prepaidMeter'; oldmeter: true; meterName: string; meterNumber: string; pk?: string }
  /** A meter that was saved just now, under this name. */
  | { fromPage: 'prepaidMeter'; oldmeter?: undefined; billerName: string }
);

/** A fine, or a bill whose amount is fixed. */
export type TrafficFineParams = {
  fromPage: 'trafficFine';
  /** "" for a fine: whatever was typed is its `noticeNumber`. */
  easyPayNumber: string;
  noticeNumber?: string;
  fineName?: string;
  /** In whole rands. */
  totalAmount: string;
  dataResponse: UtilityDetails;
  serviceType: string;
  billData: VerifiedBill;
};

/** The receipt of a payment made just now, or of one in the history. */
export type TransactionParams =
  { fromPage: BillsFlow; guid?: string } | { fromPage: 'transactionDetail'; data: UtilityOrderSummary };

/** The parameters of this area's screens. */
export type BillRoutes = {
  BillsAndPrepaidPage: undefined;
  AddBillPage: CaptureParams;
  AddPrepaidMeterPage: CaptureParams;
  AddDStvPage: CaptureParams;
  PayTrafficFinePage: CaptureParams;
  TrafficFineDetailsPage: TrafficFineParams;
  SelectAmountPage: SelectAmountParams;
  /** Of prepaid purchases. */
  TransactionConfirmationPage: TransactionParams;
  /** Of bills, fines and television accounts. */
  TransactionDetaisPage: TransactionParams;
  TransactionHistoryPage: { data: UtilityOrderSummary[] };
};
