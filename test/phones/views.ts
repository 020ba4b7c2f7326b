import type { Hardware } from './hardware';

/** What the app asked for: styles, texts, roles; a callback stands as true. */
// biome-ignore lint/suspicious/noExplicitAny: each kind of view has properties of its own
export type Props = Record<string, any>;

export type Frame = { left: number; top: number; width: number; height: number };

/** A view as the app asked the phone to draw it. */
export type View = {
  /** Stays the same through all changes. */
  readonly tag: number;
  /** The native kind: "RCTView", "RCTText", "RNSVGPath" … */
  readonly name: string;
  readonly props: Props;
  readonly children: View[];
  /** By this the app knows the view again when something happens to it. */
  readonly handle: object;
  /** Its place in its parent, and in the window; set by the layout, and missing where nothing is drawn. */
  place?: Frame;
  frame?: Frame;
};

/** The renderer's own numbers. */
const priorities = { discrete: 2, continuous: 8, normal: 32, idle: 268435456 };

type Listener = (handle: object, event: string, payload: object) => void;
type Measured = (...numbers: number[]) => void;

/** The phone's side of drawing: keeps the tree that the app commits, and tells the app what happens to its views. */
export class Views {
  roots: View[] = [];
  /** How far each scrolling view has moved, by its tag. */
  readonly scrolled = new Map<number, { x: number; y: number }>();
  /** How much further than its content a view can be scrolled. */
  readonly insets = new Map<number, number>();
  private listener: Listener = () => {};
  private priority = priorities.normal;

  constructor(private readonly phone: Hardware) {}

  tell(view: View, event: string, payload: object = {}) {
    // The app answers a finger or a key at once, before the next one comes.
    this.priority = /Touch|Change$|Focus|Blur/.test(event) ? priorities.discrete : priorities.normal;
    try {
      this.listener(view.handle, event, payload);
    } finally {
      this.priority = priorities.normal;
    }
  }

  /** Every view, those on top first. */
  *all(views = this.roots): Generator<View> {
    for (const view of [...views].reverse()) {
      yield* this.all(view.children);
      yield view;
    }
  }

  /** The views around one, from the root down to itself. */
  pathTo(view: View, among = this.roots): View[] {
    for (const root of among) {
      if (root === view) return [view];
      const path = this.pathTo(view, root.children);
      if (path.length) return [root, ...path];
    }
    return [];
  }

  /** How a view stands now: the app holds on to former copies. */
  newest = (tag: number) => [...this.all()].find((view) => view.tag === tag);

  scroll(view: View, x: number, y: number) {
    const [content] = view.children;
    const { width = 0, height = 0 } = view.place ?? {};
    const size = { width: content?.place?.width ?? width, height: content?.place?.height ?? height };
    const within = (value: number, most: number) => Math.max(0, Math.min(value, most));
    const lowest = size.height - height + (this.insets.get(view.tag) ?? 0);
    const contentOffset = { x: within(x, size.width - width), y: within(y, lowest) };
    this.scrolled.set(view.tag, contentOffset);
    const payload = { contentOffset, contentSize: size, layoutMeasurement: { width, height }, zoomScale: 1 };
    this.tell(view, 'topScroll', payload);
    this.tell(view, 'topMomentumScrollEnd', payload);
    this.phone.drawSoon();
  }

  private obey({ tag }: View, command: string, [first, second]: unknown[]) {
    const view = this.newest(tag);
    if (!view) return;
    if (command === 'scrollTo') this.scroll(view, Number(first), Number(second));
    if (command === 'scrollToEnd') this.scroll(view, Number.MAX_VALUE, Number.MAX_VALUE);
    if (command === 'focus') this.phone.keyboard.focus(view);
    if (command === 'blur') this.phone.keyboard.blur(view);
  }

  /** What the app's renderer calls. A committed view never changes: the app clones it with other properties. */
  readonly manager = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: object): View => {
      const view = { tag, name, props: props ?? {}, children: [], handle };
      if (props?.autoFocus) this.phone.reply(() => this.obey(view, 'focus', []));
      return view;
    },
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, {}, children),
    cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [Props] | [View[], Props]) =>
      copy(view, rest.at(-1), rest.length === 2 ? (rest[0] as View[]) : []),
    createChildSet: () => [] as View[],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (views: View[], child: View) => {
      views.push(child);
    },
    completeRoot: (_root: number, views: View[]) => {
      this.roots = views;
      this.phone.drawSoon();
    },
    registerEventHandler: (listener: Listener) => {
      this.listener = listener;
    },
    dispatchCommand: (view: View, command: string, given: unknown[] = []) =>
      this.phone.reply(() => this.obey(view, command, given)),
    measure: (view: View, callback: Measured) => {
      const { left, top, width, height } = this.newest(view.tag)?.frame ?? nowhere;
      callback(0, 0, width, height, left, top);
    },
    measureInWindow: (view: View, callback: Measured) => {
      const { left, top, width, height } = this.newest(view.tag)?.frame ?? nowhere;
      callback(left, top, width, height);
    },
    measureLayout: (view: View, relativeTo: View, _onFail: () => void, callback: Measured) => {
      const { left, top, width, height } = this.newest(view.tag)?.frame ?? nowhere;
      const origin = this.newest(relativeTo.tag)?.frame ?? nowhere;
      callback(left - origin.left, top - origin.top, width, height);
    },
    getBoundingClientRect: (view: View) => {
      const { left, top, width, height } = this.newest(view.tag)?.frame ?? nowhere;
      return [left, top, width, height];
    },
    configureNextLayoutAnimation: (_animation: object, onEnd?: () => void) => onEnd?.(),
    setNativeProps: (view: View, props: Props) => {
      const current = this.newest(view.tag);
      if (current) Object.assign(current.props, props);
    },
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint: () => {},
    compareDocumentPosition: () => 0,
    sendAccessibilityEvent: () => {},
    setIsJSResponder: () => {},
    unstable_DefaultEventPriority: priorities.normal,
    unstable_DiscreteEventPriority: priorities.discrete,
    unstable_ContinuousEventPriority: priorities.continuous,
    unstable_IdleEventPriority: priorities.idle,
    unstable_getCurrentEventPriority: () => this.priority,
  };
}

const nowhere: Frame = { left: 0, top: 0, width: 0, height: 0 };

const copy = ({ tag, name, props, handle, children }: View, changed: Props = {}, newChildren = children): View => ({
  tag,
  name,
  props: { ...props, ...changed },
  handle,
  children: [...newChildren],
});

/** The text that stands in a view. */
export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');
