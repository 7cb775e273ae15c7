import type { Page } from '@playwright/test';
import { clubIdOf } from '../demo/data/clubs.ts';
import { idOf } from '../demo/kit/ids.ts';
import { expect, test } from './member.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first();
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

async function pick(page: Page, ...names: string[]) {
  await press(page, 'Add an exercise');
  for (const name of names) await page.getByRole('checkbox', { name }).first().click();
}

async function finish(page: Page, comment: string) {
  await press(page, 'Finish the session');
  await page.getByRole('checkbox', { name: 'Moderate' }).click();
  await page.getByRole('checkbox', { name: 'I love it' }).click();
  await page.getByRole('textbox', { name: 'Comment' }).fill(comment);
  await press(page, 'Save');
}

test('a workout is built from nothing on a slow network, left, resumed, finished and found in the history', async ({
  member,
}) => {
  const { page, club } = member;
  await member.openAs('sam@club.test', 'harbourLane');
  await page.getByRole('tab', { name: 'Training' }).click();
  await press(page, /^Start an empty session/);
  await pick(page, 'Back squat', 'Bench press');
  await press(page, 'Add 2', 'Add a series');

  await press(page, 'Actions, Back squat', 'Modify the order of exercises');
  await page.getByRole('slider', { name: 'Back squat' }).press('ArrowDown');
  await press(page, 'Confirm');
  await expect(page.getByRole('heading', { level: 2 }).first()).toHaveText('Bench press');

  club.faults.latencyInMs = 2000;
  await tick(page, 'Back squat 1').click();
  await tick(page, 'Bench press 1').click();
  await page.goBack();
  await press(page, 'Navigate in the app');
  club.faults.latencyInMs = 0;

  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'Take Back');
  await expect(tick(page, 'Bench press 1')).toBeChecked();
  await expect(tick(page, 'Back squat 1')).toBeChecked();
  await expect(tick(page, 'Back squat 2')).not.toBeChecked();

  await press(page, 'Finish');
  await finish(page, 'Short and sweet');
  await expect(page.getByRole('heading', { name: /^My session on/ })).toBeVisible();
  await press(page, 'Quit');
  await expect(button(page, 'Take Back')).toBeHidden();

  await page.getByRole('tab', { name: 'Training' }).click();
  await press(page, /Previous workouts/, /My session on/);
  await expect(page.getByText('Short and sweet')).toBeVisible();
});

test('a planned session is started, and dropped once the network is back', async ({ member }) => {
  const { page, club } = member;
  await member.openAs('lea@club.test', 'harbourLane');
  await page.getByRole('tab', { name: 'Training' }).click();
  await press(page, 'Start the session');
  await expect(page.getByRole('timer')).toBeVisible();

  club.faults.offline = true;
  await page.goBack();
  await press(page, 'Abandon', 'Delete');
  await expect(page.getByText('Save failed').first()).toBeVisible();

  club.faults.offline = false;
  await page.goBack();
  await press(page, 'Abandon', 'Delete');
  await expect(button(page, /^Start an empty session/)).toBeVisible();
});

test('an own workout is edited, left at once and performed with the change', async ({ member }) => {
  const { page, club } = member;
  const workoutId = idOf('workout', clubIdOf.harbourLane, 'lunchBreak');
  await member.openAs(
    'lea@club.test',
    'harbourLane',
    `?link=com.vireloft://workout?workoutId=${workoutId}`,
  );
  await press(page, 'Edit');
  await expect(button(page, 'Add a series')).toBeVisible();

  club.faults.latencyInMs = 2000;
  await press(page, 'Add a series');
  await page.goBack();
  club.faults.latencyInMs = 0;
  await press(page, 'Start');
  await tick(page, 'Goblet squat 4').click();
  await expect(tick(page, 'Goblet squat 4')).toBeChecked();
});
