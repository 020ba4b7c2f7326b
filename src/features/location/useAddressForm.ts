import { appConstants } from '../../core/appConstants';
import { capitalised } from '../../core/capitalised';
import { errorConstants } from '../../core/errorConstants';
import { useForm } from '../../shell/forms/useForm';
import type { AddressDetails } from './places';

const words = {
  line1: 'street address',
  suburb: 'suburb',
  town: 'city/town',
  province: 'province',
  pinCode: 'postal code',
};

const valuesOf = (address: AddressDetails) => ({
  line1: address.line1 ?? '',
  line2: address.line2 ?? '',
  suburb: address.suburb ?? '',
  town: address.town ?? '',
  province: address.province ?? '',
  pinCode: address.pinCode ?? '',
});

const isFilled = (text: string) => text.trim() !== '';
const isPostalCode = (text: string) => appConstants.RegexPincode.test(text) && text !== '0000';

/** What a wrong field says, unless its text is right. */
const rule = (word: string, isRight: (text: string) => boolean) => (text: string) =>
  isRight(text) || errorConstants.PleaseProvideYour + word;

/** A place whose name is known is right whatever letters it has, as Bo-Kaap. */
const placeRule =
  (field: 'suburb' | 'town') => (text: string, _form: unknown, known?: { suburb: string; town: string }) =>
    (isFilled(text) && text === known?.[field]) ||
    rule(words[field], (name) => appConstants.RegexSuburb.test(name))(text);

/**
 * The fields and rules of every address that is typed. With `nameWord` the address also needs a nickname, and the word
 * is what a missing one is called.
 */
export function useAddressForm(address: AddressDetails = {}, nameWord?: string) {
  const form = useForm(
    { ...valuesOf(address), type: capitalised(address.type) },
    {
      line1: rule(words.line1, isFilled),
      suburb: placeRule('suburb'),
      town: placeRule('town'),
      province: rule(words.province, isFilled),
      pinCode: rule(words.pinCode, isPostalCode),
      type: nameWord ? rule(nameWord, isFilled) : undefined,
    },
  );
  return {
    ...form,
    /** Puts another address in place of what was typed; the nickname stays. */
    fill: (other: AddressDetails) => form.reset(valuesOf(other)),
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;
