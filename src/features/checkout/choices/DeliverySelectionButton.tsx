import { capitalised } from '../../../core/capitalised';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { type AddressDetails, streetAddress } from '../../location/places';
import { pickSavedAddress } from './SavedAddressOverlay';
import { checkoutTexts } from '../texts';
import { useAsked } from '../useAsked';

type DeliverySelectionButtonProps = {
  addressDetails: AddressDetails;
  onDataChange: (address: AddressDetails) => void;
};

/** Where the order goes. */
export function DeliverySelectionButton({ addressDetails, onDataChange }: DeliverySelectionButtonProps) {
  const { line1 = '', line2 = '', type = '', pk } = addressDetails;
  const street = line1.trim() && streetAddress(addressDetails);
  // An address that was saved without a nickname has its street for one.
  const nickname = [line1, `${line1} ${line2}`].some((text) => text.trim() === type.trim()) ? '' : capitalised(type);
  return (
    <GreyRow
      heading={checkoutTexts.DeliveringTo}
      value={street && (nickname || street)}
      detail={nickname && street}
      add={checkoutTexts.AddDeliveryAddress}
      onPress={useAsked(() => pickSavedAddress(pk), onDataChange)}
    />
  );
}
