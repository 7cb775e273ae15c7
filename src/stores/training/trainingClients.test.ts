/*
 * Runs the training requests against either a fixed response or the demo club, which keeps what is
 * sent to it. The first tests check the requested paths and how incomplete records are filled in.
 * The next ones follow packs, reports and workouts through reading, changing and deleting. Most of
 * the later ones break the network at chosen requests, to show when a repeated creation finds the
 * record that it made before and when it makes another. Each test sets up its own connection
 * before its first request.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { connectTo } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { expect, test, vi } from 'vitest';
import type { RequestPair } from '@/app/http/QueryManager';
import type { ReadPair } from '@/app/loading/pending';
import { downloadFile } from '@/platform/fileDownload';
import {
  exerciseReportCreate,
  exerciseReportDelete,
  exerciseReportEdit,
  exerciseReportSearch,
  exerciseSearch,
} from './exerciseApi';
import {
  createWorkout,
  deleteWorkout,
  getExerciceWorkout,
  getOwnWorkouts,
  getWorkout,
  getWorkoutPdf,
  getWorkoutSearch,
  patchWorkout,
} from './workoutApi';
import {
  createWorkoutPackReport,
  getExerciseWorkoutPack,
  getWorkoutPackSearch,
  getWorkoutWorkoutPack,
  workoutPackReportSearch,
} from './workoutPackApi';
import {
  copyToWorkout,
  createWorkoutReport,
  getWorkoutReport,
  getWorkoutReportExercise,
  getWorkoutReportExerciseById,
  getWorkoutReportForWorkout,
  getWorkoutReportSearch,
} from './workoutReportApi';

// Vitest hoists this call above the imports, so `downloadFile` is the mock wherever it is
// imported. The PDF test gives it its behaviour.
vi.mock('@/platform/fileDownload', () => ({ downloadFile: vi.fn() }));

const clubId = clubIdOf.harbourLane;
/**
 * `signInSam` sets the club's clock to this instant, so dates sent as `now` agree with the club's
 * time.
 */
const now = '2030-05-06T10:00:00.000Z';

const respondWith = (body: unknown) => connectTo({ fetch: async () => Response.json(body) });
const signInSam = () =>
  signIn({ member: 'sam@club.test', club: createClub({ now: () => Date.parse(now) }) });

// The rows cover the values that are easily lost or wrongly sent. An `exerciseId` of 0 is left
// out, `limit: false` sends no limit, and slashes in an id are escaped so that it stays one part
// of the path. `isInProgress: false` is omitted, whereas `isFinished: false` is sent.
test.each<[string, () => RequestPair<unknown>]>([
  ['workout?client=true', () => getWorkoutSearch({ client: true }, { limit: false })],
  ['workout?clubs=false&limit=5', () => getWorkoutSearch()],
  [
    'workout?clubs=7&createdByUser=false&limit=5&sortDescending=true',
    () => getWorkoutSearch({ clubs: '7', createdByUser: false }, { sortDescending: true }),
  ],
  ['workout/..%2Fathlete%2Fme?', () => getWorkout('../athlete/me')],
  ['exercise?club=7', () => exerciseSearch('7', { exerciseId: 0 })],
  ['workoutReport?', () => getWorkoutReportSearch({ isInProgress: false })],
  ['workoutPackReport?isFinished=false', () => workoutPackReportSearch({ isFinished: false })],
])('%s is requested as the server knows it', async (path, send) => {
  const sent = respondWith([]);
  // Every row gets an empty array, even where one record is asked for, so a rejection is ignored:
  // only the path matters here.
  await send()[0].catch(() => {});
  expect(sent).toEqual([`GET ${path}`]);
});

test('records with missing fields are completed, and a rest keeps its slot', async () => {
  // One response is read by five searches. `toMatchObject` compares the lengths of arrays, so the
  // null record and the null block must be gone, while the null among the `workouts` must stay: a
  // pack's workouts are addressed by index, and dropping it would shift those after it.
  const blocks = [null, { id: 'b', exercises: [{ id: 'e' }] }];
  respondWith([
    null,
    {
      id: 'a',
      startedAt: '2026-03-11',
      name: null,
      tags: null,
      blocks,
      workoutPlan: [{ workouts: [null, {}] }, {}],
    },
  ]);
  expect(await exerciseSearch('7')[0]).toMatchObject([{ name: '', tags: [], muscles: [] }]);
  expect(await getWorkoutSearch()[0]).toMatchObject([
    { name: '', tags: [], blocks: [{ exercises: [{ seriesFormats: [] }] }] },
  ]);
  expect(await getWorkoutReportSearch()[0]).toMatchObject([
    { blocks: [{ exercises: [{ exercise: {}, exerciseReports: [] }] }] },
  ]);
  expect(await getWorkoutPackSearch('7')[0]).toMatchObject([
    { workoutPlan: [{ workouts: [null, { blocks: [] }] }, { workouts: [] }] },
  ]);
  expect(await workoutPackReportSearch()[0]).toMatchObject([{ workoutPlanReport: undefined }]);
});

