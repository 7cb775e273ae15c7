/*
 * Runs the stopwatch in the signed-in app to prove that frames render the digits alone, and that
 * they stand still while another screen covers them.
 */
import { openSignedIn } from '@test/renderSignedIn';
import { watchRenders } from '@test/watchRenders';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openRoute } from '@/app/navigation/openRoute';
import { TimerControls, TimerCore, TimerLaps } from './TimerScreen';

const nextFrame = () => new Promise(requestAnimationFrame);

test('a running stopwatch renders only its digits, and only while its screen is shown', async () => {
  await openSignedIn(['TimerScreen']);
  const digits = await screen.findByRole('timer');
  fireEvent.click(screen.getByRole('button', { name: 'Start' }));
  await screen.findByRole('button', { name: 'Pause' });
  // Read after the start has taken effect, so the change awaited below comes from a frame and not
  // from the press.
  const first = digits.textContent;
  const core = watchRenders(digits, TimerCore);
  const controls = watchRenders(digits, TimerControls);
  const laps = watchRenders(digits, TimerLaps);
  await waitFor(() => expect(digits.textContent).not.toBe(first));
  expect([core().length, controls().length, laps().length]).toEqual([1, 0, 0]);

  await act(async () => openRoute('MeasureListScreen'));
  // The digits may move until the other screen is shown, so their text is read only after this.
  await screen.findByText('Shoulder width');
  const whenCovered = digits.textContent;
  // A loop still alive would change the digits within these frames.
  for (let frame = 0; frame < 5; frame++) await act(nextFrame);
  expect(digits.textContent).toBe(whenCovered);

  await act(async () => openRoute('TimerScreen'));
  await waitFor(() => expect(digits.textContent).not.toBe(whenCovered));
});
