import type { Hardware } from './hardware';

type Module = Record<string, unknown>;
type Exception = { message: string; isFatal: boolean; stack?: { methodName: string }[] };
type Answer = (...given: never[]) => unknown;

const fixed = (constants: object) => ({ getConstants: () => constants });

/** Linked modules from which the app needs to hear nothing. */
const silent = [
  'Appearance',
  'Clipboard',
  'FileReaderModule',
  'ImageLoader',
  'KeyboardObserver',
  'NativeReactNativeFeatureFlagsCxx',
  'Networking',
  'RNCWebViewModule',
  'RNGoogleSignin',
  'RNMapsAirModule',
  'RNSModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
  'Vibration',
  'WebSocketModule',
];
const silentOnAndroid = [
  'RNCMaterialDatePicker',
  'RNCMaterialTimePicker',
  'RNCTimePicker',
  'DialogManagerAndroid',
  'ModalManager',
  'ShareModule',
  'SoundManager',
  'ToastAndroid',
];
const silentOnIos = ['AccessibilityManager', 'ActionSheetManager', 'AlertManager', 'SettingsManager'];

const firebaseMethods = {
  Analytics: ['logEvent', 'setUserId'],
  App: ['addListener', 'eventsAddListener', 'eventsNotifyReady'],
  Config: ['fetchAndActivate', 'setConfigSettings', 'setDefaults'],
  Perf: ['startHttpMetric', 'startScreenTrace', 'startTrace', 'stopHttpMetric', 'stopScreenTrace', 'stopTrace'],
};

/** Firebase's libraries ask a module which methods it has. What they tell it is kept. */
function firebaseModules(told: unknown[][]) {
  const app = { appConfig: { name: '[DEFAULT]' }, options: {} };
  const modules: Record<string, Module> = {};
  for (const [name, methods] of Object.entries(firebaseMethods)) {
    const module: Module = fixed({ NATIVE_FIREBASE_APPS: [app], FIREBASE_RAW_JSON: '{}' });
    for (const method of methods) {
      module[method] = async (...given: unknown[]) => {
        told.push([method, ...given]);
        return { result: null, constants: {} };
      };
    }
    modules[`NativeRNFBTurbo${name}`] = module;
  }
  return modules;
}

/**
 * The native halves of React Native and of the libraries that are linked to it. The app is told that a module which
 * isn't here doesn't exist: add it when its library is installed, with what the app needs to hear from it.
 */
export function nativeModules(phone: Hardware) {
  const { system, size, edges, store } = phone;
  const screen = { ...size, scale: 3, fontScale: 1 };
  const pixels = { ...screen, width: size.width * 3, height: size.height * 3, densityDpi: 480 };
  const reactNativeVersion = { major: 0, minor: 86, patch: 3 };

  const link = { getInitialURL: async () => phone.link ?? null };

  const asyncStorage = {
    multiGet(keys: string[], done: Answer) {
      const entries = keys.map((key) => [key, store.get(key) ?? null]);
      phone.reply(done, null, entries);
    },
    multiSet(entries: [string, string][], done: Answer) {
      for (const [key, value] of entries) store.set(key, value);
      phone.reply(done, null);
    },
    multiRemove(keys: string[], done: Answer) {
      for (const key of keys) store.delete(key);
      phone.reply(done, null);
    },
    getAllKeys: (done: Answer) => phone.reply(done, null, [...store.keys()]),
  };

  // Each animation is over as soon as it begins.
  const animated = {
    startAnimatingNode: (_animation: number, _node: number, { toValue }: { toValue: number }, done: Answer) =>
      phone.reply(done, { finished: true, value: toValue }),
  };

  const onBoth: Record<string, Module> = {
    ...firebaseModules(phone.toldFirebase),
    AppState: fixed({ initialAppState: 'active' }),
    BlobModule: fixed({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }),
    DeviceInfo: fixed({
      isEdgeToEdge: true,
      Dimensions: { window: screen, screen, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
    ExceptionsManager: {
      reportException({ message, stack = [], isFatal }: Exception) {
        if (isFatal)
          phone.close([message, ...stack.slice(0, 8).map(({ methodName }) => `  in ${methodName}`)].join('\n'));
      },
    },
    I18nManager: fixed({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_ZA' }),
    NativeDOMCxx: {
      ...phone.views.manager,
      linkRootNode: () => ({}),
      getParentNode: () => null,
      getChildNodes: () => [],
      isConnected: () => true,
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback(callback: Answer) {
        phone.reply(callback, { didTimeout: false, timeRemaining: () => 10 });
        return {};
      },
    },
    NativeMicrotasksCxx: {
      queueMicrotask: (callback: () => void) => queueMicrotask(() => phone.engine.guard(callback)),
    },
    RNC_AsyncSQLiteDBStorage: asyncStorage,
    RNCAsyncStorage: asyncStorage,
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNCSafeAreaContext: fixed({ initialWindowMetrics: { insets: edges, frame: { x: 0, y: 0, ...size } } }),
    SourceCode: fixed({ scriptURL: null }),
    StatusBarManager: fixed({ HEIGHT: edges.top, DEFAULT_BACKGROUND_COLOR: '#000000' }),
  };

  const onAndroid: Record<string, Module> = {
    AccessibilityInfo: {
      isReduceMotionEnabled: (answer: Answer) => phone.reply(answer, false),
      getRecommendedTimeoutMillis: (time: number, answer: Answer) => phone.reply(answer, time),
    },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => phone.close('Back has left the app') },
    IntentAndroid: link,
    NativeAnimatedModule: animated,
    PermissionsAndroid: { checkPermission: async () => true, requestPermission: async () => 'granted' },
    PlatformConstants: fixed({ Version: 35, Release: '15', Model: 'Pixel 9', uiMode: 'normal', reactNativeVersion }),
    RNCDatePicker: {
      open: () =>
        new Promise((resolve) => {
          phone.answerDateDialog = resolve;
        }),
    },
  };

  const onIos: Record<string, Module> = {
    LinkingManager: link,
    NativeAnimatedTurboModule: animated,
    PlatformConstants: fixed({ interfaceIdiom: 'phone', osVersion: '18.0', systemName: 'iOS', reactNativeVersion }),
  };

  const isIos = system === 'ios';
  const named = new Map(Object.entries({ ...onBoth, ...(isIos ? onIos : onAndroid) }));
  for (const name of [...silent, ...(isIos ? silentOnIos : silentOnAndroid)]) named.set(name, {});
  const modules = new Map([...named].map(([name, module]) => [name, answering(module, undefined)]));
  return (name: string) => modules.get(name) ?? null;
}

/** A module that answers the same to every method that isn't described. */
export const answering = (module: object, answer: unknown) =>
  new Proxy(module as Module, {
    get(known, name) {
      // Whoever awaits or prints an object asks it for these.
      const isMethod = typeof name === 'string' && /^[a-z]/.test(name) && name !== 'then' && name !== 'toJSON';
      return name in known || !isMethod ? known[String(name)] : () => answer;
    },
  });
