import { onlyShown, withTexts } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { recordsIn } from '../../core/records';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { getService, postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { delay } from '../../platform/delay';
import { TrackError } from '../../platform/trackError';
import { type AddressDetails, readableAddress } from './places';
import { clearShoppingMode, readShoppingMode, saveShoppingMode, type ShoppingMode } from './shoppingMode';

/** Code "0": there is a list; "03" and "04": nothing is saved. */
export type AddressesAnswer = { result?: { code?: string }; addresses?: AddressDetails[]; errors?: object[] };

const listCodes = ['0', '03', '04'];

/** The customer's saved addresses. */
export async function fetchSavedAddresses(): Promise<ServiceAnswer<AddressesAnswer>> {
  const answer = await onlyShown(getService.serviceCall<AddressesAnswer>(apiConstants.GetAddressURL, {}, true));
  if (answer.fetch_status === 'Fail' || !answer.addresses) return answer;
  return { ...answer, addresses: recordsIn(answer.addresses).map(readableAddress) };
}

type AddressFields = Record<'line1' | 'line2' | 'town' | 'pinCode' | 'province' | 'suburb' | 'type', string>;

/** Adds, corrects or deletes a saved address. */
export type AddressChangeRequest =
  | ({ action: 'add' | 'update'; pk: string | null; isShippingAddress: true; isBillingAddress: false } & AddressFields)
  | { action: 'delete'; pk: string };

/** `message` holds the address's key after a change that was made; else it may say why it wasn't. */
export type AddressChangeAnswer = { code?: string; message?: string };

/** "0" added, "01" corrected, "02" deleted. "06": the postal code isn't valid. */
const madeCodes = ['0', '01', '02'];

export const isMade = (answer: ServiceAnswer<AddressChangeAnswer>) =>
  answer.fetch_status !== 'Fail' && madeCodes.includes(answer.code ?? '');

const trimmed = (text?: string) => text?.trim() ?? '';

/** The request that adds an address, or corrects the saved one of its key. */
export const changeRequest = (
  action: 'add' | 'update',
  { line1, line2, town, pinCode, province, suburb, type, pk }: AddressDetails,
): Extract<AddressChangeRequest, AddressFields> => ({
  action,
  line1: trimmed(line1),
  line2: trimmed(line2),
  town: trimmed(town),
  pinCode: trimmed(pinCode),
  province: trimmed(province),
  suburb: trimmed(suburb),
  type: trimmed(type) || `${trimmed(line1)} ${trimmed(line2)}`,
  pk: trimmed(pk) || null,
  isShippingAddress: true,
  isBillingAddress: false,
});

const streetOf = ({ line1, line2 }: AddressDetails) => `${trimmed(line1)} ${trimmed(line2)}`.trim();

/** A nickname that only repeats the street follows it when that is corrected. */
export const withOwnName = (address: AddressDetails, before: AddressDetails = {}): AddressDetails => {
  const isStreet = [streetOf(before), trimmed(before.line1)].some(
    (street) => street.toLowerCase() === trimmed(address.type).toLowerCase(),
  );
  return isStreet ? { ...address, type: streetOf(address) } : address;
};

/**
 * Changes a saved address. The choice of where orders go follows: it is corrected with the address that it holds, and
 * gone with it.
 */
export async function changeAddress(request: AddressChangeRequest): Promise<ServiceAnswer<AddressChangeAnswer>> {
  const sent = withTexts(
    await postService.serviceCall<AddressChangeAnswer>(apiConstants.AddEditAddressURL, request, true),
  );
  const answer = sent.fetch_status === 'Fail' ? ((await madeUnheard(request)) ?? sent) : sent;
  if (isMade(answer)) await letChoiceFollow(request);
  return answer;
}

const compared = ['line1', 'line2', 'town', 'pinCode', 'province', 'suburb', 'type'] as const;

/** After a lost answer the account itself tells whether the change was made; sent again, an address would be there twice. */
async function madeUnheard(request: AddressChangeRequest): Promise<AddressChangeAnswer | undefined> {
  const answer = await fetchSavedAddresses();
  if (answer.fetch_status === 'Fail' || !listCodes.includes(answer.result?.code ?? '')) return undefined;
  const saved = recordsIn(answer.addresses);
  if (request.action === 'delete') {
    return saved.some(({ pk }) => pk === request.pk) ? undefined : { code: '02', message: request.pk };
  }
  const found = saved.find(
    (address) =>
      (request.action === 'add' || address.pk === request.pk) &&
      compared.every((field) => trimmed(address[field]) === trimmed(request[field])),
  );
  return found && { code: request.action === 'add' ? '0' : '01', message: found.pk };
}

async function letChoiceFollow(request: AddressChangeRequest) {
  const mode = await readShoppingMode();
  if (mode?.code !== '0' || !mode.pk || mode.pk !== request.pk) return;
  if (request.action === 'delete') return clearShoppingMode();
  const { line1, line2, town, pinCode, province, suburb, type, pk } = request;
  await saveShoppingMode(pickedAddress({ pk, type, line1, line2, suburb, town, province, pinCode }));
}

/**
 * The choice of where orders go, as it holds for an order: another phone of the customer may have corrected the address.
 * One that the account doesn't hold, or only a part of it, or that nobody can look up in time stays as it was chosen.
 */
export async function readCurrentMode(): Promise<ShoppingMode | null> {
  const mode = await readShoppingMode();
  if (mode?.code !== '0' || !mode.pk) return mode;
  const isSame = await sameSignIn();
  const answer = await Promise.race([fetchSavedAddresses(), delay(4000)]);
  const addresses = answer && answer.fetch_status !== 'Fail' ? recordsIn(answer.addresses) : [];
  const saved = addresses.find(({ pk }) => pk === mode.pk);
  if (!saved || isPartOf(saved, mode.data) || !(await isSame())) return mode;
  await letChoiceFollow(changeRequest('update', saved));
  return readShoppingMode();
}

/** The shopping mode that a saved address makes when it is picked. */
export function pickedAddress(address: AddressDetails) {
  const { line1 = '', line2 = '', type, pk } = address;
  const data = { ...address, selectedAddress: `${line1} ${line2}`, newAddress: '0' as const };
  return { data, code: '0' as const, type, pk };
}

export type SaveResult = { code: string; pk: string; type?: string };

const required = ['line1', 'town', 'pinCode', 'province', 'suburb'] as const;

/** Whether an address has all that a courier needs. */
export const isWhole = (address: AddressDetails) => required.every((field) => trimmed(address[field]));

/** Whatever their nicknames are. */
const isSamePlace = (one: AddressDetails, other: AddressDetails) =>
  [...required, 'line2' as const].every((field) => trimmed(one[field]) === trimmed(other[field]));

/** Whether an address says the same as the other one as far as it is filled in. Not every address has a second line. */
const isPartOf = (one: AddressDetails, other: AddressDetails) =>
  trimmed(one.line2) === trimmed(other.line2) &&
  required.every((field) => !trimmed(one[field]) || trimmed(one[field]) === trimmed(other[field]));

/** The saved address of the same place. */
async function findSaved(address: AddressFields): Promise<AddressDetails | undefined> {
  const answer = await fetchSavedAddresses();
  if (answer.fetch_status === 'Fail') return undefined;
  return recordsIn(answer.addresses).find((saved) => isSamePlace(saved, address));
}

/** Saves a looked-up address to the account, unless it is there already. Only the codes "0", "01" and "02" say that it is there. */
export async function SaveAddress(address: AddressDetails, action: 'add' | 'update' = 'add'): Promise<SaveResult> {
  const unsaved = { code: '', pk: '' };
  try {
    if (!isWhole(address)) return unsaved;
    const request = changeRequest(action, address);
    const isSame = await sameSignIn();
    const known = action === 'add' ? await findSaved(request) : undefined;
    if (known?.pk) return { code: '0', pk: known.pk, type: known.type };
    if (!(await isSame())) return unsaved;
    const answer = await changeAddress(request);
    if (answer.fetch_status === 'Fail') return unsaved;
    const { code = '', message = '' } = answer;
    if (isMade(answer)) return { code, pk: message, type: request.type };
    return code === '06' ? { ...unsaved, code } : unsaved;
  } catch (error) {
    TrackError(error);
    return unsaved;
  }
}
