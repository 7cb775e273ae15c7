/*
 * Checks the training routes by sending requests to a demo club, from the library and history to
 * live workouts, packs and cover photos. Each test opens a demo of its own, whose clock can be
 * moved, so nothing carries over to the next. Edits are mostly judged by reading the record again,
 * which shows what later requests see and not just the answer to the edit.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';
import { muscleIds, typeIds } from './exercises/exerciseRow.ts';
import type { Exercise } from './exercises/library.ts';
import type { Pack } from './packs/packs.ts';
import { type Run, sessionsOf } from './packs/run.ts';
import { type LoggedSet, type Report, setsOf } from './reports/report.ts';
import type { Workout } from './workouts/workouts.ts';

const clubId = clubIdOf.harbourLane;
const startDate = '2030-05-06T10:00:00.000Z';

/**
 * Tests that move the clock or need two members in one club pass in their own demo; by default
 * each visit gets a new one.
 */
async function visit(email = 'sam@club.test', demo = openClub()) {
  const ask = await demo.as(email);
  const get = async <Body>(path: string): Promise<Body> => (await ask(`GET ${path}`)).body;
  const machine = async (number: number) =>
    (await get<Exercise[]>(`exercise?club=${clubId}&exerciseId=${number}`))[0];
  const start = async (source: object): Promise<Report> =>
    (
      await ask('POST workoutReport', {
        clubId,
        defaultBlockName: 'Exercises',
        startDate,
        ...source,
      })
    ).body;
  return { ...demo, ask, get, machine, start };
}

test('the library covers every muscle and type, and a machine’s number names one exercise', async () => {
  const { get, machine } = await visit();
  const all = await get<Exercise[]>(`exercise?club=${clubId}`);
  // Comparing sets checks both ways: each muscle comes first in at least one exercise, and none
  // comes first that the table lacks.
  expect(new Set(all.map(({ muscles }) => muscles[0].id))).toEqual(
    new Set(Object.values(muscleIds)),
  );
  expect(new Set(all.map((one) => one.exerciseType))).toEqual(new Set(Object.values(typeIds)));
  // Exercises without a machine number are left out by the empty array; a repeated number would
  // make the list longer than its set.
  const numbers = all.flatMap(({ machineNumber }) => machineNumber ?? []);
  expect(numbers).toEqual([...new Set(numbers)]);
  expect((await machine(4)).name).toBe('Leg press');
  expect(await machine(999)).toBeUndefined();
});

test('a club has as much as its size says', async () => {
  const sizes = async (email: string, id: string) => {
    const { get } = await visit(email);
    const paths = [
      `exercise?club=${id}`,
      `workout?clubs=${id}`,
      `workoutPack?clubId=${id}`,
      'workoutReport',
    ];
    return Promise.all(paths.map(async (path) => (await get<unknown[]>(path)).length));
  };
  expect(await sizes('tom@club.test', clubIdOf.preau)).toEqual([3, 0, 0, 0]);
  expect(await sizes('sam@club.test', clubId)).toEqual([89, 12, 3, 0]);
  // The thousand reports come from the long history that the journal writes for this member in a
  // large club.
  expect(await sizes('ben@club.test', clubIdOf.summitWorks)).toEqual([2_000, 12, 3, 1_000]);
});

test.each([0, 1, 2, 3, 4, 5, 6])(
  'Léa is in the middle of a pack, and has got stronger (weekday %i)',
  async (days) => {
    const demo = openClub();
    // Adds whole days in milliseconds before the sign-in, so each case meets the pack on another
    // weekday.
    demo.clock.now += days * 86_400_000;
    const { get, machine } = await visit('lea@club.test', demo);
    const now = new Date(demo.clock.now).toISOString();

    const [run, ...others] = await get<Run[]>('workoutPackReport?isFinished=false');
    expect([run.name, others]).toEqual(['Stronger in eight weeks', []]);
    const next = await get<Report>(`workoutReport/_nextPlanned?plannedAtGte=${now}`);
    // The expected session is worked out from the run itself, so the check holds on whichever
    // weekday the case falls.
    expect(next.id).toBe(sessionsOf(run).find((one) => `${one.plannedAt}` >= now)?.id);

    const log = await get<LoggedSet[]>(`exerciseReport?exerciseId=${(await machine(1)).id}`);
    expect(log.at(-1)?.format.load).toBeGreaterThan(Number(log[0].format.load) + 10);
    const reports = await get<Report[]>('workoutReport');
    // The plain list must hold finished reports alone, and none finished later than the moved
    // clock.
    expect(reports.filter(({ reportDate }) => !reportDate || reportDate > now)).toEqual([]);
  },
);

test('the history is listed in the app’s language, and what the member adds in every one', async () => {
  const demo = openClub();
  const token = await demo.signIn('lea@club.test');
  const body = { clubId, name: 'Mine', defaultBlockName: 'Block' };
  await demo.ask('POST workout', { token, body });
  const list = await demo.ask('GET workout?client=true&createdByUser=true', {
    token,
    headers: { Locale: 'fr-FR' },
  });
  expect(list.body.map(({ name }: Workout) => name)).toEqual(['Express du midi', 'Mine']);
});

