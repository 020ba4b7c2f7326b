import { setUserId } from '../platform/analytics';
import { marketing } from '../platform/marketing';
import { TrackError } from '../platform/trackError';
import { apiConstants } from './apiConstants';
import { dBConstants, type StorageKey } from './dBConstants';
import { eventListener } from './eventListener';
import { forgetOthersPassword } from './keptPassword';
import { isOwnPath } from './ownPath';
import { isRecord, recordsIn } from './records';
import { withTexts } from './onlyShown';
import { cacheExpire } from './remoteConfig';
import type { Answered, ServiceAnswer } from './serviceAnswer';
import { getService } from './services';
import { isSignedIn, sameSignIn } from './signIn';
import { Utility } from './Utility';

export type PointsTransaction = {
  id: string | number;
  /** The calendar date is the part before the "T". */
  date: string;
  location: string;
  spent?: number;
  earned?: number;
  /** Cashback spent instead of a purchase. */
  redeemFlag?: boolean;
  redeemAmount?: number;
};

export type PointsBucket = { name: string; value?: number; logoUrl?: string };

export type CashbackTransaction = {
  issueDate: string;
  amountIssued?: number | string;
  /** Cashback spent; otherwise earned. */
  isRedeem?: boolean;
  redeemAmount?: number | string;
  /** 0: cashback made of points. */
  storeId?: number;
  storeName?: string;
  coins?: number;
};

/** The member's loyalty statement. */
export type LoyaltyDetails = {
  perklineNumber?: string;
  pointsStatement?: {
    startDate?: string;
    endDate?: string;
    africaAccount?: {
      pointsBalance?: number;
      pointsToQualify?: number | string;
      psTransactions?: { psTransactionList?: PointsTransaction[] };
      ps_PointsBuckets?: { psPointList?: PointsBucket[] };
      ps_PartnerPoints?: { balance?: number; iconImageUrl?: string };
    };
  };
  cbrStatement?: {
    africaCBRAccount?: { cbrBalance?: number | string; cbrTransactionList?: CashbackTransaction[] };
  };
};

/** The signed-in customer as the back end describes them; code "0" means found. */
export type CustomerDetails = {
  result?: { code?: string };
  emailAddress?: string;
  firstName?: string;
  lastName?: string;
  idNumber?: string;
  dateOfBirth?: string;
  gender?: string;
  personID?: string | number;
  hashedEmailId?: string;
  chatEnabled?: boolean;
  babyClubFlag?: boolean;
  SAResident?: boolean;
  /** The profile picture, below `BASE_URL`. */
  barCodeImage?: { url?: string };
  /** The loyalty card's barcode: a PNG picture as Base64. */
  barCodePerklineImage?: string;
  contactDetails?: { typeID: string; number: string }[];
  loyaltyDetails?: LoyaltyDetails | null;
  segmentDetails?: { segmentID: number }[];
};

const contactKeys: Record<string, StorageKey> = {
  '2': dBConstants.MobileNumber,
  '4': dBConstants.AlternativeMobileNumber,
};

export const segmentKeys: Record<number, StorageKey | undefined> = {
  100004: dBConstants.NewEnrollment,
  100007: dBConstants.SeniorsClub,
  100011: dBConstants.PerklineGold,
  100012: dBConstants.BlueCard,
  100013: dBConstants.PerklineStaff,
  100020: dBConstants.BabyClub,
  100021: dBConstants.BabyClub,
  100022: dBConstants.BabyClub,
  100023: dBConstants.BabyClub,
  100024: dBConstants.BabyClub,
  100025: dBConstants.BabyClub,
  100042: dBConstants.BodyShop,
};

const texts = [
  'emailAddress',
  'firstName',
  'lastName',
  'idNumber',
  'dateOfBirth',
  'gender',
  'hashedEmailId',
  'barCodePerklineImage',
] as const;

/** Leaves out what cannot be read: a value of a wrong kind would fail every screen that shows it, until the sign-out. */
function readable(customer: CustomerDetails): CustomerDetails {
  const wrong = texts.filter((name) => customer[name] !== undefined && typeof customer[name] !== 'string');
  const { loyaltyDetails } = customer;
  const number: unknown = loyaltyDetails?.perklineNumber;
  return {
    ...customer,
    ...Object.fromEntries(wrong.map((name) => [name, undefined])),
    contactDetails: withTexts(recordsIn(customer.contactDetails)),
    segmentDetails: recordsIn(customer.segmentDetails),
    loyaltyDetails: isRecord(loyaltyDetails)
      ? { ...loyaltyDetails, perklineNumber: typeof number === 'string' ? number : undefined }
      : loyaltyDetails && undefined,
  };
}

