/*
 * Runs a held workout against a demo club whose network can lose, answer or stall requests. Each
 * test opens its own workout, changes it through the holder, then compares the record on screen,
 * the reported failures and the server's copy. Together they fix the order of saves and reads:
 * unsaved changes are kept, and a late read must not replace them.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { signIn } from '@test/signIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { expect, onTestFinished, test, vi } from 'vitest';
import { newObjectId } from '@/app/http/newObjectId';
import { readAfterSaves } from '@/app/loading/requestTurns';
import {
  createWorkout,
  getWorkout,
  type Workout,
  type WorkoutBlock,
} from '@/stores/training/workoutApi';
import { holdWorkout } from './holdWorkout';

const namesOf = ({ blocks }: Workout) => blocks.map(({ name }) => name);

const withBlock = (name: string) => (blocks: WorkoutBlock[]) => [
  ...blocks,
  { id: newObjectId(), name, exercises: [] },
];

/**
 * Creates a workout with one block, "A", and holds it as the server returns it.
 */
async function openEditor() {
  const network = unsteadyNetwork(createClub());
  const sent = await signIn({ club: network });
  const body = { clubId: clubIdOf.harbourLane, name: 'Mine', defaultBlockName: 'A' };
  const { id } = await createWorkout(body)[0];
  const onServer = () => getWorkout(id)[0];
  const registerAbort = () => ({ update() {}, remove() {} });
  const onFailure = vi.fn();
  const held = holdWorkout(await onServer(), { onFailure, registerAbort });
  // Drops the requests made so far, so that a test counts only those of its own changes.
  sent.length = 0;
  return { id, network, sent, held, onFailure, onServer };
}

// The lost blocks stay in the unsaved map, so the later info change sends both bodies. The failure
// mark clears only once both are accepted.
test('a failed change stays on screen and goes with the next save, even of another kind', async () => {
  const { network, held, onFailure, onServer } = await openEditor();
  network.decide = () => 'lost';
  expect(await held.changeBlocks(withBlock('B'))).toBe(false);
  expect([namesOf(held.record.get()), held.hasFailed.get()]).toEqual([['A', 'B'], true]);

  network.decide = () => 'answered';
  expect(await held.changeInfo({ name: 'Renamed', info: '' })).toBe(true);
  expect(held.record.get()).toEqual(await onServer());
  expect(held.record.get()).toMatchObject({ name: 'Renamed', blocks: [{}, { name: 'B' }] });
  expect(held.hasFailed.get()).toBe(false);
  expect(onFailure).toHaveBeenCalledOnce();
});

// The request stalls for 50 seconds of fake time. A timeout with a retry would show up here as a
// second PATCH.
test('a change waits for its one response, since a second request may overtake the first', async () => {
  const { network, sent, held } = await openEditor();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const goOn = network.stall();
  const saving = held.changeBlocks(withBlock('B'));
  await vi.advanceTimersByTimeAsync(50_000);
  goOn();
  expect(await saving).toBe(true);
  expect(sent.filter((request) => request.startsWith('PATCH'))).toHaveLength(1);
});

test('a change that was saved has not failed when only the read after it has', async () => {
  const { network, held, onFailure, onServer } = await openEditor();
  network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'answered');
  expect(await held.changeBlocks(withBlock('B'))).toBe(true);
  expect(onFailure).not.toHaveBeenCalled();
  network.decide = () => 'answered';
  expect(namesOf(await onServer())).toEqual(['A', 'B']);
});

// The read that follows the save of B starts the change to C, so its answer may lack C. The length
// check starts C only once, though more reads follow.
test('a read that was on its way does not undo a newer change', async () => {
  const { network, held, onServer } = await openEditor();
  const later: Promise<boolean>[] = [];
  network.decide = ({ method }) => {
    if (method === 'GET' && later.length === 0) later.push(held.changeBlocks(withBlock('C')));
    return 'answered';
  };
  await held.changeBlocks(withBlock('B'));
  await Promise.all([...later, held.changeBlocks(withBlock('D'))]);
  expect(namesOf(await onServer())).toEqual(['A', 'B', 'C', 'D']);
});

// The preparation is queued before the read and resolved after it, so "B" can appear only if the
// read waits its turn.
test('reopening waits for what the last visit is still preparing and saving', async () => {
  const { id, held } = await openEditor();
  const prepared = Promise.withResolvers<ReturnType<typeof withBlock>>();
  void held.prepareAndChangeBlocks(() => prepared.promise);
  const [reopened] = readAfterSaves(id, getWorkout);
  prepared.resolve(withBlock('B'));
  expect(namesOf(await reopened)).toEqual(['A', 'B']);
});
