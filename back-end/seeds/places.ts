/*
 * Holds sample places for an address search: a suggested text, a position and the address cut into
 * parts. Small helpers build the parts, each a pair of kinds and name, and the list puts them
 * together from the narrowest to the widest, with the postal code last. Everything is constant and
 * built when the module loads.
 */
import type { Position } from './stores';

/** A part of a place's address, with the kinds that the places service gives it. */
type Part = [kinds: string[], name: string];

export type Place = {
  id: string;
  /** As it is suggested. */
  text: string;
  /**
   * Longitude comes first: Claremont is [18.4655, -33.9806], so 18 degrees east and 34 south.
   */
  position: Position;
  /**
   * Look parts up by kind, not by index: Table Mountain has no street, suburb or postal code, and
   * South Africa has just the country.
   */
  parts: Part[];
};

/**
 * Puts the specific kinds first: 'locality' becomes ['locality', 'political'].
 */
const political = (...kinds: string[]) => [...kinds, 'political'];
const country: Part = [political('country'), 'South Africa'];
const westernCape: Part = [political('administrative_area_level_1'), 'Western Cape'];
/**
 * Spread into each Cape Town address, which therefore share these part objects; do not change them
 * in place.
 */
const capeTown: Part[] = [[political('locality'), 'Cape Town'], westernCape, country];
const suburb = (name: string): Part => [political('sublocality', 'sublocality_level_1'), name];
/**
 * Gives two parts, so it must be spread, while `suburb` and `postalCode` give one part each.
 */
const street = (number: string, name: string): Part[] => [
  [['street_number'], number],
  [['route'], name],
];
const postalCode = (code: string): Part => [['postal_code'], code];

/**
 * The first two share street, number, suburb and postal code; the neighbourhood, text and position
 * tell them apart. Durban names its own town and province and shares just the country.
 */
export const places: Place[] = [
  {
    id: 'place-claremont',
    text: '12 Main Road, Claremont, Cape Town, South Africa',
    position: [18.4655, -33.9806],
    parts: [...street('12', 'Main Road'), suburb('Claremont'), ...capeTown, postalCode('7708')],
  },
  {
    id: 'place-harfield',
    text: '12 Main Road, Harfield Village, Cape Town, South Africa',
    position: [18.4752, -33.9868],
    parts: [
      ...street('12', 'Main Road'),
      [political('neighborhood'), 'Harfield Village'],
      suburb('Claremont'),
      ...capeTown,
      postalCode('7708'),
    ],
  },
  {
    id: 'place-gardens',
    text: '1 Kloof Street, Gardens, Cape Town, South Africa',
    position: [18.4131, -33.9287],
    parts: [...street('1', 'Kloof Street'), suburb('Gardens'), ...capeTown, postalCode('8001')],
  },
  {
    id: 'place-nowhere',
    text: '9 Nowhere Street, Gardens, Cape Town, South Africa',
    position: [18.4151, -33.9338],
    parts: [...street('9', 'Nowhere Street'), suburb('Gardens'), ...capeTown, postalCode('9906')],
  },
  {
    id: 'place-beach-road',
    text: '7 Beach Road, Sea Point, Cape Town, South Africa',
    position: [18.3845, -33.9156],
    parts: [...street('7', 'Beach Road'), suburb('Sea Point'), ...capeTown, postalCode('8005')],
  },
  {
    id: 'place-sea-point',
    text: 'Sea Point, Cape Town, South Africa',
    position: [18.3878, -33.9196],
    parts: [suburb('Sea Point'), ...capeTown, postalCode('8005')],
  },
  {
    id: 'place-green-point',
    text: '20 Main Road, Green Point, Cape Town, South Africa',
    position: [18.4092, -33.9068],
    parts: [...street('20', 'Main Road'), suburb('Green Point'), ...capeTown, postalCode('8005')],
  },
  {
    id: 'place-table-mountain',
    text: 'Table Mountain, Cape Town, South Africa',
    position: [18.4098, -33.9628],
    parts: [[['establishment', 'natural_feature'], 'Table Mountain'], ...capeTown],
  },
  {
    id: 'place-durban',
    text: '3 Marine Parade, Durban, South Africa',
    position: [31.0378, -29.8502],
    parts: [
      ...street('3', 'Marine Parade'),
      suburb('South Beach'),
      [political('locality'), 'Durban'],
      [political('administrative_area_level_1'), 'KwaZulu-Natal'],
      country,
      postalCode('4001'),
    ],
  },
  { id: 'place-south-africa', text: 'South Africa', position: [24.6727, -28.4793], parts: [country] },
];
