import type { Script } from 'node:vm';
import { Engine } from './engine';
import { expo } from './expoModules';
import { Keyboard } from './keyboard';
import { type Edges, Layout, type Size } from './layout';
import { nativeModules } from './nativeModules';
import { type View, Views } from './views';

export type System = 'android' | 'ios';

type Fetch = (address: string, init: RequestInit) => Promise<Response>;

/** A phone without a screen: it runs the app's release, lays out what the app draws, and tells it how that came out. */
export class Hardware {
  readonly engine = new Engine();
  readonly keyboard = new Keyboard(this);
  readonly views = new Views(this);
  /** What camera and home bar cover. */
  readonly edges: Edges = { top: 47, right: 0, bottom: 34, left: 0 };
  readonly store = new Map<string, string>();
  /** What web pages have stored. */
  readonly pageStorage = new Map<string, string>();
  /** What a release that is linked to Firebase has told it: the name of each method, and what it was given. */
  readonly toldFirebase: unknown[][] = [];
  /** Why the phone has closed the app: an error that nobody caught, or Back on the first page. */
  closed?: string;
  /** Answers Android's date dialog, while it is open. */
  answerDateDialog?: (answer: { action: string; timestamp: number; utcOffset: number }) => void;
  /** What lies in the phone's key store. */
  readonly secrets = new Map<string, string>();
  private readonly callable = new Map<string, () => Record<string, (...given: unknown[]) => void>>();
  private readonly told = new Map<number, string>();
  private layout?: Layout;
  private isDrawing = false;

  constructor(
    readonly system: System,
    readonly size: Size,
    readonly fetch: Fetch,
    /** What opens the app, when it isn't its own sign. */
    readonly link?: string,
  ) {}

  async start(bundle: Script) {
    this.layout = await Layout.create(this.size, this.edges);
    const modules = nativeModules(this);
    Object.assign(this.engine.globals, {
      RN$Bridgeless: true,
      RN$enableMicrotasksInReact: true,
      RN$hasHandledFatalException: () => false,
      RN$notifyOfFatalException: () => {},
      RN$registerCallableModule: this.callable.set.bind(this.callable),
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      __nativeComponentRegistry__hasComponent: () => true,
      __turboModuleProxy: modules,
      nativeModuleProxy: new Proxy(
        {},
        { get: (_modules, name) => (typeof name === 'string' ? modules(name) : undefined) },
      ),
      nativeFabricUIManager: this.views.manager,
      nativeLoggingHook: () => {},
      expo: expo(this),
    });
    this.engine.run(bundle);
    this.call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** Something happens to the phone as a whole: a key, a link, a change of the network. */
  happens(event: string, payload?: object) {
    this.call('RCTDeviceEventEmitter', 'emit', event, payload);
  }

  /** Calls the app back, but never while it is still asking. */
  reply(callback: (...given: never[]) => unknown, ...given: unknown[]) {
    setImmediate(() => this.engine.guard(callback as () => unknown, ...given));
  }

  close(reason: string) {
    this.closed ??= reason;
    this.engine.stop();
  }

  /** Lays out what the app has committed, and tells each view that asked where it stands. */
  draw() {
    this.layout?.run(this.views);
    for (const view of this.views.all()) this.tellPlace(view);
    this.keyboard.follow();
  }

  private call(module: string, method: string, ...given: unknown[]) {
    this.engine.guard(() =>
      this.callable
        .get(module)?.()
        [method](...given),
    );
  }

  drawSoon() {
    if (this.isDrawing) return;
    this.isDrawing = true;
    setTimeout(() => {
      this.isDrawing = false;
      this.engine.guard(() => this.draw());
    }, 5);
  }

  private tellPlace(view: View) {
    const { place, frame, props, tag } = view;
    const isEdgeProvider = view.name === 'RNCSafeAreaProvider';
    if (!place || !frame || !this.layout || !(props.onLayout || isEdgeProvider)) return;
    const [x, y] = [place.left, place.top];
    const report = isEdgeProvider
      ? { insets: this.layout.edgesWithin(frame), frame: { ...place, x: frame.left, y: frame.top } }
      : { layout: { x, y, width: place.width, height: place.height } };
    if (this.told.get(tag) === JSON.stringify(report)) return;
    this.told.set(tag, JSON.stringify(report));
    this.views.tell(view, isEdgeProvider ? 'topInsetsChange' : 'topLayout', report);
  }
}
