import { pageConstants } from '../../../core/pageConstants';
import type { Routes, useAppNavigation } from '../../../shell/routes';
import type { Store } from '../stores';

/** What a medicine request has gathered so far. The store finder only carries it. */
const requestFields = [
  'patient',
  'scriptImage',
  'medicalAid',
  'isForSelf',
  'repeatData',
  'scriptHistory',
  'allergies',
  'acceptGeneric',
  'includeRepeats',
  'specialInstuction',
  'isRepeatScript',
] as const;

type RequestField = (typeof requestFields)[number];

/** Which screen wants to know a pharmacy, with what it needs back. Without `fromPage` the customer only looks around. */
export type StoreLocatorParams = {
  fromPage?: 'pharmacy' | 'pharmacy-account' | 'pharmacy-delivery';
  /** Of the prescription, as Base64. */
  scriptImage?: string;
} & { [Field in Exclude<RequestField, 'scriptImage'>]?: unknown };

export type StoreDetailsParams = StoreLocatorParams & { storeDetails?: Store; showButton?: boolean };

type Navigation = ReturnType<typeof useAppNavigation>;
type Asking = {
  /** What comes back beside the store. */
  carried: readonly RequestField[];
  answer: (navigation: Navigation, params: { store: Store } & StoreLocatorParams) => void;
};

const askingPages: { [Page in NonNullable<StoreLocatorParams['fromPage']>]: Asking } = {
  pharmacy: {
    carried: ['scriptImage'],
    answer: (navigation, { fromPage: _known, ...params }) =>
      navigation.navigate(pageConstants.PharmacyNavigator, {
        screen: pageConstants.CompleteYourMedicalProfilePage,
        params,
      }),
  },
  'pharmacy-account': {
    carried: [],
    answer: (navigation, { store }) =>
      navigation.navigate(pageConstants.AccountNavigator, {
        screen: pageConstants.EditProfilePage,
        params: { store },
      }),
  },
  'pharmacy-delivery': {
    carried: requestFields,
    answer: (navigation, params) =>
      navigation.navigate(pageConstants.PharmacyNavigator, {
        screen: pageConstants.HowWouldYouLikeToGetYourMedicationPage,
        params: params as Routes['HowWouldYouLikeToGetYourMedicationPage'], // as the request brought them
        merge: true, // it has answers that the store finder doesn't carry
      }),
  },
};

const askingPage = ({ fromPage }: StoreLocatorParams): Asking | undefined => fromPage && askingPages[fromPage];

const carriedBy = (params: StoreLocatorParams, { carried }: Asking): StoreLocatorParams => ({
  fromPage: params.fromPage,
  ...Object.fromEntries(carried.filter((field) => field in params).map((field) => [field, params[field]])),
});

/** How a store's details open from the store finder. */
export function detailsOf(store: Store, params: StoreLocatorParams = {}): StoreDetailsParams {
  const asking = askingPage(params);
  return asking ? { storeDetails: store, ...carriedBy(params, asking), showButton: true } : { storeDetails: store };
}

/** Gives the chosen pharmacy to the screen that asked, with what that had sent along. */
export function handBack(navigation: Navigation, store: Store, params: StoreDetailsParams) {
  const asking = askingPage(params);
  asking?.answer(navigation, { store, ...carriedBy(params, asking) });
}
