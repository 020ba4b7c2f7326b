import { BASE_URL } from '../../core/apiConstants';
import { pictureAddress } from './contentLinks';

test.each([
  ['/medias/a.png?context=b#c', '/medias/a.png?context=b#c'],
  ['@evil.example/p.png', '/'],
  ['.evil.example/p.png', '/'],
  [undefined, '/'],
])('the picture %s loads from our back end', (url, path) => {
  expect(pictureAddress({ url })).toBe(BASE_URL + path);
});
