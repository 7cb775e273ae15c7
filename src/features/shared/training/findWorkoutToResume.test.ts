/*
 * Runs findWorkoutToResume against a fake server and a fixed clock, and checks both the workout it
 * offers and the requests it sends.
 */
import { connectTo, refusal } from '@test/connectTo';
import { expect, onTestFinished, test, vi } from 'vitest';
import { findWorkoutToResume } from './findWorkoutToResume';

test('the first recent workout is offered, and stale ones end at their last change', async () => {
  vi.setSystemTime('2026-03-11T12:00:00Z');
  onTestFinished(() => void vi.useRealTimers());
  // At noon the threshold of 4 hours is 08:00. So 07:59 is closed, 08:00 itself and the undated
  // one are neither closed nor offered, and 08:01 wins over 11:30 by coming first.
  const reports = [
    { id: 'stale', updatedAt: '2026-03-11T07:59:00.000Z' },
    { id: 'borderline', updatedAt: '2026-03-11T08:00:00.000Z' },
    { id: 'undated' },
    { id: 'recent', updatedAt: '2026-03-11T08:01:00.000Z' },
    { id: 'newer', updatedAt: '2026-03-11T11:30:00.000Z' },
  ];
  const bodies: unknown[] = [];
  const sent = connectTo({
    async fetch(request) {
      if (request.method === 'GET') return Response.json(reports);
      bodies.push(await request.json());
      return refusal(500);
    },
  });

  expect((await findWorkoutToResume()[0])?.id).toBe('recent');
  // The search does not await the close, so that request may come in after the answer.
  await vi.waitFor(() => expect(bodies).toEqual([{ reportDate: '2026-03-11T07:59:00.000Z' }]));
  expect(sent).toEqual(['GET workoutReport?isInProgress=true', 'PATCH workoutReport/stale']);
});
