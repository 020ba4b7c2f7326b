import { GreyRow } from '../../../shell/widgets/GreyRow';
import { type AddressDetails, streetAddress } from '../../location/places';
import { askBillingAddress } from './AddEditBillingAddressOverLay';
import { checkoutTexts } from '../texts';
import { useAsked } from '../useAsked';

type BillingAddressButtonProps = { addressDetails: AddressDetails; onDataChange: (address: AddressDetails) => void };

/** Where the bill goes, when that is another place. */
export const BillingAddressButton = ({ addressDetails, onDataChange }: BillingAddressButtonProps) => (
  <GreyRow
    heading={checkoutTexts.BillingAddress}
    lines={addressDetails.line1?.trim() ? [streetAddress(addressDetails)] : []}
    add={checkoutTexts.AddBillingAddress}
    onPress={useAsked(() => askBillingAddress(addressDetails), onDataChange)}
  />
);
