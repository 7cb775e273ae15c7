/*
 * Checks how `lazyComponent` treats a part that is late, fetched ahead, missing for a while or
 * broken. The tests pass it loaders of their own and watch the Suspense fallback, the error
 * boundary and the number of calls to the loader.
 */
import { renderInApp } from '@test/renderInApp';
import { act, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ErrorBoundary } from '@/app/CrashReporter';
import { lazyComponent } from './lazyComponent';

const Greeting = ({ name }: { name: string }) => <Text>{`Hello ${name}`}</Text>;

test('a part is awaited when it is first shown, and drawn at once when fetched ahead', async () => {
  const waits: string[] = [];
  const Wait = ({ of }: { of: string }) => {
    waits.push(of);
    return null;
  };
  const Late = lazyComponent(async () => Greeting);
  const Early = lazyComponent(async () => Greeting);
  // Once this resolves, the component itself is kept, so `Early` renders it directly and never
  // suspends.
  await Early.preload();
  renderInApp(
    <>
      <Suspense fallback={<Wait of="late" />}>
        <Late name="Léa" />
      </Suspense>
      <Suspense fallback={<Wait of="early" />}>
        <Early name="Tom" />
      </Suspense>
    </>,
  );
  await screen.findByText('Hello Léa');
  await screen.findByText('Hello Tom');
  // A set, as React may render a fallback more than once.
  expect(new Set(waits)).toEqual(new Set(['late']));
});

test('a file that could not be fetched is asked for again, while the screen waits', async () => {
  // Only the timers are faked; promises still settle by themselves.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  // Each message matches a different alternative of the `missingFile` pattern. The fourth call has
  // no rejection queued and gives the component.
  const load = vi
    .fn(async () => Greeting)
    .mockRejectedValueOnce(new Error('Loading module /part.js failed.\n(error: /part.js)'))
    .mockRejectedValueOnce(new Error('Chunk /part.js did not finish registering its modules.'))
    .mockRejectedValueOnce(new Error('Requiring unknown module "7".'));
  const Part = lazyComponent(load);
  renderInApp(
    <Suspense fallback={<Text>Please wait</Text>}>
      <Part name="Léa" />
    </Suspense>,
  );
  // Lets the first rejection settle; the fallback must stay up instead of an error being thrown.
  await act(async () => {});
  expect(screen.queryByText('Please wait')).not.toBeNull();
  // Long enough for the three pauses between four tries.
  await act(() => vi.advanceTimersByTimeAsync(12_000));
  expect(screen.queryByText('Hello Léa')).not.toBeNull();
  expect(load).toHaveBeenCalledTimes(4);
});

test('a mistake in the part itself goes to the error boundary at once', async () => {
  const mistake = new TypeError('names is undefined');
  // This message doesn't match `missingFile`, so the error is thrown on without a pause or a
  // second call.
  const load = vi.fn(() => Promise.reject(mistake));
  const Part = lazyComponent<object>(load);
  const onError = vi.fn();
  renderInApp(
    <ErrorBoundary onError={onError}>
      <Suspense fallback={null}>
        <Part />
      </Suspense>
    </ErrorBoundary>,
  );
  await vi.waitUntil(() => onError.mock.calls.length > 0);
  expect(onError.mock.calls[0][0]).toBe(mistake);
  expect(load).toHaveBeenCalledOnce();
});
