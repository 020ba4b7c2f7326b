import { type Camera, onScreen, type Point, type Size, toWorld } from './MapViewCamera';
import { settings } from './settings';
import { withTimeout } from './withTimeout';

type Place = [longitude: number, latitude: number];

/** What the service of the map's data sends. Areas lie over one another in their order, roads and names over them. */
type MapData = {
  areas: { kind: 'land' | 'park' | 'water'; points: Place[] }[];
  roads: { kind: 'motorway' | 'main' | 'street'; name?: string; points: Place[] }[];
  names: { text: string; at: Place; size: 'city' | 'suburb' }[];
};

type Line = { points: Point[]; least: Point; most: Point };
type Road = Line & { kind: MapData['roads'][number]['kind']; name?: string };

/** The same on the flat world, each line with the corners of what it takes up. */
export type WorldMap = {
  areas: (Line & { kind: MapData['areas'][number]['kind'] })[];
  roads: Road[];
  names: { text: string; at: Point; size: 'city' | 'suburb' }[];
};

const colours = {
  land: '#E9EEF4',
  park: '#D7E8CF',
  water: '#BFDDF2',
  road: '#FFFFFF',
  motorway: '#FFE9A8',
  roadEdge: '#D3DDEA',
  motorwayEdge: '#EBCF86',
  city: '#2C4363',
  suburb: '#566480',
  roadName: '#6E7B92',
};

function worldMap({ areas, roads, names }: MapData): WorldMap {
  const place = ([longitude, latitude]: Place) => toWorld({ longitude, latitude });
  return {
    areas: areas.map(({ kind, points }) => ({
      kind,
      ...line([1, 2, 3].reduce((shape) => rounded(shape, true), points.map(place))),
    })),
    roads: roads.map(({ kind, name, points }) => ({ kind, name, ...line(rounded(points.map(place), false)) })),
    names: names.map(({ at, ...name }) => ({ ...name, at: place(at) })),
  };
}

function line(points: Point[]): Line {
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  return {
    points,
    least: { x: Math.min(...xs), y: Math.min(...ys) },
    most: { x: Math.max(...xs), y: Math.max(...ys) },
  };
}

/** Some 60 metres on the flat world: a road that bends stays where others meet it. */
const roadBend = 1.8e-6;

/** Cuts the corners off. An area is closed; a road keeps its ends. */
function rounded(points: Point[], isArea: boolean): Point[] {
  if (points.length < 3) return points;
  const cut = (corner: Point, next: Point): Point => {
    const length = Math.hypot(next.x - corner.x, next.y - corner.y);
    const part = Math.min(0.25, isArea ? 1 : roadBend / length);
    return { x: corner.x + (next.x - corner.x) * part, y: corner.y + (next.y - corner.y) * part };
  };
  return points.flatMap((corner, index) => {
    const isEnd = index === 0 || index === points.length - 1;
    if (isEnd && !isArea) return [corner];
    const [before, after] = [points.at(index - 1) as Point, points[(index + 1) % points.length]];
    return [cut(corner, before), cut(corner, after)];
  });
}

const patience = 30_000;

let loading: Promise<WorldMap> | undefined;

/** The land with its roads and names, fetched once. After a failure the next map asks again. */
export async function loadWorld(): Promise<WorldMap> {
  loading ??= withTimeout(patience, async (signal) => {
    const answer = await fetch(settings.mapData, { signal });
    if (!answer.ok) throw new Error(`No data for the map (${answer.status})`);
    return worldMap(await answer.json());
  });
  try {
    return await loading;
  } catch (error) {
    loading = undefined;
    throw error;
  }
}

/** How close the camera is, in the steps that web maps count: one more is twice as large. */
const zoomOf = ({ scale }: Camera) => Math.log2(scale / 256);

/** Draws land, water and roads. `whole` is the canvas, of which the lower end may be covered. */
export function drawGround(pen: CanvasRenderingContext2D, map: WorldMap, camera: Camera, free: Size, whole: Size) {
  const zoom = zoomOf(camera);
  const isSeen = ({ least, most }: Line) => {
    const [from, to] = [onScreen(least, camera, free), onScreen(most, camera, free)];
    return to.x > -10 && to.y > -10 && from.x < whole.width + 10 && from.y < whole.height + 10;
  };
  const trace = ({ points }: Line) => {
    for (const [index, point] of points.entries()) {
      const { x, y } = onScreen(point, camera, free);
      if (index) pen.lineTo(x, y);
      else pen.moveTo(x, y);
    }
  };

  pen.fillStyle = colours.water;
  pen.fillRect(0, 0, whole.width, whole.height);
  for (const area of map.areas.filter(isSeen)) {
    pen.beginPath();
    trace(area);
    pen.fillStyle = colours[area.kind];
    pen.fill();
  }

  const seen = map.roads.filter(isSeen);
  const stroke = (kind: Road['kind'], width: number, colour: string) => {
    pen.beginPath();
    for (const road of seen) if (road.kind === kind) trace(road);
    pen.lineWidth = width;
    pen.strokeStyle = colour;
    pen.stroke();
  };
  const closer = 2 ** ((zoom - 14) * 0.6);
  pen.lineJoin = 'round';
  pen.lineCap = 'butt';
  if (zoom > 11.5) {
    pen.globalAlpha = Math.min((zoom - 11.5) / 1.5, 1); // streets come and go softly
    stroke('street', 3.2 * closer, colours.road);
    pen.globalAlpha = 1;
  }
  pen.lineCap = 'round';
  const [main, motorway] = [Math.max(6.5 * closer, 1), Math.max(8 * closer, 1.5)];
  if (zoom > 9) stroke('main', main + 2, colours.roadEdge);
  if (zoom > 9) stroke('main', main, colours.road);
  stroke('motorway', motorway + 2, colours.motorwayEdge);
  stroke('motorway', motorway, colours.motorway);
}

