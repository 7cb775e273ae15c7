/*
 * Follows members through the planning: bookings, a waiting list, filters, courts, a live stream,
 * a provider's web page, a very long list and a distant time zone. Most tests go through one
 * helper that sets the clock, signs in and opens the tab, and then look for a row by a text in it.
 * The clock is set before the app is opened, so the app starts on the chosen day. Rows are kept as
 * locators, which lets a test come back to the same row after it has visited other screens.
 */
import { readFile } from 'node:fs/promises';
import {
  expectToast,
  goBack,
  openTab,
  press,
  pressOnWebPage,
  scrollToRow,
  setTime,
  shown,
} from './controls.ts';
import { expect, type Member, test } from './member.ts';
import { fillStorage, storeTenClubPlanning } from './storeSession.ts';
import { scrollList } from './touring/inPage.ts';

// On this Wednesday it is 10:10 at Harbour Lane.
const wednesday = Date.parse('2026-03-11T10:10:00Z');

/**
 * The type of `club` is taken from `openAs`, so a club that it doesn't accept fails to compile.
 * The defaults fit most tests; the others replace only the leading arguments they need.
 */
async function openPlanning(
  member: Member,
  email = 'sam@club.test',
  club: Parameters<Member['openAs']>[1] = 'harbourLane',
  now = wednesday,
) {
  await setTime(member, now);
  await member.openAs(email, club);
  await openTab(member, 'Planning');
}

/**
 * Waits for some row to be there before it scrolls, because the list may still be loading. The
 * result is a locator, searched anew at each use: it shows later changes in the row, such as
 * "Registered", but it stops matching once the row loses the text it was found by.
 */
async function findRow(member: Member, text: string) {
  const rows = member.page.getByTestId('seance');
  const row = rows.filter({ hasText: text }).first();
  await expect(rows.first()).toBeVisible();
  await scrollToRow(member, row);
  return row;
}

test('a class is booked from its row, found among the bookings, and cancelled there', async ({
  member,
}) => {
  await openPlanning(member);
  const row = await findRow(member, 'HIIT Express');
  await press(member, 'Book, HIIT Express');
  await expectToast(member, 'Your class is booked.');
  await expect(row).toContainText('Registered');

  await openTab(member, 'Home');
  await member.press(/Booking.*1 upcoming booking/);
  await member.press(/12:15.*HIIT Express/);
  await expect(shown(member, 'You are registered for this session')).toBeVisible();
  await press(member, 'Cancel my booking');
  await expect(shown(member, 'booking of HIIT Express on 11 March 2026 at 12:15?')).toBeVisible();
  await press(member, 'Confirm');
  await expectToast(member, 'Your reservation is canceled.');
  await goBack(member);
  await expect(shown(member, 'No booking found')).toBeVisible();
  await openTab(member, 'Planning');
  // The row is looked up afresh after the changes of tab. Its free spot shows that the
  // cancellation has reached the planning too.
  await expect(row).toContainText('1 spot available');
});

test('a waiting list is joined and left on the class’s own screen', async ({ member }) => {
  await openPlanning(member);
  const row = await findRow(member, '18:00');
  // A click on the title opens the class's own screen, whereas the row's button acts on the
  // booking directly.
  await row.getByText('Spin').click();
  await press(member, 'Join the waiting list');
  await expect(shown(member, /\d participants ahead of you/)).toBeVisible();
  await press(member, 'Leave the waiting list');
  await press(member, 'Confirm');
  await expectToast(member, 'You have left the waiting list');
  await goBack(member);
  await expect(row).toContainText('Join');
});

