/*
 * Stubs the global `fetch` with one canned response per case, then awaits the first item of the
 * pair that a query returns, its promise. What comes out is compared with what went in, so the
 * cases show which broken fields are repaired, which drop a record and which fail the request.
 */
import { refusal } from '@test/connectTo';
import { expect, test, vi } from 'vitest';
import { queryDeletion, queryList, queryRecord, queryTexts, withId } from './checkedQueries';

type Member = { id: string; clubs: string[] };
const respondWith = (body: unknown) => vi.stubGlobal('fetch', async () => Response.json(body));

test.each([
  [queryList, { id: 'a' }],
  [queryList, null],
  [queryRecord, []],
  [queryRecord, 'ok'],
  [queryTexts, {}],
])('a response of the wrong shape is a failure (%#)', async (request, body) => {
  respondWith(body);
  await expect(request('athlete')[0]).rejects.toThrow('The response is not');
});

test('a promised list is a list, and every other field stays as it came', async () => {
  // `null` and `3` are no records and drop out. For `clubs`, `null` becomes `[]` and `[null, 'c']`
  // becomes `['c']`, while `phone`, which no option names, keeps its `null`.
  respondWith([null, 3, { id: 'a', clubs: null, phone: null }, { id: 'b', clubs: [null, 'c'] }]);
  expect(await queryList<Member>('athlete', {}, { lists: ['clubs'] })[0]).toStrictEqual([
    { id: 'a', clubs: [], phone: null },
    { id: 'b', clubs: ['c'] },
  ]);
});

test.each([[undefined], [null]])('a needed field that is %s costs its record', async (id) => {
  // An empty text is not missing: just `undefined` and `null` are, so `{ id: '' }` stays in the
  // list.
  respondWith([{ id }, { id: '' }]);
  expect(await queryList<{ id: string }>('seance', {}, withId)[0]).toEqual([{ id: '' }]);
  respondWith({ id });
  await expect(queryRecord<Member>('athlete', {}, withId)[0]).rejects.toThrow('has no "id"');
});

test('a record that is gone counts as deleted, and one that is refused does not', async () => {
  const refuse = (status: number) => vi.stubGlobal('fetch', async () => refusal(status));
  for (const status of [404, 410]) {
    refuse(status);
    // A rejection here would fail the test, so the bare `await` is the check.
    await queryDeletion('workout/1')[0];
  }
  refuse(403);
  await expect(queryDeletion('workout/1')[0]).rejects.toMatchObject({ statusCode: 403 });
});

test('an id is a text even if the server counts, unless its provider wants it back as it came', async () => {
  type Numbered = { id: string | number };
  type Workout = { id: string; clubId: string; blocks: { id: string }[]; court: Numbered };
  respondWith([{ id: 0, clubId: 1, blocks: [{ id: 2 }], court: { id: 3 } }]);
  // Naming `ids` replaces the default, so `id` has to be repeated. `blocks: {}` falls back to `id`
  // and turns 2 into '2', while the empty `ids` of `court` leaves 3 a number.
  const shape = { ids: ['id', 'clubId'], holds: { blocks: {}, court: { ids: [] } } } as const;
  expect(await queryList<Workout>('workout', {}, shape)[0]).toEqual([
    { id: '0', clubId: '1', blocks: [{ id: '2' }], court: { id: 3 } },
  ]);
});

test('a promised text is never missing', async () => {
  respondWith([{}, { name: null }, { name: 7 }, { name: 'Yoga' }]);
  const [classes] = queryList<{ name: string }>('seance', {}, { texts: ['name'] });
  expect((await classes).map(({ name }) => name)).toEqual(['', '', '', 'Yoga']);
});

test('what is no text counts as a missing one, in the records that a record holds as well', async () => {
  type Picture = { picture?: string | null };
  type Workout = Picture & { id: string; coach?: Picture; blocks: (Picture | null)[] };
  const texts = { optionalTexts: ['picture'] } as const;
  // `picture` is both needed and an optional text. Texts are checked first, so the 7 of record a
  // becomes `undefined` and then costs the record.
  const shape = {
    needs: ['id', 'picture'],
    ...texts,
    holds: { coach: texts, blocks: texts },
  } as const;
  respondWith([
    { id: 'a', picture: 7 },
    { id: 'b', picture: 'b.jpg', coach: { picture: {} }, blocks: [null, { picture: false }] },
    { id: 'c', picture: 'c.jpg', coach: 7, blocks: [{ picture: 'd.jpg' }, { picture: null }] },
  ]);
  expect(await queryList<Workout>('workout', {}, shape)[0]).toEqual([
    { id: 'b', picture: 'b.jpg', coach: {}, blocks: [null, {}] },
    { id: 'c', picture: 'c.jpg', coach: 7, blocks: [{ picture: 'd.jpg' }, { picture: null }] },
  ]);
});
