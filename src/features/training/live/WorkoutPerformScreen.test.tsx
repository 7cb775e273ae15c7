/*
 * Runs the live workout in a browser against a demo club whose network can stall, lose or answer
 * requests. Each test opens the screen signed in, presses what a member would press, and compares
 * what is shown with what the server holds. `perform` opens a workout and hands out the network
 * and a reader for the server's report; one test opens the app by itself, because it leaves before
 * the workout has started. The demo workout begins with 16 series, from which the expected counts
 * follow.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { type Fate, unsteadyNetwork } from '@test/unsteadyNetwork';
import { watchRenders } from '@test/watchRenders';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { Routes } from '@/app/navigation/routes';
import { getWorkoutReport, workoutReportEdit } from '@/stores/training/workoutReportApi';
import { countSeriesDone } from '../live-and-editor/blockLookups';
import { WorkoutPerformSeriesFormat } from './WorkoutPerformSeriesFormat';

const fullBody = { workoutId: idOf('workout', clubIdOf.harbourLane, 'fullBody') };

/**
 * Index 0 is the tab navigator and index 1 the workout, or the finished screen that replaces it.
 */
const rootRoutes = () => navigationRef.getRootState()?.routes ?? [];
const goBack = () => act(async () => navigationRef.goBack());
/**
 * Asking for a tick that is not busy makes this wait until its save has ended, so the state found
 * is the settled one and not the one in between.
 */
const findTick = (name: string, checked: boolean) =>
  screen.findByRole('checkbox', { name, checked, busy: false });

const fill = async (name: string, text: string) =>
  userEvent.fill(await screen.findByRole('textbox', { name }), text);

/**
 * One arrow key moves the slider by one step, as from 2min to 2min 15s for the rest between
 * exercises.
 */
async function chooseNextDuration(name: string) {
  (await screen.findByRole('slider', { name })).focus();
  await userEvent.keyboard('{ArrowDown}');
  await press('Confirm');
}

async function perform(params?: Routes['WorkoutPerformScreen']) {
  const network = unsteadyNetwork(createClub());
  const { sent } = await openSignedIn(['WorkoutPerformScreen', params], { club: network });
  // The timer appears once a report with a start date is open. By then a newly created report has
  // put its id into the route, where the next line reads it.
  await screen.findByRole('timer');
  const { workoutReportId } = rootRoutes()[1].params as { workoutReportId: string };
  // Reads through the same API as the app, so a test that loses every request has to let the
  // network answer again before it calls this.
  const onServer = () => getWorkoutReport(workoutReportId)[0];
  return { network, sent, workoutReportId, onServer };
}

test('a tick starts the rest at once, and is done only when the server has it', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue');
  const release = network.stall();
  await press('Back squat 1');
  await screen.findByText('Rest Time');
  // Looked up without waiting: the rest is already running while the save is still held back, and
  // the box is busy but not yet checked.
  screen.getByRole('checkbox', { name: 'Back squat 1', checked: false, busy: true });
  release();
  await findTick('Back squat 1', true);

  network.decide = () => 'lost';
  await press('Back squat 2');
  await expectToast('Save failed');
  await findTick('Back squat 2', false);
  // Going back does not leave an open workout but opens the finish dialog, which shows the count.
  // The lost second tick is not in it.
  await goBack();
  await screen.findByText('You have logged 1 series on 16');
  network.decide = () => 'answered';
  expect(countSeriesDone(await onServer())).toEqual([16, 1]);
});

test('the countdown follows the clock, stays at 00:00 and is hidden by a skip', async () => {
  const { onServer } = await perform(fullBody);
  // The header counts from the server's start date, so the later jump of the clock is measured
  // from the same moment to give exactly 10:00.
  const start = Date.parse((await onServer()).startDate ?? '');
  await press('Continue', 'Continue');
  // A stopped clock stops the animations too: hovering waits until the block has slid in.
  await userEvent.hover(await findTick('Plank 1', false));
  // Only the date is faked. Real timers must go on, or neither the clocks nor the waiting of the
  // test would proceed.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() });
  onTestFinished(() => void vi.useRealTimers());
  // The first timer is the one in the header. Without a visible countdown there is no second one,
  // and the result is undefined.
  const countdown = () => screen.getAllByRole('timer').at(1)?.textContent;
  await press('Plank 1');
  await screen.findByText('Effort in progress');
  expect(countdown()).toBe('00:45');
  // Ten minutes after the start lies far beyond the 45 seconds of effort and the phases after it,
  // so a single jump has to end at 00:00.
  vi.setSystemTime(start + 10 * 60_000);
  await waitFor(() => expect(countdown()).toBe('00:00'));
  await screen.findByText('10:00');
  await press('Skip');
  await waitFor(() => expect(countdown()).toBeUndefined());
});

