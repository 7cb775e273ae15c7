import { randomBytes } from 'node:crypto';
import type { Clock } from './clock.ts';
import type { Renderer } from './renderer.ts';
import type { Device } from './View.ts';

type Fetch = (request: Request) => Promise<Response>;
type Module = Record<string, unknown>;
type Report = (error: unknown) => void;
type Callback = (error: unknown, result?: unknown) => void;

const nothing = () => {};
const later = async () => null;

/** A module whose every method does nothing. */
const silent: Module = new Proxy({}, { has: () => true, get: () => nothing });

/**
 * A phone's native modules. One that isn't listed is missing, as in a phone whose app was
 * built without it; a call that isn't listed is an error.
 */
function openModules(modules: Record<string, Module>, onError: Report) {
  const open = ([name, module]: [string, Module]) => {
    const get = (_module: Module, member: string | symbol) => {
      if (member in module || typeof member === 'symbol' || member === 'then')
        return Reflect.get(module, member);
      return () => onError(`The app calls ${name}.${member}, which phone/nativeModules.ts lacks.`);
    };
    return [name, new Proxy(module, { get })] as const;
  };
  const opened = new Map(Object.entries(modules).map(open));
  return (name: string): Module | undefined => opened.get(name);
}

export type Surroundings = {
  device: Device;
  clock: Clock;
  renderer: Renderer;
  fetch: Fetch;
  /** What the key-value store holds at the start. */
  stored: [string, string][];
  /** What the secure store holds at the start. */
  secured: [string, string][];
  /** The application id. */
  edition?: string;
  onError: Report;
  /** Hands a link of the app's own scheme back to it. */
  openLink: (url: string) => void;
};

/** React Native's modules and those of its libraries, as far as the app calls them. */
export function createModules({ device, clock, renderer, onError, ...start }: Surroundings) {
  const { width, height, pixelRatio, textSize, insets, isDark } = device;
  const screen = { width, height, scale: pixelRatio, fontScale: textSize };
  const frame = { x: 0, y: 0, width, height };
  const stored = new Map(start.stored);
  const callLater = (callback: Callback, result?: unknown) =>
    clock.after(() => callback(null, result));

  const modules: Record<string, Module> = {
    AccessibilityInfo: {
      isReduceMotionEnabled: (callback: Callback) => callback(false),
      announceForAccessibility: nothing,
    },
    Appearance: { getColorScheme: () => (isDark ? 'dark' : 'light'), addListener: nothing },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (callback: Callback) => callback({ app_state: 'active' }),
      addListener: nothing,
    },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => onError('Back has left the app.') },
    DeviceInfo: {
      getConstants: () => ({ Dimensions: { window: screen, screen }, isEdgeToEdge: true }),
    },
    ExceptionsManager: {
      reportException: ({ message, stack = [] }: { message: string; stack: Module[] }) =>
        onError([message, ...stack.map(({ methodName }) => `    in ${methodName}`)].join('\n')),
    },
    ImageLoader: {},
    IntentAndroid: {
      async openURL(url: string) {
        if (url.startsWith('com.vireloft')) clock.after(() => start.openLink(url));
        return true;
      },
      openSettings: later,
    },
    NativeDOMCxx: renderer.dom,
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) =>
        clock.after(() => run({ didTimeout: false, timeRemaining: () => 20 })),
    },
    NativeMicrotasksCxx: { queueMicrotask: clock.soon },
    NativePerformanceCxx: { now: clock.now },
    // Without a value React Native takes the default of a flag. With this flag it needs no native
    // animations, and animates in JavaScript.
    NativeReactNativeFeatureFlagsCxx: Object.create(silent, {
      cxxNativeAnimatedEnabled: { value: () => true },
    }),
    PlatformConstants: {
      getConstants: () => ({ Version: 36, reactNativeVersion: { major: 0, minor: 88, patch: 2 } }),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], callback: Callback) =>
        clock.after(() =>
          callback(
            null,
            keys.map((key) => [key, stored.get(key) ?? null]),
          ),
        ),
      multiSet(entries: [string, string][], callback: Callback) {
        for (const [key, text] of entries) stored.set(key, text);
        callLater(callback);
      },
      multiRemove(keys: string[], callback: Callback) {
        for (const key of keys) stored.delete(key);
        callLater(callback);
      },
      getAllKeys: (callback: Callback) => callLater(callback, [...stored.keys()]),
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame } }) },
    RNCWebViewModule: {},
    RNGestureHandlerModule: silent,
    RNViewShot: { captureRef: async () => 'file:///cache/capture.png' },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    StatusBarManager: {
      getConstants: () => ({ HEIGHT: insets.top }),
      setStyle: nothing,
      setHidden: nothing,
    },
    StripeSdk: {
      getConstants: () => ({ API_VERSIONS: {}, SYSTEM_INFO: {} }),
      initialise: later,
      initPaymentSheet: async () => ({}),
      presentPaymentSheet: async () => ({ error: { code: 'Canceled' } }),
    },
  };
  return openModules(modules, onError);
}

class EventEmitter {
  addListener = () => ({ remove: nothing });
  removeAllListeners() {}
  emit() {}
}
class SharedObject extends EventEmitter {
  release() {}
}

