/*
 * Runs the live workout in the rendered app against a demo club, over a network that a test can
 * stall or make lose its requests. The helper `perform` opens the screen and hands back the
 * controls and a reader for the report on the server. The tests then press what a member would
 * press, and compare what the screen shows with what the server has stored. Several depend on the
 * order of stalling, pressing and releasing, because they check the time before an answer arrives.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { Routes } from '@/app/navigation/routes';
import { getWorkoutReport } from '@/stores/workout-report/workoutReportApi';
import { countSeriesDone } from './state/reportRules';

/**
 * A planned workout with 16 series. The totals in the tests below, such as [16, 1] and [14, 2],
 * start from that number.
 */
const fullBody = { workoutId: idOf('workout', clubIdOf.harbourLane, 'fullBody') };

const rootRoutes = () => navigationRef.getRootState()?.routes ?? [];
/**
 * From the live workout this does not leave at first: the screen holds the step back and opens its
 * finish dialog.
 */
const goBack = () => act(async () => navigationRef.goBack());
/**
 * Asking for `busy: false` makes this wait until the request has ended, so a tick still on its way
 * does not count.
 */
const findTick = (name: string, checked: boolean) =>
  screen.findByRole('checkbox', { name, checked, busy: false });

/**
 * Without parameters an empty workout starts. The timer is drawn only once a report with a start
 * date is held, so waiting for it means that the report is open.
 */
async function perform(params?: Routes['WorkoutPerformScreen']) {
  const network = unsteadyNetwork(createClub());
  const { sent } = await openSignedIn(['WorkoutPerformScreen', params], { club: network });
  await screen.findByRole('timer');
  // The live workout is the second root route. Its parameters hold the report's id by now, even
  // when it was opened with a workout id or with nothing.
  const { workoutReportId } = rootRoutes()[1].params as { workoutReportId: string };
  const onServer = () => getWorkoutReport(workoutReportId)[0];
  return { network, sent, workoutReportId, onServer };
}

test('a tick starts the rest at once, and is done only when the server has it', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue');
  // The request now hangs until `release` is called, so the rest and the busy, unticked box must
  // appear without any answer.
  const release = network.stall();
  await press('Back squat 1');
  await screen.findByText('Rest Time');
  screen.getByRole('checkbox', { name: 'Back squat 1', checked: false, busy: true });
  release();
  await findTick('Back squat 1', true);

  network.decide = () => 'lost';
  await press('Back squat 2');
  await screen.findByText('Save failed');
  await findTick('Back squat 2', false);
  await goBack();
  await screen.findByText('You have logged 1 series on 16');
  network.decide = () => 'answered';
  // The pair is the number of series, then the number done. The lost tick is not among them, so 1
  // of 16.
  expect(countSeriesDone(await onServer())).toEqual([16, 1]);
});

test('the countdown follows the clock, stays at 00:00 and is hidden by a skip', async () => {
  await perform(fullBody);
  // Only `Date` is faked. Real timers go on running, so the countdown still redraws and `waitFor`
  // still polls.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() });
  onTestFinished(() => void vi.useRealTimers());
  // The first timer is that of the whole workout, the second is the countdown. With no countdown
  // there is no second one, and this gives undefined.
  const countdown = () => screen.getAllByRole('timer').at(1)?.textContent;
  await press('Continue', 'Continue', 'Plank 1');
  await screen.findByText('Effort in progress');
  expect(countdown()).toBe('00:45');
  // Ten minutes is far beyond the 45 seconds of the effort: the countdown must stop at zero while
  // the workout's own timer goes on to 10 minutes.
  vi.setSystemTime(Date.now() + 10 * 60_000);
  await waitFor(() => expect(countdown()).toBe('00:00'));
  await screen.findByText(/^10:\d\d$/);
  await press('Skip');
  await waitFor(() => expect(countdown()).toBeUndefined());
});

