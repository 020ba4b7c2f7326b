/*
 * Answers address suggestions, place details, geocoding and map data from lists held in memory,
 * and changes nothing. The place_id of a suggestion is the id that the details route looks up.
 * Geocoding goes through placeAt for a latlng and through placeNamed for an address, and both lead
 * to a list of one result or none.
 */
import type { BackEnd } from './backEnd';
import { distanceBetween, positionOf } from './distance';
import { mapData } from './mapData';
import { type Place, places as known } from './seeds/places';
import type { Position } from './seeds/stores';

/**
 * Positions are kept longitude first, so [18.4241, -33.9249] becomes lat -33.9249 and lng 18.4241.
 */
const locationOf = ([lng, lat]: Position) => ({ geometry: { location: { lat, lng }, location_type: 'ROOFTOP' } });

/** A place as the places service describes it. */
const placeRecord = ({ id, text, position, parts }: Place) => ({
  address_components: parts.map(([types, name]) => ({ long_name: name, short_name: name, types })),
  formatted_address: text,
  ...locationOf(position),
  place_id: id,
});

const suggestion = ({ id, text }: Place) => {
  // "12 Main Road, Claremont, Cape Town" gives the main text "12 Main Road" and the rest as
  // secondary text. Without a comma the rest is empty, and spreading its length of 0 adds no
  // field.
  const [main, ...rest] = text.split(', ');
  return {
    description: text,
    place_id: id,
    structured_formatting: { main_text: main, ...(rest.length && { secondary_text: rest.join(', ') }) },
  };
};

const status = (found: unknown[]) => (found.length ? 'OK' : 'ZERO_RESULTS');

/** The place nearest to a position, unless all are more than a walk away. */
function placeAt(position: Position): Place | undefined {
  // The map call makes a new array, so sorting leaves the order of the known places alone. There
  // must be at least one known place, as nearest is read without a check.
  const [nearest] = known
    .map((place) => ({ place, distance: distanceBetween(place.position, position) }))
    .sort((a, b) => a.distance - b.distance);
  return nearest.distance <= 2 ? nearest.place : undefined;
}

/** A typed address: the place of that text, else the suburb or town that it names. */
function placeNamed(address: string) {
  const wanted = address.trim().toLowerCase();
  if (!wanted) return undefined;
  const place = known.find(({ text }) => text.toLowerCase() === wanted);
  if (place) return placeRecord(place);
  const parts = wanted.split(',').map((part) => part.trim());
  // Whole parts between commas are compared, so an address in Newlands, Cape Town can match both
  // names. The suburb is then preferred, being closer to the address than its city.
  const named = mapData.names.filter(({ text }) => parts.includes(text.toLowerCase()));
  const found = named.find(({ size }) => size === 'suburb') ?? named[0];
  return found && { address_components: [], formatted_address: found.text, ...locationOf(found.at) };
}

/** Address suggestions, geocoding both ways, and the web page's own map. */
export function places({ routes }: BackEnd) {
  routes.get('/maps/api/place/autocomplete/json', (context) => {
    const typed = (context.req.query('input') ?? '').trim().toLowerCase();
    if (!typed) return context.json({ predictions: [], status: 'INVALID_REQUEST' });
    const found = known.filter(({ text }) => text.toLowerCase().includes(typed));
    return context.json({ predictions: found.map(suggestion), status: status(found) });
  });

  routes.get('/maps/api/place/details/json', (context) => {
    const place = known.find(({ id }) => id === context.req.query('place_id'));
    return context.json(place ? { result: placeRecord(place), status: 'OK' } : { status: 'NOT_FOUND' });
  });

  routes.get('/maps/api/geocode/json', (context) => {
    const { latlng, address = '' } = context.req.query();
    const [latitude, longitude] = (latlng ?? '').split(',');
    const position = positionOf(latitude, longitude);
    const place = position && placeAt(position);
    // A latlng that is present decides alone, even when no position can be read from it; the
    // address counts only without one.
    const found = latlng === undefined ? placeNamed(address) : place && placeRecord(place);
    const results = found ? [found] : [];
    return context.json({ results, status: status(results) });
  });

  routes.get('/maps/data', (context) => context.json(mapData, 200, { 'cache-control': 'max-age=86400' }));
}