/** The profile as the back end sends it now; an empty record when nobody is signed in. */
export async function customerDetails(): Promise<ServiceAnswer<CustomerDetails>> {
  try {
    if (!(await isSignedIn())) return {};
    const answer = await getService.serviceCall<CustomerDetails>(apiConstants.CurrentCustomerUrl, {}, true);
    return isFound(answer) ? readable(answer) : answer;
  } catch (error) {
    TrackError(error);
    return {};
  }
}

export const isFound = (answer: ServiceAnswer<CustomerDetails> | null): answer is Answered<CustomerDetails> =>
  !!answer && answer.fetch_status !== 'Fail' && answer.result?.code === '0';

/** Spreads a profile over the keys that screens read. All writes start together: see `sameSignIn`. */
export async function setUserData(customer: CustomerDetails): Promise<void> {
  if (customer.result?.code !== '0') return;
  try {
    const { emailAddress, loyaltyDetails } = customer;
    const picture = `${customer.barCodeImage?.url ?? ''}`;
    const secure: [StorageKey, unknown][] = [
      [dBConstants.PerklineNumber, loyaltyDetails?.perklineNumber],
      [dBConstants.UserEmail, emailAddress],
      [dBConstants.FirstName, customer.firstName],
      [dBConstants.LastName, customer.lastName],
      [dBConstants.IDNumber, customer.idNumber],
      [dBConstants.DOB, customer.dateOfBirth],
      [dBConstants.Gender, customer.gender],
      [dBConstants.PersonID, customer.personID],
      [dBConstants.HashedEmailId, customer.hashedEmailId],
      [dBConstants.ChatEnabled, customer.chatEnabled],
      [dBConstants.BabyClubFlag, customer.babyClubFlag],
      [dBConstants.SAResident, customer.SAResident],
    ];
    for (const { typeID, number } of customer.contactDetails ?? []) {
      if (contactKeys[typeID]) secure.push([contactKeys[typeID], number]);
    }
    for (const { segmentID } of customer.segmentDetails ?? []) {
      if (segmentKeys[segmentID]) secure.push([segmentKeys[segmentID], true]);
    }
    introduce(customer.personID, customer.hashedEmailId); // without waiting, like the writes: see `sameSignIn`
    await Promise.all([
      ...secure.map(([key, value]) => Utility.setSecureValue(key, value)),
      Utility.setValue(dBConstants.PerklineImage, customer.barCodePerklineImage),
      Utility.setValue(dBConstants.ProfilePicture, isOwnPath(picture) ? picture : null),
      Utility.setSecureJson(dBConstants.LoyaltyDetails, loyaltyDetails),
      Utility.setJsonValue(dBConstants.GetTempData, true),
      Utility.setJsonValue(dBConstants.CanShowLoad, false),
      // The marks of a complete and of a fresh profile come last.
      Utility.setSecureValue(dBConstants.CurrentData, emailAddress || customer.firstName),
      Utility.setSecureValue(dBConstants.TempData, emailAddress, cacheExpire(dBConstants.AccountTime)),
    ]);
    await forgetOthersPassword([emailAddress, loyaltyDetails?.perklineNumber]);
  } catch (error) {
    TrackError(error);
  }
}

/** Tells the outside services whom the app is talking about. */
function introduce(personID?: string | number | null, hashedEmailId?: string | null) {
  if (personID) {
    eventListener.setUserId(personID);
    marketing.setContactKey(String(personID));
  }
  if (hashedEmailId) setUserId(hashedEmailId);
}

/** Names the stored customer to the outside services, which forget them when the app ends. */
export async function introduceCustomer(): Promise<void> {
  const personID = await Utility.getSecureValue<string>(dBConstants.PersonID);
  introduce(personID, await Utility.getSecureValue<string>(dBConstants.HashedEmailId));
}

/** Fetches the profile and stores it. Null when its customer left meanwhile. */
export async function refreshCustomer(): Promise<ServiceAnswer<CustomerDetails> | null> {
  const isSame = await sameSignIn();
  const ending = await Utility.getValue(dBConstants.AccountEnding);
  const answer = await customerDetails();
  if (!(await isSame())) return null;
  if (isFound(answer)) {
    await setUserData(answer);
    // The account lives on, unless its end was asked for after the profile.
    if (ending && ending === (await Utility.getValue(dBConstants.AccountEnding))) {
      await Utility.clearSingleValue(dBConstants.AccountEnding);
    }
  }
  return answer;
}

/** Makes sure that a profile is stored, however old; false when there is none to be had. */
export async function getCustomerDetails(): Promise<boolean> {
  let isStored = false;
  try {
    Utility.setValue(dBConstants.PerklineOpen, false); // from now on a shake may open the loyalty card
    if (!(await isSignedIn())) return false;
    if (await Utility.getSecureValue(dBConstants.CurrentData)) {
      isStored = true;
      await introduceCustomer();
    } else if (isFound(await refreshCustomer())) {
      isStored = true;
    }
  } catch (error) {
    TrackError(error);
  }
  return isStored;
}
