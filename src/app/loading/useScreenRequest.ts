import { useEffect, useRef } from 'react';
import type { RequestPair } from '@/app/http/QueryManager';

/** Takes a request that a screen has sent and passes its answer on. It ends with the screen. */
export function useScreenRequest(): <T>(pair: RequestPair<T>) => Promise<T> {
  const latest = useRef<RequestPair<unknown>[1]>(undefined);
  useEffect(() => () => latest.current?.abort(), []);
  return ([answer, request]) => {
    latest.current = request;
    return answer;
  };
}
