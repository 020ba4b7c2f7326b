import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { apiConstants } from '../../../core/apiConstants';
import { cmsResponse, getCmsComponents } from '../../content/contentPage';

const promotion = async (linkUrl: string | undefined) => {
  const answer = { components: [{ code: 'any', visible: true, title: 'Winter', linkUrl }] };
  return (await cmsResponse(answer, 'ShopPromoLandingUrl')).components[0].component;
};

test.each([
  ['/all-brands?page=/rest/', 'BrandAtoZLandingPage', 'all-brands?page=/rest/?q=&count=12&source=halwenApp'],
  ['/rest/baby-club', 'Clubpage', 'rest/baby-club?q=&count=12&source=halwenApp'],
  ['/rest/winter', 'PromoNavigationPage', 'rest/winter?q=&count=12&source=halwenApp'],
  ['/soaps/c/OH42', 'CategoryListingPage', 'OH42?q=&count=12&source=halwenApp'],
  [undefined, 'CategoryListingPage', '&source=halwenApp'],
])('the promotion with the link %s opens %s', async (link, name, linkURL) => {
  const card = await promotion(link);
  await renderPage('PromotionLandingPage', () => card);
  await userEvent.press(screen.getByRole('link', { name: 'Winter' }));
  expect(openRoute()).toEqual({
    name,
    params: { title: 'Promotion', linkURL, trackTitle: 'Promotion', promoNavigationUrl: link },
  });
});

test.each([
  ['ShopPromoLandingUrl', 3], // not the two that are filters
  ['ShopBrandsatozFeaturedUrl', 1],
  ['SearchLandingUrl', 2],
] as const)('the blocks of %s are drawn', async (pageKey, count) => {
  localBackEnd();
  await signIn('thandi');
  const page = await getCmsComponents(apiConstants[pageKey], pageKey);
  expect(page.components?.filter(({ component }) => component)).toHaveLength(count);
});
