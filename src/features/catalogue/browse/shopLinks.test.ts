import { BASE_URL } from '../../../core/apiConstants';
import { getLinkRedirection } from './shopLinks';

const way = { breadCrumb: ['health'], trackTitle: 'Health|Care' };
const listing = (linkURL: string) => ['CategoryListingPage', { title: 'Care', linkURL, ...way }];

test.each([
  ['/toiletries/foot-care/heel-balm/c/OH300278', listing('OH300278?q=&count=12&source=halwenApp')],
  [`${BASE_URL}/brands/novara`, listing('brands/novara?q=&count=12&source=halwenApp')],
  [
    '/health/-otc-medication-/c/OH20223?clppage=sc',
    ['CategoryLandingPage', { code: 'OH20223?clppage=sc?q=&count=12&source=halwenApp' }],
  ],
  [
    '/professional-hair/hair/shampoo/c/OH300040?clppage=sc',
    listing('OH300040?clppage=sc?q=&count=12&source=halwenApp'),
  ],
  ['/professional-hair', ['CategoryLandingPage', { code: 'professional-hair?q=&count=12&source=halwenApp' }]],
  [
    '/professional-hair/hair/c/OH200008?q=%3Arelevance&text=&count=12',
    listing('OH200008?q=%3Arelevance&text=&count=12&source=halwenApp'),
  ],
  ['/all-brands?cat=OH10005', ['BrandAtoZLandingPage', { code: 'OH10005' }]],
  ['/all-brands', ['BrandAtoZLandingPage', { code: '' }]],
])('the link %s of the menu opens its screen', (linkURL, page) => {
  expect(getLinkRedirection({ linkName: 'Care', linkURL }, way)).toEqual(page);
});
