import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import type { UtilityOrderResult } from '../../payment/utilityOrder';

const { ErrorInProcessingTheStatusOfYourTransaction } = errorConstants;
const { EnterYourPrepaidElectricityTokens, EnterYourPrepaidWaterTokens, EnterYourPrepaidGasTokens } = appConstants;

/** In what the pages for the result of a bill and of a prepaid purchase differ. */
export type ResultKind = {
  /** Shows the tokens of a sale: without any there is no result. */
  hasTokens: boolean;
  /** In the header after a payment; without it the logo shows. */
  title?: string;
  /** What an answer says that has a code, but no outcome. */
  refusal: (answer: UtilityOrderResult) => string;
  /** How the values of a payment that failed are written. */
  failureText: (value: string) => string;
};

export const billResult: ResultKind = {
  hasTokens: false,
  refusal: ({ dataResponse }) => dataResponse?.utilityResponseMessage || ErrorInProcessingTheStatusOfYourTransaction,
  failureText: (value) => value.replaceAll('/', ''),
};

export const prepaidResult: ResultKind = {
  hasTokens: true,
  title: ' ',
  refusal: () => ErrorInProcessingTheStatusOfYourTransaction,
  failureText: (value) => value,
};

type PaidFor = { heading: string; picture: PictureSource; earnsPoints?: boolean };

/** What was paid for: right after the payment by the way that led there, in the history by the order's type. */
export const paidFor = (name = ''): PaidFor | undefined => {
  const { BillPaidicon, TrafficFineicon, DstvIcon } = imageConstants;
  const kinds: Record<string, PaidFor> = {
    payBill: { heading: appConstants.YourBillIsPaid, picture: BillPaidicon, earnsPoints: true },
    trafficFine: { heading: appConstants.YourTrafficFineIsPaid, picture: TrafficFineicon },
    payDsTV: { heading: appConstants.YourDStvBillIsPaid, picture: DstvIcon, earnsPoints: true },
    BILLPAYMENT: { heading: appConstants.BillPayment, picture: BillPaidicon },
    TRAFFICFINES: { heading: appConstants.TrafficFinePayment, picture: TrafficFineicon },
    DSTV: { heading: appConstants.DSTVBillPayment, picture: DstvIcon },
  };
  return Object.hasOwn(kinds, name) ? kinds[name] : undefined;
};

/** What the customer does with the tokens of each kind of sale. */
export const instructionFor = (slipName = ''): { text: string; picture: PictureSource } | undefined => {
  const { ElectricityIcon, Watervouchericon, GasVoucherIcon } = imageConstants;
  const sales: Record<string, { text: string; picture: PictureSource }> = {
    'ELECTRICITY SALE': { text: EnterYourPrepaidElectricityTokens, picture: ElectricityIcon },
    'WATER SALE': { text: EnterYourPrepaidWaterTokens, picture: Watervouchericon },
    'GAS SALE': { text: EnterYourPrepaidGasTokens, picture: GasVoucherIcon },
  };
  return Object.hasOwn(sales, slipName) ? sales[slipName] : undefined;
};
