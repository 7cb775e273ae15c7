/*
 * Checks how a held workout report stays in step with the server when requests or responses go
 * missing. `startWorkout` creates a report on a demo server; a test then steers the network
 * through `decide` or `stall`, changes the report through `held`, and looks at `held.record`, a
 * fresh read from `onServer` or the request log `sent`. As used here, 'lost' keeps a request from
 * the server, 'unanswered' lets it take effect but drops the response, and a promise that never
 * settles is silence. Fates are set after `startWorkout`, whose own requests need answers.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { signIn } from '@test/signIn';
import { type Fate, unsteadyNetwork } from '@test/unsteadyNetwork';
import { expect, onTestFinished, test, vi } from 'vitest';
import {
  createWorkoutReport,
  deleteWorkoutReport,
  getWorkoutReport,
  type WorkoutReportBlock,
  type WorkoutReportPatchOperation,
} from '@/stores/training/workoutReportApi';
import { countSeriesDone, sortByIds } from '../live-and-editor/blockLookups';
import { holdReport } from './holdReport';

const date = '2026-03-11T09:00:00.000Z';

type Workout = Awaited<ReturnType<typeof startWorkout>>;

/**
 * With `isDropped` the report is deleted before it is read, so `held` opens on a dropped one.
 */
async function startWorkout({ isDropped = false } = {}) {
  const network = unsteadyNetwork(createClub());
  const sent = await signIn({ club: network });
  const clubId = clubIdOf.harbourLane;
  const workoutId = idOf('workout', clubId, 'fullBody');
  const body = { clubId, workoutId, defaultBlockName: 'Exercises', startDate: date };
  const { id } = await createWorkoutReport(body)[0];
  if (isDropped) await deleteWorkoutReport(id)[0];
  const onServer = () => getWorkoutReport(id)[0];
  const report = await onServer();
  const onFailure = vi.fn();
  const registerAbort = () => ({ update() {}, remove() {} });
  const held = holdReport(report, { onFailure, registerAbort });
  const series = report.blocks.flatMap((b) => b.exercises).flatMap((e) => e.exerciseReports);
  // Emptied in place, as the same array goes on being filled. Tests can so count their own
  // requests from 1.
  sent.length = 0;
  return {
    network,
    sent,
    held,
    onFailure,
    onServer,
    blockIds: report.blocks.map((block) => block.id),
    blockExerciseId: report.blocks[0].exercises[0].id,
    exerciseId: report.blocks[0].exercises[0].exercise.id,
    exerciseReportId: series[0].id,
    // `index` counts the series through all blocks and exercises in order.
    tick: (index: number) => held.sendExerciseReportEdit(series[index].id, { reportDate: date }),
    addBlock: (name: string) =>
      held.patchWorkoutReport({ type: 'blocks+add', payload: { data: { name, exerciseIds: [] } } }),
  };
}

test('changes made at once go one at a time, with one read after the last', async () => {
  const { network, sent, held, tick, addBlock } = await startWorkout();
  // While responses are held back, the log can show just the first change, as the others wait for
  // it to end.
  const release = network.stall();
  const saving = Promise.all([addBlock('One'), tick(0), addBlock('Two')]);
  await vi.waitUntil(() => sent.length > 0);
  expect(sent).toHaveLength(1);
  release();
  await saving;
  expect(sent.map((request) => request.split('/')[0])).toEqual([
    'PATCH workoutReport',
    'PATCH exerciseReport',
    'PATCH workoutReport',
    'GET workoutReport',
  ]);
  // The report starts with three blocks, so those from index 3 on were added here.
  expect(held.record.get().blocks.slice(3)).toMatchObject([{ name: 'One' }, { name: 'Two' }]);
  expect(held.busyCount.get()).toBe(0);
});

test('a refused tick or order is announced, and leaves the report as it was', async () => {
  const { network, held, onFailure, tick } = await startWorkout();
  const before = held.record.get();
  network.decide = () => 'lost';
  // A failed tick rejects, while a save such as `reorder` resolves to false. Both call
  // `onFailure`, once each.
  await expect(tick(0)).rejects.toThrow();
  expect(await held.reorder((blocks) => [...blocks].reverse())).toBe(false);
  expect(held.record.get()).toEqual(before);
  expect(onFailure).toHaveBeenCalledTimes(2);
});

