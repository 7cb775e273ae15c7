/*
 * Follows members through the fitness assessment, its charts, questionnaires, a body report and
 * the stopwatch. Most tests enter through `openTile`; the sheet from a link is opened by its
 * address instead. Failures are staged with `refuse`: the test waits for the 500 and the press
 * together, looks at what the app shows, then calls the returned function and tries again. Time
 * comes from the club's world or from a fixed page clock, so that ages and durations come out
 * exact.
 */
import type { Page } from '@playwright/test';
import { clubIdOf } from '../demo/data/clubs.ts';
import { idOf } from '../demo/kit/ids.ts';
import { expectNoDialog, openFromMenu, pressBrowserBack } from './controls.ts';
import { expect, type Member, test } from './member.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openTile(member: Member, email: string, tile: RegExp) {
  await member.openAs(email, 'harbourLane');
  await openFromMenu(member, tile);
}

/** Refuses the requests of one method until the returned function is called. */
async function refuse(page: Page, method: string) {
  // Requests of other methods go on to the next handler or the network, so the page can still read
  // while its writes fail.
  await page.route('**/api/mobile/**', (route) =>
    route.request().method() === method
      ? route.fulfill({ status: 500, json: { statusCode: 500 } })
      : route.fallback(),
  );
  // Without a handler as second argument this lifts every route of the pattern, so two refusals at
  // the same time would end together.
  return () => page.unroute('**/api/mobile/**');
}

/**
 * The points of a chart are buttons whose names start with two pairs of digits and end with the
 * value, as in "12/04: 61.5".
 */
const dotsOf = (page: Page) => button(page, /^\d\d\/\d\d: /);

test('calories and index follow as a new member fills in the assessment', async ({ member }) => {
  const { page, press } = member;
  const field = page.getByRole('dialog').getByRole('textbox');
  const calories = button(page, /^Calories/);
  await openTile(member, 'sam@club.test', /Fitness Assessment/i);
  await expect(calories).toContainText('Missing birthday');

  await press(/^Birthday/);
  // The month comes first, so this is 31 February: a date that doesn't exist must not be saved.
  await field.fill('02/31/1990');
  await expect(button(page, 'Save')).toBeDisabled();
  // The first of January, 30 years back, makes the member 30 on whichever day of the year the test
  // runs.
  await field.fill(`01/01/${new Date(member.club.world.now()).getFullYear() - 30}`);
  await press('Save');
  await press('No, only for me');
  await expect(calories).toContainText('Missing information');

  // The second round saves an empty field, which must leave the 175 cm in place.
  for (const height of ['175', '']) {
    await press(/^Height/);
    await field.fill(height);
    await press('Save');
    // In the second round the button shows 175 cm all along, so only the closing of the dialog
    // tells that the save was taken.
    await expect(field).toBeHidden();
    await expect(button(page, /^Height/)).toContainText('175 cm');
  }

  await press(/^Weight/);
  await press('New measurement');
  await page.getByRole('textbox', { name: 'kg' }).fill('70');
  await press(/^Add/);
  await expect(dotsOf(page)).toHaveCount(1);
  await pressBrowserBack(member);
  // 70 kg at 1.75 m: 70 / (1.75 × 1.75) = 22.857, shown as 22.86.
  await expect(button(page, /^B\.M\.I/)).toContainText('22.86');
  await expect(calories).toContainText('Missing physical activity');

  await press(/^Physical Activity/);
  await page.getByRole('dialog').getByText('Active', { exact: true }).click();
  await press('Save');
  await expect(calories).toContainText('2593.65 kcal/day');

  await press(/^Sex/);
  await page.getByRole('dialog').getByText('Female').click();
  await press('Save');
  await press('Yes, for all my clubs');
  // Nothing but the sex has changed since the last figure, so the drop of 290.41 comes from it
  // alone.
  await expect(calories).toContainText('2303.24 kcal/day');

  await press(/^Notes/);
  await field.fill('Runs on Sundays');
  await press('Save');
  await expect(button(page, /^Notes/)).toContainText('Runs on Sundays');
});

