type Point = { x: number; y: number };

/** How large a picture is drawn, and how far its middle lies from that of the screen. */
export type Zoom = Point & { scale: number };

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 };

const largest = 4;

/** Makes the picture larger or smaller around a point, which counts from the middle of the screen. */
export function zoomAt({ scale, x, y }: Zoom, factor: number, at: Point): Zoom {
  const next = Math.min(Math.max(scale * factor, 1), largest);
  const change = next / scale;
  return { scale: next, x: at.x - (at.x - x) * change, y: at.y - (at.y - y) * change };
}

/** Where the picture comes to rest: its edges stay out of sight, or it stands in the middle where it is smaller. */
export function settled({ scale, x, y }: Zoom, size: number, screen: { width: number; height: number }): Zoom {
  const within = (place: number, length: number) => {
    const room = Math.max((size * scale - length) / 2, 0);
    return Math.min(Math.max(place, -room), room) + 0; // never -0
  };
  return { scale, x: within(x, screen.width), y: within(y, screen.height) };
}
