import { settings } from '../core/settings';
import { withTimeout } from './withTimeout';

/** One result in the published format of the maps vendor's geocoding service; the fields that the app reads. */
export type GeocodedPlace = {
  formatted_address: string;
  address_components: { long_name: string; short_name: string; types: string[] }[];
  geometry: { location: { lat: number; lng: number } };
};

let key = '';

async function places(query: string): Promise<GeocodedPlace[]> {
  const address = `${settings.placesService}/maps/api/geocode/json?${query}&key=${encodeURIComponent(key)}`;
  const answer = await withTimeout(30_000, async (signal) => (await fetch(address, { signal })).json());
  if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS') throw new Error(`Geocoding failed: ${answer.status}`);
  return answer.results;
}

/** Finds the best first; an empty list when there is nothing. */
export const geocoder = {
  init(mapsKey: string) {
    key = mapsKey;
  },
  fromPosition: (latitude: number, longitude: number) => places(`latlng=${latitude},${longitude}`),
  fromAddress: (address: string) => places(`address=${encodeURIComponent(address)}`),
};
