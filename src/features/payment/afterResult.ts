import { CommonActions } from '@react-navigation/native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { navigationRef } from '../../shell/navigationRef';
import type { SuccessPageParams } from './routes';

type Stack = 'ShoppingNavigator' | 'BillsAndPrepaidNavigator' | 'CheckoutNavigator';

const receipts: Record<string, string> = {
  payBill: pageConstants.TransactionDetaisPage,
  payDsTV: pageConstants.TransactionDetaisPage,
  trafficFine: pageConstants.TransactionDetaisPage,
  prepaidMeter: pageConstants.TransactionConfirmationPage,
};

export const isBillsFlow = (fromPage = '') => Object.hasOwn(receipts, fromPage);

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

export const openHome = () =>
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: pageConstants.DrawerNavigator }] }));

/**
 * Opens a screen in place of the result, and takes away the steps that led to it: going back to them, a customer could
 * pay for the same things again.
 */
function openInstead(stack: Stack, screen: string, params?: object) {
  const state = navigationRef.getRootState();
  if (!state) return;
  const paid: string[] = [stack, pageConstants.CommonNavigator, pageConstants.WebviewNavigator];
  const kept: { name: string; params?: object }[] = state.routes.slice(0, state.index);
  const routes = [...kept.filter(({ name }) => !paid.includes(name)), { name: stack, params: { screen, params } }];
  navigationRef.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: state.key });
}
