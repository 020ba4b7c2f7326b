import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { clearLoginCache, clearLogoutCache } from './cacheGroups';
import { dBConstants, type StorageKey } from './dBConstants';
import { Utility } from './Utility';

/** What the next customer may find: it is the phone's or the shop's, or says itself whose it is. */
const shared = [
  ['IsLoggedIn', 'ExistingUser', 'IsQuickAccess', 'IsGoogleSignIn', 'PerklineOpen'],
  ['IsShake', 'IsLocation', 'ShowSoftUpdate', 'ShortcutData', 'IsNewUser'],
  ['IsBiometric', 'UserPassword', 'PasswordOwner', 'OpenPayments', 'OpenMedicineOrders', 'ProductsOnTheWay'],
  ['CategoryNavigationUrl', 'TitlesUrl', 'FetchPreferencesUrl'],
  ['ShopBrandsatozFeaturedUrl', 'OnboardingCongratsPerklineUrl', 'StoriesUrl'],
].flat();

/** All that may keep something: the remote configuration only takes its names from the table. */
const source = readdirSync(join(__dirname, '..'), { recursive: true, encoding: 'utf8' })
  .filter((path) => /\.tsx?$/.test(path) && !/\.test\.|remoteConfig/.test(path))
  .map((path) => readFileSync(join(__dirname, '..', path), 'utf8'))
  .join();

const isInUse = (name: string) =>
  typeof dBConstants[name as keyof typeof dBConstants] === 'string' &&
  new RegExp(`(?<!cacheExpire\\()dBConstants\\.${name}\\b|\\{[^{}]*\\b${name}\\b[^{}]*\\} = dBConstants`).test(source);

test('the next customer finds nothing of the last one', async () => {
  const names = Object.keys(dBConstants).filter(isInUse) as (keyof typeof dBConstants)[];
  const keyOf = (name: keyof typeof dBConstants) => dBConstants[name] as StorageKey;
  await Promise.all(names.map((name) => Utility.setValue(keyOf(name), 'Thandi')));

  await clearLogoutCache();
  await clearLoginCache();

  const values = await Promise.all(names.map((name) => Utility.getValue(keyOf(name))));
  expect(names.filter((_name, place) => values[place] !== null).sort()).toEqual(shared.sort());
});
