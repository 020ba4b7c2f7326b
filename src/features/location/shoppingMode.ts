import { useSelector } from 'react-redux';
import { appConstants } from '../../core/appConstants';
import { capitalised } from '../../core/capitalised';
import { dBConstants } from '../../core/dBConstants';
import { type AppState, store } from '../../core/store';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { useReading } from '../../shell/useReading';
import { type AddressDetails, readableAddress, shortAddress } from './places';
import { readableStore, type Store } from './stores';

/** How the customer gets an order: delivered (code "0") or collected (code "1"). */
export type ShoppingMode =
  | {
      code: '0';
      data: AddressDetails;
      /** The nickname and key under which the account holds the address. Missing when it couldn't be saved. */
      type?: string;
      pk?: string;
    }
  | {
      code: '1';
      data: Store;
      /** The stores that were offered, to be offered again at checkout. */
      storeResults?: Store[];
    };

/** What the customer has chosen on this phone; null before a choice, after an order and after a sign-out. */
export async function readShoppingMode(): Promise<ShoppingMode | null> {
  try {
    const mode = await Utility.getJsonValue<ShoppingMode>(dBConstants.UpfrontData);
    if (!mode?.data) return null;
    return mode.code === '0'
      ? { ...mode, data: readableAddress(mode.data) }
      : { ...mode, data: readableStore(mode.data) };
  } catch (error) {
    TrackError(error);
    return null;
  }
}

const write = (mode: ShoppingMode | null) =>
  mode ? Utility.setJsonValue(dBConstants.UpfrontData, mode) : Utility.clearSingleValue(dBConstants.UpfrontData);

const signalChange = () => store.dispatch({ type: 'change_upfront' });

/** Keeps a choice in place of the one before, and tells every screen that shows it. */
export async function saveShoppingMode(mode: ShoppingMode) {
  await write(mode);
  signalChange();
}

/** Takes the choice away: the next order asks again. */
export async function clearShoppingMode() {
  await write(null);
  signalChange();
}

/** The choice as a screen shows it, read again at each visit and after each change. Undefined while nobody has looked. */
export function useShoppingMode(): ShoppingMode | null | undefined {
  const change = useSelector((state: AppState) => state.upfrontData);
  return useReading<ShoppingMode | null>('shopping mode', readShoppingMode, { again: [change] }).value;
}

/** Where the order goes, for prices, stock and delivery times; "" without a choice. */
export function postalCodeOf(mode: ShoppingMode | null | undefined): string {
  if (mode?.code === '0') return mode.data.pinCode ?? '';
  return (mode?.code === '1' && mode.data.address?.postalCode) || '';
}

export const readPostalCode = async () => postalCodeOf(await readShoppingMode());

/** The choice in words: a small label and the place below it. */
export function describeShoppingMode(mode: ShoppingMode | null | undefined) {
  if (mode?.code === '0') return { label: appConstants.DeliveringTo, place: placeOf(mode) };
  if (mode?.code === '1') return { label: appConstants.CollectingFrom, place: mode.data.displayName ?? '' };
  return undefined;
}

/** An address by its nickname and street. A nickname that only repeats the street isn't said twice. */
function placeOf({ data, type }: Extract<ShoppingMode, { code: '0' }>) {
  const { line1 = '', line2 = '' } = data;
  const street = `${line1} ${line2}`.trim();
  if (!type) return shortAddress(data);
  return [street, line1.trim()].includes(type.trim()) ? street : `${capitalised(type)} ${street}`;
}
