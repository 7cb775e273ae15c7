/*
 * Runs through workouts and programmes of one club with the clock set to a fixed Wednesday, so
 * that dates and "today" can be checked word for word. Each test starts with open, which sets the
 * time and signs a member in, at times through a deep link. After that press walks through chains
 * of buttons, while answer is kept for buttons inside a dialog. The workout and club ids come from
 * the demo data, so links and content have to agree with it.
 */
import { clubIdOf } from '../demo/data/clubs.ts';
import { idOf } from '../demo/kit/ids.ts';
import { expectToast, goBack, openTab, pressBrowserBack, setTime, shown } from './controls.ts';
import { expect, type Member, test } from './member.ts';

// The clocks go forward on the Sunday after this Wednesday.
const wednesday = Date.parse('2026-03-25T10:10:00Z');

/**
 * The time is set before the app opens, so that its first screens already count from that
 * Wednesday. A link is encoded whole, which keeps its own ? and = inside the one parameter:
 * "workout?workoutId=7" ends in "workout%3FworkoutId%3D7". Without a link, undefined is passed on.
 */
async function open(member: Member, email: string, link?: string) {
  await setTime(member, wednesday);
  await member.openAs(
    email,
    'harbourLane',
    link && `?link=${encodeURIComponent(`com.vireloft://${link}`)}`,
  );
}

/**
 * Takes the last match in the page when several buttons share a name, as can happen with screens
 * that lie on top of each other. The exact option counts for strings only; a regular expression
 * may match any part of the name.
 */
const button = ({ page }: Member, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

/**
 * One click at a time, in order, because a later button may appear only once the earlier one has
 * been pressed.
 */
async function press(member: Member, ...names: (string | RegExp)[]) {
  for (const name of names) await button(member, name).click();
}
/**
 * Looks inside the dialog only, since the button that opened it can have the same name, as with
 * "Finish the program".
 */
const answer = ({ page }: Member, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

test('a linked workout is liked and exported, found by the filter, and an own one is deleted', async ({
  member,
}) => {
  const { page } = member;
  await open(
    member,
    'lea@club.test',
    `workout?workoutId=${idOf('workout', clubIdOf.harbourLane, 'upper')}`,
  );
  await press(member, 'Favorite');
  // Coming later, it could catch a press on what it covers.
  await expectToast(member, 'Added to favorites');
  await press(member, 'More');
  // Both waits begin before the press and are awaited after it; begun later, they could miss a
  // response or popup that came quickly.
  const pdf = page.waitForResponse(/workout\/\w+\/pdf/);
  const viewer = page.waitForEvent('popup');
  await press(member, 'Download the session as PDF');
  expect((await pdf).headers()['content-type']).toBe('application/pdf');
  await viewer;

  await goBack(member);
  await openTab(member, 'Training');
  await press(
    member,
    /^View all workouts/,
    /Lunch-break express/,
    'More',
    'Delete the session',
    'Delete',
  );
  // toBeHidden also passes while a list is still empty, so a workout that remains is awaited
  // first.
  await expect(button(member, /Full-body strength/)).toBeVisible();
  await expect(button(member, /Lunch-break express/)).toBeHidden();

  await page.getByRole('checkbox', { name: 'Favorite' }).click();
  await expect(button(member, /First steps/)).toBeHidden();
  await expect(button(member, /Upper-body builder/)).toBeVisible();
});

test('a linked programme is joined on chosen days, its first session performed, and the run finished', async ({
  member,
}) => {
  const { page } = member;
  await open(
    member,
    'sam@club.test',
    `workoutPack?workoutPackId=${idOf('pack', clubIdOf.harbourLane, 'start')}`,
  );
  await press(member, 'Join the program');
  await page.getByRole('checkbox', { name: 'Wednesday' }).click();
  await page.getByRole('checkbox', { name: 'Sunday' }).click();
  await press(member, 'Confirm');
  // First steps falls on both Wednesdays, a week apart and on either side of the clock change.
  await expect(button(member, /Wednesday 25 March.*First steps/)).toBeVisible();
  await expect(button(member, /Wednesday 1 April.*First steps/)).toBeVisible();

  await press(member, /^Agenda/);
  // The Sunday of the clock change has only 23 hours, so a plan that counts days as 24 hours could
  // go wrong around it. Two chosen days a week give the eight sessions in four weeks.
  await expect(page.getByRole('img', { name: 'Sunday 29 March 2026, Scheduled' })).toBeVisible();
  await expect(page.getByRole('img', { name: /2026, Scheduled$/ })).toHaveCount(8);
  await goBack(member);

  await press(member, 'Start the next session');
  await expect(page.getByRole('timer')).toBeVisible();
  // Going back during a session asks what to do with it, and the dialog's answer ends it.
  await pressBrowserBack(member);
  await answer(member, 'Finish the session');
  await page.getByRole('checkbox', { name: 'Moderate' }).click();
  await page.getByRole('checkbox', { name: 'I love it' }).click();
  await press(member, 'Save', 'Quit');
  await expect(button(member, /^Sunday.*Evening mobility/)).toBeVisible();
  await expect(page.getByRole('img', { name: 'Completed' })).toHaveCount(1);

  await press(member, /Wednesday 25 March.*First steps/, 'Show session');
  await expect(shown(member, 'You have completed this session 1 times')).toBeVisible();
  await press(member, 'My Reports');
  await expect(button(member, /25 March 2026 • .*First steps/)).toBeVisible();
  // Goes back through the screens in the reverse order of opening; each is recognised by the
  // button that was pressed on it.
  for (const left of ['My Reports', 'Show session', 'Finish the program']) {
    await pressBrowserBack(member);
    await expect(button(member, left)).toBeVisible();
  }

  await press(member, 'Finish the program');
  // The one session performed above, out of the eight that the agenda showed.
  await expect(shown(member, 'You completed 1 session on 8')).toBeVisible();
  await answer(member, 'Finish the program');
  await expect(shown(member, 'Total Duration')).toBeVisible();
  await press(member, 'Quit');
  await expect(button(member, 'Join the program')).toBeVisible();
});

test('a second programme shows on the training home, and the first is abandoned', async ({
  member,
}) => {
  const { page } = member;
  await open(member, 'lea@club.test');
  await openTab(member, 'Training');
  await press(member, /^View all programs/);
  await page.getByPlaceholder('Search').fill('first');
  await expect(shown(member, '1 result')).toBeVisible();
  await press(member, /Your first month/, 'Join the program');
  // This member already follows a programme, so joining another has to be confirmed in a dialog.
  await expect(shown(member, 'You already have 1 active program')).toBeVisible();
  await answer(member, 'Join the program');
  // Wednesday is the day the clock stands at, so the first session is due at once; "Next session
  // today" below depends on it.
  await page.getByRole('checkbox', { name: 'Wednesday' }).click();
  await page.getByRole('checkbox', { name: 'Saturday' }).click();
  await press(member, 'Confirm');
  await expect(shown(member, 'Current Program')).toBeVisible();

  await openTab(member, 'Training');
  await press(
    member,
    'See my programs',
    /Stronger in eight weeks/,
    'Finish the program',
    'Abandon',
    'Discard',
  );
  await expect(button(member, /Your first month.*Next session today/)).toBeVisible();
  await expect(button(member, /Stronger in eight weeks/)).toBeHidden();
  await goBack(member);
  await expect(page.getByRole('heading', { name: 'First steps' })).toBeVisible();
  await expect(shown(member, 'Next session today')).toBeVisible();
});
