import type { Region } from './MapView';
import { between, type Camera, cameraOf, type Point, panned, regionOf, type Size, zoomed } from './MapViewCamera';

type Motion = { start: number; time: number; at: (part: number) => Camera };

const stepTime = 220;
const glideTime = 900;
/** A map that nobody has moved for so long has come to rest. */
const restTime = 120;

/** Half of the way is behind a thing that sets off and stops gently when half of the time is. */
const gently = (part: number) => (part < 0.5 ? 4 * part ** 3 : 1 - (2 - 2 * part) ** 3 / 2);
const slowingDown = (part: number) => 1 - (1 - part) ** 3;

const prefersStillness = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * Where the camera is, and what moves it. `draw` is called once for each frame in which something changed, `onRest` when
 * a move is over and nothing else has begun.
 */
export function createMotion(
  initialRegion: Region,
  draw: (camera: Camera, size: Size, time: number) => boolean,
  onRest: (region: Region) => void,
) {
  let camera: Camera | undefined;
  let size: Size = { width: 0, height: 0 };
  let motion: Motion | undefined;
  let target = 0; // the scale that a wheel is turning to
  let isHeld = false;
  let hasMoved = false;
  let frame = 0;
  let rest: ReturnType<typeof setTimeout> | undefined;

  const drawFrame = (time: number) => {
    frame = 0;
    if (!camera) return;
    if (motion) {
      const part = Math.min((time - motion.start) / motion.time, 1);
      camera = motion.at(Math.max(part, 0));
      if (part >= 1) motion = undefined;
    }
    const goesOn = draw(camera, size, time);
    if (motion || goesOn) ask();
    clearTimeout(rest);
    if (hasMoved && !motion && !isHeld) rest = setTimeout(comeToRest, restTime);
  };
  const comeToRest = () => {
    if (!camera || motion || isHeld) return;
    hasMoved = false;
    onRest(regionOf(camera, size));
  };
  const ask = () => {
    frame ||= requestAnimationFrame(drawFrame);
  };
  const start = (time: number, at: Motion['at']) => {
    hasMoved = true;
    target = 0;
    motion = { start: performance.now(), time: prefersStillness() ? 1 : time, at };
    ask();
  };

  const drawNow = () => {
    if (camera && draw(camera, size, performance.now())) ask();
  };

  return {
    /** For what is new on the map and must not be seen elsewhere first. */
    drawNow,
    ask,
    resize(next: Size) {
      size = next;
      if (next.width > 0 && next.height > 0) camera ??= cameraOf(initialRegion, next);
      drawNow(); // a canvas that has changed its size is empty
      ask();
    },
    moveTo(region: Region, time: number) {
      if (!camera) return;
      const [from, to] = [camera, cameraOf(region, size)];
      start(time, (part) => between(from, to, gently(part)));
    },
    hold() {
      isHeld = true;
      motion = undefined;
    },
    pan(way: Point) {
      if (!camera) return;
      camera = panned(camera, way);
      hasMoved = true;
      ask();
    },
    /** Pans by some points, as an arrow key does. */
    step(way: Point) {
      if (!camera) return;
      const from = camera;
      start(stepTime, (part) => panned(from, { x: way.x * slowingDown(part), y: way.y * slowingDown(part) }));
    },
    zoom(factor: number, at: Point, isStep: boolean) {
      if (!camera) return;
      const from = camera;
      if (!isStep) {
        camera = zoomed(from, factor, at, size);
        hasMoved = true;
        return ask();
      }
      // The next turn of the wheel comes before the last one has been carried out.
      const wanted = ((motion && target) || from.scale) * factor;
      const { scale } = zoomed(from, wanted / from.scale, at, size);
      start(stepTime, (part) => zoomed(from, (scale / from.scale) ** slowingDown(part), at, size));
      target = scale;
    },
    /** Lets go: the map glides on for a while. */
    release(speed: Point) {
      isHeld = false;
      if (!camera || Math.hypot(speed.x, speed.y) < 0.15) return ask();
      const from = camera;
      const way = { x: (speed.x * glideTime) / 3, y: (speed.y * glideTime) / 3 };
      start(glideTime, (part) => panned(from, { x: way.x * slowingDown(part), y: way.y * slowingDown(part) }));
    },
    middle: (): Point => ({ x: size.width / 2, y: size.height / 2 }),
    stop() {
      cancelAnimationFrame(frame);
      clearTimeout(rest);
    },
  };
}

export type MapMotion = ReturnType<typeof createMotion>;
