import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { postService } from '../../core/services';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { uuid } from '../../platform/hashing';
import { navigationRef } from '../../shell/navigationRef';
import type { ProductItems } from '../cart/checkoutParams';
import { openPaidResult } from '../payment/afterResult';
import { type OtcCheckoutResult, type OtcOrderRequest, otcCheckout, otcOutcome } from './otcOrder';
import { forgetPatient } from './patientRecords';

/** The last order whose answer never came. */
let unheard: { cartID: string; orderNo: string } | undefined;

/**
 * Orders medicine from the shelf and opens the page that says how that ended; gives a message when nothing was sent.
 * An order without an answer may have arrived: sent again, it keeps its number, so that it is booked once.
 */
export async function sendOtcOrder(
  request: OtcOrderRequest,
  claim: Parameters<typeof otcCheckout>[1],
  productItems?: ProductItems,
): Promise<string | undefined> {
  if (!(await getCustomerDetails())) return errorConstants.TryAgain;
  const { cartID } = request;
  const orderNo = unheard?.cartID === cartID ? unheard.orderNo : uuid();
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const order = otcCheckout(request, claim, { orderNo, perklineNumber });
  if (order.missing) return order.message;

  const answer = await postService.serviceCall<OtcCheckoutResult>(apiConstants.OTCCheckoutUrl, order.body, true);
  unheard = answer.fetch_status === 'Fail' ? { cartID, orderNo } : undefined;
  const params = otcOutcome(answer);
  if (params.isVoucherSuccess) {
    await forgetPatient();
    openPaidResult(params);
  } else {
    navigationRef.navigate(pageConstants.CommonNavigator, { screen: pageConstants.SuccessPage, params });
  }
  if (productItems?.items) logEvent('purchase', productItems);
}