test('a point is added, changed and deleted in each period of a chart', async ({ member }) => {
  const { page, press } = member;
  const value = page.getByRole('textbox', { name: 'kg' });
  await openTile(member, 'lea@club.test', /Fitness Assessment/i);
  await press(/^Weight/);

  // A round deletes the point it adds, so the next period starts from the same chart.
  for (const period of ['7 D', '30 D', '90 D', '365 D']) {
    await press(period);
    await press('New measurement');
    await value.fill('');
    await expect(button(page, /^Add/)).toBeDisabled();
    await value.fill('61.5');
    await press(/^Add/);
    await press(/: 61\.5$/);
    await expect(page.getByText('61.5kg')).toBeVisible();
    await press('Change the measurement');
    await value.fill('60.25');
    await press(/^Edit/);
    await expect(value).toBeHidden();
    await press(/: 60\.25$/);
    await press('Delete the measurement');
    // Looks for the old value as well as the new one, in case the change had added a second point.
    await expect(button(page, /: (61\.5|60\.25)$/)).toHaveCount(0);
  }

  await pressBrowserBack(member);
  await press(/^Fat mass/);
  // The period pressed last, in the chart of the weight, also holds for the chart of another
  // measurement.
  await expect(button(page, '365 D')).toHaveAttribute('aria-pressed', 'true');
});

test('a change of a point that fails is taken back, and can be saved again', async ({ member }) => {
  const { page, press } = member;
  await openTile(member, 'lea@club.test', /Fitness Assessment/i);
  await press(/^Weight/);
  // A locator is looked up again at each use, so this stands for whichever point is last at that
  // moment. The name and the count are therefore read now, to compare with later.
  const newest = dotsOf(page).last();
  await newest.click();
  const [name, count] = [await newest.getAttribute('aria-label'), await dotsOf(page).count()];
  await press('Change the measurement');
  await page.getByRole('textbox', { name: 'kg' }).fill('50');

  const accept = await refuse(page, 'PATCH');
  await Promise.all([
    page.waitForResponse((response) => response.status() === 500),
    press(/^Edit/),
  ]);
  // The point has its old value again after the refusal.
  await expect(newest).toHaveAttribute('aria-label', String(name));
  // The change is still open, so a click on another point must not move the selection away from
  // the one being edited.
  await dotsOf(page).first().click();
  await expect(newest).toHaveAttribute('aria-pressed', 'true');

  await accept();
  // The value isn't typed again: the 50 must have stayed in the field, as the last line of the
  // test confirms.
  await press(/^Edit/);
  await expect(button(page, 'New measurement')).toBeVisible();
  // The same number of points shows that the save replaced the point and added none.
  await expect(dotsOf(page)).toHaveCount(count);
  await pressBrowserBack(member);
  await expect(button(page, /^Weight/)).toContainText('50 kg');
});

test('an answer survives going back at once on a slow network, and is submitted', async ({
  member,
}) => {
  const { page, press, club } = member;
  await openTile(member, 'sam@club.test', /Questionnaire/i);
  await press(/^Health check/);
  await press(/^Where do you sometimes/);
  await page.getByRole('checkbox', { name: 'Knees' }).click();
  await page.getByRole('checkbox', { name: 'Neck' }).click();
  // Set only now, so that the steps before stay quick and the save is still under way when Back is
  // pressed.
  club.faults.latencyInMs = 400;
  await press('Save');
  await expect(page.getByText('Knees, Neck')).toBeVisible();
  await expectNoDialog(member);
  await pressBrowserBack(member);

  // Opening the sheet again from the list shows that the answer wasn't merely left over on the
  // first screen.
  await page.getByRole('tab', { name: 'In progress' }).click();
  await press(/Available on/);
  await expect(page.getByText('Knees, Neck')).toBeVisible();
  await press('Submit');
  await page.getByRole('tab', { name: 'My answers' }).click();
  await press(/Answered on/);
  await expect(page.getByText('Knees, Neck')).toBeVisible();
  await expect(button(page, 'Submit')).toBeHidden();
});