test('a live workout takes every kind of change', async () => {
  const { ask, get, machine, start } = await visit();
  const [press, curl] = [await machine(4), await machine(18)];
  const { id, blocks } = await start({ name: 'Monday' });
  // Sends one operation and reads the report again, so the returned blocks are the stored ones.
  async function change(type: string, location?: object, data?: object) {
    const patch = [{ type, payload: { location, data } }];
    expect((await ask(`PATCH workoutReport/${id}`, { patch })).status).toBe(204);
    return (await get<Report>(`workoutReport/${id}`)).blocks;
  }
  const loads = (block: Report['blocks'][number]) =>
    block.exercises.map((entry) => entry.exerciseReports.map(({ format }) => format.load));

  // Here superset is still undefined: the report has just its default block, and the second one
  // comes with blocks+add.
  let [plain, superset] = await change(
    'blocks.exercises+add',
    { blockId: blocks[0].id },
    { exerciseIds: [press.id] },
  );
  const atPress = { blockExerciseId: plain.exercises[0].id };
  await change('blocks.exercises.exerciseReport+add', atPress, { format: { load: 60 } });
  await change('blocks.exercises', atPress, { seriesRecoveryTime: 45 });
  [plain, superset] = await change('blocks+add', undefined, {
    name: 'Pair',
    exerciseIds: [curl.id, press.id],
    supersetRepetition: 2,
  });
  // 20 is the preset from the press's first series, a single set because this block has no
  // repetitions; 60 was added after it.
  expect(loads(plain)).toEqual([[20, 60]]);
  expect(plain.exercises[0].exercise.seriesRecoveryTime).toBe(45);

  const atSuperset = { blockId: superset.id };
  [, superset] = await change('blocks', atSuperset, {
    supersetRepetition: 3,
    loopFormats: [{ load: 7 }, { load: 30 }],
  });
  // Going from two rounds to three keeps the first two sets. The curl has no preset load, so only
  // its new set shows 7; the press keeps 20 twice and gains 30.
  expect(loads(superset)).toEqual([
    [undefined, undefined, 7],
    [20, 20, 30],
  ]);
  await change('blocks.exercises+remove', { blockExerciseId: superset.exercises[0].id });
  [plain, superset] = await change('blocks.exercises.exerciseReport+remove', {
    exerciseReportId: plain.exercises[0].exerciseReports[0].id,
  });

  // Turns the block order round and sends the sets as ids, as the stored form asks; the swapped
  // order must show in the next read.
  const stored = [superset, plain].map((block) => ({
    ...block,
    exercises: block.exercises.map((entry) => ({
      id: entry.id,
      exerciseReportIds: entry.exerciseReports.map((set) => set.id),
    })),
  }));
  await ask(`PATCH workoutReport/${id}`, { blocks: stored });
  expect((await get<Report>(`workoutReport/${id}`)).blocks.map(loads)).toEqual([
    [[20, 20, 30]],
    [[60]],
  ]);
  expect((await change('blocks+remove', atSuperset)).map(({ name }) => name)).toEqual([
    'Exercises',
  ]);
});

test('a ticked series is logged and keeps its workout alive, unless that is dropped', async () => {
  const { ask, get, start, clock } = await visit();
  const [workout] = await get<Workout[]>(`workout?clubs=${clubId}&limit=1&sortDescending=true`);
  const report = await start({ workoutId: workout.id });
  const path = `workoutReport/${report.id}`;
  const [set] = setsOf(report);
  const log = () => get<LoggedSet[]>(`exerciseReport?exerciseId=${set.exerciseId}`);
  expect(await log()).toEqual([]);

  // One minute on, so the later updatedAt of 10:01 shows that ticking a set also touches its
  // report.
  clock.now += 60_000;
  await ask(`PATCH exerciseReport/${set.id}`, { reportDate: startDate });
  await ask(`PATCH exerciseReport/${set.id}`, { format: { distance: 3 } });
  expect(await log()).toMatchObject([
    {
      isDone: true,
      format: { distance: 3 },
      formatOrigin: { distance: 1 },
      workoutReportId: report.id,
    },
  ]);
  expect(await get('workoutReport?isInProgress=true')).toMatchObject([
    { updatedAt: '2030-05-06T10:01:00.000Z' },
  ]);

  await ask(`DELETE ${path}`);
  expect([await log(), await get('workoutReport?isInProgress=true')]).toEqual([[], []]);
  // A null deletion date brings the dropped report back, so that it can be finished next.
  await ask(`PATCH ${path}`, { startDate, deletionDate: null });
  await ask(`PATCH ${path}`, { reportDate: startDate, ratingDifficulty: 2, ratingFeeling: 3 });
  expect(await get(`workoutReport?workoutId=${workout.id}`)).toMatchObject([{ ratingFeeling: 3 }]);

  const { workoutId } = (await ask('POST workout', { workoutReportId: report.id })).body;
  const copy = await get<Workout>(`workout/${workoutId}`);
  // The new plan takes the distance of 3 that was done, not the 1 first planned, and the series
  // gets a new id.
  expect(copy.blocks[0].exercises[0].seriesFormats).toEqual([
    { id: expect.any(String), distance: 3 },
  ]);
  await ask(`DELETE workout/${workoutId}`);
  expect(await get(`workout/${workoutId}`)).toMatchObject({ restCode: 'resourceGone' });
});

