import { onlyShown, withoutNulls, withTexts } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { errorConstants } from '../../core/errorConstants';
import { recordsIn } from '../../core/records';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';
import type { Position } from '../../platform/position';

type Time = { hour?: number; minute?: number };
type Opening = { openingTime?: Time; closingTime?: Time };

/**
 * A store as the store service sends it. One that comes from an earlier order has only `name`, `displayName` and, of
 * its address, `line1`, `line2` and `postalCode`.
 */
export type Store = {
  /** The store's code. */
  name?: string;
  /** What people call it. */
  displayName?: string;
  address?: Partial<Record<'shopNumber' | 'line1' | 'line2' | 'town' | 'postalCode' | 'formattedAddress', string>>;
  geoPoint?: Position;
  /** How far it is from the place of the search, in the service's words. */
  formattedDistance?: string;
  /** Only the first entry counts. The week begins on Sunday; equal times mean closed. */
  openingHoursList?: {
    weekDayOpeningList?: ({ weekDay?: string } & Opening)[];
    specialDayOpeningList?: ({ name?: string } & Opening)[];
  }[];
  featureAttrList?: { feature?: string; clinic?: boolean; pharmacy?: boolean }[];
  features?: { value?: string }[];
  phoneNumberLists?: { number?: string[] }[];
  /** What the store has of a product; only when the search names one. */
  stock?: string;
};

export type StoresAnswer = { stores?: Store[]; errors?: object[] };

const search = (query: string) =>
  onlyShown(getService.serviceCall<StoresAnswer>(`${apiConstants.StoresUrl}?${query}`, {}, true));

/** The store service. Stores come in its own order: the nearest first. */
export const storeService = {
  /** For choosers: as many as the service likes to send. */
  near: ({ latitude, longitude }: Position) => search(`latitude=${latitude}&longitude=${longitude}`),
  /** Each with its stock of a product. */
  withStock: ({ latitude, longitude }: Position, sku: string) =>
    search(`latitude=${latitude}&longitude=${longitude}&sku=${encodeURIComponent(sku)}`),
  /** The first five that a text names. */
  named: (text: string) => search(`query=${encodeURIComponent(text)}&currentPage=0&pageSize=5`),
  /** For the store finder and the pharmacy: the nearest ten, or more. */
  around: ({ latitude, longitude }: Position, count = 10) =>
    search(`longitude=${longitude}&latitude=${latitude}&currentPage=0&pageSize=${count}`),
  async byCode(code: string): Promise<ServiceAnswer<Store>> {
    const path = `${apiConstants.StoresUrl}/${encodeURIComponent(code)}`;
    const answer = await onlyShown(getService.serviceCall<Store>(path, {}, true));
    return answer.fetch_status === 'Fail' ? answer : readableStore(answer);
  },
};

/** A store as somebody else has kept or sent it: its code may have come as a number. */
export const readableStore = (store: Store): Store => {
  const { name, displayName, formattedDistance, address } = store;
  return { ...withoutNulls(store), ...withTexts(withoutNulls({ name, displayName, formattedDistance, address })) };
};

/** The stores of an answer; none when there was none. */
export const storesIn = (answer: ServiceAnswer<StoresAnswer>): Store[] =>
  answer.fetch_status === 'Fail' ? [] : recordsIn(answer.stores).map(readableStore);

/** Why there are no stores in an answer that should have some; undefined where there are simply none. */
export const storesFailure = (answer: ServiceAnswer<StoresAnswer>): string | undefined => {
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  return answer.errors && errorConstants.PleaseTryAgain;
};

/** Whether orders can be collected there. */
export const offersPickUp = ({ features }: Store) =>
  recordsIn(features).some(({ value }) => value?.toLowerCase() === 'click & collect');
