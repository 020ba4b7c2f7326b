import { sensor } from '../platform/biometrics';
import { TrackError } from '../platform/trackError';
import { dBConstants } from './dBConstants';
import { Utility } from './Utility';

// The phone keeps one password, for signing in by finger or face. Whose it is lies beside it: several people may use
// the phone, and the customer who signed in last may have done so without a password.
const readOwner = () => Utility.getSecureValue(dBConstants.PasswordOwner);

/** The names of the customer who signed in last. */
const lastCustomer = () =>
  Promise.all([Utility.getSecureValue(dBConstants.UserEmail), Utility.getSecureValue(dBConstants.PerklineNumber)]);

/** The back end gave the names: one of them may be missing, or no text. */
const has = (names: unknown[], wanted: unknown) =>
  names.some((name) => `${name ?? ''}`.toLowerCase() === `${wanted}`.toLowerCase());

/** Whether a finger or face may sign in this identifier, exactly as typed, with the kept password. */
export async function opensByBiometrics(identifier: string): Promise<boolean> {
  if ((await Utility.getSecureValue<boolean>(dBConstants.IsBiometric)) !== true) return false;
  const names = await lastCustomer();
  const owner = await readOwner();
  return names.includes(identifier) && (!owner || has(names, owner));
}

/** Without a sensor or a lock of its own, a phone can ask nobody to prove who they are: it then keeps no password. */
async function canAsk() {
  try {
    return (await sensor()).available;
  } catch (error) {
    TrackError(error);
    return false;
  }
}

/**
 * Keeps the password that has just signed somebody in; to be called while the last customer's names are still stored.
 * Another person's consent to biometrics does not count for them.
 */
export async function keepPassword(identifier: string, password: string): Promise<void> {
  const names = await lastCustomer();
  const owner = await readOwner();
  const isOwner = owner
    ? has([owner], identifier) || (has(names, identifier) && has(names, owner))
    : has(names, identifier);
  if (!isOwner) await Utility.setSecureValue(dBConstants.IsBiometric, false);
  await Utility.setSecureValue(dBConstants.PasswordOwner, identifier);
  if (await canAsk()) await Utility.setSecureValue(dBConstants.UserPassword, password);
  else await forgetPassword();
}

/** Tells who is signed in now. What another customer left for finger or face goes, with their consent. */
export async function forgetOthersPassword(names: unknown[]): Promise<void> {
  const owner = await readOwner();
  if (!owner) return;
  if (has(names, owner)) {
    if (!(await canAsk())) await forgetPassword();
    return;
  }
  await Utility.setSecureValue(dBConstants.IsBiometric, false);
  await forgetPassword();
  await Utility.clearSecureValue(dBConstants.PasswordOwner);
}

export const forgetPassword = () => Utility.clearSecureValue(dBConstants.UserPassword);
