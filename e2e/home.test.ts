/*
 * Starts from the home screens of three clubs and checks where they lead, what a restart keeps,
 * and how a restricted member is let in. The last test changes the registration on the server
 * behind the app's back, so the app learns of it only when the member asks again.
 */
import { clubIdOf } from '../demo/data/clubs.ts';
import { expectToast, openFromMenu } from './controls.ts';
import { expect, test } from './member.ts';

test('a template home leads to a live class and to the exercises of the menu', async ({
  member,
}) => {
  const { page, openAs, press } = member;
  await openAs('lea@club.test', 'harbourLane');
  await press('Studio Stream');
  await expect(page.getByText('Watch live')).toBeVisible();
  // Waits for the Videos tile before it presses, since that tile arrives late and moves the
  // entries below it.
  await openFromMenu(member, 'Exercises');
  await expect(page.getByRole('tab', { name: 'Training', selected: true })).toBeVisible();
});

test('the fixed home opens the exercises of one body part', async ({ member }) => {
  const { page, openAs, press } = member;
  await openAs('ben@club.test', 'summitWorks');
  await press('Pectorals');
  await expect(page.getByRole('tab', { name: 'Training', selected: true })).toBeVisible();
  await expect(page.getByText('Bench press', { exact: true })).toBeVisible();
});

test('a theme chosen in the menu outlives a restart', async ({ member }) => {
  const { page, openAs, press } = member;
  await openAs('sam@club.test', 'harbourLane');
  await openFromMenu(member, 'Dark mode');
  await press('Activated');
  // White text is the sign of the dark theme. After the reload the same is asked of the greeting,
  // as the app is then back on the home screen.
  await expect(page.getByText('Sam Whitfield')).toHaveCSS('color', 'rgb(255, 255, 255)');
  await page.reload();
  await expect(page.getByText('Sam!')).toHaveCSS('color', 'rgb(255, 255, 255)');
});

test('a restricted member gets in once the club has completed the registration', async ({
  member,
}) => {
  const { page, club, openAs, press } = member;
  await openAs('tom@club.test', 'canopee');
  await press('Refresh my status');
  await expectToast(member, 'Member status updated');
  // The refresh succeeded but changed nothing: without tabs the member is still kept out.
  await expect(page.getByRole('tab')).toHaveCount(0);
  // Waits for the first request to end, so that the later press starts a new one.
  await expect(page.getByRole('button', { name: 'Refresh my status' })).toHaveAttribute(
    'aria-busy',
    'false',
  );

  // Goes straight to the demo club, not through the page, so nothing on the screen changes until
  // the next refresh.
  await club.fetch(
    new Request('http://localhost/demo/registration', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({
        email: 'tom@club.test',
        clubId: clubIdOf.canopee,
        isRestrictedAccess: false,
      }),
    }),
  );
  await press('Refresh my status');
  await expect(page.getByRole('heading', { name: 'Hello Tom!' })).toBeVisible();
});
