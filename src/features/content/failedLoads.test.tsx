/*
 * Checks what content screens show while a request is pending or after it was refused: a way to
 * try again, and no text that claims there is nothing to see. The tests run against a demo club in
 * which single responses are replaced.
 */
import { createClub } from '@demo/club';
import { clubList } from '@demo/data/clubs';
import { articleIdOf } from '@demo/subjects/blog/articles';
import { refusal, withResponses } from '@test/connectTo';
import { expectNoReason } from '@test/expectNoReason';
import { expectRetry } from '@test/expectRetry';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';

const [harbourLane] = clubList.filter(({ record }) => record.name === 'Harbour Lane');
const blogArticleId = articleIdOf(harbourLane, 'sauna');
const library = { name: 'waf', category: 'folder' } as const;

// Each row is the argument list of expectRetry: a request, a route with its parameters and a text
// to look for. The request also fills the %s in the test's name.
test.each<Parameters<typeof expectRetry>>([
  ['GET blogArticle', ['BlogHomeScreen'], /View category/],
  ['GET blogArticle?', ['BlogListScreen'], /Four cues/],
  ['GET blogArticle/', ['BlogArticleScreen', { blogArticleId }], /Three house rules/],
  ['GET notification', ['NotificationScreen'], /extra cycling class/],
  ['GET videoLibrary/search', ['VideoLibraryScreen', { library }], /Your first deadlift/],
])('a refused %s can be tried again', expectRetry);

test('a library that cannot be read does not count as empty', () =>
  expectNoReason('No videos', 'GET videoLibrary/search', ['VideoLibraryScreen', { library }]));

test('no club counts as one without videos while its libraries load, or after a failure', async () => {
  // Settled by hand, so the pending state lasts until the test has looked at it.
  const failing = Promise.withResolvers<Response>();
  const responses = { 'GET videoLibrary/checkAccess': () => failing.promise };
  const club = withResponses(createClub(), responses);
  await openSignedIn(['VideoLibrarySelectionScreen'], { club });
  await screen.findByRole('progressbar');
  expect(screen.queryByText(/Get closer to the reception/)).toBeNull();
  await act(async () => failing.resolve(refusal(500)));
  await screen.findByText('This could not be loaded');
  expect(screen.queryByText(/Get closer to the reception/)).toBeNull();
  // The handler is swapped in the same object that the club was given. The test presses nothing
  // afterwards, so the screen has to load again by itself for the last text to appear.
  responses['GET videoLibrary/checkAccess'] = async () => Response.json({});
  await screen.findByText('Les Mills');
});