test('a pack’s workouts and exercises are found by position', async () => {
  await signInSam();
  const [{ id }] = await getWorkoutPackSearch(clubId)[0];
  // The workout is fetched by week 0 and index 1, then read again by its own id, which shows that
  // both ways lead to the same record.
  const workout = await getWorkoutWorkoutPack(id, 0, 1)[0];
  expect((await getWorkout(workout.id)[0]).name).toBe('Upper-body builder');
  expect((await getExerciceWorkout(workout.id, 1, 0)[0]).name).toBe('Bench press');

  // A position is week, workout, block and exercise. Index 1 is valid in week 0, as used above,
  // but not in week 3, so the bound is that of the week itself.
  const failures: [[number, number, number, number], string][] = [
    [[8, 0, 0, 0], 'Invalid week index'],
    [[0, -1, 0, 0], 'Invalid workout index'],
    [[3, 1, 0, 0], 'Invalid workout index'],
    [[0, 0, 3, 0], 'Invalid blocks index'],
    [[0, 0, 0, 1], 'Invalid exercise index'],
  ];
  for (const [position, message] of failures) {
    await expect(getExerciseWorkoutPack(id, ...position)[0]).rejects.toThrow(message);
  }
});

test('a report is read as a workout, its exercises under the ids of their places', async () => {
  await signInSam();
  const [{ id: workoutPackId }] = await getWorkoutPackSearch(clubId)[0];
  const workoutPackWorkout = { workoutPackId, weekIndex: 0, workoutIndex: 0 };
  const body = { clubId, defaultBlockName: '', startDate: now, workoutPackWorkout };
  const report = await getWorkoutReport((await createWorkoutReport(body)[0]).id)[0];
  const { id, exercise, exerciseReports } = report.blocks[1].exercises[0];
  // Only the second of three series is edited, so the expected loads of 50, 55 and 50 show that a
  // logged value lands in its own place and leaves its neighbours alone.
  await exerciseReportEdit(exerciseReports[1].id, { format: { load: 55 } })[0];
  const seriesFormats = [{ load: 50 }, { load: 55 }, { load: 50 }];

  // Read as a workout, an entry keeps the id of its place and names the library exercise in
  // `exerciseId`. Fetched singly, the exercise has the library id as its `id`.
  const { blocks } = await getWorkoutReportForWorkout(report.id)[0];
  expect(blocks[1].exercises[0]).toMatchObject({ id, exerciseId: exercise.id, seriesFormats });
  for (const [found] of [
    getWorkoutReportExercise(report.id, 1, 0),
    getWorkoutReportExerciseById(report.id, id),
  ]) {
    expect(await found).toMatchObject({ id: exercise.id, seriesFormats });
  }
  // The lookup takes the id of the place. The library id is refused, although it belongs to the
  // same entry.
  await expect(getWorkoutReportExerciseById(report.id, exercise.id)[0]).rejects.toThrow(
    'Invalid blockExerciseId',
  );
  // From here on every request gets this bare record, so the step has to come last. A report
  // without blocks is refused instead of being read as an empty workout.
  respondWith({ id: 'bare' });
  await expect(getWorkoutReportForWorkout('bare')[0]).rejects.toThrow('no list');
});

test('an own workout is made, changed and deleted', async () => {
  await signInSam();
  const [{ blocks }] = await getWorkoutSearch({ clubs: clubId })[0];
  const { id } = await createWorkout({ clubId, name: 'Mine', defaultBlockName: 'Block' })[0];
  // The first patch sets the blocks and the second does not mention them, so their survival shows
  // that fields left out are kept. A null `info` clears the text, which is then read back as
  // undefined.
  await patchWorkout(id, { blocks, info: 'Quick' })[0];
  await patchWorkout(id, { name: 'Tuesday', info: null })[0];
  const saved = await getWorkout(id)[0];
  expect([saved.name, saved.info, saved.blocks]).toEqual(['Tuesday', undefined, blocks]);
  await deleteWorkout(id)[0];
  expect(await getWorkoutSearch({ client: true })[0]).toEqual([]);
});

