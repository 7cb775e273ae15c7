import { useRef, useState } from 'react';
import { CrashReporter } from '@/app/CrashReporter';
import { isNetworkError, isServerError } from '@/app/http/QueryManager';
import { isCalledOff, type Pending, promiseOf } from './pending';

/** Failed requests have left their breadcrumb already. Anything else is a fault of the app. */
function reportUnexpected(error: unknown): void {
  if (!isServerError(error) && !isNetworkError(error)) CrashReporter.notifyError(error);
}

/**
 * Something that the member does. Presses are ignored while it runs, a declined dialog is no
 * failure, and leaving the screen does not abort it.
 */
export function useAction<A extends unknown[]>(
  run: (...values: A) => Pending<unknown>,
  onError: (error: unknown) => void = reportUnexpected,
): [start: (...values: A) => void, isBusy: boolean] {
  const [isBusy, setIsBusy] = useState(false);
  // Two presses can come before the next render.
  const isRunning = useRef(false);

  const start = (...values: A) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    const end = () => {
      isRunning.current = false;
      setIsBusy(false);
    };
    new Promise((resolve) => resolve(promiseOf(run(...values)))).then(end, (error) => {
      end();
      if (!isCalledOff(error)) onError(error);
    });
  };
  return [start, isBusy];
}