test('a tick and the running clocks leave the rows of the other exercises alone', async () => {
  await perform(fullBody);
  await press('Continue');
  // The next block is mounted ahead of its turn.
  const renderedRows = watchRenders(
    await screen.findByLabelText('Plank 1'),
    WorkoutPerformSeriesFormat,
  );
  const countdown = () => screen.getAllByRole('timer').at(1)?.textContent;

  await press('Bench press 2');
  await findTick('Bench press 2', true);
  const shown = countdown();
  // Waits for the countdown to move at least once, so that renders caused by a running clock would
  // be recorded too, not just those of the tick.
  await waitFor(() => expect(countdown()).not.toBe(shown));
  const names = renderedRows().map(({ name }) => name);
  // Shows that the watcher sees renders at all; otherwise the empty list expected next would prove
  // nothing.
  expect(names).toContain('Bench press 2');
  expect(names.filter((name) => !name?.startsWith('Bench press'))).toEqual([]);
});

test('who goes back before a slow start has ended finds that session at the next start', async () => {
  const network = unsteadyNetwork(createClub());
  const { sent } = await openSignedIn(undefined, { club: network });
  const starts = () => sent.filter((request) => request === 'POST workoutReport');
  const release = network.stall();
  await act(async () => openRoute('WorkoutPerformScreen', fullBody));
  // The creation must be under way before the member goes back, or there would be no slow start to
  // return to.
  await waitFor(() => expect(starts()).toHaveLength(1));
  await goBack();
  release();
  // Opened with the same parameters as before and without a report id, yet the number of creations
  // stays at one.
  await act(async () => openRoute('WorkoutPerformScreen', fullBody));
  await screen.findByRole('timer');
  expect(starts()).toHaveLength(1);
});

test('leaving does not cancel a tick, and resuming shows it', async () => {
  const { network, workoutReportId } = await perform(fullBody);
  await press('Continue');
  const release = network.stall();
  await press('Back squat 1', 'Back squat 2');
  await goBack();
  await press('Navigate in the app');
  // The old screen has to be gone first, or its rows could be found in place of those of the
  // resumed workout.
  await waitFor(() => expect(screen.queryAllByText('Back squat')).toEqual([]));
  await act(async () => openRoute('WorkoutPerformScreen', { workoutReportId }));
  // Released after the workout is opened again, so its load has to wait for the two ticks to show
  // them.
  release();
  await press('Continue');
  await findTick('Back squat 2', true);
});

test('a finish that fails stays, and keeps the answers for the next try', async () => {
  const { network, onServer } = await perform();
  network.decide = () => 'lost';
  await press('Finish', 'Finish the session', /Moderate/);
  // One of the two ratings is still missing, and saving stays disabled until both are given.
  expect(screen.getByRole('button', { name: 'Save' }).ariaDisabled).toBe('true');
  await userEvent.fill(screen.getByRole('textbox'), 'Strong');
  await press(/I love it/, 'Save');
  await expectToast('Save failed');
  expect(rootRoutes().at(-1)?.name).toBe('WorkoutPerformScreen');

  network.decide = () => 'answered';
  // No rating and no text is entered this time: that saving works shows that the earlier answers
  // were kept. They arrive as 2 for the difficulty and 3 for the feeling.
  await press('Finish', 'Finish the session', 'Save');
  await waitFor(() => expect(rootRoutes()[1].name).toBe('WorkoutFinishedScreen'));
  await screen.findByRole('heading', { name: /^My session on/ });
  expect(await onServer()).toMatchObject({
    ratingDifficulty: 2,
    ratingFeeling: 3,
    comment: 'Strong',
  });
});

test('a workout waits for the series ticked last, and is not finished without them', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue');
  const { promise: tick, resolve } = Promise.withResolvers<Fate>();
  // Holds back just the requests for series. The finish itself would be answered, so nothing but
  // the pending tick can delay or stop it.
  network.decide = ({ url }) => (url.includes('exerciseReport') ? tick : 'answered');
  await press('Back squat 1');
  await goBack();
  await screen.findByText('You have logged 1 series on 16');
  await press('Finish the session', /Moderate/, /I love it/, 'Save');
  // The tick fails while the finish is waiting for it. The workout must stay open, without an end
  // date on the server, and the series must be unticked.
  resolve('lost');
  await expectToast('Save failed');
  await findTick('Back squat 1', false);
  expect((await onServer()).reportDate).toBeFalsy();

  network.decide = () => 'answered';
  await press('Back squat 1');
  await goBack();
  await press('Finish the session', 'Save');
  await waitFor(() => expect(rootRoutes()[1].name).toBe('WorkoutFinishedScreen'));
  expect(countSeriesDone(await onServer())).toEqual([16, 1]);
});

