import { screen, userEvent } from '@testing-library/react-native';
import { openRoute, renderPage } from '../../../test/renderPage';
import { listedProduct, type PlpProduct } from './listedProducts';
import { ProductTile } from './ProductTile';

const soap: PlpProduct = { id: '7', sku: '7', brand: 'Karoo', name: 'Soap', averageRating: 4 };
const show = (fields: Partial<PlpProduct>, cartCount = 0) =>
  renderPage('ShoppingLandingPage', () => (
    <ProductTile {...listedProduct({ ...soap, ...fields })} cartCount={cartCount} showEta />
  ));

test('a press opens the product', async () => {
  await show({});
  await userEvent.press(screen.getByRole('link', { name: 'Karoo, Soap' }));
  expect(openRoute()).toEqual({ name: 'ProductDetailsPage', params: { productCode: '7' } });
});

test('the first two promotions lead to their products', async () => {
  const potentialPromotions = ['a', 'b', 'c'].map((code) => ({ code, promotionDescription: `Save ${code}` }));
  await show({ potentialPromotions });
  const links = screen.getAllByRole('link', { name: /^See Promotion, Save/ });
  expect(links).toHaveLength(2);

  await userEvent.press(links[1]);
  const linkURL = 'OH1?q=%3Arelevance%3AallPromotions%3Ab';
  expect(openRoute()).toEqual({
    name: 'CategoryListingPage',
    params: { title: 'Promotion', promotionText: 'Save b', linkURL },
  });
});

const ETADetails = { minimumETA: 2, maximumETA: 4 };
test.each([
  ['is in stock', { ETADetails }, ['Delivery in 2-4 days', '4,0']],
  ['is sold out', { ETADetails, stockStatus: 'OutOfStock' }, ['Sold out online', 'More options', '4,0']],
  ['is medicine', { ETADetails, otcFlag: true }, ['4,0']],
])('a product that %s says when it would come', async (_case, fields, texts) => {
  await show(fields);
  const told = screen.queryAllByText(/Delivery|out|options|,0/i).map((text) => text.props.children);
  expect(told).toEqual(texts);
});
