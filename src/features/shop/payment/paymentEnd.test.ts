/*
 * Tests the polling of an order against a scripted server and a fake clock, and the recognition of
 * the address that ends a payment.
 */
import { connectTo, refusal } from '@test/connectTo';
import { expect, onTestFinished, test, vi } from 'vitest';
import { followCommand, namesServer } from './paymentEnd';

/** Responds with one state after the other, and with a failure for null. */
function serve(...states: (string | null)[]) {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  return connectTo({
    async fetch() {
      // Each request uses up one state. Once none is left, requests fail as they do for null.
      const state = states.shift();
      return state ? Response.json({ id: 'order', state }) : refusal(500);
    },
  });
}

test.each(['Paid', 'Delivered', 'Canceled'])(
  'polling outlasts a failure and ends at %s',
  async (state) => {
    const sent = serve('Paying', null, state);
    const [settled] = followCommand('order');
    // `waitUntil` moves the fake clock on at each check, so the two pauses of 1000 ms take no real
    // time.
    await vi.waitUntil(() => sent.length === 3, { interval: 20 });
    expect((await settled).state).toBe(state);
    // Five more seconds would reveal a fourth request if the polling went on.
    await vi.advanceTimersByTimeAsync(5000);
    expect(sent).toEqual(Array(3).fill('GET shopCommand/order'));
  },
);

// At 0 ms the first request is still open; at 500 ms the polling is halfway through its pause of
// 1000 ms.
test.each([0, 500])(
  'nothing is asked after a cancellation %d ms into the polling',
  async (time) => {
    const sent = serve('Paying', 'Paying');
    const [, polling] = followCommand('order');
    if (time > 0) await vi.advanceTimersByTimeAsync(time);
    polling.cancel();
    await vi.advanceTimersByTimeAsync(5000);
    expect(sent.length).toBeLessThan(2);
  },
);

test.each([
  ['https://api.club.test/failed', true],
  ['https://bank.test/done?next=API.club.test', true],
  ['https://bank.test:4000/pay', false],
])('%s ends the payment: %s', (address, isEnd) => {
  expect(namesServer(address, 'https://api.club.test:4000/')).toBe(isEnd);
});
