import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import type { CampaignTarget } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { ShoppingLandingPage } from './ShoppingLandingPage';

const request = 'GET /rest/v2/halwen/halwenapp/cms/page/shop/landing';
const pageOf = (...components: object[]) => ({ components: components.map((one) => ({ visible: true, ...one })) });
const tile = { title: 'Tile', linkUrl: '/soaps/c/OH42', visible: true };
const listing = (title: string, linkURL = 'OH42?q=&count=12&source=halwenApp') => ({
  title,
  linkURL,
  trackTitle: title,
});
const services = 'shoplanding-pharmacy-services';

beforeEach(() => Utility.clearSingleValue('ShopLandingUrl'));

test.each([
  [
    'a promotion',
    { code: 'shoplanding-promos', subComponents: [tile] },
    'Tile',
    'CategoryListingPage',
    listing('Tile'),
  ],
  [
    'a page of promotions',
    { code: 'shoplanding-banner', subComponents: [{ ...tile, linkUrl: '/rest/winter' }] },
    'Tile',
    'PromotionLandingPage',
    listing('Tile', 'rest/winter?q=&count=12&source=halwenApp'),
  ],
  [
    'a category',
    { code: 'shoplanding-category', subComponents: [tile] },
    'Tile',
    'CategoryListingPage',
    listing('Tile'),
  ],
  [
    'a square banner, hidden or not',
    { code: 'shoplanding-save-even-more', title: 'Save', subComponents: [{ ...tile, visible: false }] },
    'Tile',
    'CategoryListingPage',
    listing('Save'),
  ],
  [
    'a brand',
    { code: 'shoplanding-featured-brands', subComponents: [{ ...tile, linkUrl: '/all-brands' }] },
    'Tile',
    'CategoryListingPage',
    listing('Tile', 'all-brands?q=&count=12&source=halwenApp'),
  ],
  [
    'all brands',
    { code: 'shoplanding-featured-brands', title: 'Brands', linkName: 'View all', linkUrl: '/all-brands' },
    'View all, Brands',
    'BrandAtoZLandingPage',
    listing('Brands', 'all-brands?q=&count=12&source=halwenApp'),
  ],
  [
    'a category of medicine',
    { code: 'shoplanding-pharmacy', subComponents: [tile] },
    'Tile',
    'CategoryListingPage',
    listing('Tile'),
  ],
  [
    'the pharmacy department',
    { code: services, title: 'Health', linkUrl: '/health/c/OH10005?clppage=sc' },
    'View all, Pharmacy services',
    'CategoryLandingPage',
    {
      ...listing('Health', 'OH10005?clppage=sc?q=&count=12&source=halwenApp'),
      code: 'OH10005?clppage=sc?q=&count=12&source=halwenApp',
    },
  ],
  [
    'a pharmacy service',
    { code: services, subComponents: [{ ...tile, code: `${services}-sc3` }] },
    'Tile',
    'YourScriptsPage',
    undefined,
  ],
  [
    'a pharmacy near you',
    { code: services, subComponents: [{ ...tile, code: `${services}-sc5` }] },
    'Tile',
    'StoreLocatorPage',
    undefined,
  ],
])('a tap opens %s', async (_case, component, link, name, params) => {
  backEndAnswers({ [request]: pageOf(component) });
  await renderPage('ShoppingLandingPage', ShoppingLandingPage);

  await userEvent.press(await screen.findByRole('link', { name: link }));

  expect(openRoute()).toEqual({ name, params });
});

test('banners chosen for this customer take the place of the page’s own, and their links stay as they are', async () => {
  const target = 'shop-banner';
  await Utility.setJsonValue(target as CampaignTarget, {
    bannerImages: [{ url: 'OH7?q=mine', imageUrl: 'https://x/y' }],
  });
  backEndAnswers({
    [request]: pageOf({ code: 'shoplanding-banner', isPersonalised: true, target, subComponents: [tile, tile] }),
  });
  await renderPage('ShoppingLandingPage', ShoppingLandingPage);

  await userEvent.press(await screen.findByRole('link', { name: 'Promotion' }));

  expect(openRoute()).toEqual({ name: 'CategoryListingPage', params: listing('', 'OH7?q=mine') });
});

test('products cost what they cost today, however often the customer comes back to them', async () => {
  let price = 10;
  backEndAnswers({
    [request]: pageOf({ code: 'shoplanding-top-sellers', description: '42' }),
    'POST /rest/v2/halwen/halwenapp/pwaExistingCart?source=HalwenApp': {},
    'GET /rest/v2/halwen/halwenapp/pwaCart/getOtcCart': {},
    'GET /rest/v2/halwen/list/load': {},
    'GET /rest/v2/halwen/multiplesku/42': () => ({
      multiSKUData: [{ code: '42', price: { formattedValue: `R ${++price}` } }],
    }),
  });
  await renderPage('ShoppingLandingPage', ShoppingLandingPage);

  for (const today of ['R 11.00', 'R 12.00', 'R 13.00']) {
    await userEvent.press(await screen.findByRole('link', { name: today }));
    expect(openRoute()).toEqual({ name: 'ProductDetailsPage', params: { productCode: '42' } });
    await act(() => navigationRef.goBack());
  }
});

test.each([
  ['that cannot be had', new Response('<html>', { status: 502 })],
  ['without blocks, which is kept for an hour,', { components: [] }],
])('a page %s comes at the next try; a block that cannot be drawn leaves the others', async (_case, first) => {
  let tries = 0;
  const broken = { code: 'shoplanding-category', subComponents: [{ ...tile, title: { text: 'Tile' } }] };
  const good = pageOf(broken, { code: 'shoplanding-promos', subComponents: [null, tile] });
  backEndAnswers({ [request]: () => (++tries === 1 ? first : good) });
  jest.spyOn(console, 'error').mockImplementation(); // React reports the broken block as well
  await renderPage('ShoppingLandingPage', ShoppingLandingPage);

  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));

  await waitFor(() => expect(screen.getByRole('link', { name: 'Tile' })).toBeOnTheScreen());
  expect(tries).toBe(2);
});
