import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { createPortal } from 'react-dom';
import type { TopWindowProps } from './TopWindow';

let drawn = 0;

type OpenWindow = {
  order: number;
  layer: HTMLElement;
  /** What had the keyboard when it opened. */
  before: HTMLElement | null;
  goBack: () => void;
};

/** The open windows, the uppermost last. */
let open: OpenWindow[] = [];

/** Only the uppermost window takes the keyboard, and only it is read out. */
function change(windows: OpenWindow[]) {
  open = windows.sort((a, b) => a.order - b.order);
  const layers = [document.getElementById('root'), ...open.map(({ layer }) => layer)];
  const top = layers.at(-1);
  for (const layer of layers) layer?.toggleAttribute('inert', layer !== top);
}

function close({ order, layer, before }: OpenWindow) {
  const above = open.filter((other) => other.order > order);
  // Two may close at once: whoever goes last finds the way back past the other.
  for (const other of above) if (layer.contains(other.before)) other.before = before;
  change(open.filter((other) => other.layer !== layer));
  layer.inert = true;
  const isThere = before?.isConnected && before !== document.body;
  if (above.length === 0) (isThere ? before : open.at(-1)?.layer)?.focus({ preventScroll: true });
}

/** A control in the window may take Escape for itself, as an open list does. */
let pressed: KeyboardEvent | undefined;
window.addEventListener('keydown', (event) => (pressed = event), true);
document.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape' && !pressed?.defaultPrevented) open.at(-1)?.goBack();
});

const takesKeyboard = 'input, textarea, select, button, a[href], [tabindex="0"]';

/** A layer over the page. The library's `Modal` does the same, but is slow to draw and to start. */
export function TopWindow({ label, onBack, isLeaving, children }: TopWindowProps) {
  const [order] = useState(() => ++drawn); // a window counts before those that are drawn in it
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  const view = useRef<View>(null);

  const goBack = useEffectEvent(() => onBack?.());

  useEffect(() => {
    if (isLeaving) return;
    const layer = view.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    const isInside = layer.contains(focused); // a field in it can take the keyboard as it is drawn
    const opened = { order, layer, before: isInside ? opener : focused, goBack: () => goBack() };
    change([...open, opened]);
    if (!isInside) {
      (layer.querySelector<HTMLElement>(takesKeyboard) ?? layer).focus({ preventScroll: true });
    }
    return () => close(opened);
  }, [order, opener, isLeaving]);

  // Its place takes touches until it is out of sight: the second tap on the button that closed it must not press what
  // lies behind.
  return createPortal(
    <View style={[cover, { zIndex: order }]}>
      <View
        ref={view}
        role="dialog"
        aria-modal={!isLeaving}
        aria-hidden={isLeaving}
        aria-label={label}
        tabIndex={-1}
        style={{ flex: 1 }}
      >
        {children}
      </View>
    </View>,
    document.body,
  );
}

const cover = { position: 'fixed', top: 0, right: 0, bottom: 0, left: 0 } as object as ViewStyle;