test('a tick or a read that gets no response is sent again after ten seconds', async () => {
  const { network, sent, tick, addBlock, onServer } = await startWorkout();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Places in the log, counted from 1. The first tick and the first read hang, so the tick is sent
  // as 1 and 2, the block as 3 and the read as 4 and 5.
  const silent = [1, 4];
  network.decide = () => (silent.includes(sent.length) ? new Promise(() => {}) : 'answered');
  const saving = Promise.all([tick(0), addBlock('Next')]);
  await vi.advanceTimersByTimeAsync(10_000);
  // The second stretch of time must begin after the read was sent, or its ten seconds would not be
  // over at the end.
  await vi.waitUntil(() => sent.length === 4);
  await vi.advanceTimersByTimeAsync(10_000);
  await saving;
  expect(sent.map((request) => request.split('/')[0])).toEqual([
    'PATCH exerciseReport',
    'PATCH exerciseReport',
    'PATCH workoutReport',
    'GET workoutReport',
    'GET workoutReport',
  ]);
  const report = await onServer();
  expect([countSeriesDone(report)[1], report.blocks.at(-1)?.name]).toEqual([1, 'Next']);
});

test.each<[string, (from: Workout) => Promise<unknown>]>([
  ['start', ({ held }) => held.start()],
  ['drop', ({ held }) => held.removeWorkoutReport()],
  ['end', ({ held }) => held.finish({ reportDate: date })],
])('%s: what gets no response is sent again after ten seconds', async (_, change) => {
  // A dropped report gives `start` something to send; with nothing to change it returns without a
  // request.
  const workout = await startWorkout({ isDropped: true });
  const { network, sent, onFailure, onServer } = workout;
  const before = await onServer();
  sent.length = 0;
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Only the first request hangs. The log was emptied above, so the read for `before` does not
  // count.
  network.decide = () => (sent.length === 1 ? new Promise(() => {}) : 'answered');
  const saving = change(workout);
  await vi.advanceTimersByTimeAsync(10_000);
  await saving;
  expect(onFailure).not.toHaveBeenCalled();
  expect(await onServer()).not.toEqual(before);
});

test.each<[string, (from: Workout) => Promise<boolean>]>([
  [
    'new series',
    ({ held, blockExerciseId }) =>
      held.patchWorkoutReport({
        type: 'blocks.exercises.exerciseReport+add',
        payload: { location: { blockExerciseId }, data: { format: {} } },
      }),
  ],
  [
    'superset repetition',
    ({ held, blockIds }) =>
      held.patchWorkoutReport({
        type: 'blocks',
        payload: {
          location: { blockId: blockIds[2] },
          data: { supersetRepetition: 4, loopFormats: [] },
        },
      }),
  ],
  ['order', ({ held }) => held.reorder((blocks) => [...blocks].reverse())],
])(
  '%s: waits for its one response, since a second request may overtake the first',
  async (_, change) => {
    const workout = await startWorkout();
    const { network, sent } = workout;
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const goOn = network.stall();
    const saving = change(workout);
    // Five times the ten seconds after which a tick is repeated.
    await vi.advanceTimersByTimeAsync(50_000);
    goOn();
    expect(await saving).toBe(true);
    expect(sent.filter((request) => request.startsWith('PATCH'))).toHaveLength(1);
  },
);

test('where every response takes twelve seconds, a tick is accepted at the second try', async () => {
  const { network, sent, tick, onServer } = await startWorkout();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { promise: slow, resolve } = Promise.withResolvers<Fate>();
  // The second response comes after 12 seconds, beyond the 10 at which the first request was given
  // up. If each try had that same limit, a network this slow would never let a tick through.
  network.decide = () => (sent.length === 1 ? new Promise(() => {}) : slow);
  const saving = tick(0);
  await vi.advanceTimersByTimeAsync(10_000);
  await vi.waitUntil(() => sent.length === 2);
  await vi.advanceTimersByTimeAsync(12_000);
  resolve('answered');
  await saving;
  expect(countSeriesDone(await onServer())[1]).toBe(1);
});

