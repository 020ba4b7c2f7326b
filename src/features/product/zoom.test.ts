import { settled, unzoomed, zoomAt } from './zoom';

const screen = { width: 375, height: 812 };

test('what lies under the fingers stays there, however far the picture grows', () => {
  const at = { x: 100, y: -50 };
  const twice = zoomAt(unzoomed, 2, at);
  expect(twice).toEqual({ scale: 2, x: -100, y: 50 });
  const largest = zoomAt(twice, 10, at);
  expect(largest).toEqual({ scale: 4, x: -300, y: 150 });
  expect(zoomAt(largest, 0.01, at)).toEqual(unzoomed);
});

test.each([
  ['its edge comes back to the screen’s', { scale: 2, x: 300, y: 40 }, { scale: 2, x: 187.5, y: 0 }],
  ['it stays where it covers the screen', { scale: 4, x: -100, y: 344 }, { scale: 4, x: -100, y: 344 }],
  ['unzoomed it rests in the middle', { scale: 1, x: -20, y: 80 }, unzoomed],
])('a picture lets go: %s', (_case, zoom, rest) => expect(settled(zoom, 375, screen)).toEqual(rest));
