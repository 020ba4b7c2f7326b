import { areas, names, type Quarter, quarters, roads } from './seeds/map';
import type { Position } from './seeds/stores';

/** What the web page draws its map from. Areas lie over one another in their order, roads and names over them. */
export type MapData = {
  areas: { kind: 'land' | 'park' | 'water'; points: Position[] }[];
  roads: { kind: 'motorway' | 'main' | 'street'; name?: string; points: Position[] }[];
  names: { text: string; at: Position; size: 'city' | 'suburb' }[];
};

const degreesPerKilometre = 1 / 111.2;

const rounded = (degrees: number) => Math.round(degrees * 1e4) / 1e4;

/** Its streets, along and across; their ends are uneven, as where a town grew by itself. */
function streetsOf({ at: [lng, lat], size: [width, length], turn, block = 0.16 }: Quarter): MapData['roads'] {
  const angle = (turn * Math.PI) / 180;
  const shrink = Math.cos((lat * Math.PI) / 180);
  const place = (right: number, up: number): Position => [
    rounded(lng + ((right * Math.cos(angle) + up * Math.sin(angle)) * degreesPerKilometre) / shrink),
    rounded(lat + (up * Math.cos(angle) - right * Math.sin(angle)) * degreesPerKilometre),
  ];
  const rows = (across: number, along: number, toPlace: (off: number, end: number) => Position) => {
    const count = Math.floor(across / block);
    return Array.from({ length: count + 1 }, (_, i): MapData['roads'][number] => {
      const off = (i - count / 2) * block;
      const ends = [-along / 2 + ((i * 7) % 4) * block * 0.5, along / 2 - ((i * 5) % 3) * block * 0.5];
      return { kind: 'street', points: ends.map((end) => toPlace(off, end)) };
    });
  };
  return [...rows(width, length, place), ...rows(length, width, (off, end) => place(end, off))];
}

export const mapData: MapData = { areas, roads: [...quarters.flatMap(streetsOf), ...roads], names };
