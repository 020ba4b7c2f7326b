import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { forgetCarts, getOTCCart, type OtcCartData, refreshOTCCart } from '../../core/cartLookups';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { getPharmacyProfile } from '../../core/patientRecords';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { logEvent } from '../../platform/analytics';
import { usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { changeMedicine } from './changeCart';
import { productItems } from './checkoutParams';
import { leaveEmptyCart, leaveFoundEmpty } from './leaveEmptyCart';
import { type Said, useCartFeedback } from './useCartFeedback';

/** The medication cart as its page shows and changes it, read from the server at each visit and after each change. */
export function useMedicationCart() {
  const navigation = useAppNavigation();
  const { Green900, PrimaryDarkColor } = usePalette();
  const { begin, run, feedback, isVisitor } = useCartFeedback();
  const [cart, setCart] = useState<OtcCartData>();

  const failure = { message: errorConstants.PleaseTryAgainComeBackLater };

  const show = async (answer: ServiceAnswer<OtcCartData> | undefined, said?: Said): Promise<Said> => {
    if (!answer || answer.fetch_status === 'Fail') return failure;
    if (answer.result?.code === '02') {
      if (said) await leaveEmptyCart(navigation, Green900);
      else leaveFoundEmpty(navigation, PrimaryDarkColor);
      return undefined;
    }
    if (answer.result?.code !== '0') return failure;
    setCart(answer);
    return said;
  };
  const load = () => run(async () => show(await refreshOTCCart()));

  const isFocused = useIsFocused();
  const startVisit = useEffectEvent(load);
  useEffect(() => {
    if (isFocused) startVisit();
  }, [isFocused]);

  const remove = (sku: string) =>
    run(async () => {
      const { code, after } = await changeMedicine(sku, () => 0);
      if (code !== '0') return { message: errorConstants.ProductCantRemoved };
      return show(after, { message: errorConstants.ProductRemoved, isGood: true });
    });

  /** A patient confirms the order, anybody else tells first who they are. */
  const checkOut = () =>
    run(async () => {
      const { cartID, totalPrice = '', products, modifiedProducts } = cart ?? {};
      const lines = products ?? modifiedProducts ?? [];
      if (!cartID || lines.length === 0) return failure;
      const request = { cartID, modifiedProducts: lines, totalPrice };
      const items = productItems(totalPrice, lines);
      const patientDetails = await getPharmacyProfile();
      if (!navigation.isFocused()) return undefined; // the customer has gone on meanwhile, or has been signed out
      const isPatient = patientDetails?.fetch_status !== 'Fail' && patientDetails?.result?.code === '0';
      navigation.navigate(
        pageConstants.CheckoutNavigator,
        isPatient
          ? {
              screen: pageConstants.ReturningUserOTCPage,
              params: { request, total: totalText(cart), patientDetails, productItems: items },
            }
          : {
              screen: pageConstants.WhoIsTheOrderForPage,
              params: { fromPage: appConstants.OTC, request, newUser: true, productItems: items },
            },
      );
      forgetCarts(); // an order empties it
      logEvent('begin_checkout', items);
      logEvent('view_cart', items);
      return undefined;
    });

  return {
    cart,
    feedback,
    isVisitor,
    retry: load,
    remove,
    checkOut,
    /** A stepper changes a quantity by itself, between these two, and has read the cart again. */
    beginChange: begin,
    endChange: (message: string, bgColor: string) => run(async () => show(await getOTCCart(), { message, bgColor })),
  };
}

/** "R1,234.50" of "R 1,234.50". */
export const totalText = (cart: OtcCartData | undefined) => `R${cart?.totalPrice?.slice(2) ?? ''}`;