test('leaving does not cancel a tick, and resuming shows it', async () => {
  const { network, workoutReportId } = await perform(fullBody);
  await press('Continue');
  const release = network.stall();
  await press('Back squat 1', 'Back squat 2');
  await goBack();
  await press('Navigate in the app');
  await waitFor(() => expect(screen.queryAllByText('Back squat')).toEqual([]));
  // The report is opened again while both ticks still hang. They are released only afterwards, so
  // the second tick must reach the newly opened screen.
  await act(async () => openRoute('WorkoutPerformScreen', { workoutReportId }));
  release();
  await press('Continue');
  await findTick('Back squat 2', true);
});

test('a finish that fails stays, and keeps the answers for the next try', async () => {
  const { network, onServer } = await perform();
  network.decide = () => 'lost';
  await press('Finish', 'Finish the session', /Moderate/);
  // One rating is not enough to save. The button is pressed only after the second one is given.
  expect(screen.getByRole('button', { name: 'Save' }).ariaDisabled).toBe('true');
  await userEvent.fill(screen.getByRole('textbox'), 'Strong');
  await press(/I love it/, 'Save');
  await screen.findByText('Save failed');
  expect(rootRoutes().at(-1)?.name).toBe('WorkoutPerformScreen');

  network.decide = () => 'answered';
  // No rating or comment is entered this time, so the values checked below can only come from the
  // first try.
  await press('Finish', 'Finish the session', 'Save');
  await waitFor(() => expect(rootRoutes()[1].name).toBe('WorkoutFinishedScreen'));
  await screen.findByRole('heading', { name: /^My session on/ });
  expect(await onServer()).toMatchObject({
    ratingDifficulty: 2,
    ratingFeeling: 3,
    comment: 'Strong',
  });
});

test('a drop leaves for the training home only when it has worked', async () => {
  const { network, onServer } = await perform();
  network.decide = () => 'lost';
  await press('Quit', 'Abandon', 'Delete');
  await screen.findByText('Save failed');
  network.decide = () => 'answered';
  await press('Quit', 'Abandon', 'Delete');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WorkoutHomeScreen'));
  expect((await onServer()).deletionDate).toBeTruthy();
});

test('ticked series are only removed after a question that counts them', async () => {
  const { onServer } = await perform(fullBody);
  await press('Continue', 'Back squat 1', 'Skip');
  await findTick('Back squat 1', true);
  await press('Actions, Back squat', 'Delete Exercise');
  await screen.findByText('Delete a report');
  // Two ticks fall in the third loop (Plank 3 and Dead bug 3) and one in the second (Plank 2).
  // Cutting to 2 loops must therefore ask about 2 logs, not 3.
  await press('Cancel', 'Continue', 'Plank 3', 'Dead bug 3', 'Plank 2');
  await findTick('Plank 2', true);
  await press('Edit superset repetition', '2', 'Confirm');
  await screen.findByText('Delete 2 logs');
  await press('Delete');
  await waitFor(() => expect(screen.queryByText('Superset 3')).toBeNull());
  // 16 series less the 2 of the third loop leaves 14. Back squat 1 and Plank 2 are still done.
  expect(countSeriesDone(await onServer())).toEqual([14, 2]);
});

test('an empty workout is filled with exercises, series, blocks and a superset', async () => {
  const { onServer } = await perform();
  await press('Add an exercise', /^Back squat/, 'Add 1', 'Add a series');
  await findTick('Back squat 2', false);
  await press(
    'Add an exercise',
    /^Bench press/,
    /^Back squat/,
    'Create a superset',
    '3',
    'Confirm',
  );
  // New blocks are named by their position: the superset became number 2 and the added block
  // number 3, which is deleted again. Two blocks remain.
  await press(/^1 on 2/, 'Add a block', 'Actions, Exercises3', 'Delete block', 'Superset2');
  await findTick('Bench press 3', false);
  await waitFor(async () => expect((await onServer()).blocks).toHaveLength(2));
  const outline = (await onServer()).blocks.map(({ exercises }) =>
    exercises.map((one) => `${one.exerciseReports.length} ${one.exercise.name}`),
  );
  // The superset keeps the order in which its exercises were picked, and gives each of them 3
  // series.
  expect(outline).toEqual([['2 Back squat'], ['3 Bench press', '3 Back squat']]);
});
