import { withoutNulls } from '../../core/onlyShown';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { forgetCarts } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { TrackError } from '../../platform/trackError';
import { clearShoppingMode } from '../location/shoppingMode';
import type { Store } from '../location/stores';
import type { OtcCheckoutResult } from '../pharmacy/otcOrder';
import { askForConfirmation, isCollected, type OrderConfirmAnswer } from './orderRecords';
import type { OrderConfirmationParams } from './routes';
import { storeOf } from './useOrder';

/** An order that was just placed, with the store where it is collected and the address that its confirmation went to. */
export type PlacedOrder = { store: Store; email: string } & (
  | { shopping: OrderConfirmAnswer; medicine?: undefined }
  | { medicine: OtcCheckoutResult; shopping?: undefined }
);

/** The back end takes its time to give an order its number. */
const asks = 6;
const pause = 5000;

async function withStore(shopping: OrderConfirmAnswer, storeCode: string): Promise<PlacedOrder> {
  const isCollection = isCollected(shopping.cart?.deliveryModes?.[0]?.deliveryMode);
  const store = await storeOf(isCollection ? storeCode : undefined);
  return { shopping, store, email: shopping.customer?.uid ?? '' };
}

/** What the phone wrote down before the payment. */
async function keptSummary(): Promise<OrderConfirmAnswer | undefined> {
  try {
    const kept = await Utility.getJsonValue<OrderConfirmAnswer>(dBConstants.OrderConfirmCache);
    return kept?.cart ? withoutNulls(kept) : undefined;
  } catch (error) {
    TrackError(error);
    return undefined;
  }
}

/** The order that the page confirms; null when nobody knows anything of it. */
export function useOrderConfirmation({ cartId = '', storeID = '', forPage, result }: OrderConfirmationParams) {
  const [placed, setPlaced] = useState<PlacedOrder | null>();
  const isMedicine = forPage === appConstants.OTCCart;
  useForgottenChoices();

  const findMedicine = async () => {
    if (!result?.orderNumber) return setPlaced(null);
    const email = await Utility.getSecureValue<string>(dBConstants.UserEmail).catch(TrackError);
    const store = await storeOf(result.storeDetails?.storeId);
    setPlaced({ medicine: withoutNulls(result), store, email: email ?? '' });
  };

  const find = useEffectEvent(async (isHere: () => boolean) => {
    if (isMedicine) return findMedicine();
    for (let ask = 1; isHere(); ask++) {
      const order = await askForConfirmation(cartId);
      if (order) return setPlaced(await withStore(order, storeID));
      if (ask === 1) {
        const kept = await keptSummary();
        if (kept) setPlaced(await withStore(kept, storeID));
      }
      if (ask === asks) return setPlaced((shown) => shown ?? null);
      await delay(pause);
    }
  });

  useEffect(() => {
    let isHere = true;
    find(() => isHere).catch((error) => {
      TrackError(error);
      setPlaced((shown) => shown ?? null);
    });
    return () => {
      isHere = false;
    };
  }, []);

  return { placed, isMedicine };
}

/** What the order has made stale: the cart, where it goes to, and the list of orders. */
function useForgottenChoices() {
  useFocusEffect(
    useCallback(() => {
      const forget = async () => {
        await forgetCarts();
        await clearShoppingMode();
        await Utility.clearSingleValue(dBConstants.OrderHistoryData);
      };
      forget().catch(TrackError);
    }, []),
  );
}