test('a drop leaves for the training home only when it has worked', async () => {
  const { network, onServer } = await perform();
  network.decide = () => 'lost';
  await press('Quit', 'Abandon', 'Delete');
  await expectToast('Save failed');
  network.decide = () => 'answered';
  await press('Quit', 'Abandon', 'Delete');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WorkoutHomeScreen'));
  // A dropped report can still be read and carries a deletion date, which tells it from one that
  // was left open.
  expect((await onServer()).deletionDate).toBeTruthy();
});

test('ticked series are only removed after a question that counts them', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue');
  const release = network.stall();
  // The tick is still being saved when the deletion is asked for, and the question must count it
  // already.
  await press('Back squat 1', 'Skip', 'Actions, Back squat', 'Delete Exercise');
  await screen.findByText('Delete a report');
  release();
  await press('Cancel', 'Continue', 'Plank 3', 'Dead bug 3', 'Plank 2');
  await findTick('Plank 2', true);
  // Two rounds instead of three remove the third series of both exercises. Plank 3 and Dead bug 3
  // are ticked, hence 2 logs; Plank 2 stays.
  await press('Edit superset repetition', '2', 'Confirm');
  await screen.findByText('Delete 2 logs');
  await press('Delete');
  await waitFor(() => expect(screen.queryByText('Superset 3')).toBeNull());
  // 16 series less the 2 removed make 14. Back squat 1, whose deletion was cancelled, and Plank 2
  // remain ticked.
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
  // The added third block is deleted again, which leaves the first block and the superset.
  await press(/^1 on 2/, 'Add a block', 'Actions, Exercises3', 'Delete block', 'Superset2');
  await findTick('Bench press 3', false);
  await waitFor(async () => expect((await onServer()).blocks).toHaveLength(2));
  const outline = (await onServer()).blocks.map(({ exercises }) =>
    exercises.map((one) => `${one.exerciseReports.length} ${one.exercise.name}`),
  );
  // Back squat was added with one series and given a second; in the superset both exercises have
  // one series for each of the 3 rounds.
  expect(outline).toEqual([['2 Back squat'], ['3 Bench press', '3 Back squat']]);
});

test('a link that meets the exercise picker closes it before the workout asks', async () => {
  await perform();
  const followLink = () => act(async () => openRoute('PlanningScreen'));
  await press('Add an exercise', /^Back squat/);
  // The link arrives while the picker lies over the workout. The picker closes and the finish
  // dialog opens, and after a cancel exercises can be added as before.
  await followLink();
  await press('Cancel', 'Add an exercise', /^Back squat/, 'Add 1');
  await findTick('Back squat 1', false);

  await press('Add an exercise');
  await screen.findByRole('button', { name: 'Add' });
  await followLink();
  await press('Finish the session', /Moderate/, /I love it/, 'Save');
  // The finished screen must stand directly on the tabs, with no picker left between or above.
  await waitFor(() =>
    expect(rootRoutes().map(({ name }) => name)).toEqual([
      'CoreTabNavigator',
      'WorkoutFinishedScreen',
    ]),
  );
});

test('new values survive a failed save, and a series added meanwhile copies them', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue');
  // Matches the load of 50 each time, so the second call also proves that the row fell back to its
  // old value after the failed save.
  const openLastSeries = () => press(/^Back squat 3, 50.kg/);
  await openLastSeries();
  await userEvent.fill(await screen.findByLabelText('Load, kg'), '55');
  network.decide = () => 'lost';
  await press('Confirm');
  await expectToast('Save failed');

  const release = network.stall();
  await openLastSeries();
  // Confirmed without typing: the 55 comes from the draft that the failed save left behind.
  await press('Confirm');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  // The change to 55 has not reached the server yet, but the new series must copy it and not the
  // saved 50.
  await press('Add a series');
  release();
  await findTick('Back squat 4', false);
  expect(screen.getAllByRole('button', { name: /^Back squat [34], 55.kg/ })).toHaveLength(2);
  const { exerciseReports } = (await onServer()).blocks[1].exercises[0];
  expect(exerciseReports.map(({ format }) => format?.load)).toEqual([50, 50, 55, 55]);
  expect(countSeriesDone(await onServer())).toEqual([17, 0]);
});

