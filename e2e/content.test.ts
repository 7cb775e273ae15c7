/*
 * Takes a signed-in member through news, articles, notifications and videos in the browser. The
 * `member` fixture starts a server for each test, so the tests do not lean on one another, but the
 * steps inside one do: each starts from the screen the last one left. Screens are reached by
 * presses, by the browser's Back or by a `#link=` fragment. Most checks read the page; the one on
 * silenced clubs reads the demo club's own state.
 */
import { clubIdOf, clubList } from '../demo/data/clubs.ts';
import { articleIdOf } from '../demo/subjects/blog/articles.ts';
import { expectToast, pressBrowserBack } from './controls.ts';
import { expect, test } from './member.ts';
import { waitForRest } from './touring/inPage.ts';

const harbourLane = clubList.filter(({ record }) => record.id === clubIdOf.harbourLane)[0];
/**
 * Gives only a fragment. Opening it while the app stands at the same address changes the hash
 * without loading the page again, so the link reaches the running app.
 */
const linkTo = (key: string) =>
  `#link=com.vireloft://blogArticle?blogArticleId=${articleIdOf(harbourLane, key)}`;

test('a member filters the news, reads, comments and reports', async ({ member }) => {
  const { page, press } = member;
  await member.openAs('lea@club.test', 'harbourLane');
  await expect(page.getByText('● 0 new article')).toBeVisible();
  // An init script runs only when a document loads, so the old date has no effect until the reload
  // below. Articles newer than 2001 then count as new, where the first visit counted 0.
  const longAgo = JSON.stringify({ [clubIdOf.harbourLane]: '2001-01-01T00:00:00.000Z' });
  await page.addInitScript((seen) => localStorage.setItem('vl-prodblogLastSeen', seen), longAgo);
  await page.reload();
  // The plural is part of the check: "0 new article" does not match, so the press waits until the
  // count has changed.
  await press(/new articles/);
  await press('See all articles');
  await press('Filter');
  await page.getByRole('checkbox', { name: 'Training' }).click();
  // The cross applies the choice as well.
  await page.getByLabel('Back').last().click();
  // The number of chosen filters stands before the label, with or without a space: one choice
  // gives "1 Filter" or "1Filter".
  await expect(page.getByRole('button', { name: /1 ?Filter/ })).toBeVisible();
  await expect(page.getByRole('button', { name: 'The sauna is back' })).toHaveCount(0);

  await press('Four cues');
  await page.getByText('3 comments').scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Report, Harbour Lane' }).click();
  // Without `exact`, "Report" would also match "Report, Harbour Lane", as names match by
  // substring, and a click on two matches fails.
  await page.getByRole('button', { name: 'Report', exact: true }).click();
  await expectToast(member, 'The comment has been reported');
  await page.getByLabel('Send a comment').fill('That helped.');
  await press('Send');
  await expect(page.getByText('4 comments')).toBeVisible();
  await expect(page.getByText('That helped.')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Report, Harbour Lane' })).toHaveCount(0);

  // The Training filter is still on after the return, and "Filter" also matches the label with its
  // count. Food is added to it before Reset drops both.
  await pressBrowserBack(member);
  await press('Filter');
  await page.getByRole('checkbox', { name: 'Food' }).click();
  await press('Reset');
  await expect(page.getByRole('button', { name: 'The sauna is back' })).toBeVisible();

  await pressBrowserBack(member);
  await expect(page.getByRole('heading', { name: 'Latest Articles' })).toBeVisible();
  await pressBrowserBack(member);
  await expect(page.getByRole('button', { name: '● 0 new article' })).toBeVisible();
});

test('the home and links open one article after another, and a picture zooms', async ({
  member,
}) => {
  const { page, press } = member;
  await member.openAs('lea@club.test', 'harbourLane');
  await page
    .getByRole('button', { name: /The sauna is back|Saturday run club/ })
    .first()
    .click();
  await expect(page.getByText('Published by').first()).toBeVisible();
  await member.open(linkTo('sauna'));
  // Only asks that the heading is in the page, since it may stand further down the article than
  // the screen shows.
  await expect(page.getByRole('heading', { name: 'Three house rules' })).toBeAttached();
  await member.open(linkTo('squat'));
  await expect(page.getByRole('heading', { name: 'Four cues' })).toBeVisible();

  await press('A goblet squat');
  const picture = page.getByRole('img', { name: 'Picture', exact: true });
  // A picture without a box counts as width 0, so the polls below go on until it is laid out and
  // has stopped growing. On a screen 400 pixels wide they wait for 400, then for 2000 after the
  // double click.
  const widthOf = async () => Math.round((await picture.boundingBox())?.width ?? 0);
  const screenWidth = page.viewportSize()?.width ?? 0;
  await expect.poll(widthOf).toBe(screenWidth);
  await picture.dblclick();
  await expect.poll(widthOf).toBe(5 * screenWidth);
  await press('Close');
  await expect(page.getByRole('button', { name: 'A goblet squat' })).toBeVisible();
});

test('a member filters the notifications, follows one and silences a club', async ({ member }) => {
  const { page, press } = member;
  await member.openAs('lea@club.test', 'harbourLane', '#link=com.vireloft://notification');
  await page.getByRole('button', { name: 'Type' }).click();
  await page.getByRole('checkbox', { name: 'News' }).click();
  await press('Apply');
  await expect(page.getByText('extra cycling class')).toHaveCount(0);
  await page.getByRole('button', { name: 'The sauna is back' }).first().click();
  await expect(page.getByText('Six weeks of drilling')).toBeVisible();

  await pressBrowserBack(member);
  await press('Notification Settings');
  const quaiNeuf = page.getByRole('switch', { name: 'Quai Neuf' });
  await quaiNeuf.click();
  // Collects the silenced clubs of each installation from the demo club itself. It is polled
  // because the switch may move before the server has the change.
  const silenced = () =>
    [...member.club.world.installations.values()].flatMap((one) => [...one.silentClubIds]);
  await expect.poll(silenced).toEqual([clubIdOf.quaiNeuf]);
  // The changed query forces a full load, which a new fragment alone would not. The switch must
  // then be off from what was saved, not from what the old page remembered.
  await member.open('?again#link=com.vireloft://notification');
  await press('Notification Settings');
  await expect(quaiNeuf).not.toBeChecked();
});

test('a member searches a library, plays a video and leaves it', async ({ member }) => {
  const { page, press } = member;
  await member.openAs('lea@club.test', 'harbourLane');
  await press('Videos');
  await press('We are Fitness');
  await page.getByPlaceholder('Search').fill('bench');
  await expect(page.getByText('1 result')).toBeVisible();
  await press('Setting up the bench press');
  const video = page.locator('video');
  // A position above 0 shows that the video really plays, not just that its element exists.
  await expect
    .poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime))
    .toBeGreaterThan(0);

  // The player grows from the middle, and only then covers this corner.
  await page.evaluate(waitForRest);
  await page.mouse.click(100, 100);
  await expect(video).toHaveCount(0);
  await expect(page.getByText('1 result')).toBeVisible();
});
