/*
 * Checks that a queued task belongs to the member who was signed in when it was queued, not when
 * its turn comes.
 */
import { signIn } from '@test/signIn';
import { expect, test, vi } from 'vitest';
import { isCalledOff } from './pending';
import { afterSaves, inTurn } from './requestTurns';

test('requests that wait behind a slow save are not sent for the next member', async () => {
  await signIn();
  const slow = Promise.withResolvers<void>();
  const send = vi.fn(async () => {});
  void inTurn('report', () => slow.promise);
  const waiting = [inTurn('report', send), afterSaves('report', send)];

  // The switch has to come before `slow` resolves, or both tasks would still run for their own
  // member.
  await signIn({ member: 'sam@club.test' });
  slow.resolve();
  await Promise.all(waiting.map((request) => expect(request).rejects.toSatisfy(isCalledOff)));
  expect(send).not.toHaveBeenCalled();
});
