import type { Hardware } from './hardware';
import { answering } from './nativeModules';

type Listener = (...given: unknown[]) => void;

class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    if (!this.listeners.has(event)) this.listeners.set(event, new Set());
    this.listeners.get(event)?.add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...given: unknown[]) {
    for (const listener of this.listeners.get(event) ?? []) listener(...given);
  }
  listenerCount = (event: string) => this.listeners.get(event)?.size ?? 0;
}

class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** Linked modules from which the app needs to hear nothing. */
const silent = [
  'ExpoBarometer',
  'ExpoFontUtils',
  'ExpoLightSensor',
  'ExpoSplashScreen',
  'ExpoSystemUI',
  'ExponentAccelerometer',
  'ExponentDeviceMotion',
  'ExponentGyroscope',
  'ExponentImagePicker',
  'ExponentMagnetometer',
  'ExponentMagnetometerUncalibrated',
  'ExponentPedometer',
];

/** The `expo` of the app's globals: the native halves of Expo's libraries, with the network and the secure store. */
export function expo(phone: Hardware) {
  class NativeResponse extends SharedObject {
    answer?: Response;
    get status() {
      return this.answer?.status;
    }
    get statusText() {
      return this.answer?.statusText;
    }
    get url() {
      return this.answer?.url;
    }
    get redirected() {
      return false;
    }
    get bodyUsed() {
      return this.answer?.bodyUsed;
    }
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    text() {
      return this.answer?.text();
    }
    arrayBuffer() {
      return this.answer?.arrayBuffer();
    }
  }

  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(address: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      const sent = body ? Buffer.from(body) : undefined;
      this.response.answer = await phone.fetch(address, { method, headers, body: sent });
    }
    cancel() {}
  }

  const { secrets } = phone;
  const pictures = { Image: SharedRef, Context: SharedObject, Picture: SharedRef };
  const isIos = phone.system === 'ios';

  const described: Record<string, object> = {
    ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationName: 'Halwen' },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoCamera: { ...pictures, requestCameraPermissionsAsync: async () => ({ granted: true }) },
    ExpoCrypto: { getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes) },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoDevice: isIos
      ? { modelName: 'iPhone 16', modelId: 'iPhone17,3', osName: 'iOS', osVersion: '18.0' }
      : { modelName: 'Pixel 9', designName: 'tokay', osName: 'Android', osVersion: '15' },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoImage: pictures,
    ExpoImageManipulator: pictures,
    ExpoLocalAuthentication: {
      getEnrolledLevelAsync: async () => 0,
      supportedAuthenticationTypesAsync: async () => [],
    },
    ExpoLocation: {
      getForegroundPermissionsAsync: async () => ({ granted: true }),
      requestForegroundPermissionsAsync: async () => ({ granted: true }),
      hasServicesEnabledAsync: async () => true,
      getCurrentPositionAsync: async () => ({ coords: { latitude: -33.9806, longitude: 18.4655 } }), // near stores
    },
    PageStorage: { clear: async () => phone.pageStorage.clear() },
    ExponentConstants: { manifest: null, executionEnvironment: 'bare' },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
  };

  const named = [...Object.entries(described), ...silent.map((name) => [name, {}] as const)];
  const modules = named.map(([name, module]) => [
    name,
    answering(Object.assign(new NativeModule(), module), Promise.resolve()),
  ]);

  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: Object.fromEntries(modules),
    getViewConfig: () => ({ validAttributes: viewAttributes, directEventTypes: {} }),
    uuidv4: () => crypto.randomUUID(),
    reloadAppAsync: async () => {},
  };
}

/** What the views of Expo's libraries take beside styles, as far as they can be drawn. */
const viewAttributes = Object.fromEntries(
  ['source', 'placeholder', 'contentFit', 'colors', 'startPoint', 'endPoint', 'locations'].map((name) => [name, true]),
);
