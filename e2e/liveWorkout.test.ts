/*
 * Builds, performs, leaves and resumes workouts while the network is slow or gone. The tests turn
 * `club.faults` on just before a change and off again after leaving, then reopen the workout to
 * see whether the change was kept. Most presses go through `press` of the controls, which takes
 * whole names and the first match, so the order of exercises on the screen decides which one is
 * meant.
 */
import type { Locator, Page } from '@playwright/test';
import { clubIdOf } from '../demo/data/clubs.ts';
import { idOf } from '../demo/kit/ids.ts';
import {
  button,
  expectNoDialog,
  expectToast,
  openTab,
  press,
  pressBrowserBack,
} from './controls.ts';
import { expect, type Member, test } from './member.ts';

/**
 * Only finds the checkbox; the caller clicks or checks it. The number in a name is that of the
 * series, and `exact` keeps "Back squat 1" apart from "Back squat 10".
 */
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

/**
 * Leaves the picker open with the exercises ticked. The caller confirms with "Add 1" or "Add 2",
 * whose number is that of the ticks.
 */
async function pick(member: Member, ...names: string[]) {
  const { page } = member;
  await press(member, 'Add an exercise');
  for (const name of names) await page.getByRole('checkbox', { name }).first().click();
}

async function holdFinger(page: Page, on: Locator, until: Locator) {
  await on.hover(); // Waits until it stands still and nothing covers it.
  const { x = 0, y = 0 } = (await on.boundingBox()) ?? {};
  // Sends raw touches over Chromium's debugging protocol, so this works in Chromium only. The
  // finger stays down until `until` is wholly in view, however long the app takes to react, and an
  // empty list of points lifts it.
  const screen = await page.context().newCDPSession(page);
  const touchPoints = [{ x: x + 20, y: y + 20 }];
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await expect(until).toBeInViewport({ ratio: 1 });
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function finish(member: Member, comment: string) {
  const { page } = member;
  await press(member, 'Finish the session');
  await page.getByRole('checkbox', { name: 'Moderate' }).click();
  await page.getByRole('checkbox', { name: 'I love it' }).click();
  await page.getByRole('textbox', { name: 'Comment' }).fill(comment);
  await press(member, 'Save');
}

test('a workout is built from nothing on a slow network, left, resumed, finished and found in the history', async ({
  member,
}) => {
  const { page, club } = member;
  await member.openAs('sam@club.test', 'harbourLane');
  await openTab(member, 'Training');
  await press(member, /^Start an empty session/);
  await pick(member, 'Back squat', 'Bench press');
  // "Add a series" goes to the first exercise, here Back squat. That gives it the second series
  // that is found unticked after the return.
  await press(member, 'Add 2', 'Add a series');

  await press(member, 'Actions, Back squat', 'Modify the order of exercises');
  // One step down the slider puts Back squat behind Bench press.
  await page.getByRole('slider', { name: 'Back squat' }).press('ArrowDown');
  await press(member, 'Confirm');
  await expect(page.getByRole('heading', { level: 2 }).first()).toHaveText('Bench press');

  // With two seconds of delay, the member ticks two series and leaves before the answers can be
  // back. Both ticks must still be there on return.
  club.faults.latencyInMs = 2000;
  await tick(page, 'Back squat 1').click();
  await tick(page, 'Bench press 1').click();
  await pressBrowserBack(member);
  await press(member, 'Navigate in the app');
  club.faults.latencyInMs = 0;

  await openTab(member, 'Home');
  await press(member, 'Take Back');
  await expect(tick(page, 'Bench press 1')).toBeChecked();
  await expect(tick(page, 'Back squat 1')).toBeChecked();
  await expect(tick(page, 'Back squat 2')).not.toBeChecked();

  // Opens the session from the bar of the home screen; the button that ends it has the longer name
  // "Finish the session".
  await press(member, 'Finish');
  await finish(member, 'Short and sweet');
  await expect(page.getByRole('heading', { name: /^My session on/ })).toBeVisible();
  await press(member, 'Quit');
  // A finished session must no longer be offered for resuming.
  await expect(button(member, 'Take Back')).toBeHidden();

  await openTab(member, 'Training');
  await press(member, /Previous workouts/, /My session on/);
  await expect(page.getByText('Short and sweet')).toBeVisible();
});

test('a planned session is started, and dropped once the network is back', async ({ member }) => {
  const { page, club } = member;
  await member.openAs('lea@club.test', 'harbourLane');
  await openTab(member, 'Training');
  await press(member, 'Start the session');
  await expect(page.getByRole('timer')).toBeVisible();

  club.faults.offline = true;
  await pressBrowserBack(member);
  await press(member, 'Abandon', 'Delete');
  await expectToast(member, 'Save failed');

  club.faults.offline = false;
  // The dialog of the failed attempt may still be closing, and would swallow the Back that
  // follows.
  await expectNoDialog(member);
  await pressBrowserBack(member);
  await press(member, 'Abandon', 'Delete');
  await expect(button(member, /^Start an empty session/)).toBeVisible();
});

test('a new workout is built, left at once, reopened and performed', async ({ member }) => {
  const { page, club } = member;
  await member.openAs('sam@club.test', 'harbourLane');
  await openTab(member, 'Training');
  await press(member, 'View all workouts', 'Create', 'Confirm');
  await pick(member, 'Back squat');
  await press(member, 'Add 1');
  // Waits for the editor while the network is still fast, so that only the added series meets the
  // delay.
  await expect(button(member, 'Add a series')).toBeVisible();

  club.faults.latencyInMs = 2000;
  await press(member, 'Add a series');
  await pressBrowserBack(member);
  club.faults.latencyInMs = 0;
  await press(member, /My session on/, 'Start');
  // The workout got one series with the exercise and one more just before leaving. Number 2 exists
  // only if that late change was kept.
  await tick(page, 'Back squat 2').click();
  await expect(tick(page, 'Back squat 2')).toBeChecked();
});

test('an own workout is edited, left at once and performed with the change', async ({ member }) => {
  const { page, club } = member;
  // Derives the id from the club and the key of the workout, so the link leads to the one in the
  // demo data.
  const workoutId = idOf('workout', clubIdOf.harbourLane, 'lunchBreak');
  await member.openAs(
    'lea@club.test',
    'harbourLane',
    `?link=com.vireloft://workout?workoutId=${workoutId}`,
  );
  await press(member, 'Edit');
  await expect(button(member, 'Add a series')).toBeVisible();

  club.faults.latencyInMs = 2000;
  await press(member, 'Add a series');
  await pressBrowserBack(member);
  club.faults.latencyInMs = 0;
  await press(member, 'Start');
  // The fourth series is the one added just before leaving, so ticking it proves that the session
  // started from the edited workout.
  await tick(page, 'Goblet squat 4').click();
  await expect(tick(page, 'Goblet squat 4')).toBeChecked();

  // The menu of a long press outlasts the finger.
  await holdFinger(page, button(member, /kg.*reps/), button(member, 'Delete the series'));
  await press(member, 'Delete the series');
  // The remaining series are numbered anew, so number 4 disappears whichever one was deleted.
  await expect(tick(page, 'Goblet squat 4')).toBeHidden();
});
