import { BASE_URL } from '../../core/apiConstants';
import { LinkGenerate, pictureAddress } from './contentLinks';

test.each([
  ['/medias/a.png?context=b#c', '/medias/a.png?context=b#c'],
  ['@evil.example/p.png', '/'],
  ['.evil.example/p.png', '/'],
  [undefined, '/'],
])('the picture %s loads from our back end', (url, path) => {
  expect(pictureAddress({ url })).toBe(BASE_URL + path);
});

test.each([
  ['/toiletries/foot-care/c/OH300278', 'OH300278?q=&count=12&source=halwenApp'],
  ['/beauty/c/OH10001?q=%3Arelevance&text=&count=12', 'OH10001?q=%3Arelevance&text=&count=12&source=halwenApp'],
  ['/OH10005?clppage=sc', 'OH10005?clppage=sc?q=&count=12&source=halwenApp'],
  [`${BASE_URL}/novara`, 'novara?q=&count=12&source=halwenApp'],
])('the link %s asks for %s', (link, query) => {
  expect(LinkGenerate(link)).toBe(query);
});