test('a series that was added but not read again is told as no connection, and is there once', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue');
  // The creation gets through but the reading after it fails, so the member is told of the
  // connection although the series exists.
  network.decide = ({ method }) => (method === 'GET' ? 'lost' : 'answered');
  await press('Add a series');
  await expectToast('No internet connection');
  network.decide = () => 'answered';
  await press('Add a series');
  await findTick('Back squat 4', false);
  // Two presses and one new series: 16 and 1 make 17, not 18.
  expect(countSeriesDone(await onServer())).toEqual([17, 0]);
});

test('a long press deletes a series, and asks nothing more for a ticked one', async () => {
  const { onServer } = await perform(fullBody);
  await press('Continue', 'Back squat 1');
  await findTick('Back squat 1', true);
  const values = screen.getByRole('button', { name: /^Back squat 1, 50.kg/ });
  // The button is held down until the menu appears, since a plain press would open the values for
  // editing.
  fireEvent.mouseDown(values);
  await screen.findByText('Delete the series');
  fireEvent.mouseUp(values);
  await press('Delete the series');
  await expect.poll(async () => countSeriesDone(await onServer())).toEqual([15, 0]);
});

test('a comment that failed is offered again, and saved', async () => {
  const { network, onServer } = await perform(fullBody);
  await press('Continue', 'Actions, Back squat', 'Comment on the exercise');
  await fill('Back squat', 'Knees out');
  network.decide = () => 'lost';
  await press('Validate');
  await expectToast('Save failed');
  network.decide = () => 'answered';
  // Validated without typing again, so the saved text is the one kept from the failed try.
  await press('Actions, Back squat', 'Comment on the exercise', 'Validate');
  await expect
    .poll(async () => (await onServer()).blocks[1].exercises[0].athleteComment)
    .toBe('Knees out');
});

test('a superset gets a comment and a new name', async () => {
  const { onServer } = await perform(fullBody);
  await press('Continue', 'Continue', 'Actions, Plank', 'Comment on the superset');
  await userEvent.fill(await screen.findByRole('textbox'), 'Shaky');
  await press('Validate', /^3 on 3/, 'Actions, Core', 'Rename the block');
  await fill('Rename the block', 'Abs');
  await press('Validate');
  await screen.findByRole('button', { name: 'Actions, Abs' });
  // A comment on a superset is stored with its block, not with one of its exercises.
  expect((await onServer()).blocks[2]).toMatchObject({ name: 'Abs', athleteComment: 'Shaky' });
});

test('the rests between series and between exercises are changed', async () => {
  const { onServer } = await perform(fullBody);
  await press('Continue', 'Actions, Back squat', 'Change the rest time between sets');
  await chooseNextDuration('Rest time between exercise sets');
  await screen.findByText('Rest 1min 35s');
  await press('Rest 2min');
  await chooseNextDuration('Rest time between exercises in the block');
  await screen.findAllByText('Rest 2min 15s');
  const [, main] = (await onServer()).blocks;
  // Both rests are stored in seconds, the one between exercises with the block and the one between
  // series with the exercise: 2min 15s is 135 and 1min 35s is 95.
  expect(main.exerciseRecoveryTime).toBe(135);
  expect(main.exercises[0].exercise.seriesRecoveryTime).toBe(95);
});

test('a finished workout is reopened with its duration fixed, and left without ratings', async () => {
  const { workoutReportId } = await perform();
  await press('Quit', 'Navigate in the app');
  await waitFor(() => expect(rootRoutes()).toHaveLength(1));
  const dates = { startDate: '2026-03-10T09:00:00.000Z', reportDate: '2026-03-10T10:02:03.000Z' };
  // Sets the end behind the screen's back, after the workout was left. The two dates lie 1 hour, 2
  // minutes and 3 seconds apart, which the timer must show without running on.
  await workoutReportEdit(workoutReportId, dates)[0];
  await act(async () => openRoute('WorkoutPerformScreen', { workoutReportId }));
  await screen.findByText('01:02:03');
  await press('Finish');
  await screen.findByText('Leave editing?');
  await press('Save and quit');
  await waitFor(() => expect(rootRoutes()).toHaveLength(1));
});

test('the history of an exercise is loaded again after a failure, and closed by its button', async () => {
  const { network } = await perform(fullBody);
  network.decide = () => 'lost';
  await press('My performances, Rowing machine');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  network.decide = () => 'answered';
  await userEvent.click(retry);
  await within(screen.getByRole('dialog')).findAllByText(/km$/);
  await press('Close');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
