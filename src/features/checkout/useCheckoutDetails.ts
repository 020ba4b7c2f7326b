import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { logEvent } from '../../platform/analytics';
import type { PageProps } from '../../shell/routes';
import { type Outcome, useAction } from '../../shell/useAction';
import { isWhole } from '../location/addresses';
import { cancelEBucks } from './eBucks';
import { type CheckoutChoices, checkOut } from './checkoutCall';
import { checkoutTexts } from './texts';
import { useAsked } from './useAsked';
import { askRecipient } from './choices/WhoIsTheOrderForOVerLay';

const { CLPEError, PleaseProvideYour, PleaseTryAgain, PleaseTryAgainComeBackLater } = errorConstants;

/** What a checkout still lacks; undefined when there is all it needs. */
function missingPlace({ isPickUp, store, billing, address }: CheckoutChoices): string | undefined {
  if (!isPickUp) return isWhole(address) ? undefined : PleaseProvideYour + checkoutTexts.ValidDeliveryAddress;
  if (!store?.code.trim()) return checkoutTexts.SelectStore;
  return isWhole(billing) ? undefined : PleaseProvideYour + checkoutTexts.ValidBillingAddress;
}

/** How the customer wants the order, and the checkout of it. */
export function useCheckoutDetails({ route, navigation }: PageProps<'ReturningUserShoppingPage'>) {
  const { code, popCount, userDetails, request, productItems, ...given } = route.params;
  const { start, say, feedback } = useAction();
  const [choices, setChoices] = useState<CheckoutChoices>(() => ({
    isPickUp: code === '1',
    recipient: userDetails,
    address: (code === '0' && given.addressDetails) || {},
    store: code === '1' ? given.storeDetails : undefined,
    billing: given.billingAddress,
    instructions: '',
  }));
  const change = (changes: Partial<CheckoutChoices>) => setChoices((before) => ({ ...before, ...changes }));

  const placeCheckout = async (): Promise<string | Outcome | undefined> => {
    const outcome = await checkOut(request, choices);
    if (productItems?.items) logEvent('add_shipping_info', productItems);
    if ('failure' in outcome) {
      const { failure: message, hasTooManyEBucks } = outcome;
      return hasTooManyEBucks
        ? { message, extraFunction: appConstants.RemoveEBucks, onExtraFunction: removeEBucks }
        : message;
    }
    if (!navigation.isFocused()) return undefined; // a link has led the customer on meanwhile
    // Each page of checkout is an entry of the outermost stack, and the cart lies under them.
    if ('isSentBack' in outcome) {
      navigation.dispatch(StackActions.pop(popCount || 1));
      return undefined;
    }
    navigation.push(pageConstants.ShoppingNavigator, {
      screen: pageConstants.CheckOutOrderDetailsPage,
      params: { ...outcome, productItems, code: choices.isPickUp ? '1' : '0' },
    });
    return undefined;
  };

  const removeEBucks = () =>
    start(async () => {
      const isRemoved = await cancelEBucks();
      if (isRemoved) return { message: checkoutTexts.EBucksRemoved, isGood: true };
      return isRemoved === undefined ? PleaseTryAgain : PleaseTryAgainComeBackLater;
    }, PleaseTryAgain);

  const completeRecipient = useAsked(
    () => askRecipient(choices.recipient, true),
    (recipient) => change({ recipient }),
  );

  return {
    choices,
    change,
    handleCheckout: () => {
      const { firstName, emailAddress } = choices.recipient;
      const message = missingPlace(choices);
      if (message) say(message);
      else if (!firstName?.trim() || !emailAddress?.trim()) completeRecipient();
      else start(placeCheckout, CLPEError);
    },
    feedback,
  };
}
