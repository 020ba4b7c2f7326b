import { type CSSProperties, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { MapMarker } from './MapView';
import { type Point, toWorld } from './MapViewCamera';
import type { Position } from './position';
import { TrackError } from './trackError';

export const mapTexts = { Map: 'Map', ZoomIn: 'Zoom in', ZoomOut: 'Zoom out' };

/** What stands on the web page's map, and where on the flat world. The map moves it. */
type Spots = Map<HTMLElement, Point>;

/** Keeps what it holds at a place of the map. */
export function Spot({ at, spots, children }: { at: Position; spots: Spots; children: ReactNode }) {
  const { latitude, longitude } = at;
  const stand = (spot: HTMLElement | null) => {
    if (!spot) return;
    spots.set(spot, toWorld({ latitude, longitude }));
    return () => {
      spots.delete(spot);
    };
  };
  return (
    <div ref={stand} style={spotLook}>
      {children}
    </div>
  );
}

/** A pin; a tap on one with a callout opens and closes that. */
export function Pin({ picture, width, height, label, onPress, callout }: Omit<MapMarker, 'id'>) {
  const [isOpen, setIsOpen] = useState(false);
  const press = () => {
    if (callout) setIsOpen(!isOpen);
    onPress?.();
  };
  return (
    <>
      <button
        type="button"
        aria-label={label}
        aria-expanded={callout && isOpen}
        onClick={press}
        style={{ ...pinLook, width, height, left: -width / 2, top: -height }}
      >
        <img src={(picture as { uri: string }).uri} alt="" draggable={false} style={pictureLook} />
      </button>
      {callout && isOpen && (
        <div role="status" style={calloutLook}>
          <div style={{ font: "14px/18px 'Roboto-Medium', sans-serif" }}>{callout.title}</div>
          <div style={{ font: "12px/16px 'Roboto-Regular', sans-serif" }}>{callout.text}</div>
        </div>
      )}
    </>
  );
}

/** The customer's dot; it follows them, once the page may know where they are. */
export function OwnDot({ spots, onFound }: { spots: Spots; onFound: () => void }) {
  const [at, setAt] = useState<Position>();
  const found = useEffectEvent(onFound);

  useEffect(() => {
    const listening = new AbortController();
    let watch: number | undefined;
    const follow = (permission: PermissionStatus) => {
      if (permission.state !== 'granted' || watch !== undefined || listening.signal.aborted) return;
      const show = ({ coords: { latitude, longitude } }: GeolocationPosition) => setAt({ latitude, longitude });
      watch = navigator.geolocation.watchPosition(show, () => {}, { enableHighAccuracy: true });
    };
    navigator.permissions
      .query({ name: 'geolocation' })
      .then((permission) => {
        permission.addEventListener('change', () => follow(permission), { signal: listening.signal });
        follow(permission);
      })
      .catch(TrackError);
    return () => {
      listening.abort();
      if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    };
  }, []);

  useEffect(() => {
    if (at) found();
  }, [at]);

  if (!at) return null;
  return (
    <Spot at={at} spots={spots}>
      <div style={haloLook}>
        <div style={dotLook} />
      </div>
    </Spot>
  );
}

const hasMouse = () => matchMedia('(any-pointer: fine)').matches;

/** For a mouse without a wheel; two fingers need no buttons. */
export function ZoomButtons({ bottom, onZoom }: { bottom: number; onZoom: (factor: number) => void }) {
  if (!hasMouse()) return null;
  const button = (label: string, lines: string, factor: number) => (
    <button type="button" aria-label={label} onClick={() => onZoom(factor)} style={zoomLook}>
      <svg width="24" height="24" aria-hidden="true">
        <path d={lines} stroke="#003268" strokeWidth="1.75" strokeLinecap="round" />
      </svg>
    </button>
  );
  return (
    <div style={{ ...zoomPlace, bottom }}>
      {button(mapTexts.ZoomIn, 'M6 12h12M12 6v12', 2)}
      <div style={{ height: 1, margin: '0 8px', background: '#E6EBF0' }} />
      {button(mapTexts.ZoomOut, 'M6 12h12', 0.5)}
    </div>
  );
}

const floating = '0px 2px 10px rgba(0,50,104,0.16)';

const spotLook: CSSProperties = { position: 'absolute', top: 0, left: 0, width: 0, height: 0, willChange: 'transform' };
const pinLook: CSSProperties = {
  position: 'absolute',
  padding: 0,
  border: 0,
  borderRadius: 8,
  background: 'none',
  cursor: 'pointer',
};
const pictureLook: CSSProperties = { display: 'block', width: '100%', height: '100%', objectFit: 'contain' };
const calloutLook: CSSProperties = {
  position: 'absolute',
  top: 8,
  width: 'max-content',
  maxWidth: 240,
  padding: '6px 12px',
  borderRadius: 8,
  transform: 'translateX(-50%)',
  textAlign: 'center',
  color: '#003268',
  background: '#FFFFFF',
  boxShadow: floating,
};
const haloLook: CSSProperties = {
  position: 'absolute',
  width: 44,
  height: 44,
  margin: -22,
  borderRadius: 22,
  display: 'grid',
  placeItems: 'center',
  background: 'rgba(0,91,170,0.15)',
  pointerEvents: 'none',
};
const dotLook: CSSProperties = {
  boxSizing: 'border-box',
  width: 17,
  height: 17,
  border: '2.5px solid #FFFFFF',
  borderRadius: 9,
  background: '#1273D0',
  boxShadow: floating,
};
const zoomPlace: CSSProperties = {
  position: 'absolute',
  right: 16,
  borderRadius: 22,
  background: '#FFFFFF',
  boxShadow: floating,
};
const zoomLook: CSSProperties = {
  width: 44,
  height: 44,
  padding: 10,
  border: 0,
  borderRadius: 22,
  display: 'block',
  background: 'none',
  cursor: 'pointer',
};
