/*
 * Keeps the abort functions of running requests and calls them when the component unmounts.
 */
import { useEffect, useState } from 'react';

type Abort = () => void;

export type RegisterAbort = (abort: Abort) => { update(abort: Abort): void; remove(): void };

function createQueryController() {
  // Symbol keys keep registrations apart even if the same function is registered twice.
  const aborts = new Map<symbol, Abort>();
  let isUnmounted = false;

  const registerAbort: RegisterAbort = (abort) => {
    const key = Symbol();
    // After the unmount nothing would call a stored function, so a late one runs immediately.
    const update = (next: Abort) => (isUnmounted ? next() : void aborts.set(key, next));
    update(abort);
    return { update, remove: () => void aborts.delete(key) };
  };

  const mount = () => {
    // React may run an effect again after its cleanup, as Strict Mode does in development, so the
    // flag must be reset.
    isUnmounted = false;
    return () => {
      isUnmounted = true;
      for (const abort of aborts.values()) abort();
      aborts.clear();
    };
  };
  return { registerAbort, mount };
}

/** Aborts the registered requests when the component unmounts, and later ones at once. */
export function useQueryController(): [RegisterAbort] {
  // The initializer runs once for the state, so registerAbort stays the same function across
  // renders.
  const [{ registerAbort, mount }] = useState(createQueryController);
  useEffect(mount, [mount]);
  return [registerAbort];
}
