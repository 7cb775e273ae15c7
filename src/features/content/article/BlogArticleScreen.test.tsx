/*
 * These tests open a member's signed-in app on one blog article, with a stubbed club server behind
 * it, and check what the member then sees. Each test passes its own article fields or server
 * responses to one shared opener, which returns once the article's title is on screen. Several
 * tests hand out a queue of answers, so that the first request fails and the next one succeeds.
 * The stubs also record what was posted, which lets a test check the requests as well as the
 * screen.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { openSignedIn } from '@test/renderSignedIn';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { webAddresses } from '@/app/media/webAddresses';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { getSession, setMainClubId } from '@/app/session';
import { openLink } from '@/platform/links';
import type { BlogArticleWithMessages } from '@/stores/content/blogApi';
import { BlogArticleBody } from './BlogArticleBlock';

// The rest of the module stays real. Only openLink becomes a spy that resolves to true, so a test
// can read which addresses reached it while nothing is opened.
vi.mock('@/platform/links', async (original) => ({
  ...(await original<object>()),
  openLink: vi.fn(async () => true),
}));

// The renderer is a lazy chunk: no test should race its download.
await BlogArticleBody.preload();

/**
 * The comment has a null athleteId, which makes it the club's own: it is shown under the club's
 * name, and the report test finds its button by that name.
 */
const article: BlogArticleWithMessages = {
  id: 'first',
  title: 'New lockers',
  content: 'They are blue.',
  answerEnable: true,
  messages: [{ id: 'comment', text: 'Come and see', athleteId: null }],
};

type Responses = Parameters<typeof withResponses>[1];

/**
 * The responses are spread after the article's own stub, so a test can replace that one too.
 * Waiting for the heading means that the article has loaded before a test goes on.
 */
async function openArticle(fields: Partial<BlogArticleWithMessages>, responses: Responses = {}) {
  const club = withResponses(createClub(), {
    'GET blogArticle/first': () => Response.json({ ...article, ...fields }),
    ...responses,
  });
  const opened = await openSignedIn(['BlogArticleScreen', { blogArticleId: 'first' }], { club });
  await screen.findByRole('heading', { name: 'New lockers' });
  return opened;
}

const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));

test('an article without author and date has no byline', async () => {
  await openArticle({ synopsis: 'Room for a helmet' });
  const synopsis = screen.getByText('Room for a helmet');
  // The heading directly before the synopsis proves that no empty byline element is left between
  // them.
  expect(synopsis.previousElementSibling).toBe(
    screen.getByRole('heading', { name: 'New lockers' }),
  );
});

test('HTML and script links of an article or a comment run nothing', async () => {
  const html = '<img src=x onerror=alert(1)>';
  // The blank line ends the HTML block, so the second paragraph is read as Markdown, with an
  // entity and two links. The comment's text has a tag of its own in front of the same HTML.
  await openArticle({
    content: `${html}\n\nTea &amp; [**cake**](javascript:alert(1)), [call](tel:112)`,
    messages: [{ id: 'comment', text: `<b>${html}` }],
  });
  // Finding the tags as plain text shows that they were not turned into elements.
  screen.getByText(html);
  screen.getByText(`<b>${html}`);
  screen.getByText(/Tea & /);

  fireEvent.click(screen.getByRole('link', { name: 'cake' }));
  // The refused link must tell the member so. Waiting for that text also ends the first press
  // before the second link is tried.
  await screen.findByText(/open the link/);
  fireEvent.click(screen.getByRole('link', { name: 'call' }));
  // The whole list of calls is compared, so a call with the script address would fail the test
  // just as a missing phone call would.
  expect(vi.mocked(openLink).mock.calls).toEqual([['tel:112']]);
});

test('a picture that is given by its file name comes from the media storage', async () => {
  await openArticle({ pictureFileName: 'lockers.jpg' });
  await press('Enlarge the picture');
  // The viewer receives the full address, with the media storage in front of the bare file name.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    imageSource: { uri: `${webAddresses.mediaStorage}lockers.jpg` },
  });
});