test.each<(from: Workout) => WorkoutReportPatchOperation>([
  () => ({ type: 'blocks+add', payload: { data: { name: 'New', exerciseIds: [] } } }),
  ({ blockIds }) => ({ type: 'blocks+remove', payload: { location: { blockId: blockIds[1] } } }),
  ({ blockIds: [blockId], exerciseId }) => ({
    type: 'blocks.exercises+add',
    payload: { location: { blockId }, data: { exerciseIds: [exerciseId] } },
  }),
  ({ blockExerciseId }) => ({
    type: 'blocks.exercises+remove',
    payload: { location: { blockExerciseId } },
  }),
  ({ blockExerciseId }) => ({
    type: 'blocks.exercises.exerciseReport+add',
    payload: { location: { blockExerciseId }, data: { format: {} } },
  }),
  ({ exerciseReportId }) => ({
    type: 'blocks.exercises.exerciseReport+remove',
    payload: { location: { exerciseReportId } },
  }),
])('what is added or removed is done once, and only if it has arrived: %#', async (build) => {
  const workout = await startWorkout();
  const { network, sent, held } = workout;
  // Reads get through in both cases, so `held` can find out from the server whether the change was
  // made.
  const losePatches = (fate: Fate) => {
    network.decide = ({ method }) => (method === 'GET' ? 'answered' : fate);
  };
  losePatches('lost');
  expect(await held.patchWorkoutReport(build(workout))).toBe(false);
  losePatches('unanswered');
  expect(await held.patchWorkoutReport(build(workout))).toBe(true);
  // One request for each press: the lost one failed without a repeat, and the unanswered one was
  // confirmed by a read.
  expect(sent.filter((request) => request.startsWith('PATCH'))).toHaveLength(2);
});

test('an end whose response was lost is sent again', async () => {
  const { network, sent, held, onServer } = await startWorkout();
  // Setting the same end twice leaves the same report, so it may be repeated where an addition may
  // not.
  network.decide = () => (sent.length === 1 ? 'unanswered' : 'answered');
  expect(await held.finish({ reportDate: date })).toBe(true);
  expect((await onServer()).reportDate).toBe(date);
});

test('a comment that never arrived has failed, whatever else the screen has not read', async () => {
  const { network, held, addBlock, blockIds } = await startWorkout();
  // The block reaches the server, but neither its response nor a read comes back, so the screen
  // lacks it.
  network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'unanswered');
  expect(await addBlock('Unseen')).toBe(false);
  // A read would now show the new block. That difference must not pass for proof of the comment,
  // which never arrived.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'lost');
  const payload = { location: { blockId: blockIds[0] }, data: { athleteComment: 'Knees out' } };
  expect(await held.patchWorkoutReport({ type: 'blocks', payload })).toBe(false);
});

test('a block that arrives only after its request was cut is not added by the next press', async () => {
  const { network, addBlock, onServer } = await startWorkout();
  const cut: Request[] = [];
  network.decide = (request) => {
    if (request.method === 'GET') return 'answered';
    cut.push(request);
    return 'lost';
  };
  expect(await addBlock('Late')).toBe(false);
  network.decide = () => 'answered';
  // Delivers the request after its press has already failed.
  for (const request of cut) await network.fetch(request);
  expect(await addBlock('Late')).toBe(true);
  // `toMatchObject` also compares the length of arrays, so a second 'Late' would fail here.
  expect((await onServer()).blocks.slice(3)).toMatchObject([{ name: 'Late' }]);
});

test('a block whose response was lost is there once, also after a second try', async () => {
  const { network, held, onFailure, onServer, addBlock } = await startWorkout();
  const listNames = async () => (await onServer()).blocks.slice(3).map(({ name }) => name);
  // The read after the missing response shows the block, which is enough for the save to count as
  // done.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'unanswered');
  expect(await addBlock('One')).toBe(true);
  expect(held.record.get().blocks.at(-1)?.name).toBe('One');

  // With the read lost as well, nothing proves that 'Two' was made, so the press fails although
  // the server has the block.
  network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'unanswered');
  expect(await addBlock('Two')).toBe(false);
  expect(onFailure).toHaveBeenCalledOnce();
  network.decide = () => 'answered';
  // This press finds 'Two' on the server and adds nothing.
  expect(await addBlock('Two')).toBe(true);
  expect(await listNames()).toEqual(['One', 'Two']);
  // The screen shows 'Two' by now, so the same press asks for another one, and it is added.
  await addBlock('Two');
  expect(await listNames()).toEqual(['One', 'Two', 'Two']);
});

