/*
 * Runs the loading hooks against requests that settle on command, or against a faked clock, and
 * checks what they return and which requests they start or abort. `manualServer` keeps the
 * requests in the order they were made, so a test addresses them by place and can answer them out
 * of order.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { RequestPair } from '@/app/http/QueryManager';
import { useAction } from './useAction';
import { useFocusLoad, useLoad } from './useLoad';
import { useNow } from './useNow';

/** A server that responds when the test says so, even to an aborted request. */
function manualServer() {
  // Aborting sets the signal but does not settle the promise, so a test can still answer a request
  // that was given up.
  const requests: (PromiseWithResolvers<string> & { signal: AbortSignal; force?: boolean })[] = [];
  const load = (force?: boolean): RequestPair<string> => {
    const controller = new AbortController();
    const request = { ...Promise.withResolvers<string>(), signal: controller.signal, force };
    requests.push(request);
    return [request.promise, controller];
  };
  const respond = (place: number, value: string) => act(async () => requests[place].resolve(value));
  const fail = (place: number, error: unknown) => act(async () => requests[place].reject(error));
  return { requests, load, respond, fail };
}

test('a new key never shows the record of the former one, however late that arrives', async () => {
  const { requests, load, respond } = manualServer();
  const seen: unknown[] = [];
  // Every render is recorded, since a stale value shown for a single render would not appear in
  // the final result.
  const { rerender } = renderHook((id) => seen.push(`${id}:${useLoad(load, [id]).value}`), {
    initialProps: 'a',
  });
  await respond(0, 'A');
  rerender('b');
  rerender('c');
  expect(requests[1].signal.aborted).toBe(true);
  await respond(2, 'C');
  // The answer for 'b' comes last, after its request was aborted and 'C' is already shown. It must
  // not replace 'C'.
  await respond(1, 'B');
  expect([...new Set(seen)]).toEqual(['a:undefined', 'a:A', 'b:undefined', 'c:undefined', 'c:C']);
});

test('a failed reload keeps the value and says why', async () => {
  const { requests, load, respond, fail } = manualServer();
  const onError = vi.fn();
  const { result } = renderHook(() => useLoad(load, [], { onError }));
  expect(result.current).toMatchObject({ isLoading: true, isReloading: false });
  await respond(0, 'A');
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ value: 'A', isReloading: true });
  await fail(1, { statusCode: 500 });
  // The first load passes `false` and `reload` passes `true`.
  expect(requests.map(({ force }) => force)).toEqual([false, true]);
  expect(result.current).toMatchObject({ value: 'A', isLoading: false, isReloading: false });
  expect(onError.mock.calls).toEqual([[result.current.error]]);
});

test('only a failure that may pass is tried again', async () => {
  // Just the timers are faked, so promises settle as usual between the steps.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { requests, load, fail } = manualServer();
  const { result } = renderHook(() => useLoad(load, [], { retriesOffline: true }));
  await fail(0, { statusCode: 503 });
  expect(result.current.isRetrying).toBe(true);
  // As long as `retryDelayInMs`, so the second request exists by the next line. Its 404 is below
  // 500 and ends the retries, which the further minute confirms.
  act(() => vi.advanceTimersByTime(4000));
  await fail(1, { statusCode: 404 });
  expect(result.current.isRetrying).toBe(false);
  act(() => vi.advanceTimersByTime(60_000));
  expect(requests).toHaveLength(2);
});

test.each([{}, { runsOnReturn: true }])(
  'a screen loads once at each focus, and leaving it cancels: %o',
  (options) => {
    const { requests, load } = manualServer();
    const Stack = createStackNavigator();
    const navigation = createNavigationContainerRef<{ Other: undefined }>();
    function Loading() {
      useFocusLoad(load, [], options);
      return null;
    }
    renderInApp(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Loading" component={Loading} />
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    // The promise is returned so that the test waits for it: navigating needs a container that is
    // ready.
    return vi.waitUntil(navigation.isReady).then(() => {
      act(() => navigation.navigate('Other'));
      act(() => navigation.goBack());
      // Exactly two requests, with or without `runsOnReturn`: the first aborted by leaving, the
      // second started by coming back and still running.
      expect(requests.map(({ signal }) => signal.aborted)).toEqual([true, false]);
    });
  },
);

test('an action runs once for two presses, and a declined dialog is no failure', async () => {
  const { requests, load, fail } = manualServer();
  const onError = vi.fn();
  const { result, unmount } = renderHook(() => useAction(() => load(), onError));
  const [start] = result.current;
  // Both presses come from the same render, so the busy flag in the result cannot have changed
  // between them.
  act(() => [start(), start()]);
  expect([requests.length, result.current[1]]).toEqual([1, true]);
  // A rejection with `undefined` stands for the declined dialog. It ends the busy state, and the
  // last check shows that `onError` never got it.
  await fail(0, undefined);
  expect(result.current[1]).toBe(false);
  act(start);
  // Unlike a load, a started action outlives its component: its request is not aborted, and its
  // failure still reaches `onError`.
  unmount();
  await fail(1, { statusCode: 409 });
  expect(requests[1].signal.aborted).toBe(false);
  expect(onError.mock.calls).toEqual([[{ statusCode: 409 }]]);
});

test('the time moves on at each full step', () => {
  // The clock starts halfway through a step: from 90,000 the next multiple of 60,000 is 120,000,
  // which is 30,000 ms away and not a whole step.
  vi.useFakeTimers({ now: 90_000, toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const { result } = renderHook(() => useNow(60_000));
  act(() => vi.advanceTimersByTime(29_999));
  expect(result.current).toBe(90_000);
  act(() => vi.advanceTimersByTime(1));
  expect(result.current).toBe(120_000);
});
