import { type ComponentType, lazy } from 'react';

const pauseBeforeRetry = 4000;

/**
 * A part of the app that a browser loads when a member first comes to it. On a bad network it is
 * asked for until it arrives, while the screen around it waits.
 */
export function lazyPart<Props>(load: () => Promise<ComponentType<Props>>) {
  const loadAtLast = async (): Promise<{ default: ComponentType<Props> }> => {
    try {
      return { default: await load() };
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pauseBeforeRetry));
      return loadAtLast();
    }
  };
  return lazy(loadAtLast);
}
