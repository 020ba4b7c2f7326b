import type { Region } from './MapView';
import type { Position } from './position';

export type Point = { x: number; y: number };
export type Size = { width: number; height: number };

/** Looks at a point of the flat world, which is 1 wide and 1 high. `scale` is how many points wide it is drawn. */
export type Camera = Point & { scale: number };

/** From the whole country to a single house. */
const scales = { least: 256 * 2 ** 4.6, most: 256 * 2 ** 18.5 };

/** A place on the flat world, as all web maps draw it. */
export function toWorld({ latitude, longitude }: Position): Point {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

const latitudeAt = (y: number) => (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI;

/** The camera that shows a whole region. */
export function cameraOf({ latitudeDelta, longitudeDelta, ...centre }: Region, { width, height }: Size): Camera {
  const top = toWorld({ ...centre, latitude: centre.latitude + latitudeDelta / 2 }).y;
  const bottom = toWorld({ ...centre, latitude: centre.latitude - latitudeDelta / 2 }).y;
  return { ...toWorld(centre), scale: Math.min((width * 360) / longitudeDelta, height / (bottom - top)) };
}

/** What a camera shows. */
export function regionOf({ x, y, scale }: Camera, { width, height }: Size): Region {
  const half = height / scale / 2;
  return {
    latitude: latitudeAt(y),
    longitude: (x - 0.5) * 360,
    latitudeDelta: latitudeAt(y - half) - latitudeAt(y + half),
    longitudeDelta: (width / scale) * 360,
  };
}

/** Where a point of the world is drawn. */
export const onScreen = ({ x, y }: Point, camera: Camera, { width, height }: Size): Point => ({
  x: (x - camera.x) * camera.scale + width / 2,
  y: (y - camera.y) * camera.scale + height / 2,
});

/** Moves the drawn map by some points, as a finger does. */
export const panned = (camera: Camera, { x, y }: Point): Camera => ({
  ...camera,
  x: camera.x - x / camera.scale,
  y: camera.y - y / camera.scale,
});

/** Comes closer, or goes further away, while the place at a point of the screen stays there. */
export function zoomed(camera: Camera, factor: number, at: Point, { width, height }: Size): Camera {
  const scale = Math.min(Math.max(camera.scale * factor, scales.least), scales.most);
  const still = 1 / camera.scale - 1 / scale;
  return { x: camera.x + (at.x - width / 2) * still, y: camera.y + (at.y - height / 2) * still, scale };
}

/** Part of the way from one camera to another. */
export const between = (from: Camera, to: Camera, part: number): Camera => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
  scale: from.scale * (to.scale / from.scale) ** part,
});
