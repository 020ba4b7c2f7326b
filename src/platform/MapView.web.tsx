import {
  type CSSProperties,
  type KeyboardEvent,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator } from 'react-native';
import type { MapViewProps } from './MapView';
import { type Camera, onScreen, type Point, type Size } from './MapViewCamera';
import { createNames, drawGround, loadWorld, type WorldMap } from './MapViewDrawing';
import { followGestures } from './MapViewGestures';
import { createMotion, type MapMotion } from './MapViewMotion';
import { mapTexts, OwnDot, Pin, Spot, ZoomButtons } from './MapViewPins';
import { TrackError } from './trackError';

const animationTime = 500;

/**
 * A map of our own with the calls and events of the phones' map: a drawn ground, with real buttons for its pins. Finger,
 * mouse, wheel and keys move it.
 */
export function MapView({ markers = [], showsUserLocation = false, ref, ...props }: MapViewProps) {
  const { canPan = true, coveredBelow = 0 } = props;
  const { place, canvas, spots, motion, isLoading } = useDrawnMap({ ...props, canPan, coveredBelow });
  const zoom = (factor: number) => motion.current?.zoom(factor, motion.current.middle(), true);

  useImperativeHandle(ref, () => ({ animateToRegion: (region) => motion.current?.moveTo(region, animationTime) }), [
    motion,
  ]);

  const pressKey = (event: KeyboardEvent) => {
    const way = canPan && arrows[event.key];
    if (way) motion.current?.step(way);
    else if (event.key === '+' || event.key === '=') zoom(2);
    else if (event.key === '-') zoom(0.5);
    else return;
    event.preventDefault();
  };

  return (
    <div
      ref={place}
      role="application"
      aria-label={mapTexts.Map}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys move it
      tabIndex={0}
      onKeyDown={pressKey}
      style={{ ...map, touchAction: canPan ? 'none' : 'pan-y' }}
    >
      <canvas ref={canvas} style={ground} />
      {showsUserLocation && <OwnDot spots={spots} onFound={() => motion.current?.drawNow()} />}
      {markers.map(({ id, ...marker }) => (
        <Spot key={id} at={marker.at} spots={spots}>
          <Pin {...marker} />
        </Spot>
      ))}
      {canPan && <ZoomButtons bottom={coveredBelow + 16} onZoom={zoom} />}
      {isLoading && (
        <div style={waiting}>
          <ActivityIndicator color="#005BAA" />
        </div>
      )}
    </div>
  );
}

type DrawnMap = Required<Pick<MapViewProps, 'initialRegion' | 'canPan' | 'coveredBelow'>> &
  Pick<MapViewProps, 'onRegionChangeComplete'>;

/** Draws the ground, moves what stands on it, and follows the customer's hands. */
function useDrawnMap({ initialRegion, canPan, coveredBelow, onRegionChangeComplete }: DrawnMap) {
  const place = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const motion = useRef<MapMotion>(undefined);
  const [spots] = useState(() => new Map<HTMLElement, Point>());
  const [isLoading, setIsLoading] = useState(true);

  const start = useEffectEvent((draw: (camera: Camera, free: Size, time: number) => boolean) =>
    createMotion(initialRegion, draw, (region) => rest(region)),
  );
  const rest = useEffectEvent((region: DrawnMap['initialRegion']) => onRegionChangeComplete?.(region));
  const measure = useEffectEvent(() => {
    const { clientWidth: width = 0, clientHeight: height = 0 } = place.current ?? {};
    motion.current?.resize({ width, height: Math.max(height - coveredBelow, 0) });
  });

  useLayoutEffect(() => {
    const [box, sheet] = [place.current, canvas.current];
    const pen = sheet?.getContext('2d');
    if (!box || !sheet || !pen) return;
    const writeNames = createNames();
    let world: WorldMap | undefined;

    const moved = start((camera, free, time) => {
      const whole = { width: free.width, height: box.clientHeight };
      const pins = [...spots].map(([spot, point]) => {
        const { x, y } = onScreen(point, camera, free);
        spot.style.transform = `translate(${x}px, ${y}px)`;
        const pin = { left: x - 20, right: x + 20, top: y - 40, bottom: y + 4 };
        const isSeen = pin.right > 0 && pin.left < whole.width && pin.bottom > 0 && pin.top < whole.height;
        // The keyboard finds only pins that show, and keeps the one that it has moved out of sight.
        spot.style.visibility = isSeen || spot.contains(document.activeElement) ? '' : 'hidden';
        return pin;
      });
      fillPixels(sheet, pen, whole);
      if (!world) return false;
      drawGround(pen, world, camera, free, whole);
      return writeNames(pen, world, camera, free, pins, time);
    });
    motion.current = moved;
    const stopFollowing = followGestures(box, canPan, {
      onGrab: moved.hold,
      onPan: moved.pan,
      onZoom: (factor, at, isStep) => moved.zoom(factor, canPan ? at : moved.middle(), isStep),
      onRelease: moved.release,
    });
    const sizes = new ResizeObserver(() => measure());
    sizes.observe(box);

    let isGone = false;
    const load = async () => {
      world = await loadWorld();
      await document.fonts.load("12px 'Roboto-Medium'");
    };
    load()
      .catch(TrackError) // pins on a plain ground still tell something
      .then(() => {
        if (isGone) return;
        setIsLoading(false);
        moved.ask();
      });
    return () => {
      isGone = true;
      moved.stop();
      stopFollowing();
      sizes.disconnect();
    };
  }, [canPan, spots]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the free part of the map changes with it
  useLayoutEffect(() => measure(), [coveredBelow]);
  // New pins take their places before anybody sees them.
  useLayoutEffect(() => motion.current?.drawNow());

  return { place, canvas, spots, motion, isLoading };
}

/** Gives the canvas a pixel for each of the screen's. */
function fillPixels(canvas: HTMLCanvasElement, pen: CanvasRenderingContext2D, { width, height }: Size) {
  const pixels = window.devicePixelRatio;
  const [columns, rows] = [Math.round(width * pixels), Math.round(height * pixels)];
  if (canvas.width !== columns) canvas.width = columns;
  if (canvas.height !== rows) canvas.height = rows;
  pen.setTransform(pixels, 0, 0, pixels, 0, 0);
}

const arrows: Record<string, Point> = {
  ArrowLeft: { x: 80, y: 0 },
  ArrowRight: { x: -80, y: 0 },
  ArrowUp: { x: 0, y: 80 },
  ArrowDown: { x: 0, y: -80 },
};

const map: CSSProperties = {
  position: 'relative',
  flex: 1,
  overflow: 'hidden',
  outlineOffset: -3,
  userSelect: 'none',
  cursor: 'grab',
  background: '#E9EEF4',
};
const ground: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
const waiting: CSSProperties = { position: 'absolute', top: 16, left: 16, pointerEvents: 'none' };
