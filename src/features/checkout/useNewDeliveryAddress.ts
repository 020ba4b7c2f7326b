import { capitalised } from '../../core/capitalised';
import { useState } from 'react';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { sameSignIn } from '../../core/signIn';
import type { PageProps } from '../../shell/routes';
import { useAction } from '../../shell/useAction';
import { useReading } from '../../shell/useReading';
import {
  changeAddress,
  changeRequest,
  fetchSavedAddresses,
  isMade,
  pickedAddress,
  withOwnName,
} from '../location/addresses';
import { type AddressDetails, shortAddress } from '../location/places';
import { saveShoppingMode } from '../location/shoppingMode';
import { useAddressForm } from '../location/useAddressForm';
import { pickSavedAddress } from './choices/SavedAddressOverlay';
import { checkoutTexts } from './texts';
import { useAsked } from './useAsked';

const { PleaseProvideAValidPostalCode, PleaseTryAgain, PleaseTryAgainComeBackLater } = errorConstants;

/** The address to which an order goes, while the customer completes it, and its way into the address book. */
export function useNewDeliveryAddress({ route, navigation }: PageProps<'ConfirmNewDeliveryAddressDetailsPage'>) {
  const { addressDetails, popCount, pk: _pk, ...params } = route.params;
  const form = useAddressForm(addressDetails, checkoutTexts.ValidAddressName);
  /** What the form was filled with. A saved address is corrected, any other one is added. */
  const [filled, setFilled] = useState(addressDetails);
  const { pk = '' } = filled;
  const { start, feedback } = useAction();

  const { value: hasSaved, isReading } = useReading('saved addresses', async () => {
    const answer = await fetchSavedAddresses();
    // Where nobody knows, the choice itself tells why.
    return answer.fetch_status === 'Fail' || !!answer.errors || recordsIn(answer.addresses).length > 0;
  });

  const fill = (address: AddressDetails) => {
    form.fill(address);
    form.change({ type: capitalised(address.type?.replace(',', '')) || shortAddress(address) });
    form.unmark('type');
    setFilled(address);
  };

  const save = async (): Promise<string | undefined> => {
    const request = changeRequest(pk.trim() ? 'update' : 'add', withOwnName({ ...form.values, pk }, filled));
    const isSame = await sameSignIn();
    const answer = await changeAddress(request);
    if (!(await isSame())) return PleaseTryAgain; // the next customer's orders must not go there
    if (answer.fetch_status === 'Fail') return PleaseTryAgainComeBackLater;
    if (!isMade(answer)) {
      return answer.code === '06' ? PleaseProvideAValidPostalCode : answer.message || PleaseTryAgainComeBackLater;
    }
    const mode = pickedAddress({ ...request, pk: answer.message || pk });
    setFilled(mode.data);
    await saveShoppingMode(mode);
    if (!navigation.isFocused()) return; // a link has led the customer on meanwhile
    navigation.push(pageConstants.CheckoutNavigator, {
      screen: pageConstants.ReturningUserShoppingPage,
      params: { ...params, popCount: popCount + 1, addressDetails: mode.data, storeResults: [] },
    });
  };

  return {
    form,
    fill,
    hasSaved,
    pickSaved: useAsked(() => pickSavedAddress(pk), fill),
    onSave: () => {
      if (form.validate()) start(save);
    },
    feedback: { ...feedback, isLoading: feedback.isLoading || (isReading && hasSaved === undefined) },
  };
}
