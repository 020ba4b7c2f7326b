import { backEndAnswers, localBackEnd } from '../../../test/backEnd';
import { type AddressComponent, geocoder } from '../../platform/geocoder';
import { addressOf, autoCompleteText, fetchAddress, placeDetails, readableAddress } from './places';

const part = (name: string, ...types: string[]) => ({ long_name: name, types });
const street = [part('12', 'street_number'), part(' Main Road ', 'route')];

test.each([
  ['a street with its number', street, { line1: '12 Main Road', selectedAddress: '12, Main Road' }],
  ['a street alone', [part('Main Road', 'route')], { line1: 'Main Road', selectedAddress: 'Main Road' }],
  [
    'a street in a neighbourhood',
    [...street, part('Harfield Village', 'neighborhood', 'political')],
    { line1: '12 Main Road Harfield Village' },
  ],
  ['a building after its street', [...street, part('The Point', 'premise')], { line1: 'The Point ' }],
  [
    'two levels of suburbs',
    [part('Claremont', 'sublocality', 'sublocality_level_1'), part('Harfield', 'sublocality_level_2')],
    { suburb: 'Harfield', line1: '' },
  ],
  [
    'a postal code in front',
    [part('7708', 'postal_code'), ...street],
    { pinCode: '7708', selectedAddress: '12, Main Road', mapAddress: '12, Main Road' },
  ],
  [
    'a place whose parts are null',
    [null, { long_name: null, types: ['route'] }, { long_name: 'Gardens', types: null }, part('8001', 'postal_code')],
    { line1: '', pinCode: '8001', selectedAddress: 'Gardens' },
  ],
  ['nothing', undefined, { line1: '', line2: '', suburb: '', town: '', province: '', pinCode: '', mapAddress: '' }],
])('the address of %s', (_case, components, expected) => {
  expect(addressOf(components as AddressComponent[])).toMatchObject(expected);
});

test('a position or a suggestion becomes an address', async () => {
  localBackEnd();
  const claremont = { line1: '12 Main Road', suburb: 'Claremont', town: 'Cape Town', province: 'Western Cape' };
  expect(await fetchAddress(-33.9807, 18.4656)).toMatchObject({ ...claremont, pinCode: '7708', lat: -33.9807 });
  expect(await fetchAddress(-34.5, 17)).toMatchObject({ line1: '', pinCode: '', lat: -34.5, lng: 17 });

  const answer = await autoCompleteText('12 main road, claremont');
  const [{ place_id }] = answer?.predictions ?? [];
  expect(await placeDetails(place_id)).toMatchObject({ ...claremont, place_id, lat: -33.9806, lng: 18.4655 });
});

test('without an answer there are empty texts in the middle of Cape Town', async () => {
  backEndAnswers({ 'GET /maps/api/place/details/json': () => new Response('<html>') });
  const lost = { line1: '', pinCode: '', place_id: 'p1', lat: -33.91721604150768, lng: 18.41862515300616 };
  expect(await placeDetails('p1')).toMatchObject(lost);
});

geocoder.init('maps+key');
const key = 'key=maps%2Bkey';

test.each([
  ['7708', `?input=7708&${key}&components=country:za&type=(regions)`],
  ['', `?input=&${key}&components=country:za&type=(regions)`],
  ['7708 Main', `?input=7708%20Main&${key}&components=country:za`],
  ['V&A #2', `?input=V%26A%20%232&${key}&components=country:za`],
])('what is asked for "%s"', async (text, query) => {
  const request = `GET /maps/api/place/autocomplete/json${query}`;
  backEndAnswers({ [request]: { predictions: [] } });
  expect(await autoCompleteText(text)).toEqual({ predictions: [] });
});

test('an address with numbers and nulls reads as the texts that were meant', () => {
  const sent: object = { line1: '5 Long Street', line2: null, pinCode: 8001, pk: 8803, lat: -33.9, lng: 18.4 };
  expect(readableAddress(sent)).toEqual({ line1: '5 Long Street', pinCode: '8001', pk: '8803', lat: -33.9, lng: 18.4 });
});
