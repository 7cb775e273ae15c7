/*
 * Tests the minute of waiting between two mails by moving the clock by hand and settling the
 * answers of send one by one.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { MailResend } from './MailResend';

const texts = {
  resendEmail: 'Resend',
  emailSentAgain: 'Sent again',
  errorTimeGate: { one: 'Wait § second', other: 'Wait § seconds' },
};
const start = Date.UTC(2030, 0, 1);
const setSeconds = (seconds: number) => vi.setSystemTime(start + seconds * 1000);

beforeEach(() => {
  // Just Date is faked. Timers keep running, so the searches for text can still poll while the
  // clock stands still.
  vi.useFakeTimers({ toFake: ['Date'], now: start });
});
afterEach(() => {
  vi.useRealTimers();
});

async function renderResend() {
  // One entry for each call of send, in order, so a test decides when and how that call ends.
  const answers: PromiseWithResolvers<void>[] = [];
  const send = vi.fn(() => {
    const answer = Promise.withResolvers<void>();
    answers.push(answer);
    return answer.promise;
  });
  renderInApp(<MailResend texts={texts} send={send} />);
  const button = await screen.findByRole('button', { name: 'Resend' });
  return { send, answers, press: () => userEvent.click(button) };
}

test('another mail can be asked for a minute after the last one was', async () => {
  const { send, answers, press } = await renderResend();
  // The wait already runs from the first render: 60 - 10 leaves 50 seconds.
  setSeconds(10);
  await press();
  await screen.findByText('Wait 50 seconds');
  // The remaining 0.3 seconds are rounded up, so the text does not reach zero before the wait is
  // over.
  setSeconds(59.7);
  await screen.findByText('Wait 1 second');
  expect(send).not.toHaveBeenCalled();

  setSeconds(60);
  await press();
  expect(send).toHaveBeenCalledOnce();
  setSeconds(65);
  expect(screen.queryByText('Sent again')).toBeNull();
  answers[0]?.resolve();
  await screen.findByText('Sent again');
  // The new minute counts from the press at 60, not from the answer at 65: 120 - 65 leaves 55.
  await press();
  await screen.findByText('Wait 55 seconds');
});

test('a clock that was set back does not lengthen the wait', async () => {
  const { send, press } = await renderResend();
  // An hour before the start, plain subtraction would give a wait of 3660 seconds. The mail is
  // sent at once instead.
  setSeconds(-3600);
  await press();
  expect(send).toHaveBeenCalledOnce();
});

test('a mail that was not sent can be asked for again at once', async () => {
  const { send, answers, press } = await renderResend();
  setSeconds(60);
  await press();
  // The refusal shows a wait of one second, yet the next press calls send again although the clock
  // has not moved.
  answers[0]?.reject({ statusCode: 429, reason: 'ALREADY_CREATED' });
  await screen.findByText('Wait 1 second');
  await press();
  answers[1]?.reject(new TypeError('Network request failed'));
  await screen.findByText('No internet connection');
  await press();
  answers[2]?.resolve();
  await screen.findByText('Sent again');
  expect(send).toHaveBeenCalledTimes(3);
});
