import { linkTarget } from './links';

const shopTab = (screen: string, params: object) => ({
  screen: 'BottomTab',
  params: { screen: 'Shop', params: { screen, params } },
});
const shop = (screen: string, params: object) => ({ screen: 'ShoppingNavigator', params: { screen, params } });

test.each([
  [
    'halwenapp://linkURL/OH10001%3Fq%3D%253Arelevance%26count%3D12',
    shopTab('CategoryListingPage', { linkURL: 'OH10001?q=%3Arelevance&count=12' }),
  ],
  ['halwenapp://code/OH10001', shopTab('CategoryLandingPage', { code: 'OH10001' })],
  ['halwenapp://Perkline', { screen: 'BottomTab', params: { screen: 'Perkline' } }],
  ['https://halwen.example/Pharmacy/', { screen: 'BottomTab', params: { screen: 'Pharmacy' } }],
  ['http://halwen.example/Cart', { screen: 'BottomTab', params: { screen: 'Cart' } }],
  [
    'https://www.halwen.example/skin-care/acme/hand-cream/p/100003?promotionText=Free',
    shop('ProductDetailsPage', { productCode: '100003' }),
  ],
  ['https://halwen.example/p/100003', shop('ProductDetailsPage', { productCode: '100003' })],
  ['https://shop.halwen.example/my/order/OH100001#top', shop('OrderDetailsPage', { orderNumber: 'OH100001' })],
  ['halwenapp://NotificationPage', { screen: 'AccountNavigator', params: { screen: 'NotificationPage' } }],
])('%s opens its screen', (link, target) => {
  expect(linkTarget(link)).toEqual(target);
});

test('a code from a link stays one segment of the address it is put into', () => {
  expect(linkTarget('https://halwen.example/x/p/..%2F..%2Fusers%2Fcurrent%2Fnew%3Fa')).toEqual(
    shop('ProductDetailsPage', { productCode: '..%2F..%2Fusers%2Fcurrent%2Fnew%3Fa' }),
  );
});

test.each([
  ['the domain of somebody else', 'https://halwen.example.evil.example/x/p/1'],
  ['somebody else who names ours', 'https://evil.example/halwen.example/x/p/1'],
  ['a subdomain without encryption', 'http://shop.halwen.example/Cart'],
  ['a dot segment as code', 'https://halwen.example/x/p/%2E%2E'],
  ['half an escape', 'https://halwen.example/x/order/%E0%A4%A'],
  ['a listing that leaves its service', 'halwenapp://linkURL/..%2Fusers%2Fcurrent'],
  ['a listing that leaves its service later', 'halwenapp://linkURL/OH1%2F..%2F..%2Fusers'],
  ['a listing that leaves its service behind a "&"', 'halwenapp://linkURL/OH1%26%2F..%2F..%2F..%2Fhalwenapp%2Fusers'],
  ['a listing that cuts off what follows', 'halwenapp://linkURL/OH1%3Fq%23'],
  ['no known path', 'https://halwen.example/'],
  ['a link of two hundred thousand characters', `https://halwen.example/x/p/1${'/'.repeat(200_000)}x`],
])('%s opens nothing', (_case, link) => {
  expect(linkTarget(link)).toBeUndefined();
});
