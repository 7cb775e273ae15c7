import { NavigationContext } from '@react-navigation/native';
import { use, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { isTemporaryFailure, retryDelayInMs } from '@/app/http/QueryManager';
import { followFocus, followOpening } from './followFocus';
import { cancelPending, isCalledOff, type Pending, promiseOf } from './pending';

export type Load<T> = {
  /** Stays while it is loaded again, and when that fails. */
  value?: T;
  /** Why the latest run failed. */
  error?: unknown;
  /** After a failure: another run starts by itself, so nobody has to be asked for it. */
  isRetrying: boolean;
  /** True from the first render on, until the run has ended. */
  isLoading: boolean;
  /** True only for a run that `reload` started: the spinner of pull to refresh. */
  isReloading: boolean;
  reload(): void;
};

/** What takes the place of the content: any refusal, and a temporary failure while nothing is held. */
export const getObstacle = ({ value, error }: Pick<Load<unknown>, 'value' | 'error'>): unknown =>
  value !== undefined && isTemporaryFailure(error) ? undefined : error;

/** Returns null when there is nothing to load. `force` is true for `reload`. */
type Loader<T> = (force: boolean) => Pending<T> | null;
type Key = readonly (string | number | boolean | null | undefined)[];
type Options = {
  /** Keeps the value of the former key until the new one has loaded. */
  keepsValue?: boolean;
  /** Tries again after a network failure or a 5xx, until it has worked. */
  retriesOffline?: boolean;
  /** Runs as well when the app comes back to the front, which may be days later. */
  runsOnReturn?: boolean;
  /** For what the first screen does not show: the requests of that go first. */
  isLater?: boolean;
  onError?(error: unknown): void;
};

type State<T> = Omit<Load<T>, 'reload' | 'isRetrying'> & { key: string };

const idle = { isLoading: false, isReloading: false };

function stateFor<T>(key: string, state: State<T> | undefined, keepsValue: boolean): State<T> {
  if (state?.key === key) return state;
  return { key, value: keepsValue ? state?.value : undefined, ...idle, isLoading: true };
}

function useRuns<T>(
  load: Loader<T>,
  keyParts: Key,
  { keepsValue = false, retriesOffline = false, runsOnReturn = false, onError }: Options,
  screen: Parameters<typeof followFocus>[0],
): Load<T> {
  const key = JSON.stringify(keyParts);
  const [state, setState] = useState<State<T>>();
  const runAgain = useRef<(force: boolean) => void>(undefined);
  const start = useEffectEvent(load);
  const report = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    let running: Pending<T> | null = null;
    let retry: ReturnType<typeof setTimeout> | undefined;
    const update = (part: Partial<State<T>>) =>
      setState((last) => ({ ...stateFor(key, last, keepsValue), ...part }));

    const stop = () => {
      clearTimeout(retry);
      if (running) cancelPending(running);
      running = null;
    };
    const attempt = (force: boolean) => {
      const pending = start(force);
      running = pending;
      if (!pending) return update(idle);
      promiseOf(pending).then(
        (value) => {
          if (running !== pending) return;
          running = null;
          update({ value, error: undefined, ...idle });
        },
        (error) => {
          if (running !== pending) return;
          running = null;
          if (isCalledOff(error)) return update(idle);
          update({ error, ...idle });
          if (retriesOffline && isTemporaryFailure(error)) {
            retry = setTimeout(() => attempt(force), retryDelayInMs);
          }
          report(error);
        },
      );
    };
    const run = (force: boolean) => {
      stop();
      update({ error: undefined, isLoading: true, isReloading: force });
      attempt(force);
    };
    const leave = () => {
      if (running) update({ isReloading: false });
      stop();
    };

    runAgain.current = run;
    const follow = runsOnReturn ? followOpening : followFocus;
    const unsubscribe = follow(screen, () => run(false), leave);
    return () => {
      runAgain.current = undefined;
      unsubscribe();
      stop();
    };
  }, [key, keepsValue, retriesOffline, runsOnReturn, screen]);

  const reload = () => runAgain.current?.(true);
  const { value, error, isLoading, isReloading } = stateFor(key, state, keepsValue);
  const isRetrying = retriesOffline && isTemporaryFailure(error);
  return { value, error, isRetrying, isLoading, isReloading, reload };
}

/** Loads at mount and whenever `key` changes. The latest run wins, and unmounting cancels it. */
export function useLoad<T>(load: Loader<T>, key: Key, options: Options = {}): Load<T> {
  const isDue = useDeferredValue(true, !options.isLater);
  return useRuns((force) => (isDue ? load(force) : null), [...key, isDue], options, undefined);
}

/** Like `useLoad`, but runs at each focus of the screen, and leaving the screen cancels. */
export function useFocusLoad<T>(load: Loader<T>, key: Key, options: Options = {}): Load<T> {
  return useRuns(load, key, options, use(NavigationContext));
}