test("a workout's PDF is downloaded in the member's name", async () => {
  const club = createClub();
  await signIn({ club });
  // The mock sends the very url and headers it was given to the club, so a body that starts with
  // %PDF- shows that the club accepted them.
  vi.mocked(downloadFile).mockImplementation(async (url, { headers, fileExtension }) => {
    const response = await club.fetch(new Request(url, { headers }));
    expect(await response.text()).toMatch(/^%PDF-/);
    return { path: `cache/file.${fileExtension}` };
  });
  const [{ id }] = await getWorkoutSearch({ clubs: clubId })[0];
  expect(await getWorkoutPdf(id)).toBe('cache/file.pdf');
});

const inClub = { clubId, defaultBlockName: 'Block' };
const dateNow = () => new Date().toISOString();

/**
 * This creates a report as a side effect, so a test that counts reports has to call it before
 * taking its first count.
 */
async function getSources() {
  const [pack] = await getWorkoutPackSearch(clubId)[0];
  const [workout] = await getWorkoutSearch({ clubs: clubId })[0];
  const body = { ...inClub, workoutId: workout.id, startDate: now };
  const report = await getWorkoutReport((await createWorkoutReport(body)[0]).id)[0];
  return { pack, report, exerciseId: report.blocks[0].exercises[0].exercise.id };
}
type Sources = Awaited<ReturnType<typeof getSources>>;

// Each row has a way to create a record and the search that counts it. Dates from `dateNow()` are
// taken anew at every call, so a retry has to be recognised even though its date differs.
test.each<[string, (from: Sources) => ReadPair<unknown>, (from: Sources) => RequestPair<object[]>]>(
  [
    [
      'session',
      () => createWorkoutReport({ ...inClub, name: 'Evening', startDate: dateNow() }),
      () => getWorkoutReportSearch({ isInProgress: true }),
    ],
    ['workout', () => createWorkout({ ...inClub, name: 'Evening' }), getOwnWorkouts],
    ['copy of a report', ({ report }) => copyToWorkout(report), getOwnWorkouts],
    [
      'run of a pack',
      ({ pack: { id } }) => {
        const days = { startedAt: now, selectedIsoWeekDay: [1, 3], plannedWorkouts: [] };
        return createWorkoutPackReport({ clubId, workoutPackId: id, ...days });
      },
      () => workoutPackReportSearch({ isFinished: false }),
    ],
    [
      'set',
      ({ exerciseId }) => exerciseReportCreate(clubId, exerciseId, dateNow(), { load: 80 }),
      ({ exerciseId }) => exerciseReportSearch(exerciseId),
    ],
  ],
)('a %s whose response was lost is not made a second time', async (_, create, search) => {
  const network = unsteadyNetwork(createClub());
  await signIn({ member: 'sam@club.test', club: network });
  const from = await getSources();
  const before = await search(from)[0];
  let isSent = false;
  // The POST reaches the club but its answer does not come back, and every other request after it
  // is lost, so `create` cannot look up the record and must reject. Requests before the POST are
  // answered, as a creation may read a list first.
  network.decide = ({ method }) => {
    isSent ||= method === 'POST';
    if (method === 'POST') return 'unanswered';
    return isSent ? 'lost' : 'answered';
  };
  await expect(create(from)[0]).rejects.toThrow();
  network.decide = () => 'answered';
  // This retry finds the record of the failed attempt, so the count is one higher than before. The
  // next call has nothing left to resolve and makes another: n, n + 1, n + 2.
  await create(from)[0];
  expect(await search(from)[0]).toHaveLength(before.length + 1);
  await create(from)[0];
  expect(await search(from)[0]).toHaveLength(before.length + 2);
});

test('an empty workout that was made unseen at one club is not taken for that of another', async () => {
  const network = unsteadyNetwork(createClub());
  await signIn({ club: network });
  // The club comes after the spread, so the parameter replaces the one in `inClub`.
  const create = (clubId: string) => createWorkout({ ...inClub, clubId, name: 'Evening' })[0];
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'lost');
  await expect(create(clubId)).rejects.toThrow();
  // Now the POST never arrives but lists can be read, so the equal workout of the first club is
  // there to be found. Taking it for this one would fulfil the promise, which is why a rejection
  // is expected.
  network.decide = ({ method }) => (method === 'POST' ? 'lost' : 'answered');
  await expect(create(clubIdOf.halleVapeur)).rejects.toThrow();
  network.decide = () => 'answered';
  const { id } = await create(clubIdOf.halleVapeur);
  expect(await getWorkout(id)[0]).toMatchObject({ clubId: clubIdOf.halleVapeur });
});

