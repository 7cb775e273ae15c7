import { useEffect, useEffectEvent, useState } from 'react';
import { isServerError, type RequestPair } from '@/app/http/QueryManager';

type Loaded<T> = {
  value?: T;
  /** The server cannot be reached. The request is sent again until it can. */
  isOffline: boolean;
};

const pauseBeforeRetry = 4000;

/** What a screen cannot do without: asked for when it opens, and again until it has come. */
export function useLoaded<T>(load: () => RequestPair<T>): Loaded<T> {
  const [loaded, setLoaded] = useState<Loaded<T>>({ isOffline: false });
  const start = useEffectEvent(load);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let request: RequestPair<T>[1];
    const ask = () => {
      const [answer, handle] = start();
      request = handle;
      answer.then(
        (value) => setLoaded({ value, isOffline: false }),
        (error) => {
          if (handle.signal.aborted) return;
          setLoaded({ isOffline: !isServerError(error) });
          timer = setTimeout(ask, pauseBeforeRetry);
        },
      );
    };
    ask();
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, []);

  return loaded;
}
