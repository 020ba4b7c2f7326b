import { Platform } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { recordsIn } from '../../core/records';
import { openLink } from '../../platform/links';
import type { Position } from '../../platform/position';
import { TrackError } from '../../platform/trackError';
import type { Store } from './stores';
import { locationTexts } from './texts';

type Schedule = NonNullable<Store['openingHoursList']>[number];
type Opening = Pick<NonNullable<Schedule['weekDayOpeningList']>[number], 'openingTime' | 'closingTime'>;
type Time = Opening['openingTime'];

const twoDigits = (value = 0) => String(value).padStart(2, '0');

const isClosed = ({ openingTime: from, closingTime: to }: Opening) =>
  (from?.hour ?? 0) === (to?.hour ?? 0) && (from?.minute ?? 0) === (to?.minute ?? 0);

/** When a store closes today, "Closes 17:05". Where nobody knows, it is taken to close at five. */
export function closingToday({ openingHoursList }: Store, now = new Date()): string {
  const week = openingHoursList?.[0]?.weekDayOpeningList;
  const today = week?.length === 7 ? week[now.getDay()] : undefined; // without one of its days nobody knows which is which
  if (today?.openingTime && today.closingTime && isClosed(today)) return locationTexts.Closed;
  const { hour = 17, minute } = today?.closingTime ?? {};
  return `${locationTexts.Closes}${hour}:${twoDigits(minute)}`;
}

/** The hours of the week and then those of special days. */
export function openingHours({ openingHoursList }: Store): { day: string; hours: string }[] {
  const { weekDayOpeningList, specialDayOpeningList } = openingHoursList?.[0] ?? {};
  const clock = (time: Time) => `${twoDigits(time?.hour)}:${twoDigits(time?.minute)}`;
  const hoursOf = (opening: Opening) =>
    isClosed(opening) ? locationTexts.Closed : `${clock(opening.openingTime)} - ${clock(opening.closingTime)}`;
  return [
    ...recordsIn(weekDayOpeningList).map((entry) => ({ day: entry.weekDay ?? '', hours: hoursOf(entry) })),
    ...recordsIn(specialDayOpeningList).map((entry) => ({ day: entry.name ?? '', hours: hoursOf(entry) })),
  ];
}

/** How far a store is from the place of the search; "" when nobody said. */
export const distanceTo = ({ formattedDistance = '' }: Store) => formattedDistance.toLowerCase();

/** What a store has beside its shelves, with its picture. */
export const servicesOf = ({ featureAttrList }: Store): { name: string; picture: PictureSource }[] =>
  recordsIn(featureAttrList)
    .filter(({ clinic, pharmacy }) => clinic || pharmacy)
    .map(({ feature = '', clinic }) => ({
      name: feature,
      picture: clinic ? imageConstants.ClinicSvg : imageConstants.PharmacySvg,
    }));

/** False only for a store that names what it has, and no pharmacy among it: medicine can't be made up there. */
export function mayHavePharmacy({ featureAttrList, features }: Store): boolean {
  if (!featureAttrList && !features) return true;
  return (
    recordsIn(featureAttrList).some(({ feature, pharmacy }) => pharmacy || feature === appConstants.Pharmacy) ||
    recordsIn(features).some(({ value }) => value === appConstants.Pharmacy)
  );
}

/** A store's telephone numbers; of several lists the last one counts. */
export const phoneNumbersOf = ({ phoneNumberLists }: Store): string[] =>
  recordsIn(phoneNumberLists)
    .map(({ number }) => number)
    .filter((numbers) => Array.isArray(numbers))
    .at(-1) ?? [];

/** A store without a number is reached through the call centre. */
export const callStore = (store: Store) => call(phoneNumbersOf(store)[0] || appConstants.CallCenterContact);

export const call = (number: string) => open(`tel:${number.replace(/\s/g, '')}`);

/** The way to a store, in the phone's own maps. */
export function openDirections({ geoPoint, displayName = '', address }: Store) {
  const name = encoded(displayName);
  const at = isPlaced(geoPoint) ? `${geoPoint.latitude},${geoPoint.longitude}` : undefined;
  // Maps finds a store by its address as well.
  const place = at ?? encoded([displayName, address?.formattedAddress].filter(Boolean).join(', '));
  if (Platform.OS === 'ios') return open(`maps://0,0?q=${at ? `${name}@${at}` : place}`);
  return open(`geo:0,0?q=${at ? `${at}(${name})` : place}`);
}

/** "V&A Waterfront" would end at its "&", and a bracket would end the name. */
const encoded = (text: string) =>
  encodeURIComponent(text).replace(/[()]/g, (bracket) => (bracket === '(' ? '%28' : '%29'));

/** A store that nobody has put on the map has no coordinates, or zeros. */
export const isPlaced = (place: Position | undefined): place is Position => !!place?.latitude && !!place.longitude;

/** Nothing opens where the phone has no application for it. */
const open = (link: string) => openLink(link).catch(TrackError);

const kilometresPerDegree = 111.2;

/** The same store with its distance from a place, as the crow flies; for stores that were sought elsewhere. */
export function measuredFrom(from: Position, store: Store): Store {
  const { geoPoint: to } = store;
  if (!isPlaced(to)) return { ...store, formattedDistance: undefined };
  const shrink = Math.cos((from.latitude * Math.PI) / 180);
  const way = Math.hypot(to.latitude - from.latitude, (to.longitude - from.longitude) * shrink) * kilometresPerDegree;
  return { ...store, formattedDistance: `${way.toFixed(1)} km` };
}
