import { useRef, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { getPharmacyProfile } from '../../../core/patientRecords';
import { recordsIn } from '../../../core/records';
import type { Position } from '../../../platform/position';
import { useReading } from '../../../shell/useReading';
import { useFollowed } from '../../../shell/widgets/useFollowed';
import { enableLocation } from '../../location/EnableLocationOverlay';
import { LocationUtils, RegionUtils, requestResolutionSettings } from '../../location/mapRegion';
import { phoneNumbersOf } from '../../location/storeFacts';
import { type Store, storeService, storesFailure, storesIn } from '../../location/stores';
import { pharmacyOf, type ScriptOrderParams, type SelectedPharmacy } from '../../pharmacy/scriptOrder';

/** Where pharmacies are sought until somebody knows where the customer is. */
const firstPlace: Position = { latitude: -33.9379441, longitude: 18.4800319 };

const hasPharmacy = ({ features }: Store) => recordsIn(features).some(({ value }) => value === appConstants.Pharmacy);

const fromStore = (store: Store) => pharmacyOf({ params: { store }, isDelivery: 'Collection' });

/** Where the patient collects who chooses nothing. A pharmacy that nobody can name is none. */
async function usualPharmacy(order: ScriptOrderParams): Promise<SelectedPharmacy | undefined> {
  const profile = await getPharmacyProfile();
  const pharmacyProfile = profile && profile.fetch_status !== 'Fail' ? profile : undefined;
  const pharmacy = pharmacyOf({ params: { ...order, store: undefined }, isDelivery: 'Collection', pharmacyProfile });
  if (!pharmacy || pharmacy.pharmacyName) return pharmacy;
  const store = await storeService.byCode(pharmacy.storeId);
  return store.fetch_status === 'Fail' ? undefined : fromStore(store);
}

/** The pharmacy that an order is collected from, and those around the customer. */
export function useCollection(order: ScriptOrderParams) {
  const place = useRef(firstPlace);
  /** One from the list, or the one that the store finder has brought. */
  const [chosen, choose] = useFollowed(order.store);
  const usual = useReading('usual', () => usualPharmacy(order));

  const [failure, setFailure] = useState<string>();
  const nearby = useReading('nearby', async () => {
    requestResolutionSettings();
    if (await LocationUtils()) place.current = await RegionUtils();
    else allowLocation();
    const answer = await storeService.around(place.current);
    setFailure(storesFailure(answer));
    return storesFailure(answer) === undefined ? storesIn(answer).filter(hasPharmacy) : undefined;
  });
  const allowLocation = async () => {
    if (await enableLocation()) nearby.retry();
  };

  /** A store's number is the one that the list of stores shows; the store finder hands over its first. */
  const number = chosen && chosen !== order.store ? { pharmacyContactNumber: phoneNumbersOf(chosen)[0] ?? null } : {};
  return {
    /** Undefined while they are sought, and after a failure. */
    nearby: nearby.value,
    failure: nearby.value || nearby.isReading ? undefined : (failure ?? errorConstants.TryAgain),
    /** For who comes back to the question: what failed may be had now. */
    lookAgain() {
      if (!nearby.value && !nearby.isReading) nearby.retry();
      if (!usual.value && !usual.isReading) usual.retry();
    },
    pharmacy: chosen ? { ...fromStore(chosen), ...number } : usual.value,
    choose,
  };
}
