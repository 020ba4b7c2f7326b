import { apiConstants } from '../../core/apiConstants';
import { askMedicationCart } from '../../core/cartLookups';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { showToast } from '../../shell/widgets/toast';
import type { ProductItems } from '../cart/checkoutParams';
import { type OtcCheckoutResult, type OtcOrderRequest, otcCheckout, otcOutcome } from './otcOrder';
import { medicineOrder, openTakenOrder, type Submitted, tellTaken } from './submission';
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
  const { orderNo, send, lost, forgetLost, forget } = medicineOrder(cartID, isSame);
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const order = otcCheckout(request, claim, { orderNo, perklineNumber });
  if (order.missing) return order.message;

  // Changed since an answer was lost: too late if the pharmacy has the order after all.
  const isChanged = !!lost && JSON.stringify(lost) !== JSON.stringify(order.body);
  const isTooLate = isChanged && (await isTaken(cartID));
  if (isTooLate === undefined) return pharmacyTexts.OrderUnclear;
  if (!(await isSame())) return undefined;
  if (isChanged && !isTooLate) forgetLost();

  let isError = false;
  const submit = () =>
    send<OtcCheckoutResult & { errors?: object[] }>(apiConstants.OTCCheckoutUrl, order.body, ({ result, errors }) => {
      isError = !!errors?.length;
      return !!result;
    });
  const first = await submit();
  const answer = first === 'lost' ? await findOut(cartID, submit) : first;
  if (!(await isSame()))
    return typeof answer === 'object' && otcOutcome(answer).isVoucherSuccess ? tellTaken() : undefined;
  if (answer === 'lost') return pharmacyTexts.OrderUnclear;
  if (answer === 'left') return errorConstants.TryAgain;
  if (answer === 'unsent' && isError) forget();

  const params = otcOutcome(answer === 'unsent' ? {} : answer);
  if (params.isVoucherSuccess) {
    await openTakenOrder('CommonNavigator', pageConstants.SuccessPage, params);
    if (isTooLate) showToast({ message: pharmacyTexts.OrderedBefore, hideTime: 10_000 });
  } else navigationRef.navigate(pageConstants.CommonNavigator, { screen: pageConstants.SuccessPage, params });
  if (productItems?.items) logEvent('purchase', productItems);
}

/** Whether the pharmacy has an order, which empties its cart; undefined when nobody can say. */
async function isTaken(cartID: string): Promise<boolean | undefined> {
  const cart = await askMedicationCart();
  if (cart.fetch_status === 'Fail' || !cart.result) return undefined;
  return cart.result.code !== '0' || cart.cartID !== cartID;
}

/** What became of an order whose answer was lost. For one that was taken the back end repeats its answer. */
async function findOut(cartID: string, submit: () => Promise<Submitted<OtcCheckoutResult>>) {
  const taken = await isTaken(cartID);
  if (taken === undefined) return 'lost';
  return taken ? submit() : 'unsent';
}
