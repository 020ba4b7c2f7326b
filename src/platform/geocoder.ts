import { settings } from './settings';
import { withTimeout } from './withTimeout';

/** A part of a place's address, in the published format of the maps vendor's web services. */
export type AddressComponent = { long_name: string; types: string[] };

type Location = { lat: number; lng: number };

/** One result of the geocoding service; the fields that the app reads. */
export type GeocodedPlace = { address_components?: AddressComponent[]; geometry: { location: Location } };

/** A suggestion for a text that is being typed. */
export type PlaceSuggestion = { description: string; place_id: string };

export type SuggestionsAnswer = { predictions?: PlaceSuggestion[] };
export type DetailsAnswer = {
  result?: { address_components?: AddressComponent[]; geometry?: { location?: Location } };
};

let key = '';

const headers = { Accept: 'application/json', 'Content-Type': 'application/json;charset=UTF-8' };

async function ask<Answer>(path: string, query: string, more = ''): Promise<Answer> {
  const address = `${settings.placesService}/maps/api/${path}/json?${query}&key=${encodeURIComponent(key)}${more}`;
  return withTimeout(30_000, async (signal) => (await fetch(address, { headers, signal })).json());
}

async function places(query: string): Promise<GeocodedPlace[]> {
  const { status, results } = await ask<{ status: string; results: GeocodedPlace[] }>('geocode', query);
  if (status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(`Geocoding failed: ${status}`);
  return results;
}

/** The maps vendor's web services: places for positions and texts, the best first; and suggestions while one types. */
export const geocoder = {
  init(mapsKey: string) {
    key = mapsKey;
  },
  fromPosition: (latitude: number, longitude: number) => places(`latlng=${latitude},${longitude}`),
  fromAddress: (address: string) => places(`address=${encodeURIComponent(address)}`),

  /** South African places; with `onlyRegions` those of a postal code. */
  suggestions: (text: string, onlyRegions: boolean) =>
    ask<SuggestionsAnswer>(
      'place/autocomplete',
      `input=${encodeURIComponent(text)}`,
      `&components=country:za${onlyRegions ? '&type=(regions)' : ''}`,
    ),
  details: (placeId: string) => ask<DetailsAnswer>('place/details', `place_id=${encodeURIComponent(placeId)}`),
};
