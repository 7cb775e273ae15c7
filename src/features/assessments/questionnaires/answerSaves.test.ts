import { connectTo, refusal } from '@test/connectTo';
import { expect, test, vi } from 'vitest';
import { loadSheet, saveAnswers, submitSheet } from './answerSaves';

const answered = (value: string) => [{ value }];

/** A server whose saves wait until the test ends them. */
function holdSaves() {
  const saves: { body: unknown; succeed: () => void; fail: () => void }[] = [];
  connectTo({
    async fetch(request) {
      if (request.method === 'GET') return Response.json({ id: 'any', answers: answered('old') });
      const body = await request.json();
      return new Promise((respond) => {
        const succeed = () => respond(new Response(null, { status: 204 }));
        saves.push({ body, succeed, fail: () => respond(refusal(500)) });
      });
    },
  });
  return { saves, save: (place: number) => vi.waitUntil(() => saves[place]) };
}

test('one save runs at a time, and a sheet that is opened meanwhile has the newest answers', async () => {
  const { saves, save } = holdSaves();
  for (const value of ['first', 'second', 'third']) saveAnswers('slow', answered(value));
  const first = await save(0);
  expect(await loadSheet('slow')[0]).toMatchObject({ answers: answered('third'), content: [] });
  expect(saves).toHaveLength(1);

  first.succeed();
  (await save(1)).succeed();
  expect(saves.map(({ body }) => body)).toEqual([
    { answers: answered('first') },
    { answers: answered('third') },
  ]);
});

test('a sheet is submitted only once its answers are stored', async () => {
  const { saves, save } = holdSaves();
  saveAnswers('failing', answered('mine'));
  const refused = submitSheet('failing');
  (await save(0)).fail();
  await expect(refused).rejects.toMatchObject({ statusCode: 500 });

  const accepted = submitSheet('failing');
  (await save(1)).succeed();
  (await save(2)).succeed();
  await accepted;
  expect(saves.slice(1).map(({ body }) => body)).toEqual([
    { answers: answered('mine') },
    { status: 'submitted' },
  ]);
});