test('a block that was saved but not read again is there once, and stands for no other', async () => {
  const { network, held, onServer, addBlock } = await startWorkout();
  const listNames = async () => (await onServer()).blocks.slice(3).map(({ name }) => name);
  const loseReads = () => {
    network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'answered');
  };
  loseReads();
  await addBlock('One');
  network.decide = () => 'answered';
  // The block was saved, but the read after it failed, so the screen lacks it. This press has to
  // find it rather than add it again.
  await addBlock('One');
  expect(held.record.get().blocks.at(-1)?.name).toBe('One');
  expect(await listNames()).toEqual(['One']);

  loseReads();
  await addBlock('Two');
  // The read now brings 'Two', which is new to the screen, but a block of another name is no proof
  // of 'Three'.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'lost');
  expect(await addBlock('Three')).toBe(false);
  network.decide = () => 'answered';
  expect(await addBlock('Three')).toBe(true);
  expect(await listNames()).toEqual(['One', 'Two', 'Three']);
});

test('an exercise that was saved but not read again does not stand for another one', async () => {
  const { network, held, blockIds, exerciseId, onServer } = await startWorkout();
  const otherId = held.record.get().blocks[1].exercises[0].exercise.id;
  const additions = (exerciseIds: string[]): WorkoutReportPatchOperation[] => [
    {
      type: 'blocks.exercises+add',
      payload: { location: { blockId: blockIds[0] }, data: { exerciseIds } },
    },
    { type: 'blocks+add', payload: { data: { name: 'Superset4', exerciseIds } } },
  ];
  // The first round adds to an existing block, the second adds a new block. Each leaves one
  // exercise saved but unseen and then sends it together with another; accepting the first as
  // proof of both would leave out `otherId`.
  for (const index of [0, 1]) {
    network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'answered');
    await held.patchWorkoutReport(additions([exerciseId])[index]);
    network.decide = () => 'answered';
    await held.patchWorkoutReport(additions([exerciseId, otherId])[index]);
  }
  const { blocks } = await onServer();
  const addedTo = (block: WorkoutReportBlock) => block.exercises.map(({ exercise }) => exercise.id);
  expect(addedTo(blocks[0])).toContain(otherId);
  expect(blocks.slice(3).flatMap(addedTo)).toContain(otherId);
});

test('a reorder keeps a block that the screen has never got to see', async () => {
  const { network, held, blockIds, addBlock, onServer } = await startWorkout();
  network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'answered');
  await addBlock('Unseen');
  network.decide = () => 'answered';
  // These ids do not include the unseen block, which is expected at the end. A reorder sends the
  // whole list, so without a read beforehand that block would be deleted.
  const reversed = [...blockIds].reverse();
  await held.reorder((blocks) => sortByIds(blocks, reversed));
  expect((await onServer()).blocks).toMatchObject([
    ...reversed.map((id) => ({ id })),
    { name: 'Unseen' },
  ]);
});

test('with one request in three failing, the next save that works brings both sides in step', async () => {
  const { network, held, tick, addBlock, onServer } = await startWorkout();
  // Two of the six fail, one after the server has acted and one before. The count runs on over all
  // requests, reads included, so the failures fall on different kinds of them.
  const fates: Fate[] = ['answered', 'unanswered', 'answered', 'answered', 'lost', 'answered'];
  let count = 0;
  network.decide = () => fates[count++ % fates.length];
  // Failed ticks reject, and `Promise.all` would stop waiting at the first of them.
  await Promise.allSettled(
    [0, 1, 2, 3, 4].flatMap((index) => [
      addBlock(`Block ${index}`),
      tick(index),
      held.reorder((blocks) => [...blocks].reverse()),
    ]),
  );
  network.decide = () => 'answered';
  await tick(5);
  const { blocks } = await onServer();
  // The tick may resolve before the read that follows it has ended, hence the wait.
  await vi.waitFor(() => expect(held.record.get().blocks).toEqual(blocks));
  expect(countSeriesDone({ blocks })[1]).toBeGreaterThan(1);
});

test('a dropped report whose restore failed is restored before it is finished', async () => {
  const { network, held, onServer } = await startWorkout({ isDropped: true });
  network.decide = () => 'lost';
  // The failure does not throw, and `record` still holds the dropped report, so `finish` has to
  // send the restore before the end.
  await held.start();
  network.decide = () => 'answered';
  await held.finish({ reportDate: date, ratingDifficulty: 1, ratingFeeling: 2 });
  const { reportDate, deletionDate } = await onServer();
  // `?? null` lets a missing deletion date count the same as a null one.
  expect([reportDate, deletionDate ?? null]).toEqual([date, null]);
});
