import { isWindow } from './layout';
import { textOf, type View } from './views';

const isHidden = ({ props, place }: View) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.activityState === 0 || // a page that its stack has taken off the screen
  (props.overflow === 'hidden' && (place?.width === 0 || place?.height === 0)); // folded up

/** Of a stack's pages the phone shows the last one. */
export const shownIn = ({ name, children }: View) => (name === 'RNSScreenStack' ? children.slice(-1) : children);

/** The views that can be seen or scrolled to, those on top first. */
function* shown(views: readonly View[]): Generator<View> {
  for (const view of [...views].reverse()) {
    if (isHidden(view)) continue;
    yield* shown(shownIn(view));
    yield view;
  }
}

/** The same for the whole phone, also behind an open dialog window. */
export const allShown = (roots: readonly View[]) => [...shown(roots)];

/** What can be reached of it: an open dialog window leaves nothing else. */
export function inSight(roots: readonly View[]): View[] {
  const views = allShown(roots);
  const dialog = views.find(isWindow);
  return dialog ? [...shown([dialog])] : views;
}

/** What a screen reader calls it, or the text that stands there. */
export const nameOf = (view: View) => String(view.props.accessibilityLabel ?? textOf(view)).trim();

/** What was typed or chosen there. */
export const contentOf = ({ props }: View) => String(props.accessibilityValue?.text ?? props.text ?? '');

export const isField = ({ name }: View) => /TextInput/.test(name);

const controls = /^(button|checkbox|combobox|link|menuitem|option|radio|switch|tab)$/;
export const isControl = (view: View) =>
  isField(view) || controls.test(view.props.role ?? view.props.accessibilityRole ?? '');

/** The views from the root down to the one that a finger at this point touches. */
export function touchedAt(x: number, y: number, roots: readonly View[]): View[] {
  const dialog = inSight(roots).at(-1);
  return (dialog && pathAt(x, y, dialog)) ?? [];
}

function pathAt(x: number, y: number, view: View): View[] | undefined {
  const { frame, props } = view;
  if (!frame || isHidden(view) || props.pointerEvents === 'none') return undefined;
  const isInside = x >= frame.left && x < frame.left + frame.width && y >= frame.top && y < frame.top + frame.height;
  if (!isInside && /hidden|scroll/.test(props.overflow)) return undefined;
  if (props.pointerEvents !== 'box-only') {
    const layers = [...shownIn(view)]
      .reverse()
      .sort((one, other) => (other.props.zIndex ?? 0) - (one.props.zIndex ?? 0));
    for (const child of layers) {
      const path = pathAt(x, y, child);
      if (path) return [view, ...path];
    }
  }
  return isInside && props.pointerEvents !== 'box-none' ? [view] : undefined;
}
