import { type ComponentType, lazy, useState } from 'react';
import { retryDelayInMs } from '@/app/http/QueryManager';
import { wait } from '@/app/loading/pending';
import { loadGlyphs } from '@/ui/shared/text/glyphs';

/**
 * What the bundle's loader says of a file that has not arrived. The last two come when a hotel's
 * portal has sent its page in the file's place.
 */
const missingFile =
  /^Loading module .+ failed|did not finish registering|^Requiring unknown module/;
const isFileMissing = (error: unknown) => error instanceof Error && missingFile.test(error.message);

/**
 * A part of the app that a browser loads when a member first comes to it, or ahead of that with
 * `preload`. On a bad network its file is asked for until it arrives, while the screen around it
 * waits. Any other error is the part's own, and goes to the error boundary when it is shown.
 */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let arrived: ComponentType<Props> | undefined;
  const loadWithRetry = async (): Promise<{ default: ComponentType<Props> }> => {
    try {
      const [part] = await Promise.all([load(), loadGlyphs()]);
      arrived = part;
      return { default: part };
    } catch (error) {
      if (!isFileMissing(error)) throw error;
      await wait(retryDelayInMs);
      return loadWithRetry();
    }
  };
  let arrival: ReturnType<typeof loadWithRetry> | undefined;
  const preload = () => {
    if (!arrival) {
      arrival = loadWithRetry();
      // A part that is only fetched ahead has nobody yet to take its error.
      arrival.catch(() => {});
    }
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
