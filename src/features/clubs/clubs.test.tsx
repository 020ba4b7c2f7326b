/*
 * Follows customers through the clubs: where the tiles of the landing page lead, what the page
 * offers when the clubs can't be read, how the seniors' page greets members and others, and how a
 * visitor gets from the baby club to the login. Each test starts a local back end first, then
 * settles who is signed in, and only then renders a page.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearCMSCache, clearLogoutCache } from '../../core/cacheGroups';
import { Utility } from '../../core/Utility';
import { Clubpage } from './babyClub/Clubpage';
import { ClubLandingPage } from './ClubLandingPage';
import { SeniorsClubPage } from './SeniorsClubPage';

jest.setTimeout(30_000);

/**
 * findByRole waits until the control is there, so a press can directly follow a rendering or
 * another press.
 */
const press = async (role: string, name: string | RegExp) => userEvent.press(await screen.findByRole(role, { name }));

test.each([
  ['thandi', /^Baby Club, For parents.*, Joined$/, 'BabyClubHomePage', undefined],
  ['pieter', /^Baby Club, For parents.*birthday$/, 'Clubpage', undefined],
  ['johan', /^Seniors Club, For everybody over 60.*, Joined$/, 'SeniorsClubPage', { SeniorsClub: true }],
  ['thandi', /^Seniors Club, For everybody over 60.*Wednesday$/, 'SeniorsClubPage', {}],
  ['thandi', /^Meet our partner/, 'PartnerCategoryPage', { linkUrl: '/cms/page/perkline/partner/umoya-gym' }],
] as const)('%s follows the tile %s to %s', async (name, tile, route, params) => {
  localBackEnd();
  await signIn(name);
  await renderPage('ClubLandingPage', ClubLandingPage);
  await press('link', tile);
  // toEqual treats an undefined key like a missing one, so the rows with undefined ask for a route
  // without params.
  expect(openRoute()).toEqual({ name: route, params });
});

test('clubs that can’t be read are no empty list', async () => {
  const { control } = localBackEnd();
  await signIn('johan');
  // Clubs kept from an earlier reading could fill the page in spite of the cut answer, and no
  // Retry would appear.
  await clearCMSCache();
  await control({ answer: { path: '/perkline/clubs', cut: 'before' } });
  await renderPage('ClubLandingPage', ClubLandingPage);
  await press('button', 'Retry');
  expect(await screen.findByRole('heading', { name: 'Halwen clubs' })).toBeOnTheScreen();
});

test.each([
  ['a member', { SeniorsClub: true }, 'Good to have you with us', 'Welcome to the club'],
  ['somebody else', undefined, 'Welcome to the club', 'Good to have you with us'],
])('the seniors’ club speaks to %s', async (_case, params, said, unsaid) => {
  localBackEnd();
  await signIn('johan');
  await renderPage('SeniorsClubPage', SeniorsClubPage, params);
  expect(await screen.findByText(said)).toBeOnTheScreen();
  // Checked only after the other text has come: a page that is still empty would lack both.
  expect(screen.queryByText(unsaid)).toBeNull();
});

test('a visitor reads about the baby club, and signs in to join it', async () => {
  localBackEnd();
  await clearLogoutCache();
  await Utility.setValue('IsLoggedIn', false);
  await renderPage('Clubpage', Clubpage);
  await press('button', 'Join Baby Club for free');
  await press('button', 'Sign in');
  expect(openRoute()?.name).toBe('LoginPage');
});