test('a comment that could not be sent stays in its field for another try', async () => {
  // The first post gets a 500 and the second one succeeds. The queue has no answer for a third.
  const answers = [refusal(500), Response.json({})];
  const bodies: unknown[] = [];
  await openArticle(
    {},
    {
      'POST blogMessage': async (request) => {
        bodies.push(await request.json());
        return answers.shift() as Response;
      },
    },
  );
  const field = await screen.findByLabelText<HTMLTextAreaElement>('Send a comment');
  const send = screen.getByRole('button', { name: 'Send' });
  // Two spaces are not a comment. If this press posted them, the count of bodies below would be 2
  // instead of 1.
  fireEvent.change(field, { target: { value: '  ' } });
  fireEvent.click(send);
  fireEvent.change(field, { target: { value: ' Nice ' } });
  fireEvent.click(send);
  // Both values are awaited together: exactly one post has arrived, and the field can be edited
  // again.
  await waitFor(() => expect([bodies.length, field.readOnly]).toEqual([1, false]));
  await screen.findByText(/error/i);
  expect(field.value).toBe(' Nice ');

  fireEvent.click(send);
  await waitFor(() => expect(field.value).toBe(''));
  const body = { clubId: clubIdOf.harbourLane, blogArticleId: 'first', text: ' Nice ' };
  // Both attempts carry the same body, and the spaces around the text are sent as they were typed.
  expect(bodies).toEqual([body, body]);
});

test('a comment whose response was lost is there once, beside an equal one from before', async () => {
  // The server's list of comments starts with one equal comment. A post adds "comment 1" and then
  // loses its response, so the server holds two while the app has seen only a failure.
  const posted = ['earlier'];
  let isOffline = false;
  const lose = () => Promise.reject(new TypeError('Failed to fetch'));
  await openArticle(
    {},
    {
      'GET blogArticle/first': () => {
        // Both comments carry the signed-in member's id and the same text, so only their ids tell
        // them apart.
        const { athleteId } = getSession();
        const messages = posted.map((id) => ({ id, athleteId, text: 'Nice' }));
        return isOffline ? lose() : Response.json({ ...article, messages });
      },
      'POST blogMessage': () => {
        posted.push(`comment ${posted.length}`);
        // Going offline here makes the next load of the article fail as well, so the app cannot
        // find out at once that the comment did arrive.
        isOffline = true;
        return lose();
      },
    },
  );
  const field = await screen.findByLabelText<HTMLTextAreaElement>('Send a comment');
  fireEvent.change(field, { target: { value: 'Nice' } });
  await press('Send');
  await expectToast(/connection/);
  // Back online, the second press must empty the field without posting again. Another post would
  // make the list three long and take the server offline once more.
  isOffline = false;
  await press('Send');
  await waitFor(() => expect(field.value).toBe(''));
  await waitFor(() => expect(screen.getAllByText('Nice')).toHaveLength(2));
  expect(posted).toHaveLength(2);
});

test('a comment counts as reported only once the club has accepted the report', async () => {
  const answers = [refusal(500), Response.json({})];
  await openArticle({}, { 'POST blogReportMessage': () => answers.shift() as Response });
  const confirmReport = async () => {
    // The callback is retried until a dialog is there, and it presses the report button again only
    // while there is none.
    const dialog = await waitFor(() => {
      if (!screen.queryByRole('alertdialog'))
        fireEvent.click(screen.getByLabelText('Report, Harbour Lane'));
      return screen.getByRole('alertdialog');
    });
    // This runs before each confirmation. In the second round it proves that the refused report
    // was not shown as done.
    expect(screen.queryByText('The comment has been reported')).toBeNull();
    fireEvent.click(within(dialog).getByText('Report'));
  };

  await confirmReport();
  // One answer left means that the first request has taken its 500. The second round may start
  // only then.
  await waitFor(() => expect(answers).toHaveLength(1));
  await confirmReport();
  await screen.findByText('The comment has been reported');
  expect(screen.queryByLabelText('Report, Harbour Lane')).toBeNull();
});

test('a second link replaces the article, even by one that is gone', async () => {
  await openArticle({});
  // The stub answers for the article "first" alone. The new id must bring up the notice, with
  // nothing of the first article left around it.
  act(() => openRoute('BlogArticleScreen', { blogArticleId: 'gone' }));
  await screen.findAllByText('The article is no longer available');
  expect(screen.queryAllByText('New lockers')).toEqual([]);
});

test('an article closes when the member changes club in another tab', async () => {
  await openArticle({});
  // The menu now lies on top of the article, so the article has to be removed from below the
  // current screen.
  act(() => openRoute('menuScreen'));
  const menu = navigationRef.getCurrentRoute()?.key;
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  // The whole navigation state is searched, because the article is not the current route and
  // looking at that alone would prove nothing.
  await waitFor(() =>
    expect(JSON.stringify(navigationRef.getRootState())).not.toContain('blogArticleId'),
  );
  // The same key means that the menu is still the same route and was not closed and opened again.
  expect(navigationRef.getCurrentRoute()?.key).toBe(menu);
});
