import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openRoute } from '@/app/navigation/openRoute';
import { initStorageManager } from '@/app/storage/StorageManager';

const nextFrame = () => new Promise(requestAnimationFrame);

test('a running stopwatch counts only while its screen is shown', async () => {
  await initStorageManager().setTimerData({ timeStamp: { start: Date.now() }, laps: [] });
  await openSignedIn(['TimerScreen']);
  const digits = await screen.findByRole('timer');
  const first = digits.textContent;
  await waitFor(() => expect(digits.textContent).not.toBe(first));

  await act(async () => openRoute('MeasureListScreen'));
  await screen.findByText('Shoulder width');
  const whenCovered = digits.textContent;
  for (let frame = 0; frame < 5; frame++) await act(nextFrame);
  expect(digits.textContent).toBe(whenCovered);

  await act(async () => openRoute('TimerScreen'));
  await waitFor(() => expect(digits.textContent).not.toBe(whenCovered));
});
