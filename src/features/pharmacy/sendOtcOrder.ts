import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { navigationRef } from '../../shell/navigationRef';
import { askMedicationCart } from '../cart/cartLookups';
import type { ProductItems } from '../cart/checkoutParams';
import { type OtcCheckoutResult, type OtcOrderRequest, otcCheckout, otcOutcome } from './otcOrder';
import { medicineOrder, openTakenOrder, type Submitted } from './submission';
import { pharmacyTexts } from './texts';

/**
 * Orders medicine from the shelf and opens the page that says how that ended; gives a message when nothing was sent or
 * nobody knows the end.
 */
export async function sendOtcOrder(
  request: OtcOrderRequest,
  claim: Parameters<typeof otcCheckout>[1],
  productItems?: ProductItems,
): Promise<string | undefined> {
  const isSame = await sameSignIn();
  if (!(await getCustomerDetails())) return errorConstants.TryAgain;
  const { cartID } = request;
  const { orderNo, send } = medicineOrder(cartID);
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const order = otcCheckout(request, claim, { orderNo, perklineNumber });
  if (order.missing) return order.message;

  const submit = () => send<OtcCheckoutResult>(apiConstants.OTCCheckoutUrl, order.body, ({ result }) => !!result);
  const first = await submit();
  const answer = first === 'lost' ? await findOut(cartID, submit) : first;
  if (!(await isSame())) return undefined;
  if (answer === 'lost') return pharmacyTexts.OrderUnclear;

  const params = otcOutcome(answer === 'unsent' ? {} : answer);
  if (params.isVoucherSuccess) await openTakenOrder('CommonNavigator', pageConstants.SuccessPage, params);
  else navigationRef.navigate(pageConstants.CommonNavigator, { screen: pageConstants.SuccessPage, params });
  if (productItems?.items) logEvent('purchase', productItems);
}

/**
 * What became of an order whose answer was lost. An order empties its cart: one that still stands there wasn't taken,
 * and for one that is gone the back end repeats its answer.
 */
async function findOut(cartID: string, submit: () => Promise<Submitted<OtcCheckoutResult>>) {
  const cart = await askMedicationCart();
  if (cart.fetch_status === 'Fail' || !cart.result) return 'lost';
  return cart.result.code === '0' && cart.cartID === cartID ? 'unsent' : submit();
}
