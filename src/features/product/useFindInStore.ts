import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { errorConstants } from '../../core/errorConstants';
import type { Position } from '../../platform/position';
import { TrackError } from '../../platform/trackError';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';
import { enableLocation } from '../location/EnableLocationOverlay';
import { LocationUtils, RegionUtils } from '../location/mapRegion';
import { fetchAddress, findPlace, shortAddress } from '../location/places';
import { readShoppingMode, type ShoppingMode } from '../location/shoppingMode';
import { type Store, storeService, storesFailure, storesIn } from '../location/stores';

/** What the list shows. `ownPlace` is there when it was sought where the customer stands. */
type Found = { stores: Store[]; ownPlace?: string; message?: string };

const mostStores = 5;

/** The stores that are asked about a product: near its delivery address, near the customer, or near a place. */
export function useFindInStore(sku: string) {
  const field = useRef<FieldHandle>(null);
  const asked = useRef(0);
  const [isLoading, setIsLoading] = useState(false);
  const [found, setFound] = useState<Found>();
  const [offersOwnPlace, setOffersOwnPlace] = useState(false);
  const [focusRequests, setFocusRequests] = useState(0);
  /** Undefined until it is known where the order goes. */
  const [address, setAddress] = useState<string>();

  /** Only the search that began last counts. */
  const search = async (look: () => Promise<Found | undefined>) => {
    const number = ++asked.current;
    setFound(undefined);
    setIsLoading(true);
    const result = await look().catch((error) => void TrackError(error));
    if (number !== asked.current) return;
    setIsLoading(false);
    setFound(result as Found | undefined);
  };

  const storesNear = async (place: Position): Promise<Found> => {
    const answer = await storeService.withStock(place, sku);
    return { stores: storesIn(answer).slice(0, mostStores), message: storesFailure(answer) };
  };

  const searchNear = async (text: string) => {
    await search(async () => {
      const place = await findPlace(text);
      if (place) return storesNear(place);
      return { stores: [], message: place === undefined ? errorConstants.PleaseTryAgain : undefined };
    });
    setOffersOwnPlace(true);
  };

  const searchHere = async () => {
    setOffersOwnPlace(false);
    await search(async () => {
      const region = await RegionUtils();
      if (!region.fetchPosition) {
        setOffersOwnPlace(true); // to try again
        return { stores: [], message: region.notice };
      }
      const [near, own] = await Promise.all([storesNear(region), fetchAddress(region.latitude, region.longitude)]);
      return { ...near, ownPlace: shortAddress(own) };
    });
  };

  const askForPlace = () => {
    setOffersOwnPlace(true);
    setFocusRequests((before) => before + 1);
  };
  // The field may have yet to take the place of what showed there.
  useEffect(() => {
    // A browser would scroll the sheet that is still coming up.
    const input = field.current as { focus: (options?: object) => void } | null;
    if (focusRequests) input?.focus({ preventScroll: true });
  }, [focusRequests]);

  const begin = useEffectEvent(async () => {
    const deliveredTo = inOneLine(await readShoppingMode());
    setAddress(deliveredTo);
    if (deliveredTo) await searchNear(deliveredTo);
    else if (await LocationUtils()) await searchHere();
    else askForPlace();
  });
  useEffect(() => {
    begin().catch(TrackError);
  }, []);

  return {
    field,
    address,
    isLoading,
    found,
    offersOwnPlace,
    searchNear: (text: string) => searchNear(text).catch(TrackError),
    useOwnPlace: async () => {
      if ((await LocationUtils()) || (await enableLocation())) await searchHere();
    },
    /** Back from the own place to the field, which begins with the delivery address again. */
    change: () => {
      setFound(undefined);
      if (address) searchNear(address).catch(TrackError);
      else askForPlace();
    },
  };
}

/** The delivery address as one text; "" for an order that is collected. */
function inOneLine(mode: ShoppingMode | null): string {
  if (mode?.code !== '0') return '';
  const { line1, line2, suburb, province, town, pinCode } = mode.data;
  return [line1, line2, suburb, province, town, pinCode].filter(Boolean).join(', ');
}