test('a sheet from a link shows the check mark only when stored, and can be deleted', async ({
  member,
}) => {
  const { page, press, openAs } = member;
  // The link needs the form's id, which `idOf` gives again from the same parts.
  const formId = idOf('customForm', clubIdOf.harbourLane, 'feedback');
  const link = `com.vireloft://customFormAnswer?customFormId=${formId}`;
  // Encoded, because the link has a `?` and a `=` of its own that would mix with those of the
  // address.
  await openAs('sam@club.test', 'harbourLane', `?link=${encodeURIComponent(link)}`);
  // Ends once the button shows the text, which it also does while the club refuses to store it.
  // Only the label of the check mark tells the two cases apart.
  const write = async (text: string) => {
    await press(/^What would you change/);
    await page.getByRole('textbox', { name: 'Your answer' }).fill(text);
    await press(/^Save/);
    await expect(button(page, /^What would you change/)).toContainText(text);
  };

  let accept = await refuse(page, 'PATCH');
  await Promise.all([
    page.waitForResponse((response) => response.status() === 500),
    write('More lockers'),
  ]);
  await expect(button(page, 'Modification being saved')).toBeVisible();
  await accept();
  await write('More lockers, please');
  await expect(button(page, 'All your changes are saved')).toBeVisible();

  accept = await refuse(page, 'DELETE');
  await Promise.all([
    page.waitForResponse((response) => response.status() === 500),
    press('Delete the questionnaire'),
  ]);
  // A refused deletion must leave the sheet and its answer on the screen.
  await expect(page.getByText('More lockers, please')).toBeVisible();
  await accept();
  await press('Delete the questionnaire');
  await expect(page.getByRole('tab', { name: 'List' })).toBeVisible();
  // The tab disappears along with the only sheet that was in progress.
  await expect(page.getByRole('tab', { name: 'In progress' })).toBeHidden();
});

test('an older body report opens above the newest', async ({ member }) => {
  const { page } = member;
  // Matches the part of the label that both reports share, so the same locator follows whichever
  // report is open. The full label then tells them apart.
  const weight = page.getByRole('img', { name: /kg \(51\.6/ });
  await openTile(member, 'lea@club.test', /Inbody/i);
  const newest = String(await weight.getAttribute('aria-label'));
  await expect(button(page, 'Open the PDF')).toBeVisible();
  await button(page, /\d{4}$/)
    .last()
    .click();
  await expect(weight).not.toHaveAttribute('aria-label', newest);
  await expect(button(page, /\d{4}$/)).toHaveCount(4);
  await pressBrowserBack(member);
  await expect(weight).toHaveAttribute('aria-label', newest);
});

test('the stopwatch runs on, with its laps, after a restart', async ({ member }) => {
  const { page, press } = member;
  const start = member.club.world.now();
  // The page's clock stands still between calls, so the times below can be compared to the
  // millisecond.
  const passSeconds = (seconds: number) => page.clock.setFixedTime(start + seconds * 1000);
  await openTile(member, 'sam@club.test', /Timer/i);
  await passSeconds(0);
  await press(/^Start$/);
  for (const seconds of [10, 25]) {
    await passSeconds(seconds);
    await press(/^Lap$/);
  }

  await page.reload();
  await openFromMenu(member, /Timer/i);
  // The second lap runs from 10 to 25 seconds, hence 15 seconds.
  await expect(page.getByText('00:15.000')).toBeVisible();
  await passSeconds(3605);
  // 3605 seconds are one hour and five seconds, counted from the start and not from the reload.
  // From an hour on, the milliseconds give way to hours.
  await expect(page.getByRole('timer')).toHaveText('01:00:05');
  await press('Pause');
  await press('Reset');
  await expect(page.getByRole('timer')).toHaveText('00:00.000');
  // Reset clears the laps too, not just the time.
  await expect(page.getByText('00:15.000')).toBeHidden();
});
