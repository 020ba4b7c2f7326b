import { useRef, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import type { Position } from '../../../platform/position';
import { TrackError } from '../../../platform/trackError';
import { LocationUtils, RegionUtils } from '../mapRegion';
import { type AddressDetails, fetchAddress, findPlace } from '../places';
import type { Store } from '../stores';
import { pickUpStoresNear, recentStores } from './nearbyStores';

type Surroundings = {
  /** Where the customer is; null when the app may not know or the phone can't tell. */
  address?: AddressDetails | null;
  /** Where an order can be collected. Those of earlier orders while nobody knows where the customer is. */
  stores?: Store[];
  /** Why the stores around a place can't be had. */
  failure?: string;
  /** The stores have nothing to do with where the customer is. */
  isElsewhere?: boolean;
  /** Why there is no position. */
  notice?: string;
};

type Show = (news: Surroundings) => void;

/** What a chooser knows of the places around the customer. Each piece shows as soon as it is there. */
export function useSurroundings() {
  const begun = useRef(0);
  const [found, setFound] = useState<Surroundings>({});

  /** Of several searches the one that began last counts. */
  const search = async (find: (show: Show) => Promise<unknown>) => {
    const number = ++begun.current;
    const show: Show = (news) => {
      if (number === begun.current) setFound((before) => ({ ...before, ...news }));
    };
    show({ notice: undefined, failure: undefined });
    await find(show).catch(TrackError);
  };
  return { ...found, search, hideNotice: () => setFound((before) => ({ ...before, notice: undefined })) };
}

async function findCustomer(show: Show): Promise<Position | undefined> {
  const region = (await LocationUtils()) ? await RegionUtils() : undefined;
  if (region?.fetchPosition) return region;
  show({ address: null, notice: region?.notice });
}

const showAddress = async ({ latitude, longitude }: Position, show: Show) =>
  show({ address: await fetchAddress(latitude, longitude) });

/** Only the address. */
export async function findAddressHere(show: Show) {
  const here = await findCustomer(show);
  if (here) await showAddress(here, show);
}

/** The address, and the stores around it. Stores that were `offered` before take the place of those. */
export const findStoresHere =
  (offered: Store[] = []) =>
  async (show: Show) => {
    const here = await findCustomer(show);
    if (!here) return show({ stores: await recentStores(), isElsewhere: false });
    const isElsewhere = offered.length > 0;
    const findStores = async () =>
      show({ ...(isElsewhere ? { stores: offered } : await pickUpStoresNear(here)), isElsewhere });
    await Promise.all([showAddress(here, show), findStores()]);
  };

/** The stores around a place that was typed. */
export const findStoresNear = (text: string) => async (show: Show) => {
  const place = await findPlace(text);
  const unasked = { stores: [], failure: place === undefined ? errorConstants.PleaseTryAgain : undefined };
  show({ ...(place ? await pickUpStoresNear(place) : unasked), isElsewhere: true });
};
