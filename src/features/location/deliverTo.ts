import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { isSignedIn, sameSignIn } from '../../core/signIn';
import { askYesNo } from '../../shell/widgets/ConfirmCard';
import { withLoader } from '../../shell/widgets/openSheet';
import { isMade, isWhole, SaveAddress } from './addresses';
import { type AddressDetails, shortAddress, streetAddress } from './places';
import { saveShoppingMode } from './shoppingMode';
import { locationTexts } from './texts';

/**
 * Has orders delivered to an address that was looked up: saves it to the account and keeps it as the choice. Gives the
 * saved address. Where it can't be saved the customer is asked: null when they shop on with it all the same, undefined
 * when they look for another, and the choice before still holds. Only `canShopOn` offers the former. A visitor has no
 * account: the phone alone keeps the address.
 */
export async function deliverTo(
  address: AddressDetails,
  canShopOn: boolean,
): Promise<AddressDetails | null | undefined> {
  if (isWhole(address) && !(await isSignedIn())) {
    await saveShoppingMode({ data: address, code: '0' });
    return address;
  }
  const isSame = await sameSignIn();
  const saved = await withLoader(() => SaveAddress(address));
  if (!(await isSame())) return undefined; // the next customer's orders must not go there
  if (isMade(saved)) {
    const { pk, type } = saved;
    const data = { ...address, pk, type };
    await saveShoppingMode({ data, code: '0', type, pk });
    return data;
  }
  const canKeep = canShopOn && !!(streetAddress(address) || shortAddress(address));
  const isYes = await askYesNo({
    picture: imageConstants.ErrorDark,
    title: locationTexts.AddressError,
    text: locationTexts.AddressErrorText,
    ...(canKeep
      ? { yes: appConstants.ContinueShopping, no: locationTexts.SearchNewAddress }
      : { yes: locationTexts.SearchNewAddress }),
  });
  if (!canKeep || !isYes || !(await isSame())) return undefined;
  await saveShoppingMode({ data: address, code: '0' });
  return null;
}
