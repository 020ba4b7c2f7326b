import { recordsIn } from '../../../core/records';
import { sameSignIn } from '../../../core/signIn';
import { openSheet, withLoader } from '../../../shell/widgets/openSheet';
import { fetchSavedAddresses } from '../addresses';
import type { AddressDetails } from '../places';
import { readShoppingMode } from '../shoppingMode';
import { HowWouldYouLikeToShopOverlay } from './HowWouldYouLikeToShopOverlay';
import { UpfrontReturning } from './UpfrontReturning';

export { pickStore } from './CollectYourOrder';
export { findAddress } from './SearchAddress';

/** Asks how orders shall reach the customer, and ends however that is left. Who has an address book chooses from it. */
export async function askShoppingMode(): Promise<void> {
  const isSame = await sameSignIn();
  const [answer, mode] = await withLoader(() => Promise.all([fetchSavedAddresses(), readShoppingMode()]));
  if (!(await isSame())) return; // the next customer would see where this one lives
  const addresses = answer.fetch_status === 'Fail' ? undefined : answer.addresses;
  const storeCode = mode?.code === '1' ? mode.data.name : undefined;
  await openSheet<AddressDetails>((leave) =>
    Array.isArray(addresses) ? (
      <UpfrontReturning main addresses={recordsIn(addresses)} storeCode={storeCode} closeModal={leave} />
    ) : (
      <HowWouldYouLikeToShopOverlay main closeModal={() => leave()} />
    ),
  );
}

/** Asks for an address that a form wants; undefined when the customer left without one. */
export async function pickAddress(): Promise<AddressDetails | undefined> {
  const isSame = await sameSignIn();
  const answer = await withLoader(fetchSavedAddresses);
  if (!(await isSame())) return undefined;
  const hasFailed = answer.fetch_status === 'Fail' || !!answer.errors;
  const addresses = hasFailed ? [] : recordsIn(answer.addresses);
  return openSheet<AddressDetails>((leave) => (
    <UpfrontReturning physicalAddress addresses={addresses} hasFailed={hasFailed} closeModal={leave} />
  ));
}
