import type { PatientDetails } from './patientRecords';

/** What the pharmacy reads of a store. `name` is the store's code, `displayName` what people call it. */
export type StoreRecord = {
  name?: string;
  displayName?: string;
  address?: { line1?: string; line2?: string; town?: string; postalCode?: string; formattedAddress?: string };
  phoneNumberLists?: { number?: string[] }[];
};

/** A patient's pharmacy as patient records keep it. */
export type PreferredPharmacy = {
  preferredPharmacy: string;
  storeName: string | null;
  storeContactNumber: string | null;
  storeAddress: string | null;
};

const firstPhone = ({ phoneNumberLists = [] }: StoreRecord) =>
  phoneNumberLists.flatMap(({ number }) => (Array.isArray(number) ? number : []))[0] ?? null;

/** All four come from the store: the number of the pharmacy before must not stand beside the new name. */
export const pharmacyFrom = (store: StoreRecord): PreferredPharmacy => ({
  preferredPharmacy: store.name ?? '',
  storeName: store.displayName ?? null,
  storeContactNumber: firstPhone(store),
  storeAddress: store.address?.formattedAddress ?? null,
});

export const pharmacyOnFile = (details?: PatientDetails): PreferredPharmacy | undefined =>
  details?.preferredPharmacy
    ? {
        preferredPharmacy: details.preferredPharmacy,
        storeName: details.storeName ?? null,
        storeContactNumber: details.storeContactNumber ?? null,
        storeAddress: details.storeAddress ?? null,
      }
    : undefined;
