import { useSyncExternalStore } from 'react';

type OverlayState = {
  forceUpdate: boolean;
  softUpdate: boolean;
  maintenance: boolean;
  /** Who opened the loyalty card: the strip of the update sheet, or a shake of the phone. */
  card: 'strip' | 'shake' | null;
};

let state: OverlayState = { forceUpdate: false, softUpdate: false, maintenance: false, card: null };
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** What lies over the app; `Overlays` draws it. */
export function setOverlays(change: Partial<OverlayState>) {
  state = { ...state, ...change };
  for (const listener of listeners) listener();
}

export const useOverlayState = () => useSyncExternalStore(subscribe, () => state);
