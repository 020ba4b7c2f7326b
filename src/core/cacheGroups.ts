import { TrackError } from '../platform/trackError';
import { type CampaignTarget, dBConstants, type StorageKey } from './dBConstants';
import { campaignKeys } from './eventListener';
import { Utility } from './Utility';

const signOutList: StorageKey[] = [
  'UpfrontData',
  'BillsHistoryData',
  'OrderHistoryData',
  'RecommendedActionsData',
  'RecommendedDeleteData',
  'CashBackAmount',
  'PwaCartUrl',
  'CurrentData',
  'ProfilePicture',
  'GetPharmacyProfileUrl',
  'GetScriptsUrl',
  'UserUpfrontInteraction',
  'TwoCartNotification',
  'UserOrderInteraction',
  'BabyClub',
  'BodyShop',
  'SeniorsClub',
  'BlueCard',
  'NewEnrollment',
  'GetOTCCartUrl',
  'ExistingCartUrl',
  'AlternativeMobileNumber',
  'IDNumber',
  'MobileNumber',
  'ExistingLists',
  'ProductInterestsUrl',
  'TempData',
  'LoyaltyDetails',
  'LoyaltyDtls',
  'GetTempData',
  'AppVersion',
  'CanShowLoad',
  'AccessToken',
  'TempAccessToken',
  'OstrandId',
];

/** What the customer leaves in the middle of a purchase: the next one's cart and messages must not come from it. */
const purchaseRemains: StorageKey[] = [
  'ExistingCart',
  'CartVoucher',
  'CheckoutCache',
  'OrderConfirmCache',
  'EBucksAmount',
  'PaymentErrorMessage',
  'SourcingErrorMessage',
  'RemoveMsg',
  'Review Toast',
];

/** Nobody needs them before the next sign-in, which brings them anew. */
const personalFacts: StorageKey[] = ['DOB', 'Gender', 'PersonID', 'ChatEnabled', 'BabyClubFlag'];

/** What the customer has seen, and what the app still had to tell them. */
const acquaintance: StorageKey[] = ['OrderCount', 'BreadCrumb', 'Address Update'];

/** Deals and preferences of one member. */
const personalOffers: StorageKey[] = ['PromotionsUrl', 'perkline_pref' as CampaignTarget];

const signInList: StorageKey[] = [
  'FirstName',
  'LastName',
  'IDNumber',
  'DOB',
  'Gender',
  'PersonID',
  'CashBackAmount',
  'PwaCartUrl',
  'GetOTCCartUrl',
  'ExistingCartUrl',
  'SeniorsClub',
  'BabyClub',
  'BodyShop',
  'BlueCard',
  'NewEnrollment',
  'PerklineGold',
  'PerklineStaff',
  'LoyaltyDtls',
  'LoyaltyDetails',
  'TempAccessToken',
  'OstrandId',
];

/** Kept also when refused, as they are for a guest whom a link from outside brought. */
const histories: StorageKey[] = ['OrderHistoryData', 'BillsHistoryData'];

/** Outlives a sign-out, for the sign-in page and its quick card, but not the arrival of another customer. */
const formerCustomer: StorageKey[] = [
  'PerklineImage',
  'PerklineNumber',
  'UserEmail',
  'CurrentData',
  'TempData',
  'HashedEmailId',
  'SAResident',
  'MobileNumber',
  'AlternativeMobileNumber',
  'ProfilePicture',
  'AccountEnding',
];

/** `ShopBrandsatozFeaturedUrl`, `StoriesUrl` and `OnboardingCongratsPerklineUrl` stay until their hour is over. */
const contentPages: StorageKey[] = [
  'ShopLandingUrl',
  'ShopBeautyUrl',
  'ShopLuxuryBeautyUrl',
  'ShopHealthCategoryUrl',
  'ShopProfessionalHairUrl',
  'ShopToiletriesUrl',
  'ShopMomAndBabyUrl',
  'ShopElectricalUrl',
  'ShopHomeUrl',
  'ShopSelectUrl',
  'ShopOrderOTCMedicationUrl',
  'ShopPromoLandingUrl',
  'ShopPromoNavigationUrl',
  'ShopMainDepartmentsUrl',
  'ShopMomBabyNappiesUrl',
  'ShopMomBabyBathChangingUrl',
  'ShopMomBabyFoodFormulasUrl',
  'ShopMomBabyFeedingUrl',
  'ShopBeautyMakeupUrl',
  'ShopBeautySkinCareUrl',
  'ShopBeautyHairCareUrl',
  'PdpShoppingUrl',
  'PdpDeliveryTypeUrl',
  'PdpDeliveryTimes',
  'OrderConfirmationUrl',
  'ShopReturnOptions',
  'OnboardingLandingUrl',
  'MyHalwenLandingUrl',
  'SearchLandingUrl',
  'FetchPartners',
  'FetchOnBoarding',
  'FetchClubUrl',
  'FetchBabyClubUrl',
  'FetchSeniorClubUrl',
  'FetchGreatChoicesUrl',
  'FetchBabyBenefits',
  'FetchPointsDetails',
  'FetchCashbackProducts',
  'SeniorClubJoined',
  'PharmacyLandingUrl',
];

