import { identifierKind, looksLikeIdNumber } from './identifiers';

test.each([
  ['0612345678', 'mobile'],
  [' 0821234567 ', 'mobile'],
  ['0512345678', undefined],
  ['08212345678', undefined],
  ['0212345678901', 'card'],
  ['021234567890', undefined],
  ['02123456789012', undefined],
  [' Thandi@Example.co.za ', 'email'],
  ['thandi@example', undefined],
  ['than di@example.com', undefined],
  ['a@b@example.com', undefined],
  ['', undefined],
])('"%s" is %s', (text, kind) => expect(identifierKind(text)).toBe(kind));

test.each([
  ['8001015009087', true],
  ['800101 5009 087', true],
  ['800101-5009-087', true],
  ['0002295009087', true],
  ['8102295009087', false],
  ['8013015009087', false],
  ['8004315009087', false],
  ['800101500908', false],
  ['0821234567', false],
])('"%s" looks like an identity number: %s', (text, looksSo) => expect(looksLikeIdNumber(text)).toBe(looksSo));
