import { act, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { apiConstants } from '../../core/apiConstants';
import { type CampaignTarget, dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { type CmsComponentRecord, cmsResponse } from '../content/contentPage';

const target = 'home-block';
const chosen = { isPersonalised: true, target };
const products = `GET ${apiConstants.MultipleSkuURL}`;

async function show(pageKey: 'MyHalwenLandingUrl' | 'StoriesUrl', component: CmsComponentRecord) {
  const page = await cmsResponse({ components: [{ visible: true, ...component }] }, pageKey);
  return renderPage('MyHalwen', () => page.components[0].component);
}

const names = () =>
  screen.getAllByRole('link').map((link) => link.props['aria-label'] ?? link.props.accessibilityLabel);

afterEach(() => Utility.clearSingleValue(target as CampaignTarget));

const wishlist = {
  code: 'myhalwenlanding-wishlist',
  title: 'Still on your mind?',
  linkName: 'Shop gifts',
  subComponents: [{ visible: true, linkUrl: '/soaps/c/OH1' }, { visible: false }],
};
const banner = { code: 'myhalwenlanding-mombaby', linkName: 'Baby', linkUrl: '/baby/c/OH8' };

test.each([
  ['a wish without a name', wishlist, {}, 'link', 'Still on your mind?', 'OH1'],
  ['the wish list', { ...wishlist, linkUrl: '/gifts/c/OH2' }, {}, 'button', 'Still on your mind?', 'OH2'],
  ['a banner', banner, { imageUrl: '/toys/c/OH9' }, 'link', 'Baby', 'OH8'],
  ['a banner of a campaign', { ...banner, ...chosen }, { imageUrl: '/toys/c/OH9' }, 'link', 'Baby', 'OH9'],
  ['a banner whose campaign has no link', { ...banner, ...chosen }, {}, 'link', 'Baby', 'OH8'],
])('%s opens its products', async (_case, component, campaign, role, title, code) => {
  await Utility.setJsonValue(target as CampaignTarget, campaign);
  await show('MyHalwenLandingUrl', component);

  await userEvent.press(await screen.findByRole(role));

  const linkURL = `${code}?q=&count=12&source=halwenApp`;
  expect(openRoute()).toEqual({ name: 'CategoryListingPage', params: { title, linkURL, trackTitle: title } });
});

test('recommended products are those of the campaign, with today’s price and what their own cart holds', async () => {
  await Utility.setJsonValue(target as CampaignTarget, { products: '7,8', titleText: 'For you' });
  await Utility.setJsonValue(dBConstants.ExistingCartUrl, { cart: { products: [{ sku: '7', quantity: 1 }] } });
  await Utility.setJsonValue(dBConstants.GetOTCCartUrl, {
    result: { code: '0' },
    products: [{ sku: '7', quantity: 2 }],
  });
  const sent = backEndAnswers({
    [`${products}7,8`]: {
      multiSKUData: [
        { code: '7', brand: 'Somnil', otcFlag: true, price: { formattedValue: 'R1,299.00' } },
        { code: '8', potentialPromotions: [{}], price: { grossPriceWithPromotionApplied: 49.5 } },
      ],
    },
  });
  await show('MyHalwenLandingUrl', {
    ...chosen,
    code: 'myhalwenlanding-halwenrec',
    title: 'For everybody',
    additionalInfo: 'Picked',
    description: '1',
  });

  expect(await screen.findByText('R 1299.00')).toBeOnTheScreen();
  expect(screen.getByText('R 49.50')).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'For you' })).toBeOnTheScreen();
  expect(screen.getByText('Picked')).toBeOnTheScreen();
  expect(await screen.findByText('2')).toBeOnTheScreen();
  expect(sent).toHaveLength(1);

  await userEvent.press(screen.getByRole('link', { name: 'Somnil' }));
  expect(openRoute()).toEqual({ name: 'ProductDetailsPage', params: { productCode: '7' } });
});

test.each([
  [
    'the block’s own products show when those of the campaign cannot be had',
    { multiSKUData: [{ code: '1', brand: 'Own' }] },
    1,
    1,
  ],
  ['the heading stands alone when none can be had', {}, 0, 1],
  ['nothing shows when there are none', { multiSKUData: [] }, 0, 0],
])('%s', async (_case, own, links, headings) => {
  await Utility.setJsonValue(target as CampaignTarget, { products: '7' });
  const sent = backEndAnswers({ [`${products}7`]: {}, [`${products}1`]: own });
  await show('MyHalwenLandingUrl', { ...chosen, code: 'myhalwenlanding-halwenrec', title: 'Picked', description: '1' });
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));

  expect(sent.map(({ request }) => request)).toEqual([`${products}7`, `${products}1`]);
  expect(screen.queryAllByRole('link')).toHaveLength(links);
  expect(screen.queryAllByRole('heading')).toHaveLength(headings);
});

test('stories stand in the order of their numbers, those without one behind', async () => {
  const numbers = ['2', undefined, '10', '12b', '-1', '02', 'x', ' 1'];
  const subComponents = numbers.map((sectionName, i) => ({
    sectionName,
    title: `${i}: ${sectionName}`,
    visible: i > 3,
  }));
  await show('StoriesUrl', { code: 'myhalwenlanding-brands', subComponents });
  expect(names()).toEqual(['4: -1', '7:  1', '0: 2', '5: 02', '2: 10', '3: 12b', '1: undefined', '6: x']);
});

test.each([
  ['/all-brands/baby-club', 'BrandAtoZLandingPage', 'all-brands/baby-club?q=&count=12&source=halwenApp'],
  ['/clubs/baby-club', 'Clubpage', 'clubs/baby-club?q=&count=12&source=halwenApp'],
  [undefined, 'CategoryListingPage', '&source=halwenApp'],
])('the story with the link %s opens %s', async (linkUrl, name, linkURL) => {
  await show('StoriesUrl', { code: 'myhalwenlanding-brands', subComponents: [{ title: 'Story', linkUrl }] });
  await userEvent.press(screen.getByRole('link', { name: 'Story' }));
  expect(openRoute()).toEqual({ name, params: { title: 'Story', linkURL, type: 'landing', trackTitle: 'Story' } });
});
