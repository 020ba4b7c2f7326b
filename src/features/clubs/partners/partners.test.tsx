/*
 * Renders the two partner pages and checks what a member or a visitor gets to see: the order of
 * the tiles, where buttons lead, and which messages appear. Most tests run against the local back
 * end, and one gives canned answers to pin down how blocks are sorted. Back end, sign-in and flags
 * are set up before rendering, because the partner page starts its requests once it shows.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { apiConstants } from '../../../core/apiConstants';
import { Utility } from '../../../core/Utility';
import { getCmsComponents } from '../../content/contentPage';
import { PartnerCategoryPage } from './PartnerCategoryPage';
import { PartnersLandingPage } from './PartnersLandingPage';

/**
 * findByRole waits for the element, so a press can directly follow a step that loads something.
 */
const press = async (role: 'button' | 'link' | 'radio', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));
/**
 * Takes the part of a tile's label before the first comma. queryAllByRole gives an empty list
 * instead of throwing, which the check for no tiles needs.
 */
const names = () => screen.queryAllByRole('link').map((tile) => tile.props.accessibilityLabel.split(',')[0]);

test('partners by name, or of one kind, and what a digital card earns there', async () => {
  localBackEnd();
  await signIn('thandi');
  // The page doesn't fetch its partners, so the test does and passes them as route parameters.
  const data = await getCmsComponents(apiConstants.FetchPartners, 'FetchPartners');
  await renderPage('PartnersLandingPage', PartnersLandingPage, { data });
  expect(screen.getByRole('heading', { name: 'Our partners' })).toBeOnTheScreen();
  // Titles are compared in upper case. By plain character codes 'lekker optics' would come last,
  // after 'Vitalspan'.
  const all = ['Blue Crane Travel', 'Fynbos Fuel', 'lekker optics', 'Multiply', 'Sandpiper Hotels', 'Umoya Gym'];
  expect(names()).toEqual([...all, 'Vitalspan']);

  await press('radio', 'Travel');
  // One kind keeps the page's own order, so 'Fynbos Fuel' stands before 'Blue Crane Travel' here.
  expect(names()).toEqual(['Fynbos Fuel', 'Blue Crane Travel', 'Sandpiper Hotels']);
  await press('radio', 'All Partners');
  expect(names()).toEqual([...all, 'Vitalspan']);

  await press('button', 'Help');
  expect(screen.getByText(/the digital Perkline works exactly the same way/)).toBeOnTheScreen();
  await press('button', 'Close');
  await press('link', /Umoya Gym/);
  expect(openRoute()).toMatchObject({
    name: 'PartnerCategoryPage',
    params: { linkUrl: '/cms/page/perkline/partner/umoya-gym' },
  });
});

test('a partner without a name costs the list nothing', async () => {
  const partner = (title?: string) => ({ title, description: title ?? 'Nameless', approved: true as const });
  const components = [partner('Zebra'), partner(), partner('aloe')];
  await renderPage('PartnersLandingPage', PartnersLandingPage, { data: { components, filters: ['all partners'] } });
  // A missing title sorts as an empty string, ahead of 'ALOE' and 'ZEBRA'.
  expect(names()).toEqual(['Nameless', 'aloe', 'Zebra']);
  await press('radio', 'all partners');
  // In lower case the chip's text isn't the AllPartners text, so it is taken for a kind, and none
  // of these partners has it. Before the press nothing was chosen, hence the full list.
  expect(names()).toEqual([]);
});

const umoya = { linkUrl: '/cms/page/perkline/partner/umoya-gym' };

test.each([
  ['Shop products with extra points', 'CategoryListingPage', { title: 'Shop products with extra points' }],
  ['Terms and conditions', 'WebviewPage', { url: expect.stringMatching(/^http.*\/pages\/terms$/) }],
])('a partner’s button "%s" leads to %s', async (name, page, params) => {
  localBackEnd();
  await signIn('thandi');
  await renderPage('PartnerCategoryPage', PartnerCategoryPage, umoya);
  expect(await screen.findByText('Ten points for each training day.')).toBeOnTheScreen();
  await press('button', name);
  // toMatchObject compares the listed parameters and lets further ones pass.
  expect(openRoute()).toMatchObject({ name: page, params });
});

test('a visitor reads about a partner, and nobody asks for deals', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await Utility.setValue('IsLoggedIn', false);
  await renderPage('PartnerCategoryPage', PartnerCategoryPage, umoya);
  expect(await screen.findByText('Get points for breaking a sweat')).toBeOnTheScreen();
  // Counted after the page's text has appeared, so the page has mounted and its effects had their
  // chance to ask.
  expect(await backEnd.requests('/fetchAppPromotions')).toHaveLength(0);
});

test('a partner’s page that can’t be had says why, and can be asked for again', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const errors = [{ message: 'Our partner is moving house' }];
  // An answer without `components` is no page, so its first error message shows beside the retry.
  // The prepared answer serves one request: the retry gets the real blocks.
  await backEnd.control({ answer: { path: '/umoya-gym', json: { errors } } });
  await renderPage('PartnerCategoryPage', PartnerCategoryPage, umoya);
  expect(await screen.findByText('Our partner is moving house')).toBeOnTheScreen();
  await press('button', 'Retry');
  expect(await screen.findByText('Get points for breaking a sweat')).toBeOnTheScreen();
  expect(screen.queryByText('Our partner is moving house')).toBeNull();
});

test('blocks show as what their codes and links make them', async () => {
  const page = `${apiConstants.ApiBase}${umoya.linkUrl}`;
  // In order: a title code with a link gives heading and button; a button code hides its title;
  // neither code nor link makes a benefit, even with a null description; a link alone makes a
  // button without the title.
  const components = [
    { code: 'a-title', title: 'Heading', linkName: 'With a button' },
    { code: 'b-button', title: 'Hidden title' },
    { code: 'c', title: 'A benefit', description: null },
    { code: 'd', title: 'No benefit', linkName: 'Bare link' },
  ];
  // The code isn't the path asked for, so the data error checked at the end appears although the
  // blocks are shown.
  backEndAnswers({ [`GET ${page}`]: { code: 'another/page', components } });
  await Utility.setValue('IsLoggedIn', false);
  await renderPage('PartnerCategoryPage', PartnerCategoryPage, umoya);
  expect(await screen.findByRole('heading', { name: 'Heading' })).toBeOnTheScreen();
  expect(screen.getByText('A benefit')).toBeOnTheScreen();
  expect(screen.queryByText(/Hidden title|No benefit/)).toBeNull();
  for (const name of ['With a button', 'Bare link']) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  expect(screen.getByText('error in accessing data')).toBeOnTheScreen();
});
