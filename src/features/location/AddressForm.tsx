import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { heightPx } from '../../shell/sizing';
import { BuildingField, PostalCodeField, StreetField, SuburbField } from '../../shell/widgets/AddressFields';
import { DropDownPicker } from '../../shell/widgets/DropDownPicker';
import { InputFieldLabel } from '../../shell/widgets/InputFieldLabel';
import { PlaceSuggestions } from './PlaceSuggestions';
import { type AddressDetails, placeDetails, usePlaceSuggestions } from './places';
import { locationTexts } from './texts';
import type { AddressFormState } from './useAddressForm';

const provinces = [
  'North West',
  'Free State',
  'Eastern Cape',
  'KwaZulu-Natal',
  'Northern Cape',
  'Gauteng',
  'Limpopo',
  'Mpumalanga',
  'Western Cape',
];

/** A phone can't scroll to what hangs out of a form's end, so the menu scrolls in itself. */
const phoneMenu = Platform.OS === 'web' ? undefined : { maxHeight: heightPx(168) };

type AddressFormProps = {
  form: AddressFormState;
  /** Offers places while the street is typed, and gets the address of the chosen one: `form.fill` takes it. */
  onPlace?: (address: AddressDetails) => void;
  /** Stands under the street. */
  children?: ReactNode;
};

/** The fields of an address, for the frame of any form. */
export function AddressForm({ form, onPlace, children }: AddressFormProps) {
  const { suggestions, suggest, clear } = usePlaceSuggestions();
  const street = form.field('line1', appConstants.StreetAddress);

  const choose = async (placeId: string) => {
    clear();
    const address = await placeDetails(placeId);
    if (address.selectedAddress) onPlace?.(address); // what was typed outlives a place that can't be looked up
  };

  return (
    <>
      <StreetField
        {...street}
        emitValue={(text) => {
          street.emitValue(text);
          if (onPlace) suggest(text);
        }}
      />
      <PlaceSuggestions suggestions={suggestions} onChosen={choose} />
      {children}
      <BuildingField {...form.field('line2', appConstants.Building + locationTexts.Optional)} />
      <SuburbField {...form.field('suburb', appConstants.Suburb)} />
      <InputFieldLabel
        {...form.field('town', appConstants.CityTown)}
        required
        maxLength={30}
        autoCapitalize="words"
        autoComplete="postal-address-locality"
      />
      <DropDownPicker
        title={appConstants.Province}
        required
        menuData={provinces}
        menuStyle={phoneMenu}
        value={form.values.province}
        setValue={(province) => form.change({ province })}
        {...form.mark('province', appConstants.Province)}
      />
      <PostalCodeField {...form.field('pinCode', appConstants.PostalCode)} />
    </>
  );
}
