/*
 * Follows a member through the exercise library and through the log of one machine. The first test
 * narrows the list by type, muscle, search and favourite, and resets it between the steps so that
 * one filter does not hide the effect of the next. The second recognises a machine from a picture,
 * then adds, edits, moves and deletes sets, and checks the list and the chart as it goes.
 */
import type { Page } from '@playwright/test';
import { pressBrowserBack } from './controls.ts';
import { expect, test } from './member.ts';

/**
 * Takes the last visible match, because screens left behind stay in the page and the one in front
 * comes last. `exact` has no effect on a pattern.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

const openTraining = (page: Page) => page.getByRole('tab', { name: 'Training' }).click();

test('a member finds an exercise with the filters, and keeps it as a favourite', async ({
  member,
}) => {
  const { page, openAs } = member;
  await openAs('sam@club.test', 'harbourLane');
  await openTraining(page);
  await button(page, 'See all exercises').click();

  await button(page, 'Type').click();
  await page.getByRole('checkbox', { name: /Stretch/ }).click();
  await button(page, 'Apply').click();
  await expect(button(page, /^Back squat/)).toBeHidden();
  await button(page, 'Reset').click();

  await button(page, 'Muscle').click();
  await page.getByRole('checkbox', { name: 'Lumbar' }).click();
  await button(page, 'Apply').click();
  // The leading space and the capitals show that the search ignores both. It works together with
  // the muscle filter set just before.
  await page.getByPlaceholder('Search').fill(' BACK SQ');
  await expect(page.getByText('1 result')).toBeVisible();

  await button(page, /^Back squat/).click();
  await button(page, 'Favorite').click();
  await expect(button(page, 'Favorite')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Play the video').click();
  await expect(page.locator('video')).toBeVisible();
  // The first Back closes only the video; the second leaves the exercise for the list, where
  // muscle and search still apply until Reset.
  await pressBrowserBack(member);
  await expect(page.locator('video')).toBeHidden();
  await pressBrowserBack(member);

  await button(page, 'Reset').click();
  await expect(button(page, /^Ab wheel/)).toBeVisible();
  await page.getByRole('checkbox', { name: 'Favorite' }).click();
  await expect(page.getByText('1 result')).toBeVisible();
  await expect(button(page, /^Back squat/)).toBeVisible();

  await button(page, 'Reset').click();
  await pressBrowserBack(member);
  await button(page, 'Pectorals').click();
  // Waits for a row that belongs here first, so that the missing squat below is not just a list
  // that has yet to load.
  await expect(button(page, /^Bench press/)).toBeVisible();
  await expect(button(page, /^Back squat/)).toBeHidden();
});

test('a member scans a machine, and logs, changes, re-dates and deletes sets', async ({
  member: { page, openAs },
}) => {
  await openAs('sam@club.test', 'harbourLane');
  // A second tab shows the machine's page, and its screenshot serves as the photo to scan. The
  // address is built from the app's own because the server's port differs from run to run.
  const machine = await page.context().newPage();
  await machine.goto(new URL('/machines/4', page.url()).href);
  const buffer = await machine.screenshot();
  await machine.close();

  await openTraining(page);
  await button(page, /^Scan/).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, /picture/).click();
  await (await chooser).setFiles({ name: 'machine.png', mimeType: 'image/png', buffer });
  await expect(page.getByRole('heading', { name: 'Leg press' })).toBeVisible();

  await page.getByRole('tab', { name: 'Performance' }).click();
  // Each round presses +5 once, so the second form must start from the load just logged: 25, then
  // 25 + 5 = 30. In the pattern, `\s` also accepts a no-break space.
  for (const load of [25, 30]) {
    await button(page, 'Add a set').click();
    await page.getByRole('button', { name: '+5' }).first().click();
    await button(page, 'Confirm').click();
    await expect(button(page, new RegExp(`15 reps ${load}\\skg`))).toBeVisible();
  }
  const chart = (name: RegExp) => page.getByRole('img', { name }).last();
  await expect(chart(/25 kg, .*30 kg$/)).toBeVisible();

  await button(page, /30\skg/).click();
  await button(page, 'Edit values').click();
  await page.getByLabel('Load, kg').fill('32.5');
  await button(page, 'Confirm').click();
  await expect(chart(/25 kg, .*32.5 kg$/)).toBeVisible();

  await button(page, /32.5\skg/).click();
  await button(page, 'Edit Date').click();
  await page.getByRole('slider', { name: 'Year' }).press('ArrowUp');
  await button(page, 'Confirm').click();
  // The set now lies in another year, so the list has two headings such as "10 March 2026", one
  // for each day.
  await expect(page.getByRole('heading', { name: /^\d+ \w+ \d{4}$/ })).toHaveCount(2);
  await expect(chart(/32.5 kg/)).toBeHidden();

  // This pattern does not match "32.5 kg", where a dot stands before the 5, so the re-dated set is
  // left in place.
  await button(page, /25\skg/).click();
  await button(page, 'Delete the set').click();
  await expect(button(page, /25\skg/)).toBeHidden();
  await expect(button(page, /32.5\skg/)).toBeVisible();
});
