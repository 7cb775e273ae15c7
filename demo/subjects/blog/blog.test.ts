/*
 * Checks the blog through its requests, as members and as a stranger to the club. Each test opens
 * its own `openClub`, and the order inside a test matters, since posts and reports change what
 * later reads return.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';

const clubId = clubIdOf.harbourLane;
/**
 * Just the fields of a listed article that the second test needs.
 */
type Listed = { id: string; answerEnable: boolean };

test('a comment is seen by all members, a report only by who made it', async () => {
  const { as } = openClub();
  const [lea, sam] = [await as('lea@club.test'), await as('sam@club.test')];
  const [{ id, messageCount }] = (await lea(`GET blogArticle?clubId=${clubId}`)).body;

  const posted = await lea('POST blogMessage', { clubId, blogArticleId: id, text: 'Lovely' });
  await sam('POST blogReportMessage', { clubId, blogMessageId: posted.body.id });

  const forSam = (await sam(`GET blogArticle/${id}`)).body;
  // Compared with the count read before posting, so the number of comments in the drafts can
  // change freely.
  expect(forSam.messageCount).toBe(messageCount + 1);
  // New comments are added at the end, so the last one is Léa's.
  expect(forSam.messages.at(-1)).toMatchObject({ clientFirstName: 'Léa', clientHasReported: true });
  expect((await lea(`GET blogArticle/${id}`)).body.messages.at(-1).clientHasReported).toBe(false);
});

test('strangers read and write nothing, and closed comments stay closed', async () => {
  const { as } = openClub();
  const [lea, ben] = [await as('lea@club.test'), await as('ben@club.test')];
  const articles: Listed[] = (await lea(`GET blogArticle?clubId=${clubId}`)).body;
  // Finds an article by its state instead of its key, which keeps the test independent of the
  // drafts.
  const comment = (isOpen: boolean) => ({
    clubId,
    blogArticleId: articles.find(({ answerEnable }) => answerEnable === isOpen)?.id,
    text: 'Hello',
  });

  expect((await ben(`GET blogArticle?clubId=${clubId}`)).status).toBe(403);
  // Not found instead of forbidden, because a single article is searched for in the reader's own
  // clubs.
  expect((await ben(`GET blogArticle/${articles[0]?.id}`)).body.statusCode).toBe(404);
  expect((await ben('POST blogMessage', comment(true))).status).toBe(403);
  expect((await lea('POST blogMessage', comment(false))).body.restCode).toBe('answerDisabled');
});
