import { type ComponentType, lazy, useState } from 'react';
import { retryDelayInMs } from '@/app/http/retry';
import { wait } from '@/app/loading/wait';

/**
 * A part of the app that a browser loads when a member first comes to it, or ahead of that with
 * `preload`. On a bad network it is asked for until it arrives, while the screen around it waits.
 */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let arrived: ComponentType<Props> | undefined;
  const loadWithRetry = async (): Promise<{ default: ComponentType<Props> }> => {
    try {
      arrived = await load();
      return { default: arrived };
    } catch {
      await wait(retryDelayInMs);
      return loadWithRetry();
    }
  };
  let arrival: ReturnType<typeof loadWithRetry> | undefined;
  const preload = () => {
    arrival ??= loadWithRetry();
    return arrival;
  };
  const Awaited = lazy(preload);

  function Part(props: Props) {
    // Whatever is awaited gives way to its fallback for a blink, even when it is there already.
    const [Shown] = useState<ComponentType<Props>>(() => arrived ?? Awaited);
    return <Shown {...props} />;
  }
  return Object.assign(Part, { preload });
}
