import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { createPortal } from 'react-dom';
import type { TopWindowProps } from './TopWindow';

let drawn = 0;

/** The open windows, the uppermost last. */
let open: { order: number; layer: HTMLElement }[] = [];

/** Only the uppermost window takes the keyboard, and only it is read out. */
function change(windows: typeof open) {
  open = windows.sort((a, b) => a.order - b.order);
  const layers = [document.getElementById('root'), ...open.map(({ layer }) => layer)];
  const top = layers.at(-1);
  for (const layer of layers) layer?.toggleAttribute('inert', layer !== top);
}

const takesKeyboard = 'input, textarea, select, button, a[href], [tabindex="0"]';

/** A layer over the page. The library's `Modal` does the same, but is slow to draw and to start. */
export function TopWindow({ label, onBack, children }: TopWindowProps) {
  const [order] = useState(() => ++drawn); // a window counts before those that are drawn in it
  const view = useRef<View>(null);

  useEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const before = document.activeElement as HTMLElement | null;
    change([...open, { order, layer }]);
    if (!layer.contains(before)) {
      (layer.querySelector<HTMLElement>(takesKeyboard) ?? layer).focus({ preventScroll: true });
    }
    return () => {
      change(open.filter((other) => other.layer !== layer));
      before?.focus({ preventScroll: true });
    };
  }, [order]);

  const onKey = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape' && open.at(-1)?.order === order) onBack?.();
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => onKey(event);
    document.addEventListener('keyup', listener);
    return () => document.removeEventListener('keyup', listener);
  }, []);

  return createPortal(
    <View ref={view} role="dialog" aria-modal aria-label={label} tabIndex={-1} style={[cover, { zIndex: order }]}>
      {children}
    </View>,
    document.body,
  );
}

const cover = { position: 'fixed', top: 0, right: 0, bottom: 0, left: 0 } as object as ViewStyle;
