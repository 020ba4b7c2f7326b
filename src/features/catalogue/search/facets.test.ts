import { valuesOf } from './facets';

const counts = { Novara: 2, Brillo: 5, Axe: 2, Lumela: 1 };
const named = (chosen: string[], order?: string[]) =>
  valuesOf('brandName', { brandName: { counts, order } }, { brandName: chosen }).map(({ value }) => value);

test.each([
  ['by their products, then by name', [], undefined, ['Brillo', 'Axe', 'Novara', 'Lumela']],
  [
    'the chosen ones first, also where no product has them any more',
    ['Lumela', 'Gone'],
    undefined,
    ['Lumela', 'Gone', 'Brillo', 'Axe', 'Novara'],
  ],
  ['as the index wants them', ['Lumela'], ['Novara', 'Axe'], ['Novara', 'Axe', 'Lumela', 'Brillo']],
])('values stand %s', (_case, chosen, order, values) => {
  expect(named(chosen, order)).toEqual(values);
});

test('a section holds ten values', () => {
  const many = Object.fromEntries(Array.from({ length: 12 }, (_, place) => [`${place}`, 1]));
  expect(valuesOf('age', { age: { counts: many } }, {})).toHaveLength(10);
});
