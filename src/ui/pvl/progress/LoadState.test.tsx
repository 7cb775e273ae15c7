/*
 * Checks which of three things a load's state puts on the screen: the progress indicator, the
 * offline notice or the retry button. A table gives each state once and renders it in all three
 * forms through `rerender`, and a second test presses the buttons and counts the calls. Queries
 * use `queryBy…`, which gives null for what is absent, so absence can be compared like presence.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { LoadState, type LoadStateProps } from './LoadState';

const offline = new TypeError('Network request failed');
const refusal = new Error('refused');
/**
 * Base of every load here: no error and nothing running, so a case names only the fields in which
 * it differs.
 */
const idle = { isRetrying: false, isReloading: false, reload() {} };
const retry = () => screen.queryByText('Try again');
const wait = () => screen.queryByRole('progressbar');
const notice = () => screen.queryByText(/internet/i);

// Flags left out of the third column count as false. The last row retries just as the offline row
// does, yet must ask at once: a 503 is no network error, so its wait is not prolonged.
test.each<[string, Partial<LoadStateProps['load']>, { waits?: true; notes?: true; asks?: true }]>([
  ['a load that has not ended', {}, { waits: true }],
  ['a refusal', { error: refusal }, { asks: true }],
  ['a refusal while it is asked again', { error: refusal, isReloading: true }, { waits: true }],
  ['no network, retrying', { error: offline, isRetrying: true }, { waits: true, notes: true }],
  ['no network, not retrying', { error: offline }, { asks: true }],
  ['a server in trouble', { error: { statusCode: 503 }, isRetrying: true }, { asks: true }],
])('%s', (_, load, { waits = false, notes = false, asks = false }) => {
  const { rerender } = renderInApp(<LoadState load={{ ...idle, ...load }} />);
  const shown = () => [wait(), notice(), retry()].map(Boolean);
  expect(shown()).toEqual([waits, notes, asks]);
  rerender(<LoadState as="card" load={{ ...idle, ...load }} />);
  expect(shown()).toEqual([waits, notes, asks]);
  // Beside content there is no spinner, and a reload leaves the line in place.
  rerender(<LoadState as="line" load={{ ...idle, ...load }} />);
  // A line offers its button for any error that is not explained by the network, even during a
  // reload. The refusal that is asked again therefore gives [false, false, true] here, though the
  // other two forms show only the wait.
  expect(shown()).toEqual([false, notes, load.error !== undefined && !notes]);
});

test('a member can retry or leave, and leave while there is no network', async () => {
  const reload = vi.fn();
  const onPress = vi.fn();
  const state = (load: Partial<LoadStateProps['load']>) => (
    <LoadState load={{ ...idle, reload, ...load }} wayOut={{ title: 'Quit', onPress }} />
  );
  const { rerender } = renderInApp(state({ error: refusal }));
  await userEvent.click(screen.getByText('Try again'));
  await userEvent.click(screen.getByText('Quit'));
  rerender(state({ error: offline, isRetrying: true }));
  await userEvent.click(screen.getByText('Quit'));
  // One retry, and two ways out: one from the failure and one from the offline wait.
  expect([reload, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});
