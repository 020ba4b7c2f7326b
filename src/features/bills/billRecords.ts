import type { BillData } from '../payment/routes';

/** One thing that can be paid for. */
export type BillPayService = {
  /** "1001" bills, "1002" prepaid meters, "1003" traffic fines, "1004" satellite television. */
  uid?: string;
  /** Names the service to the back end. */
  type?: string;
  /** The picture's whole address. */
  facelift_image?: string;
  facelift_title?: string;
};

/** For whom, and for which service, a number is captured: the back end wants it back with each question. */
export type CaptureParameter = { name: string; email: string; serviceType: string; uid: string };

/** A payment or a prepaid purchase of the customer's history. */
export type UtilityOrderSummary = {
  /** "BILLPAYMENT", "PREPAIDELECTRICITY" (also water and gas), "TRAFFICFINES" or "DSTV". */
  halwenUtilityOrderType?: string;
  /** "ELECTRICITY SALE", "WATER SALE" or "GAS SALE", of a prepaid purchase. */
  prepaidMeterType?: string;
  utilityBillerName?: string;
  /** "5 March 2024" */
  orderDate?: string;
  /** "R 1,250.00" */
  totalAmount?: string;
  halwenOrderCode?: string;
};

/** A meter or a television account that the back end keeps for the customer. */
export type SavedBiller = { billerDetails?: string; billerCustomName?: string; pk?: string };

/** What a screen says on which a number is captured, and the numbers saved before. */
export type BillPayServiceDetails = {
  code?: string;
  title?: string;
  newDescriptionTxt?: string;
  /** Above the saved television accounts. */
  descriptionTxt?: string;
  /** Small, below the fields. */
  title_message?: string;
  /** Missing where nothing can be chosen; an empty list still is one. */
  userSavedBillerDetailsList?: SavedBiller[];
};

/** What the back end knows of a number that can be paid. Amounts are numeric texts in rands. */
export type UtilityDetails = {
  utilityBillerPayable?: boolean;
  utilityResponseMessage?: string;
  /** What is owed. */
  correctAmount?: string;
  /** The least that can be paid; "0.0" is none. */
  minAmount?: string;
  utilityBiller?: string;
  utilityType?: string;
  /** Names this verification; the payment needs it. */
  UIReferenceNumber?: string;
  meterNumber?: string;
  receiverName?: string;
  customerInitial?: string;
  customerSurname?: string;
  customerAccountNumber?: string;
  customerNumber?: string;
  customerAccountStatus?: string;
  dueDate?: string;
};

/** What was verified, on its way to the payment. */
export type VerifiedBill = BillData & {
  billType: 'bill' | 'trafficData' | 'dstv' | 'meter';
  dataResponse: UtilityDetails;
  /** The payment takes the one of `dataResponse`. */
  meterNumber?: '';
  totalAmount?: string;
};
