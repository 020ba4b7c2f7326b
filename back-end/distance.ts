import type { Position } from './seeds/stores';

const kilometresPerDegree = 111.2;

/** In kilometres, as the crow flies; exact enough within one country. */
export function distanceBetween([lngA, latA]: Position, [lngB, latB]: Position): number {
  const shrink = Math.cos((((latA + latB) / 2) * Math.PI) / 180);
  return kilometresPerDegree * Math.hypot(latA - latB, (lngA - lngB) * shrink);
}

/** The position that two texts give, or none when one of them is no number. */
export function positionOf(latitude = '', longitude = ''): Position | undefined {
  const position: Position = [Number.parseFloat(longitude), Number.parseFloat(latitude)];
  return position.every(Number.isFinite) ? position : undefined;
}