test('a missing subscription is explained, and leads on to the member area', async ({ member }) => {
  await openPlanning(member);
  await (await findRow(member, 'Sauna Ritual')).getByText('Sauna Ritual').click();
  await press(member, 'Book my class');
  await expect(shown(member, 'requires a specific subscription')).toBeVisible();
  await press(member, 'Continue');
  await expect(member.page.getByRole('tab', { name: 'Member Area' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('the filter for a new favourite outlives a change of club and a restart', async ({
  member,
}) => {
  const { page } = member;
  const favoriteFilter = page.getByRole('checkbox', { name: 'Favorite' });
  // Waits until the menu names the new club before it goes back, and ends on the planning, where
  // the caller can check the filter at once.
  async function switchTo(club: string) {
    await openTab(member, 'Menu');
    await member.press('Change Club');
    await press(member, club);
    await expect(page.getByRole('button', { name: `My Club ${club}` })).toBeVisible();
    await goBack(member);
    await openTab(member, 'Planning');
  }

  await openPlanning(member, 'eva@club.test');
  await (await findRow(member, 'Row Crew')).getByText('Row Crew').click();
  await expect(shown(member, 'Session details')).toBeVisible();
  await press(member, 'Favorite');
  await expect(page.getByRole('button', { name: 'Favorite', pressed: true })).toBeVisible();
  await goBack(member);
  await favoriteFilter.click();
  await expect(shown(member, '1 result')).toBeVisible();

  await switchTo('Quai Neuf');
  // Content of the other club has to appear first, so that the filter is read on its planning. The
  // filter is off here and on again at Harbour Lane, so each club keeps its own choice.
  await expect(shown(member, 'Maëlle Tanguy')).toBeVisible();
  await expect(favoriteFilter).not.toBeChecked();
  await switchTo('Harbour Lane');
  await expect(favoriteFilter).toBeChecked();

  await page.reload();
  await openTab(member, 'Planning');
  // An array asks for exactly as many rows as it has entries, so one pattern means one visible
  // row. Rows that are in the document but hidden are left out of the count.
  await expect(page.getByTestId('seance').filter({ visible: true })).toHaveText([/Row Crew/]);
});

test('the clubs of a network are joined from the filter, and their classes listed', async ({
  member,
}) => {
  await openPlanning(member, 'lea@club.test', 'halleVapeur');
  await press(member, 'Club');
  await press(member, 'Add all clubs');
  await shown(member, 'Le Préau').click();
  await press(member, 'Apply');
  // This is the day after the one the clock is set to, so the added club is looked for on another
  // day than the one first shown.
  await member.page.getByRole('tab', { name: /Thursday 12/ }).click();
  await expect(await findRow(member, 'Le Préau')).toContainText('18:30');
});

test('a court is booked by activity and time', async ({ member }) => {
  await openPlanning(member);
  await press(member, 'Book a slot');
  await press(member, 'Search, Table tennis');
  await member.press('Select your time slot');
  await member.page
    .getByRole('button', { name: /30 minutes/ })
    .first()
    .click();
  await press(member, 'Book');
  await expect(shown(member, 'Your class is booked.')).toBeVisible();
  await press(member, 'Continue');
  await expect(member.page.getByRole('button', { name: 'Search, Table tennis' })).toBeVisible();
  await openTab(member, 'Home');
  await member.press(/Booking.*1 upcoming booking/);
  await expect(member.page.getByRole('button', { name: /Table tennis.*Table 1/ })).toBeVisible();
});

test('a class that is on air plays from its own screen', async ({ member }) => {
  await openPlanning(member);
  // At 10:10 the class of 10:00 has already begun, so it's listed under Past although it is still
  // on air.
  await member.page.getByText('Past', { exact: true }).click();
  await (await findRow(member, '10:00')).getByText('Studio Stream').click();
  // The wait for the playlist starts before the press, so a quick response isn't missed. A visible
  // video element alone wouldn't show that the stream was fetched.
  const stream = member.page.waitForResponse(/\.m3u8/);
  await press(member, 'Watch live');
  expect((await stream).ok()).toBe(true);
  await expect(member.page.locator('video')).toBeVisible();
});

test('a club without a planning in the app takes bookings on its provider’s page', async ({
  member,
}) => {
  await setTime(member, wednesday);
  await member.openAs('lea@club.test', 'atelierGaronne');
  await member.press(/^Schedule/);
  await pressOnWebPage(member, 'Réserver');
  // The provider's page sits in an iframe, whose content can't be reached through the locators of
  // the page itself.
  const site = member.page.frameLocator('iframe');
  await expect(site.getByRole('button', { name: 'Annuler' })).toHaveCount(1);
});

test('a day in ten clubs scrolls to its end with a row at every place on the way', async ({
  member,
}) => {
  const { page, club } = member;
  await setTime(member, wednesday);
  // An init script runs before the scripts of the page, so the app finds its storage filled when
  // it starts. That is why this test calls `open` and doesn't sign in.
  await page.addInitScript(fillStorage, await storeTenClubPlanning(club));
  await member.open();
  await openTab(member, 'Planning');
  const rows = page.getByTestId('seance');
  // Accepts 300 to 399 results, enough for a list much longer than the window.
  await expect(shown(member, /^3\d\d results/)).toBeVisible();
  await expect(rows.filter({ hasText: 'Halle Vapeur' }).first()).toBeVisible();
  // Runs in the browser and so can use nothing from the test around it. It asks for a row at three
  // heights and tries again 4 pixels lower, so a point that falls into a narrow gap between two
  // rows doesn't count as a hole.
  const isFilled = () =>
    [520, 650, 780].every(
      (y) =>
        document.elementFromPoint(100, y)?.closest('[data-testid=seance]') ??
        document.elementFromPoint(100, y + 4)?.closest('[data-testid=seance]'),
    );
  // The list grows as the clubs respond, so its end is not a known number of steps away.
  do {
    // After each step every one of the three places must fill up. One that stays blank makes the
    // wait time out and the test fail.
    await page.evaluate(scrollList, 1000);
    await page.waitForFunction(isFilled);
  } while (!(await shown(member, '21:45').isVisible()));
  // There are at least 300 results, so fewer than 60 rows in the document means that the list
  // draws only a part of them at a time.
  expect(await rows.count()).toBeLessThan(60);
});

test.describe('far from the club, on the day that the clocks change', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('classes keep the club’s times, and one goes into the calendar', async ({ member }) => {
    // 06:10 UTC is 01:10 in New York, fifty minutes before the clocks there jump from 2:00 to
    // 3:00. The class therefore falls after the change, on the same day.
    await openPlanning(member, 'sam@club.test', 'harbourLane', Date.parse('2026-03-08T06:10:00Z'));
    const row = await findRow(member, '09:30');
    await expect(row).toContainText('50min');
    await row.getByText('Pilates').click();
    await expect(shown(member, 'Sunday 8 March')).toBeVisible();
    // The wait for the download comes first in the array, so it is already listening when the
    // button is pressed.
    const [file] = await Promise.all([
      member.page.waitForEvent('download'),
      press(member, 'Calendar'),
    ]);
    // 13:30 UTC is 09:30 in the browser's zone once the clocks have gone forward; the offset from
    // before the change would give 14:30. The `s` flag lets the pattern run across the lines of
    // the file.
    expect(await readFile(await file.path(), 'utf8')).toMatch(
      /DTSTART:20260308T133000Z.*SUMMARY:Pilates/s,
    );
  });
});