test('a run plans a session for each slot that is no rest, until it is abandoned', async () => {
  const { ask, get } = await visit();
  const [{ id }] = await get<Pack[]>(`workoutPack?clubId=${clubId}`);
  const lightWeek = (await get<Pack>(`workoutPack/${id}`)).workoutPlan[3];
  // Rest slots go along with a null plan id. Days 0, 1 and 2 give 7, 8 and 9 May, Tuesday to
  // Thursday, matching weekdays 2 to 4. The fixed zero before the day works up to the 9th, so for
  // three slots at most.
  const plannedWorkouts = lightWeek.workouts.map((slot, day) => ({
    weekPlanId: lightWeek.id,
    workoutPlanId: slot?.id ?? null,
    date: `2030-05-0${7 + day}T00:00:00+01:00`,
  }));
  const body = {
    clubId,
    workoutPackId: id,
    startedAt: startDate,
    selectedIsoWeekDay: [2, 3, 4],
    plannedWorkouts,
  };
  const run: Run = (await ask('POST workoutPackReport', body)).body;
  // Midnight at +01:00 on 7 May is 23:00 UTC on the 6th. Index 1 is the rest slot; toMatchObject
  // also checks the array's length, so that slot must yield no session.
  expect(sessionsOf(run)).toMatchObject([
    { name: 'Full-body strength', workoutIndex: 0, plannedAt: '2030-05-06T23:00:00.000Z' },
    { name: 'Evening mobility', workoutIndex: 2, workoutId: lightWeek.workouts[2]?.workoutId },
  ]);

  const next = () => ask(`GET workoutReport/_nextPlanned?plannedAtGte=${startDate}`);
  await ask(`DELETE workoutReport/${sessionsOf(run)[0].id}`);
  expect((await next()).body.name).toBe('Evening mobility');
  await ask(`DELETE workoutPackReport/${run.id}`);
  expect((await next()).status).toBe(204);
});

test('a cover photo is served until it is removed, and nothing but a photo is taken', async () => {
  const { ask, get, start, club } = await visit();
  const path = `workoutReport/${(await start({ name: 'Monday' })).id}`;
  const upload = (fileType: string, bytes: string) =>
    ask(`POST ${path}/cover`, {
      file: { fileType, src: `data:${fileType};base64,${btoa(bytes)}` },
    });
  expect((await upload('text/html', '<script>')).status).toBe(422);

  // Three million bytes grow to four million characters in base64, so a large body has to get
  // through.
  const photo = 'x'.repeat(3_000_000);
  await upload('image/jpeg', photo);
  const address = `${(await get<Report>(path)).coverImage}`;
  // Compared outside expect, so a mismatch reports false instead of printing megabytes of text.
  expect((await (await club.fetch(new Request(address))).text()) === photo).toBe(true);
  await ask(`DELETE ${path}/cover`, {});
  expect((await club.fetch(new Request(address))).status).toBe(404);
});

test('a member reaches only their own records, and cannot change the club’s', async () => {
  const demo = openClub();
  // Both members share one demo; in separate ones the ids could be missing for that reason alone,
  // and the 404s would prove nothing.
  const [lea, sam] = [await visit('lea@club.test', demo), await visit('sam@club.test', demo)];
  const first = async (path: string) => (await lea.get<{ id: string }[]>(path))[0].id;
  // Another member's records answer 404, as if they did not exist. Deleting the club's own
  // workout, or reading the exercises of a club that is not the member's, gives 403.
  const requests: [string, number][] = [
    [`GET workoutReport/${await first('workoutReport')}`, 404],
    [`DELETE workoutPackReport/${await first('workoutPackReport')}`, 404],
    [`GET workout/${await first('workout?client=true')}`, 404],
    [
      `DELETE exerciseReport/${await first(`exerciseReport?exerciseId=${(await lea.machine(1)).id}`)}`,
      404,
    ],
    [`DELETE workout/${await first(`workout?clubs=${clubId}`)}`, 403],
    [`GET exercise?club=${clubIdOf.halleVapeur}`, 403],
  ];
  // The request line is passed as the message, so a failure names the request that went wrong.
  for (const [line, status] of requests) expect((await sam.ask(line)).status, line).toBe(status);
});
