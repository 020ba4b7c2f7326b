import type { PatientDetails } from '../../core/patientRecords';
import type { Store } from '../location/stores';

/** A patient's pharmacy as patient records keep it. */
export type PreferredPharmacy = {
  preferredPharmacy: string;
  storeName: string | null;
  storeContactNumber: string | null;
  storeAddress: string | null;
};

const firstPhone = ({ phoneNumberLists = [] }: Store) =>
  phoneNumberLists.flatMap(({ number }) => (Array.isArray(number) ? number : []))[0] ?? null;

/** All four come from the store: the number of the pharmacy before must not stand beside the new name. */
export const pharmacyFrom = (store: Store): PreferredPharmacy => ({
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
