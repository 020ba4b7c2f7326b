import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { sameSignIn } from '../../core/signIn';
import { ConfirmCard } from '../../shell/widgets/ConfirmCard';
import { openSheet, withLoader } from '../../shell/widgets/openSheet';
import { isMade, SaveAddress } from './addresses';
import { type AddressDetails, shortAddress, streetAddress } from './places';
import { saveShoppingMode } from './shoppingMode';
import { locationTexts } from './texts';

/**
 * Has orders delivered to an address that was looked up: saves it to the account and keeps it as the choice. Gives the
 * saved address. Where it can't be saved the customer is asked: null when they shop on with it all the same, undefined
 * when they look for another, and the choice before still holds. Only `canShopOn` offers the former.
 */
export async function deliverTo(
  address: AddressDetails,
  canShopOn: boolean,
): Promise<AddressDetails | null | undefined> {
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
  const shopsOn = await openSheet<boolean>((answer) => <AddressError canShopOn={canKeep} onAnswer={answer} />);
  if (!shopsOn || !(await isSame())) return undefined;
  await saveShoppingMode({ data: address, code: '0' });
  return null;
}

type AddressErrorProps = { canShopOn: boolean; onAnswer: (shopsOn: boolean) => void };

function AddressError({ canShopOn, onAnswer }: AddressErrorProps) {
  const searchOn = () => onAnswer(false);
  const answers = canShopOn
    ? { yes: appConstants.ContinueShopping, onYes: () => onAnswer(true), no: locationTexts.SearchNewAddress }
    : { yes: locationTexts.SearchNewAddress, onYes: searchOn };
  return (
    <ConfirmCard
      {...answers}
      picture={imageConstants.ErrorDark}
      title={locationTexts.AddressError}
      text={locationTexts.AddressErrorText}
      onClose={searchOn}
    />
  );
}
