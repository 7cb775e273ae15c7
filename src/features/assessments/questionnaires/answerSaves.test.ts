/*
 * Tests how saving, submitting, deleting and starting sheets behave when responses are late,
 * refused or lost. Some tests use holdSaves, where each writing request waits for the test to end
 * it, so the order of events is exact. Others let a simulated network drop requests or responses.
 * Each test that uses holdSaves names its own sheet, which keeps the pending answers of one test
 * out of the next.
 */
import { createClub } from '@demo/club';
import { connectTo, refusal } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { expect, test, vi } from 'vitest';
import { afterSaves } from '@/app/loading/requestTurns';
import {
  type CustomFormAnswerSummary,
  customFormAnswerSearch,
} from '@/stores/assessments/customFormApi';
import { deleteSheet, loadSheet, saveAnswers, startSheet, submitSheet } from './answerSaves';
import { isOpen } from './sheetRules';

const answered = (value: string) => [{ value }];

/** A server whose saves wait until the test ends them. */
function holdSaves() {
  // The writing requests in order of arrival, each with the functions that end it.
  const saves: { body: unknown; succeed: () => void; fail: () => void }[] = [];
  connectTo({
    async fetch(request) {
      // Reads are answered at once and with old answers, so newer ones in a loaded sheet must come
      // from the pending saves.
      if (request.method === 'GET') return Response.json({ id: 'any', answers: answered('old') });
      // A deletion is recorded as a plain word, in place of a body to parse.
      const body = request.method === 'DELETE' ? 'deletion' : await request.json();
      return new Promise((respond) => {
        const succeed = () => respond(new Response(null, { status: 204 }));
        saves.push({ body, succeed, fail: () => respond(refusal(500)) });
      });
    },
  });
  // Waits until the request at that place has arrived, counted from 0, and returns it.
  return { saves, save: (place: number) => vi.waitUntil(() => saves[place]) };
}

test('one save runs at a time, and a sheet that is opened meanwhile has the newest answers', async () => {
  const { saves, save } = holdSaves();
  const onError = vi.fn();
  saveAnswers('slow', answered('first'), onError);
  const first = await save(0);
  // Both come while the first save is running. The third replaces the second, which is not sent at
  // all.
  for (const value of ['second', 'third']) saveAnswers('slow', answered(value), onError);
  expect(await loadSheet('slow')[0]).toMatchObject({ answers: answered('third'), content: [] });
  expect(saves).toHaveLength(1);

  // The failure is not reported, because newer answers are waiting that contain what the failed
  // save was to store.
  first.fail();
  (await save(1)).succeed();
  expect(onError).not.toHaveBeenCalled();
  expect(saves.map(({ body }) => body)).toEqual([
    { answers: answered('first') },
    { answers: answered('third') },
  ]);
});

test('a sheet is submitted only once its answers are stored', async () => {
  const { saves, save } = holdSaves();
  saveAnswers('failing', answered('mine'));
  // The submission sends the answers once more after the first save fails. When that fails too, it
  // is rejected and no status is sent.
  const refused = submitSheet('failing');
  (await save(0)).fail();
  (await save(1)).fail();
  await expect(refused).rejects.toMatchObject({ statusCode: 500 });

  // The answers have outlived both failures, so this attempt stores them first, as request 2, and
  // then sends the status as request 3.
  const accepted = submitSheet('failing');
  (await save(2)).succeed();
  (await save(3)).succeed();
  await accepted;
  expect(saves.slice(2).map(({ body }) => body)).toEqual([
    { answers: answered('mine') },
    { status: 'submitted' },
  ]);
});

test('a sheet counts as submitted although the response was lost', async () => {
  const network = unsteadyNetwork(createClub());
  await signIn({ club: network });
  const { id } = (await customFormAnswerSearch()[0]).find(isOpen) as CustomFormAnswerSummary;
  // The submission reaches the club, but its response does not come back. Reading still works,
  // which is how the outcome can be learned.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'unanswered');
  await submitSheet(id);
  expect(await loadSheet(id)[0]).toMatchObject({ status: 'submitted' });
});

test('a sheet that one club has made unseen is not taken for that of another', async () => {
  const sheets: CustomFormAnswerSummary[] = [];
  const network = unsteadyNetwork({
    async fetch(request) {
      const { method, url } = request;
      if (url.includes('customForm?')) return Response.json([{ id: 'form', name: 'Health' }]);
      if (method === 'GET')
        return Response.json(sheets.find(({ id }) => url.endsWith(id)) ?? sheets);
      const { clubId } = await request.json();
      // The club's id becomes the sheet's id, so the assertions below can tell whose sheet was
      // returned.
      sheets.push({ id: clubId, name: 'Health', status: 'draft' });
      return Response.json(sheets.at(-1));
    },
  });
  await signIn();
  connectTo(network);
  // The first club makes its sheet, but neither the response nor a later read gets through, so the
  // app does not learn of it.
  network.decide = ({ method }) => {
    if (method === 'GET') return sheets.length > 0 ? 'lost' : 'answered';
    return 'unanswered';
  };
  await expect(startSheet('north', 'form')[0]).rejects.toThrow();
  // For the second club the creation itself is lost. The list now holds the sheet of 'north', and
  // the start must fail rather than return that one.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'lost');
  await expect(startSheet('south', 'form')[0]).rejects.toThrow();
  // With the network back, 'south' gets a sheet of its own and 'north' gets the one made earlier,
  // which makes two in total.
  network.decide = () => 'answered';
  expect(await startSheet('south', 'form')[0]).toMatchObject({ id: 'south' });
  expect(await startSheet('north', 'form')[0]).toMatchObject({ id: 'north' });
  expect(sheets).toHaveLength(2);
});

test('answers of a deleted sheet are not sent any more, unless the deletion was refused', async () => {
  const { saves, save } = holdSaves();
  const onError = vi.fn();
  saveAnswers('unwanted', answered('first'), onError);
  const first = await save(0);
  saveAnswers('unwanted', answered('second'), onError);
  // The deletion is sent while the first save is still running, ahead of the second answers. Once
  // it is refused, those answers are still due and follow as request 2.
  const refused = deleteSheet('unwanted');
  (await save(1)).fail();
  await expect(refused).rejects.toMatchObject({ statusCode: 500 });
  first.succeed();

  const second = await save(2);
  const accepted = deleteSheet('unwanted');
  (await save(3)).succeed();
  await accepted;
  // This save fails after the deletion succeeded, so it must be neither repeated nor reported.
  second.fail();
  // Takes a turn behind the sheet's saves, so the failure has been dealt with before the checks
  // below.
  await afterSaves('unwanted', async () => {});
  expect(onError).not.toHaveBeenCalled();
  expect(saves.map(({ body }) => body)).toEqual([
    { answers: answered('first') },
    'deletion',
    { answers: answered('second') },
    'deletion',
  ]);
});
