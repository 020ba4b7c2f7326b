import { inboxMessage, linkTargetOf } from './inboxMessage';

const listed = (keys: object) => Object.entries(keys).map(([key, value]) => ({ key, value }));

test.each([
  ['no keys', undefined, { category: 'General', urlType: 0, sku: '' }],
  ['"N"', 'N', { category: 'General', urlType: 0, sku: '' }],
  ['a number', 7, { category: 'General', urlType: 0, sku: '' }],
  ['a record', { Category: 'Pharmacy', UrlType: '2', sku: '3507' }, { category: 'Pharmacy', urlType: 2, sku: '3507' }],
  ['a record that phones know in part', { Category: 'Promotions', UrlType: '07' }, { category: 'General', urlType: 0 }],
  ['a list', listed({ Category: 'Promotions', UrlType: '2' }), { category: 'Promotions', urlType: '2', sku: '' }],
  [
    'a list with empty entries',
    [null, ...listed({ Category: '', UrlType: null })],
    { category: 'General', urlType: 0 },
  ],
  ['a list that repeats itself', [...listed({ sku: 1 }), ...listed({ sku: '2' })], { sku: '2' }],
])('the keys of a message are %s', (_form, keys, read) => {
  expect(inboxMessage({ id: 'm1', keys: keys as 'N' })).toMatchObject(read);
});

test.each([
  ['2', 'product'],
  ['10', 'order'],
  ['11', undefined],
  ['0', undefined],
  ['constructor', undefined],
])('a link of the kind "%s" leads to: %s', (UrlType, target) => {
  expect(linkTargetOf(inboxMessage({ id: 'm1', keys: listed({ UrlType }) }))).toBe(target);
});
