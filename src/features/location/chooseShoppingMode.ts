import { dBConstants } from '../../core/dBConstants';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import type { PickStoreOptions } from './choice/CollectYourOrder';
import type { FindAddressOptions } from './choice/SearchAddress';

// Loaded when somebody first chooses.
const choosers = () => import('./choice/choosers');

/**
 * Asks how orders shall reach the customer: `useShoppingMode` tells what holds then. It ends however the question is
 * left, and never fails: whoever asked goes on.
 */
export async function chooseShoppingMode(): Promise<void> {
  try {
    const isSame = await sameSignIn();
    await (await choosers()).askShoppingMode();
    if (await isSame()) await Utility.setValue(dBConstants.UserUpfrontInteraction, true);
  } catch (error) {
    TrackError(error);
  }
}

/** Lets the customer choose the store to collect from, which then holds for all orders; undefined when they left. */
export const pickStore = async (options?: PickStoreOptions) => (await choosers()).pickStore(options);

/**
 * Lets the customer find an address on a map, saves it and has all orders delivered there. Gives the address; null when
 * they shop on with one that couldn't be saved, undefined when they left.
 */
export const findAddress = async (options?: FindAddressOptions) => (await choosers()).findAddress(options);

/** Asks for an address for a form: a saved one or a new one. It also becomes where orders go. */
export const pickAddress = async () => (await choosers()).pickAddress();
