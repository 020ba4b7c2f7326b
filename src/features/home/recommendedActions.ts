import { onlyShown } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants, type StorageKey } from '../../core/dBConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import type { InboxMessage } from '../../core/inboxMessage';
import { marketingInbox } from '../../core/marketingInbox';
import { getPharmacyProfile, type PatientProfile } from '../../core/patientRecords';
import type { Answered, ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { allMessages } from './backInStock';

type ActionKind = 'medical' | 'profile' | 'address' | 'products';

/** Something that the customer still has to do. */
export type RecommendedAction = {
  /** Of a product: the id of its inbox message. */
  id: number | string;
  heading: string;
  title: string;
  buttonText: string;
  image: PictureSource;
  type: ActionKind;
  /** Of a product only. */
  sku?: string;
};

const kinds: { [Kind in ActionKind]: Omit<RecommendedAction, 'id' | 'type' | 'sku'> } = {
  medical: {
    heading: 'Medical Profile',
    title: 'Add Medical Profile',
    buttonText: 'Add Profile',
    image: imageConstants.ActionPrescription,
  },
  profile: {
    heading: 'Upload Profile',
    title: 'Add your Profile Photo',
    buttonText: 'Add Profile',
    image: imageConstants.ActionPharmacy,
  },
  address: {
    heading: 'Address Management',
    title: 'Save your Address',
    buttonText: 'Add Address',
    image: imageConstants.ActionPharmacy,
  },
  products: {
    heading: 'Back in stock',
    title: '',
    buttonText: 'View product',
    image: imageConstants.ActionPharmacy,
  },
};

/** Both stored records have this form: one holds rows, the other the kinds that the customer dismissed. */
type Stored<T> = { actionData: T[] };

/** What the customer still has to do, without what they dismissed. */
export async function findActions(): Promise<RecommendedAction[]> {
  const [rows, messages] = await Promise.all([baseActions(), allMessages()]);
  const dismissed = await dismissedKinds();
  return [...rows, ...messages.map(backInStock)].filter(({ type }) => !dismissed.includes(type));
}

/** What is stored under a key. A list that cannot be read is removed: it would hide all actions until the sign-out. */
async function storedList<T>(key: StorageKey, isEntry: (entry: T) => boolean): Promise<T[] | undefined> {
  try {
    const stored = await Utility.getJsonValue<Stored<T>>(key);
    if (!stored) return undefined;
    if (stored.actionData.every(isEntry)) return stored.actionData;
  } catch (error) {
    TrackError(error);
  }
  await Utility.clearSingleValue(key);
}

const isKind = (kind: ActionKind) => Object.hasOwn(kinds, kind);

const dismissedKinds = async () => (await storedList(dBConstants.RecommendedDeleteData, isKind)) ?? [];

/** The rows that depend on the customer's records. They are kept until a screen that changes such a record drops them. */
async function baseActions(): Promise<RecommendedAction[]> {
  const stored = await storedList<RecommendedAction>(dBConstants.RecommendedActionsData, ({ type }) => isKind(type));
  // A stored picture belongs to the version of the app that stored it.
  if (stored) return stored.map((row) => ({ ...row, image: kinds[row.type].image }));

  const isSame = await sameSignIn();
  const [addresses, picture, isProfileKnown, patient] = await Promise.all([
    onlyShown(getService.serviceCall<AddressesAnswer>(apiConstants.GetAddressURL, {}, true)),
    Utility.getValue(dBConstants.ProfilePicture),
    Utility.getSecureValue(dBConstants.CurrentData),
    getPharmacyProfile(),
  ]);
  const missing: ActionKind[] = [];
  if (!isRecord(patient) || !patient.patient) missing.push('medical');
  if (!picture) missing.push('profile');
  if (!isRecord(addresses) || !addresses.result) missing.push('address');
  const rows = missing.map((type, id) => ({ id, ...kinds[type], type }));

  // Kept after a bad connection, they would ask for weeks for what the customer has done long ago.
  const isCertain = isProfileKnown && isRecord(addresses) && isRecord(patient) && !isBusy(patient);
  if (isCertain && (await isSame())) Utility.setJsonValue(dBConstants.RecommendedActionsData, { actionData: rows });
  return rows;
}

type AddressesAnswer = { result?: { code?: string }; errors?: object[] };

/** An answer that tells of the customer, not of a failure. */
const isRecord = <T extends { errors?: object[] }>(answer: ServiceAnswer<T> | null): answer is Answered<T> =>
  !!answer && answer.fetch_status !== 'Fail' && !answer.errors;

/** The pharmacy cannot tell just now. */
const isBusy = ({ result }: PatientProfile) => result?.code === '14';

function backInStock({ id, alert, sku }: InboxMessage): RecommendedAction {
  const product = alert.replace('Great news! Your product', '').replace('is back in stock.', '').trim();
  return { id, ...kinds.products, title: alert ? `${product}.` : '', type: 'products', sku };
}

/** A dismissed message counts as read; any other row stays away, for its whole kind, until the customer signs out. */
export async function dismissAction({ id, type }: RecommendedAction) {
  if (type === 'products') {
    await marketingInbox.setMessageRead(String(id));
  } else {
    const actionData = [...(await dismissedKinds()), type];
    await Utility.setJsonValue(dBConstants.RecommendedDeleteData, { actionData });
  }
}
