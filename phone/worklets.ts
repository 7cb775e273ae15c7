import type { Clock } from './clock.ts';
import type { Engine } from './engine.ts';
import type { Renderer } from './renderer.ts';
import type { View, ViewProps } from './View.ts';

type Run = (...values: unknown[]) => unknown;
type Change = { shadowNodeWrapper: View; updates: ViewProps };

/** How the library tells its threads apart. */
const appThread = 1;
const drawingThread = 2;

const timers = ['Timeout', 'Interval', 'Immediate'].flatMap((name) => [
  `set${name}`,
  `clear${name}`,
]);
const appFunctions = [...timers, 'console', 'queueMicrotask', 'requestAnimationFrame'];

/**
 * Animations run on a thread of their own in a phone, and get copies of all values. Here both
 * threads are one, and what the library wants copied is handed over as it is.
 */
export function installWorklets({ global, evaluate }: Engine, clock: Clock, renderer: Renderer) {
  const runDrawing = (run: Run, ...values: unknown[]) => {
    const thread = global.__RUNTIME_KIND;
    global.__RUNTIME_KIND = drawingThread;
    try {
      return run(...values);
    } finally {
      global.__RUNTIME_KIND = thread;
    }
  };
  const asIs = (value: unknown) => value;
  const nothing = () => {};
  const flags = { getStaticFeatureFlag: () => false, setDynamicFeatureFlag: nothing };
  const runEachFrame = (run: Run) => clock.after(() => runDrawing(run), 16);

  // A function with this mark counts as copied.
  evaluate('Function.prototype.__remoteFunction = true');
  Object.assign(global, {
    __RUNTIME_KIND: appThread,
    _getAnimationTimestamp: clock.now,
    _maybeFlushUIUpdatesQueue: nothing,
    _createSerializableUndefined: nothing,
    _createSerializableBoolean: asIs,
    _createSerializableString: asIs,
    _createSerializableNumber: asIs,
    _createSerializableArray: asIs,
    __nativeRequestAnimationFrame: nothing,
    _updateProps(changes: Change[]) {
      for (const { shadowNodeWrapper, updates } of changes)
        renderer.change(shadowNodeWrapper, updates);
    },
    __workletsModuleProxy: {
      ...flags,
      createSerializableNull: () => null,
      createSerializableUndefined: nothing,
      createSerializableBoolean: asIs,
      createSerializableString: asIs,
      createSerializableNumber: asIs,
      createSerializableArray: asIs,
      createSerializableHostObject: asIs,
      createSerializableObject: (value: object) => ({ ...value }),
      createSerializableMap: (keys: unknown[], values: unknown[]) =>
        new Map(keys.map((key, index) => [key, values[index]])),
      createSerializableSet: (values: unknown[]) => new Set(values),
      createSerializableRegExp: (pattern: string, marks: string) => new RegExp(pattern, marks),
      createSynchronizable: () => ({}),
      synchronizableSetDirty: nothing,
      createShareable: (_thread: number, value: unknown, _isSync: boolean, decorate: Run = asIs) =>
        decorate({ isHost: true, value }),
      getUIRuntimeHolder: () => ({}),
      scheduleOnUI(runs: Run[], values: unknown[][]) {
        for (const [index, run] of runs.entries())
          clock.after(() => runDrawing(run, ...(values[index] ?? [])));
      },
      scheduleOnRN: (run: Run, values: unknown[] = []) => clock.after(() => run(...values)),
      runOnUISync(run: Run) {
        // The library fits out the other thread with functions that the app has of its own.
        const own = appFunctions.map((name) => [name, global[name]]);
        try {
          return runDrawing(run);
        } finally {
          Object.assign(global, Object.fromEntries(own), {
            requestAnimationFrameFinalizer: runEachFrame,
          });
        }
      },
    },
    __reanimatedModuleProxy: {
      ...flags,
      registerEventHandler: nothing,
      unregisterEventHandler: nothing,
      setCSSEventHandler: nothing,
      markNodeAsRemovable: nothing,
    },
  });
  // The library would make the app's half of a value here, which asks the other thread for it.
  Object.defineProperty(global, '__shareableGuestUnpacker', {
    get: () => (_thread: number, shared: unknown) => shared,
    set: nothing,
  });
}