test('an equal programme or copy of before does not stand for one that was never made', async () => {
  const network = unsteadyNetwork(createClub());
  await signIn({ member: 'sam@club.test', club: network });
  const { pack, report } = await getSources();
  const join = () =>
    createWorkoutPackReport({
      clubId,
      workoutPackId: pack.id,
      startedAt: now,
      selectedIsoWeekDay: [1, 3],
      plannedWorkouts: [],
    });
  // An equal record is made first, then the second POST is lost while reads still work. The older
  // record must not be returned as the result, so the network error has to reach the caller.
  for (const create of [join, () => copyToWorkout(report)]) {
    network.decide = () => 'answered';
    await create()[0];
    network.decide = ({ method }) => (method === 'POST' ? 'lost' : 'answered');
    await expect(create()[0]).rejects.toThrow('Network request failed');
  }
});

test('a session that began unseen is taken up with a new start, unless it was used since', async () => {
  const network = unsteadyNetwork(createClub());
  await signIn({ member: 'sam@club.test', club: network });
  const [{ id: workoutId }] = await getWorkoutSearch({ clubs: clubId })[0];
  // Cancelling at once rejects the promise although the club still makes the report. The start
  // date is unique to the attempt, so the report can be found by it.
  const startAndLeave = async (startDate: string) => {
    const [left, reader] = createWorkoutReport({ ...inClub, workoutId, startDate });
    reader.cancel();
    await expect(left).rejects.toThrow();
    const reports = await getWorkoutReportSearch({ isInProgress: true })[0];
    return reports.find((report) => report.startDate === startDate)?.id ?? '';
  };
  // The start date must be no earlier than the one just sent, so a session that is taken up again
  // has to have its old start moved forward.
  const start = async () => {
    const startDate = dateNow();
    const { id } = await createWorkoutReport({ ...inClub, workoutId, startDate })[0];
    const report = await getWorkoutReport(id)[0];
    expect(Date.parse(report.startDate ?? '')).toBeGreaterThanOrEqual(Date.parse(startDate));
    return report;
  };
  // This session began 40 minutes ago. Taking it up sends a PATCH whose answer is dropped, so the
  // first attempt rejects; the next one must still arrive at the same report.
  const unseen = await startAndLeave(new Date(Date.now() - 2_400_000).toISOString());
  network.decide = ({ method }) => (method === 'PATCH' ? 'unanswered' : 'answered');
  await expect(start()).rejects.toThrow('Network request failed');
  network.decide = () => 'answered';
  expect((await start()).id).toBe(unseen);

  const resumed = await startAndLeave(new Date(Date.now() - 1_200_000).toISOString());
  const [series] = (await getWorkoutReport(resumed)[0]).blocks[0].exercises[0].exerciseReports;
  // Giving a series a date ticks it, which counts as use. The session from 20 minutes ago is
  // therefore left as it is and a new start gets another id.
  await exerciseReportEdit(series.id, { reportDate: dateNow() })[0];
  expect((await start()).id).not.toBe(resumed);
});

test('a set that was logged unseen is not taken for the equal one after it', async () => {
  const network = unsteadyNetwork(createClub());
  await signIn({ member: 'sam@club.test', club: network });
  const { exerciseId } = await getSources();
  const log = () => exerciseReportSearch(exerciseId)[0];
  const add = (newestId?: string) =>
    exerciseReportCreate(clubId, exerciseId, dateNow(), { load: 80 }, newestId)[0];
  const before = await log();
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'lost');
  await expect(add()).rejects.toThrow();
  network.decide = () => 'answered';
  // The set that was logged unseen is the one absent from `before`. Passing its id changes the
  // name that `exerciseReportCreate` gives to `sendOnce`, so the equal set is sent as a new one
  // and the log grows by two.
  const shown = (await log()).find(({ id }) => before.every((set) => set.id !== id));
  await add(shown?.id);
  expect(await log()).toHaveLength(before.length + 2);
});

test('a logged set keeps its values when only its date changes', async () => {
  await signInSam();
  const [exercise] = await exerciseSearch(clubId, { exerciseId: 4 })[0];
  const log = () => exerciseReportSearch(exercise.id)[0];
  await exerciseReportCreate(clubId, exercise.id, now, { load: 80 })[0];
  const [{ id }] = await log();
  const reportDate = '2030-05-01T08:00:00.000Z';
  // The edit has no `format`, and the load of 80 must still be there afterwards. The expected
  // array has one entry, so the edit must not add a second set either.
  await exerciseReportEdit(id, { reportDate })[0];
  expect(await log()).toMatchObject([{ reportDate, format: { load: 80 } }]);
  await exerciseReportDelete(id)[0];
  expect(await log()).toEqual([]);
});
