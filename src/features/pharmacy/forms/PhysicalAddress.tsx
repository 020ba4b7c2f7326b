import { type Ref, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import { TrackError } from '../../../platform/trackError';
import type { FieldHandle } from '../../../shell/widgets/OutlinedField';
import { PickedField } from '../../../shell/widgets/PickedField';
import { pickAddress } from '../../location/chooseShoppingMode';
import { type AddressDetails, shortAddress } from '../../location/places';
import { pharmacyTexts } from '../texts';

type PhysicalAddressProps = {
  required?: boolean;
  /** What the field shows until an address is chosen. */
  address?: string;
  addressError?: boolean;
  errorMessage?: string;
  setAddress: (address: AddressDetails) => void;
  ref?: Ref<FieldHandle>;
};

const shortened = (text: string) => (text.length < 40 ? text : `${text.slice(0, 40)}...`);

/** A field that is filled from the customer's address book, or with a new address. */
export function PhysicalAddress({
  address = '',
  addressError,
  errorMessage = errorConstants.PleaseProvide + pharmacyTexts.PhysicalAddress.toLowerCase(),
  setAddress,
  ...field
}: PhysicalAddressProps) {
  const [shown, setShown] = useState(shortened(address));
  const choose = async () => {
    const chosen = await pickAddress().catch(TrackError);
    if (!chosen) return;
    setShown(shortened(shortAddress(chosen)));
    setAddress(chosen);
  };
  return (
    <PickedField
      {...field}
      label={pharmacyTexts.PhysicalAddress}
      value={shown}
      hasError={addressError === true}
      errorMessage={errorMessage}
      onPressIn={choose}
    />
  );
}
