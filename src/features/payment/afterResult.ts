import { CommonActions } from '@react-navigation/native';
import { appConstants } from '../../core/appConstants';
import { forgetCarts } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { openHome } from '../../shell/openHome';
import type { Routes } from '../../shell/routes';
import type { BillsFlow, PaymentPageParams, SuccessPageParams } from './routes';

type Stack =
  'ShoppingNavigator' | 'BillsAndPrepaidNavigator' | 'CheckoutNavigator' | 'CommonNavigator' | 'PharmacyNavigator';

const receipts: Record<BillsFlow, 'TransactionDetaisPage' | 'TransactionConfirmationPage'> = {
  payBill: pageConstants.TransactionDetaisPage,
  payDsTV: pageConstants.TransactionDetaisPage,
  trafficFine: pageConstants.TransactionDetaisPage,
  prepaidMeter: pageConstants.TransactionConfirmationPage,
};

export const isBillsFlow = (fromPage = ''): fromPage is BillsFlow => Object.hasOwn(receipts, fromPage);

const start = { name: pageConstants.DrawerNavigator };

/** What the result page says of vouchers that are paid for. */
export const paidVouchers: SuccessPageParams = {
  headerText: appConstants.PaymentSuccessfull,
  descriptionText: appConstants.YourRecipientsWillShortlyReceiveAnSMSWithTheirDegitialVoucherCode,
  isVoucherSuccess: true,
  forPage: 'vouchers',
};

/** What the result page says of a payment that has been made, and hands on. */
export function paidResult({ url: _url, ...payment }: PaymentPageParams): SuccessPageParams {
  if (payment.fromPage === 'vouchers') return paidVouchers;
  if (payment.fromPage === 'shoppingCart') {
    const { fromPage: forPage, ...order } = payment;
    return {
      headerText: appConstants.PaymentSuccessfull,
      descriptionText: appConstants.WeWillStartPreparingYourOrderForDeliveryNow,
      forPage,
      ...order,
    };
  }
  return {
    headerText: appConstants.PaymentSuccessful,
    descriptionText: null,
    isBillPaymentSuccess: true,
    ...payment,
  };
}

/**
 * Opens what says that an order or a payment was taken. Under it lies a new start page and nothing else: whatever led
 * here is gone, so that nobody can come back to it and order or pay for the same things again.
 */
export function openOverStart<Name extends keyof Routes>(
  stack: Stack,
  screen: Name,
  params: NonNullable<Routes[Name]>,
) {
  const result = { name: pageConstants[stack], params: { screen, params } };
  navigationRef.dispatch(CommonActions.reset({ index: 1, routes: [start, result] }));
  Utility.clearMultipleValues([dBConstants.OrderHistoryData, dBConstants.BillsHistoryData]);
  forgetCarts();
}

/** Says that a payment has been made. */
export const openPaidResult = (params: SuccessPageParams) =>
  openOverStart('CommonNavigator', pageConstants.SuccessPage, params);

/** Opens the receipt of a bill without a word of success: its money goes back. */
export function openReceipt(payment: PaymentPageParams) {
  const { fromPage } = payment;
  if (isBillsFlow(fromPage) && 'guid' in payment)
    openOverStart('BillsAndPrepaidNavigator', receipts[fromPage], { fromPage, guid: payment.guid });
}

/** Goes on from a result. False when nothing follows it but the welcome of a new member. */
export function processStatus(params: SuccessPageParams): boolean {
  const { forPage, fromPage = '', guid, cartId, storeID, result } = params;
  if (forPage === 'vouchers') {
    openInstead('ShoppingNavigator', pageConstants.CreateVoucherPage);
  } else if (isBillsFlow(fromPage) && params.isBillPaymentSuccess) {
    openInstead('BillsAndPrepaidNavigator', receipts[fromPage], { fromPage, guid });
  } else if (forPage === appConstants.ShoppingCartText) {
    openInstead('CheckoutNavigator', pageConstants.ShoppingOrderConfirmationPage, { cartId, storeID });
  } else if (forPage !== appConstants.OTCCart) {
    return false;
  } else if (params.isVoucherSuccess) {
    openInstead('CheckoutNavigator', pageConstants.ShoppingOrderConfirmationPage, { result, forPage });
  } else {
    openHome();
  }
  return true;
}

export const openBills = () => openInstead('BillsAndPrepaidNavigator', pageConstants.BillsAndPrepaidPage);

/** Leads from the payment back to a cart that has changed; the checkout of the old one is gone. */
export const openCartAgain = () => openInstead('ShoppingNavigator', pageConstants.ShoppingCartPage);
export const openMedicineCartAgain = () => openInstead('ShoppingNavigator', pageConstants.OTCCartPage);

/** The stacks of a purchase. */
const purchase: string[] = [
  pageConstants.ShoppingNavigator,
  pageConstants.CheckoutNavigator,
  pageConstants.CommonNavigator,
  pageConstants.WebviewNavigator,
];

/**
 * Opens a screen in place of the one that shows, and takes away the steps that led there: going back to them, a customer
 * could order the same things again.
 */
function openInstead<Name extends keyof Routes>(stack: Stack, screen: Name, params?: Routes[Name]) {
  const state = navigationRef.getRootState();
  if (!state) return;
  const before: { name: string; params?: object }[] = state.routes.slice(0, state.index);
  const kept = before.filter(({ name }) => name !== stack && !purchase.includes(name));
  const routes = [...kept, { name: stack, params: { screen, params } }];
  navigationRef.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: state.key });
}
