import type { Point } from './MapViewCamera';

type Gestures = {
  /** A finger or the mouse touches the map. */
  onGrab: () => void;
  onPan: (way: Point) => void;
  /** `isStep`: one turn of a wheel or one double tap, not one of many small changes. */
  onZoom: (factor: number, at: Point, isStep: boolean) => void;
  /** Everything has let go; `speed` in points per millisecond. */
  onRelease: (speed: Point) => void;
};

type Finger = Point & { time: number };

const stillness = 5;

/** Follows fingers, mouse and wheel on a map. Whatever stands on it can still be pressed. */
export function followGestures(map: HTMLElement, canPan: boolean, gestures: Gestures): () => void {
  const fingers = new Map<number, Finger>();
  let start: Point | undefined;
  let isMoving = false;
  let speed: Point = { x: 0, y: 0 };

  const pointAt = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top } = map.getBoundingClientRect();
    return { x: clientX - left, y: clientY - top };
  };
  const spread = () => {
    const [a, b] = [...fingers.values()];
    return { middle: { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 }, width: Math.hypot(a.x - b.x, a.y - b.y) };
  };

  const down = (event: PointerEvent) => {
    if (event.button !== 0 || fingers.size === 2) return;
    const point = pointAt(event);
    if (!fingers.size) {
      start = point;
      isMoving = false;
    }
    fingers.set(event.pointerId, { ...point, time: event.timeStamp });
    speed = { x: 0, y: 0 };
    gestures.onGrab();
  };

  const move = (event: PointerEvent) => {
    const before = fingers.get(event.pointerId);
    if (!before || !start) return;
    const point = pointAt(event);
    if (!isMoving) {
      if (fingers.size === 1 && Math.hypot(point.x - start.x, point.y - start.y) < stillness) return;
      isMoving = true;
    }
    // Once the map holds the pointer, the click at its end is the map's own and presses no marker.
    if (!map.hasPointerCapture(event.pointerId)) map.setPointerCapture(event.pointerId);

    const pinch = fingers.size === 2 ? spread() : undefined;
    fingers.set(event.pointerId, { ...point, time: event.timeStamp });
    if (pinch) {
      const { middle, width } = spread();
      gestures.onPan({ x: middle.x - pinch.middle.x, y: middle.y - pinch.middle.y });
      if (pinch.width > 0) gestures.onZoom(width / pinch.width, middle, false);
      return;
    }
    const way = { x: point.x - before.x, y: point.y - before.y };
    const time = Math.max(event.timeStamp - before.time, 1);
    // The last move alone may be a jitter of the finger.
    speed = { x: speed.x * 0.4 + (way.x / time) * 0.6, y: speed.y * 0.4 + (way.y / time) * 0.6 };
    gestures.onPan(way);
  };

  const up = (event: PointerEvent) => {
    const finger = fingers.get(event.pointerId);
    if (!finger) return;
    fingers.delete(event.pointerId);
    if (fingers.size) {
      speed = { x: 0, y: 0 };
      return;
    }
    const hasPaused = event.timeStamp - finger.time > 60;
    gestures.onRelease(isMoving && !hasPaused ? speed : { x: 0, y: 0 });
  };

  const wheel = (event: WheelEvent) => {
    if (!canPan) return; // the page around it scrolls
    event.preventDefault();
    const way = event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? 30 : 1);
    // Browsers tell of two fingers on a touch pad as of a wheel with the control key, in smaller numbers.
    const factor = Math.exp(Math.min(Math.max(-way * (event.ctrlKey ? 0.01 : 0.003), -1), 1));
    gestures.onZoom(factor, pointAt(event), Math.abs(way) > 40);
  };

  const doubleClick = (event: MouseEvent) => {
    if (!(event.target as Element).closest('button')) gestures.onZoom(2, pointAt(event), true);
  };

  const listening = new AbortController();
  const { signal } = listening;
  map.addEventListener('pointerdown', down, { signal });
  map.addEventListener('pointermove', move, { signal });
  map.addEventListener('pointerup', up, { signal });
  map.addEventListener('pointercancel', up, { signal });
  map.addEventListener('wheel', wheel, { signal, passive: false });
  map.addEventListener('dblclick', doubleClick, { signal });
  return () => listening.abort();
}
