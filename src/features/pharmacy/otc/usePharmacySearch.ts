import { useRef, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import type { Position } from '../../../platform/position';
import { TrackError } from '../../../platform/trackError';
import { choiceTexts } from '../../location/choice/texts';
import { findPlace, inTwoLines } from '../../location/places';
import { mayHavePharmacy } from '../../location/storeFacts';
import { type Store, storeService, storesFailure, storesIn } from '../../location/stores';

type Found = {
  place: string;
  /** Those around it; undefined while they are sought. */
  stores?: Store[];
  /** Why some are missing. */
  message?: string;
};

/** Around a place rather than one after another: nobody looks further than that. */
const mostStores = 1000;

/** The pharmacies around a place, and the one that is chosen. */
export function usePharmacySearch(current?: Store) {
  const latest = useRef(0);
  const [found, setFound] = useState<Found>({ place: '' });
  const [chosen, setChosen] = useState(current);

  /** Of several searches the last one counts. */
  const search = async (place: string, find: () => Promise<Omit<Found, 'place'>>) => {
    const number = ++latest.current;
    setFound({ place });
    const answer = await find().catch((error) => {
      TrackError(error);
      return { stores: [], message: errorConstants.PleaseTryAgain };
    });
    if (number !== latest.current) return;
    setFound({ place, ...answer, stores: answer.stores?.filter(mayHavePharmacy) });
  };

  return {
    found,
    chosen,
    choose: setChosen,
    /** Begins with a store that is known, and those that were offered with it or lie around it. */
    async begin(store: Store, offered?: Store[]) {
      const { displayName = '', geoPoint } = store;
      setChosen(mayHavePharmacy(store) ? store : undefined);
      await search(displayName, async () => {
        if (offered || !geoPoint) return { stores: withStore(offered ?? [], store) };
        const answer = await around(geoPoint);
        return { ...answer, stores: withStore(answer.stores, store) };
      });
    },
    /** Another place: nobody has chosen a store there yet. */
    async searchNear(description: string) {
      setChosen(undefined);
      await search(inTwoLines(description)[0], async () => {
        const place = await findPlace(description);
        if (place) return around(place);
        return { stores: [], message: place === null ? choiceTexts.NoAddressThere : errorConstants.PleaseTryAgain };
      });
    },
  };
}

async function around(place: Position) {
  const answer = await storeService.around(place, mostStores);
  return { stores: storesIn(answer), message: storesFailure(answer) };
}

/** The chosen store can always be seen. */
const withStore = (stores: Store[], store: Store) =>
  stores.some(({ name }) => name === store.name) ? stores : [store, ...stores];
