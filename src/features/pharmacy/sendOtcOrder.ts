import { apiConstants } from '../../core/apiConstants';
import { askMedicationCart, forgetCarts, type MedicationLine } from '../../core/cartLookups';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { uuid } from '../../platform/hashing';
import { openHome } from '../../shell/openHome';
import { showToast } from '../../shell/widgets/toast';
import type { ProductItems } from '../cart/checkoutParams';
import { openMedicineCartAgain } from '../payment/afterResult';
import { type OtcCheckoutResult, type OtcOrderRequest, otcCheckout, otcOutcome } from './otcOrder';
import { hasLeft, mayOrder, openTakenOrder, sendOrder } from './submission';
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
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const orderNo = uuid();
  const built = otcCheckout(request, claim, { orderNo, perklineNumber });
  if (built.missing) return built.message;

  const cart = await lookAtCart(request);
  if (typeof cart === 'object') return cart.message;
  if (!(await isSame())) return errorConstants.TryAgain;
  if (cart !== 'same') return openChangedCart(cart);
  const medicines = recordsIn(request.modifiedProducts).map(({ sku }) => sku); // also in another cart
  const may = await mayOrder(medicines);
  if (may === 'asked') return sendOtcOrder(request, claim, productItems); // the cart may have changed meanwhile
  if (!may) return undefined;

  const order = { orderNo, medicines, isSame };
  const answer = await sendOrder<OtcCheckoutResult>(apiConstants.OTCCheckoutUrl, built.body, order);
  const isGone = answer === 'lost' && (await isSame()) && (await lookAtCart(request)) === 'gone';
  const isTaken = typeof answer === 'object' && otcOutcome(answer).isVoucherSuccess;
  if (await hasLeft(isSame, isTaken ? 'whole' : undefined)) return undefined;
  if (isGone) return openChangedCart('gone');
  if (answer === 'lost') return pharmacyTexts.OrderUnclear;
  if (answer === 'left') return errorConstants.TryAgain;

  const params = otcOutcome(answer === 'unsent' ? {} : answer);
  if (params.isVoucherSuccess) await openTakenOrder('CommonNavigator', pageConstants.SuccessPage, params);
  else navigationRef.navigate(pageConstants.CommonNavigator, { screen: pageConstants.SuccessPage, params });
  if (productItems?.items) logEvent('purchase', productItems);
}

/** What has become of the cart that is being ordered: "gone" once it is ordered. A message tells why nobody knows. */
async function lookAtCart({ cartID, modifiedProducts }: OtcOrderRequest): Promise<CartState | { message: string }> {
  const cart = await askMedicationCart();
  if (cart.fetch_status === 'Fail') return { message: cart.fetch_message };
  const code = cart.result?.code;
  if (code === '02' || (code === '0' && cart.cartID !== cartID)) return 'gone';
  if (code !== '0') return { message: errorConstants.TryAgain };
  return contentOf(cart.products ?? cart.modifiedProducts) === contentOf(modifiedProducts) ? 'same' : 'changed';
}

const contentOf = (lines: MedicationLine[] | undefined) =>
  recordsIn(lines)
    .map(({ sku, quantity }) => `${sku} ${quantity}`)
    .sort()
    .join();

type CartState = 'same' | 'changed' | 'gone';

/** What was ordered or changed meanwhile, perhaps on another phone, isn't ordered from here. */
function openChangedCart(cart: CartState): undefined {
  forgetCarts();
  const isGone = cart === 'gone';
  if (isGone) openHome();
  else openMedicineCartAgain();
  showToast({ message: isGone ? pharmacyTexts.CartGone : pharmacyTexts.CartChanged, hideTime: 10_000 });
}