type Label = {
  key: string;
  text: string;
  at: Point;
  look: 'city' | 'suburb' | 'roadName' | 'sign';
  angle?: number;
};
type Box = { left: number; top: number; right: number; bottom: number };

const fonts = {
  city: "14px 'Roboto-Medium', sans-serif",
  suburb: "12px 'Roboto-Medium', sans-serif",
  roadName: "11px 'Roboto-Medium', sans-serif",
  sign: "10px 'Roboto-Medium', sans-serif",
};

const fadeTime = 160;

/** Writes the names. It remembers which of them show, so that they come and go softly. */
export function createNames() {
  const strengths = new Map<string, number>();
  let before = 0;

  /** Gives whether a name is still on its way. `taken` is where pins stand. */
  return (
    pen: CanvasRenderingContext2D,
    map: WorldMap,
    camera: Camera,
    free: Size,
    taken: Box[],
    time: number,
  ): boolean => {
    const step = Math.min((time - before) / fadeTime, 0.5);
    before = time;
    const boxes = [...taken];
    let isChanging = false;
    pen.textAlign = 'center';
    pen.textBaseline = 'middle';
    pen.lineJoin = 'round';

    for (const label of labelsOf(map, camera, free)) {
      pen.font = fonts[label.look];
      const box = boxOf(label, pen.measureText(label.text).width);
      const fits = !boxes.some(
        (other) => box.left < other.right && box.right > other.left && box.top < other.bottom && box.bottom > other.top,
      );
      if (fits) boxes.push(box);
      const strength = strengths.get(label.key) ?? 0;
      const next = fits ? Math.min(strength + step, 1) : Math.max(strength - step, 0);
      strengths.set(label.key, next);
      if (next !== (fits ? 1 : 0)) isChanging = true;
      if (next > 0) write(pen, label, next);
    }
    pen.globalAlpha = 1;
    return isChanging;
  };
}

/** The names that belong on this map, the weightiest first. */
function labelsOf(map: WorldMap, camera: Camera, free: Size): Label[] {
  const zoom = zoomOf(camera);
  const isNear = ({ x, y }: Point) => x > -80 && y > -40 && x < free.width + 80 && y < free.height + 140;
  const places = map.names
    .filter(({ size }) => (size === 'city' ? zoom < 13.5 : zoom > 11.3))
    .map(({ text, at, size }): Label => ({ key: text, text, at: onScreen(at, camera, free), look: size }));
  const roads = map.roads.flatMap((road) => roadLabels(road, zoom, camera, free));
  return [...places, ...roads].filter(({ at }) => isNear(at));
}

/** A motorway has signs with its number, a main road its name along it; both again and again. */
function roadLabels({ kind, name, points }: Road, zoom: number, camera: Camera, free: Size): Label[] {
  const isSign = kind === 'motorway';
  if (!name || zoom < (isSign ? 9.5 : 14)) return [];
  return points.slice(1).flatMap((end, index) => {
    const [a, b] = [onScreen(points[index], camera, free), onScreen(end, camera, free)];
    const length = Math.hypot(b.x - a.x, b.y - a.y);
    if (length < (isSign ? 24 : name.length * 6 + 8)) return [];
    // Halves and quarters of the way: as one comes closer, names join those that are there.
    const count = 2 ** Math.max(Math.floor(Math.log2(length / 260)), 0);
    const angle = isSign ? 0 : Math.atan((b.y - a.y) / (b.x - a.x || 1e-6));
    return Array.from({ length: count }, (_, place): Label => {
      const part = (place + 0.5) / count;
      const at = { x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part };
      const key = `${name} ${points[index].x} ${part}`;
      return { key, text: name, at, look: isSign ? 'sign' : 'roadName', angle };
    });
  });
}

/** What a name takes up, with air around it; the same name stays further away. */
function boxOf({ at, look, angle = 0 }: Label, width: number): Box {
  const [long, high] = [width / 2 + (look === 'sign' ? 40 : 6), look === 'sign' ? 40 : 9];
  const x = Math.abs(Math.cos(angle)) * long + Math.abs(Math.sin(angle)) * high;
  const y = Math.abs(Math.sin(angle)) * long + Math.abs(Math.cos(angle)) * high;
  return { left: at.x - x, right: at.x + x, top: at.y - y, bottom: at.y + y };
}

function write(pen: CanvasRenderingContext2D, { text, at, look, angle = 0 }: Label, strength: number) {
  pen.save();
  pen.globalAlpha = strength;
  pen.translate(at.x, at.y);
  pen.rotate(angle);
  if (look === 'sign') {
    const width = pen.measureText(text).width + 10;
    pen.beginPath();
    pen.roundRect(-width / 2, -8, width, 16, 4);
    pen.fillStyle = colours.road;
    pen.fill();
    pen.lineWidth = 1;
    pen.strokeStyle = colours.motorwayEdge;
    pen.stroke();
  } else {
    pen.lineWidth = 3;
    pen.strokeStyle = colours.road;
    pen.strokeText(text, 0, 0);
  }
  pen.fillStyle = look === 'sign' ? colours.suburb : colours[look];
  pen.fillText(text, 0, 1);
  pen.restore();
}
