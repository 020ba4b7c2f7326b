import { withoutNulls, withTexts } from '../../core/onlyShown';
import { useRef, useState } from 'react';
import { recordsIn, textOf } from '../../core/records';
import { type AddressComponent, geocoder, type PlaceSuggestion, type SuggestionsAnswer } from '../../platform/geocoder';
import { isConnected } from '../../platform/network';
import type { Position } from '../../platform/position';
import { TrackError } from '../../platform/trackError';
import { defaultCentre } from './mapRegion';

/** A delivery address, wherever the app handles one. A missing text counts as an empty one. */
export type AddressDetails = {
  /** Street and number. */
  line1?: string;
  /** Building or complex. */
  line2?: string;
  suburb?: string;
  town?: string;
  province?: string;
  /** Of a place that was looked up: whatever postal code it has, or "". */
  pinCode?: string;
  lat?: number;
  lng?: number;
  place_id?: string;
  /** The short form to show, without its first comma. */
  selectedAddress?: string;
  /** The same for the panel of the map. */
  mapAddress?: string;
  /** The server's key of a saved address. */
  pk?: string;
  /** The nickname of a saved address. */
  type?: string;
  /** "0": picked among the saved addresses, or confirmed at checkout. */
  newAddress?: '0';
};

/** An address as somebody else has kept or sent it: a part may be `null`, or a number such as the postal code. */
export function readableAddress(address: AddressDetails): AddressDetails {
  const { lat, lng } = address;
  return { ...withTexts(withoutNulls(address)), ...(lat && lng && { lat, lng }) };
}

type Part = 'line1' | 'town' | 'suburb' | 'province' | 'pinCode';

const noAddress = { line1: '', line2: '', town: '', suburb: '', pinCode: '', province: '' };

/** The kinds of address parts, in order of precedence: each part fills the first field that fits. */
const fieldOf: [kinds: string[], field: Part | 'number'][] = [
  [['street_number', 'premise'], 'number'],
  [['route', 'neighborhood'], 'line1'],
  [['locality'], 'town'],
  [['sublocality', 'sublocality_level_2'], 'suburb'],
  [['administrative_area_level_1'], 'province'],
  [['postal_code'], 'pinCode'],
];

/** The address that a looked-up place has. */
export function addressOf(components: AddressComponent[] | undefined) {
  const parts = recordsIn(components)
    .map(({ long_name, types }) => ({ name: textOf(long_name), types: types ?? [] }))
    .filter(({ name }) => name);
  const address = { ...noAddress };
  for (const { name, types } of parts) {
    const field = fieldOf.find(([kinds]) => kinds.some((kind) => types.includes(kind)))?.[1];
    if (field === 'number') address.line1 = `${name} `;
    else if (field === 'line1') address.line1 = [address.line1.trim(), name].filter(Boolean).join(' ');
    else if (field) address[field] = name;
  }
  const selectedAddress = parts
    .filter(({ types }) => !types.includes('postal_code'))
    .slice(0, 2)
    .map(({ name }) => name)
    .join(', ');
  return { ...address, selectedAddress, mapAddress: selectedAddress.trim() };
}

/** The address at a position. Its texts are empty where there is none. */
export async function fetchAddress(latitude: number, longitude: number): Promise<AddressDetails> {
  const place = { lat: latitude, lng: longitude };
  try {
    const [nearest] = await geocoder.fromPosition(latitude, longitude);
    return { ...addressOf(nearest?.address_components), ...place };
  } catch (error) {
    TrackError(error);
    return { ...noAddress, ...place };
  }
}

/** The address of a suggested place. Its texts are empty when it can't be had. */
export async function placeDetails(placeId: string): Promise<AddressDetails> {
  const place = { lat: defaultCentre.latitude, lng: defaultCentre.longitude, place_id: placeId };
  try {
    const answer = (await isConnected()) ? await geocoder.details(placeId) : undefined;
    return { ...addressOf(answer?.result?.address_components), ...place, ...answer?.result?.geometry?.location };
  } catch (error) {
    TrackError(error);
    return { ...noAddress, ...place };
  }
}

/** Suggestions for a text that is being typed; a number is taken for a postal code. Nothing when none can be had. */
export async function autoCompleteText(text: string): Promise<SuggestionsAnswer | undefined> {
  try {
    const isNumeric = !Number.isNaN(Number(text)); // so is an empty text
    return (await isConnected()) ? await geocoder.suggestions(text, isNumeric) : undefined;
  } catch (error) {
    TrackError(error);
    return undefined;
  }
}

/** Where a typed place lies; null when nobody knows it, and undefined when nobody could be asked. */
export async function findPlace(text: string): Promise<Position | null | undefined> {
  try {
    const [best] = await geocoder.fromAddress(text);
    return best ? { latitude: best.geometry.location.lat, longitude: best.geometry.location.lng } : null;
  } catch (error) {
    TrackError(error);
    return undefined;
  }
}

/** The suggestions under a search field: those for the latest text, and none after a choice. */
export function usePlaceSuggestions() {
  const asked = useRef(0);
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);

  const suggest = async (text: string) => {
    const question = ++asked.current;
    const answer = await autoCompleteText(text);
    if (question === asked.current)
      setSuggestions(withTexts(recordsIn(answer?.predictions)).filter(({ description }) => description));
  };
  const clear = () => {
    asked.current++;
    setSuggestions([]);
  };
  return { suggestions, suggest, clear };
}

/** A suggestion in two lines: up to its first comma, and the rest. */
export function inTwoLines(description: string): [main: string, rest: string] {
  const comma = description.indexOf(',');
  return comma < 0 ? [description, ''] : [description.slice(0, comma), description.slice(comma + 1).trimStart()];
}

/** The short form of an address as it is shown; "" for a position whose address nobody could tell. */
export const shortAddress = ({ selectedAddress = '' }: AddressDetails) => selectedAddress.replace(',', '');

/** An address in one line, without what every parcel of a suburb has in common. */
export function streetAddress({ line1, line2, suburb }: AddressDetails): string {
  const street = [line1, line2].filter((part) => part?.trim()).join(' ');
  return [street, suburb].filter(Boolean).join(', ');
}
