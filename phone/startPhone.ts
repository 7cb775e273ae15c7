import { createClock } from './clock.ts';
import { createEngine } from './engine.ts';
import { createExpo, createModules, type Surroundings } from './nativeModules.ts';
import { createRenderer } from './renderer.ts';
import type { Device } from './View.ts';
import { installWorklets } from './worklets.ts';

export type Phone = ReturnType<typeof startPhone>;

type Start = Pick<Surroundings, 'fetch' | 'stored' | 'secured' | 'edition'> & { startTime: number };
type Emitter = { emit: (event: string, value?: object) => void };
type App = { runApplication: (name: string, parameters: object) => void };

/** A sticky header follows its list through native animations. Here it scrolls away with it. */
const withoutNativeEvents = (bundle: string) =>
  bundle.replace(/function attachNativeEventImpl\(.*?\) \{/, '$& return { detach() {} };');

/** Starts the app's Android bundle with React Native's own renderer. The rest of a phone is here. */
export function startPhone(bundle: string, device: Device, { startTime, ...start }: Start) {
  const errors: string[] = [];
  const onError = (error: unknown) => {
    const { stack = error } = error as { stack?: string };
    // Below the first lines there is only React.
    errors.push(String(stack).split('\n').slice(0, 12).join('\n'));
  };
  process.on('unhandledRejection', onError);

  const clock = createClock(startTime, onError);
  const renderer = createRenderer(device, clock);
  const { global, evaluate } = createEngine(clock);
  /** What the app lets the phone's own code call, by name. */
  const callable: Record<string, () => unknown> = {};
  const emit = (event: string, value?: object) =>
    (callable.RCTDeviceEventEmitter() as Emitter).emit(event, value);
  const openLink = (url: string) => emit('url', { url });
  const surroundings = { ...start, device, clock, renderer, onError, openLink };
  const getModule = createModules(surroundings);
  Object.assign(global, {
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$registerCallableModule(name: string, getModule: () => unknown) {
      callable[name] = getModule;
    },
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_modules, name) => getModule(String(name)) }),
    nativeFabricUIManager: renderer.uiManager,
    expo: createExpo(surroundings),
  });
  installWorklets({ global, evaluate }, clock, renderer);
  evaluate(withoutNativeEvents(bundle), 'bundle.js');
  const runApp = () =>
    (callable.AppRegistry() as App).runApplication('main', { rootTag: 1, initialProps: {} });
  clock.after(runApp);
  return {
    device,
    clock,
    renderer,
    errors,
    fetch: start.fetch,
    pressBack: () => emit('hardwareBackPress'),
    /** The keyboard lies above the system's buttons. Without a height it goes. */
    showKeyboard(height = 0) {
      const screenY = device.height - device.insets.bottom - height;
      const endCoordinates = { screenX: 0, screenY, width: device.width, height };
      emit(height ? 'keyboardDidShow' : 'keyboardDidHide', { duration: 0, endCoordinates });
      return screenY;
    },
    openLink,
    stop: () => void process.off('unhandledRejection', onError),
  };
}
