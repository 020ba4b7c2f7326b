import { between, cameraOf, onScreen, panned, regionOf, toWorld, zoomed } from './MapViewCamera';

const screen = { width: 375, height: 560 };
const claremont = { latitude: -33.9812, longitude: 18.4649 };
const region = { ...claremont, latitudeDelta: 0.0522, longitudeDelta: 0.0521 };

test('a map shows the whole region that it is asked for, around its middle', () => {
  const shown = regionOf(cameraOf(region, screen), screen);
  expect(shown.latitude).toBeCloseTo(claremont.latitude, 9);
  expect(shown.longitude).toBeCloseTo(claremont.longitude, 9);
  expect(shown.longitudeDelta).toBeCloseTo(0.0521, 6);
  expect(shown.latitudeDelta).toBeGreaterThan(0.0522);

  const flat = { width: 375, height: 200 };
  expect(regionOf(cameraOf(region, flat), flat).latitudeDelta).toBeCloseTo(0.0522, 6);
});

test('what lies under the fingers stays there', () => {
  const camera = cameraOf(region, screen);
  const store = toWorld({ latitude: -33.99, longitude: 18.48 });
  const at = onScreen(store, camera, screen);

  for (const factor of [2, 0.3, 1e9]) {
    const after = onScreen(store, zoomed(camera, factor, at, screen), screen);
    expect(after.x).toBeCloseTo(at.x, 3);
    expect(after.y).toBeCloseTo(at.y, 3);
  }
  const dragged = onScreen(store, panned(camera, { x: 30, y: -12 }), screen);
  expect([dragged.x - at.x, dragged.y - at.y]).toEqual([expect.closeTo(30), expect.closeTo(-12)]);
});

test('a move ends where it was sent', () => {
  const [from, to] = [cameraOf(region, screen), cameraOf({ ...region, latitude: -29.85, longitude: 31 }, screen)];
  expect(between(from, to, 1)).toEqual({ x: expect.closeTo(to.x, 12), y: expect.closeTo(to.y, 12), scale: to.scale });
});
