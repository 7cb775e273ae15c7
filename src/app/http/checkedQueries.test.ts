import { expect, test, vi } from 'vitest';
import { queryList, queryRecord, queryTexts } from './checkedQueries';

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
  respondWith([null, 3, { id: 'a', clubs: null, phone: null }, { id: 'b', clubs: [null, 'c'] }]);
  expect(await queryList<Member>('athlete', {}, { lists: ['clubs'] })[0]).toStrictEqual([
    { id: 'a', clubs: [], phone: null },
    { id: 'b', clubs: ['c'] },
  ]);
});