const accountList: StorageKey[] = [
  'TempData',
  'CurrentData',
  'PerklineNumber',
  'UserEmail',
  'PerklineImage',
  'FirstName',
  'LastName',
  'IDNumber',
  'DOB',
  'Gender',
  'PersonID',
  'ChatEnabled',
  'BabyClubFlag',
  'ProfilePicture',
  'MobileNumber',
  'AlternativeMobileNumber',
  'LoyaltyDtls',
  'LoyaltyDetails',
  'SeniorsClub',
  'BabyClub',
  'OstrandId',
  'BodyShop',
  'BlueCard',
  'NewEnrollment',
  'PerklineGold',
  'PerklineStaff',
];

const pharmacyList: StorageKey[] = [
  'PharmacyProfile',
  'GetPharmacyProfileUrl',
  'OstrandId',
  'ScriptsData',
  'GetScriptsUrl',
];

/**
 * What a phone keeps when an account has ended: how the app is set up, that somebody has used it, and for a day what was
 * begun there without an end. That may be another customer's, or of one whose account lives on after all.
 */
const keptOnPhone: unknown[] = [
  'IsShake',
  'IsLocation',
  'ExistingUser',
  'Onboarding',
  'showSoftUpdate',
  'OpenPayments',
  'OpenMedicineOrders',
] satisfies StorageKey[];

/** Removes the keys from whichever store holds them. */
const remove = (keys: StorageKey[]) =>
  Promise.all([Utility.clearMultipleValues(keys), Utility.clearSecureValues(keys)]);

async function group(removals: () => Promise<unknown>) {
  try {
    await removals();
  } catch (error) {
    TrackError(error);
  }
}

const offerKeys = async () => [...personalOffers, ...(await campaignKeys())];

/** When the customer signs out. */
export const clearLogoutCache = () =>
  group(async () => {
    // First of all the token: what arrives for this customer from now on is no longer stored (see `sameSignIn`).
    await Utility.clearSecureValue('AccessToken');
    await remove([...signOutList, ...purchaseRemains, ...personalFacts, ...acquaintance, ...pharmacyList]);
    await clearCMSCache();
    await remove(await offerKeys());
  });

/** When the customer's account has ended: also what a sign-out leaves for their next one. */
export const clearAllOfCustomer = () =>
  group(async () => {
    const tables = Object.values(dBConstants).filter((entry) => typeof entry === 'string');
    const keys: StorageKey[] = [...tables, ...(await offerKeys())].filter((key) => !keptOnPhone.includes(key));
    await Promise.all([Utility.clearMultipleValues(keys), ...keys.map(Utility.clearSecureValue)]);
  });

/** Right after a sign-in, once its `AccessToken` is stored. */
export const clearLoginCache = () =>
  group(async () => {
    await remove([...signInList, ...histories, ...formerCustomer, ...pharmacyList]);
    await remove(await offerKeys());
    await Utility.setValue('IsLoggedIn', true);
    await Utility.setValue('ExistingUser', true);
    await Utility.setValue('IsQuickAccess', true);
  });

/** When the content pages must be fetched anew. */
export const clearCMSCache = () => group(() => Utility.clearMultipleValues(contentPages));

/** When the customer's data must be fetched anew. Screens read these keys: load the profile again at once. */
export const clearAccountCache = () => group(() => remove(accountList));

/** When the patient's data must be fetched anew. */
export const clearPharmacyCache = () => group(() => remove(pharmacyList));