class NativeResponse extends SharedObject {
  response = Response.error();
  get status() {
    return this.response.status;
  }
  get _rawHeaders() {
    return [...this.response.headers];
  }
  text = () => this.response.text();
}

class VideoPlayer extends SharedObject {
  play() {}
}

class StoredFile extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  copy = later;
}

/** Their library loads them together with the accelerometer. */
const unusedSensors = [
  'ExpoBarometer',
  'ExpoLightSensor',
  'ExponentDeviceMotion',
  'ExponentGyroscope',
  'ExponentMagnetometer',
  'ExponentMagnetometerUncalibrated',
  'ExponentPedometer',
];

/** Properties of Expo's views that the app sets. */
const viewProps = ['source', 'contentFit', 'colors', 'startPoint', 'endPoint'];

/** What the Expo libraries find in a phone. */
export function createExpo({ clock, fetch, secured, edition, onError }: Surroundings) {
  const secrets = new Map(secured);

  class NativeRequest extends SharedObject {
    nativeResponse: NativeResponse;
    cancellation = new AbortController();
    constructor(nativeResponse: NativeResponse) {
      super();
      this.nativeResponse = nativeResponse;
    }
    async start(url: string, init: RequestInit, body: BodyInit | null) {
      const { signal } = this.cancellation;
      const pending = fetch(new Request(url, { ...init, body, signal }));
      clock.holdFor(pending);
      this.nativeResponse.response = await pending;
    }
    cancel = () => this.cancellation.abort();
  }

  const denied = { status: 'denied', granted: false, canAskAgain: false, expires: 'never' };
  const deny = async () => denied;
  const allow = async () => ({ ...denied, status: 'granted', granted: true });
  const cancel = async () => ({ canceled: true, assets: null });
  const modules: Record<string, Module> = {
    ExpoCrypto: {
      getRandomValues: (bytes: Uint8Array) => bytes.set(randomBytes(bytes.length)),
    },
    ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
    ExpoApplication: {
      applicationId: edition ?? 'com.vireloft.demo',
      applicationName: 'Vireloft',
      nativeApplicationVersion: '1',
    },
    ExpoBackgroundNotificationTasksModule: { registerTaskAsync: later },
    ExpoBadgeModule: { setBadgeCountAsync: later },
    ExpoBrightness: { setBrightnessAsync: later, restoreSystemBrightnessAsync: later },
    ExpoCalendar: { requestCalendarPermissionsAsync: allow, createEventInCalendarAsync: later },
    ExpoCamera: { getCameraPermissionsAsync: allow, requestCameraPermissionsAsync: allow },
    ExpoContactsNext: {
      Contact: SharedObject,
      Group: null,
      Container: null,
      getPermissionsAsync: deny,
      requestPermissionsAsync: deny,
    },
    ExpoDevice: { manufacturer: 'Acme', modelName: 'One', platformApiLevel: 36 },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoFontLoader: {},
    ExpoImage: {},
    ExpoLinking: { getLinkingURL: () => null, clearInitialURL: nothing },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-GB', decimalSeparator: '.' }],
      getCalendars: () => [{ timeZone: 'Europe/London' }],
    },
    ExpoMailComposer: { composeAsync: later },
    ExpoNavigationBar: { setStyle: later },
    ExponentAccelerometer: { setUpdateInterval: later },
    ExponentImagePicker: { launchCameraAsync: cancel, launchImageLibraryAsync: cancel },
    ExpoNotificationChannelManager: { setNotificationChannelAsync: later },
    ExpoNotificationPermissionsModule: { requestPermissionsAsync: deny },
    ExpoNotificationPresenter: {
      dismissAllNotificationsAsync: later,
      getPresentedNotificationsAsync: async () => [],
    },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => null,
      clearLastNotificationResponse: nothing,
    },
    ExpoNotificationsHandlerModule: {},
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: async () => {
        throw new Error('Unable to get Firebase Messaging instance.');
      },
    },
    ExpoScreenCapture: { preventScreenCapture: later, allowScreenCapture: later },
    ExpoScreenOrientation: { lockAsync: later },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (secret: string, key: string) => void secrets.set(key, secret),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoSharing: { shareAsync: later },
    ExpoSMS: { sendSMSAsync: later },
    ExpoStoreReview: { requestReview: later },
    ExpoTaskManager: { EVENT_NAME: 'TaskManager.executeTask' },
    ExpoUpdates: { isEnabled: false, manifestString: '{}', commitTime: null },
    ExpoVideo: { VideoPlayer },
    FileSystem: {
      FileSystemFile: StoredFile,
      FileSystemDirectory: StoredFile,
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
      cacheDirectory: 'file:///cache/',
      availableDiskSpace: 2 ** 34,
    },
  };
  for (const name of unusedSensors) modules[name] = {};
  for (const module of Object.values(modules)) Object.setPrototypeOf(module, new EventEmitter());
  const getModule = openModules(modules, onError);
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    modules: new Proxy({}, { get: (_modules, name) => getModule(String(name)) }),
    getViewConfig: () => ({
      validAttributes: Object.fromEntries(viewProps.map((name) => [name, true])),
      directEventTypes: {},
    }),
  };
}
