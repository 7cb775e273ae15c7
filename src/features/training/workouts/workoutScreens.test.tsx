import { createClub } from '@demo/club';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { refusal, withResponses } from '@test/connectTo';
import { expectNoReason } from '@test/expectNoReason';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { RouteCall } from '@/app/navigation/routes';

const clubWith = (responses: Parameters<typeof withResponses>[1]) =>
  withResponses(createClub(), responses);
const json = (body: unknown) => () => Response.json(body);
const button = (name: string | RegExp) => screen.findByRole('button', { name });
/** The focused route of each navigator: a screen's own tabs come after the screen. */
function listFocused(state?: NavigationState | PartialState<NavigationState>): unknown[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [[route.name, route.params], ...listFocused(route.state)] : [];
}
const expectRoute = (name: string, params: object) =>
  waitFor(() => expect(listFocused(navigationRef.getRootState())).toContainEqual([name, params]));

const legs = { id: 'legs', name: 'Legs', clubId: 'other', duration: 61 };
const exportsPdf = json([{ customViewMap: { workoutDetailScreen0ExportPdfWorkout: 1 } }]);
const pack = {
  id: 'pack',
  name: 'Spring',
  weekDuration: 1,
  activeDayCount: 2,
  workoutPlan: [{ id: 'week', workouts: [null, { ...legs, id: 'slot', workoutId: 'legs' }] }],
};
const run = { id: 'run', name: 'Spring', startedAt: '2020-03-01T00:00:00Z', workoutPlanReport: [] };

test('a planned session counts and is liked as its workout, and cannot be edited, deleted or exported', async () => {
  const exercises = [{ id: 'place', exercise: { id: 'squat', name: 'Squat' } }];
  const club = clubWith({
    'GET workoutReport/planned': json({
      ...legs,
      id: 'planned',
      workoutId: 'legs',
      athleteId: 'lea',
      blocks: [{ exercises }],
    }),
    'GET workoutReport?workoutId=legs': json([{ id: '1' }, { id: '2' }]),
    'GET favorite/training': json([{ elementType: 'workout', elementId: 'legs' }]),
    'GET club/customView/other': exportsPdf,
    'GET workoutPackReport/run': json(run),
  });
  await openSignedIn(
    ['WorkoutDetailScreen', { workoutReportId: 'planned', fromWorkoutPackReportId: 'run' }],
    { club },
  );
  await screen.findByText('You have completed this session 2 times');
  await screen.findByText('From the current program');
  await screen.findByRole('button', { name: 'Favorite', pressed: true });
  expect(screen.queryByRole('button', { name: /^(Edit|More)$/ })).toBeNull();

  await press('Squat');
  await expectRoute('ExerciseDetailScreen', {
    workoutReportExercise: { workoutReportId: 'planned', blockExerciseId: 'place' },
  });
});

test('only a block that is done more than once is called a superset', async () => {
  const blocks = [1, 3].map((supersetRepetition) => ({ supersetRepetition, exercises: [] }));
  const club = clubWith({ 'GET workout/legs': json({ ...legs, blocks }) });
  await openSignedIn(['WorkoutDetailScreen', { workoutId: 'legs' }], { club });
  const mark = await screen.findByText('Superset');
  expect(mark.parentElement).toHaveTextContent(/3$/);
});

test('a workout that was not found comes back with the next load, and refused actions are told', async () => {
  let respond = () => refusal(410, { restCode: 'resourceGone' });
  const club = clubWith({
    'GET workout/legs/pdf': () => refusal(500),
    'GET workout/legs': () => respond(),
    'DELETE workout/legs': () => refusal(403),
    'GET club/customView/other': exportsPdf,
  });
  await openSignedIn(['WorkoutDetailScreen', { workoutId: 'legs' }], { club });
  await screen.findByText('The workout is no longer available');

  respond = json({ ...legs, athleteId: 'lea' });
  await act(async () => openRoute('homeTab'));
  await act(async () => openRoute('trainingTab'));
  await screen.findByText('This session does not contain any exercises at the moment.');

  await press('More');
  await press('Delete the session');
  await press('Delete');
  await expectToast('Error while deleting');
  await press('More');
  await press('Download the session as PDF');
  await expectToast('Error while downloading');
});

test.each<Parameters<typeof expectNoReason>>([
  ['Workout not found', 'GET workout/legs', ['WorkoutDetailScreen', { workoutId: 'legs' }]],
  ['Program not found', 'GET workoutPack/p', ['WorkoutPackDetailScreen', { workoutPackId: 'p' }]],
])('a server in trouble is not told as "%s"', expectNoReason);

test('a workout on the screen stays when the connection goes, and gives way once it is deleted', async () => {
  let respond = json(legs);
  const club = clubWith({ 'GET workout/legs': () => respond() });
  const { sent } = await openSignedIn(['WorkoutDetailScreen', { workoutId: 'legs' }], { club });
  const empty = 'This session does not contain any exercises at the moment.';
  await screen.findByText(empty);

  respond = () => refusal(503);
  await act(async () => openRoute('homeTab'));
  await act(async () => openRoute('trainingTab'));
  // The third request follows from the failure of the second.
  await waitFor(() => expect(sent.filter((one) => one === 'GET workout/legs?')).toHaveLength(3));
  screen.getByText(empty);
  respond = () => refusal(410, { restCode: 'resourceGone' });
  await screen.findByText('The workout is no longer available');
});

test('a list that failed offers another try, and shows its rows without the favourites', async () => {
  let respond = () => refusal(403);
  const club = clubWith({
    'GET workoutPack?': () => respond(),
    'GET favorite/training': () => refusal(403),
  });
  await openSignedIn(['WorkoutPackListScreen'], { club });
  await button('Try again');
  respond = json([pack]);
  await press('Try again');
  await button(/Spring/);
});

test('a refused heart flips back, and a slot opens by its place among the rests', async () => {
  const change = Promise.withResolvers<Response>();
  const club = clubWith({
    'GET workoutPack/pack': json(pack),
    'POST favorite/training': () => change.promise,
  });
  await openSignedIn(['WorkoutPackDetailScreen', { workoutPackId: 'pack' }], { club });
  await press('Favorite');
  await screen.findByRole('button', { name: 'Favorite', pressed: true });
  change.resolve(refusal(500));
  await screen.findByRole('button', { name: 'Favorite', pressed: false });

  await press(/Session 2.*2 minutes/);
  await expectRoute('WorkoutDetailScreen', {
    workoutPackWorkout: { workoutPackId: 'pack', weekIndex: 0, workoutIndex: 1 },
  });
});

test('two presses on Confirm create one run, which takes the place of the scheduler alone', async () => {
  const creation = Promise.withResolvers<Response>();
  const club = clubWith({
    'GET workoutPack/pack': json(pack),
    'POST workoutPackReport': () => creation.promise,
    'GET workoutPackReport/run': json(run),
  });
  const { sent } = await openSignedIn(['WorkoutPackSchedulerScreen', { workoutPackId: 'pack' }], {
    club,
  });
  const days = await screen.findAllByRole('checkbox');
  await userEvent.click(days[3]);
  expect((await button('Confirm')).ariaDisabled).toBe('true');
  await userEvent.click(days[0]);
  expect(days.filter((day) => day.ariaDisabled === 'true')).toHaveLength(5);

  const confirm = await button('Confirm');
  await act(async () => {
    confirm.click();
    confirm.click();
  });
  await act(async () => openRoute('WorkoutListScreen'));
  creation.resolve(Response.json({ id: 'run' }));
  await waitFor(() =>
    expect(JSON.stringify(navigationRef.getRootState())).toContain('"workoutPackReportId":"run"'),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('WorkoutListScreen');
  expect(sent.filter((request) => request === 'POST workoutPackReport')).toHaveLength(1);
});

test('a refused schedule is told, and keeps its days', async () => {
  const club = clubWith({
    'GET workoutPack/pack': json({ ...pack, activeDayCount: 1 }),
    'POST workoutPackReport': () => refusal(400),
  });
  await openSignedIn(['WorkoutPackSchedulerScreen', { workoutPackId: 'pack' }], { club });
  await userEvent.click(await screen.findByRole('checkbox', { name: /Friday/ }));
  await press('Confirm');
  await expectToast('An error has occurred');
  const friday = screen.getByRole('checkbox', { name: /Friday/, checked: true });
  await waitFor(() => expect(friday.ariaDisabled).not.toBe('true'));
});

const ofRun = { workoutPackReportId: 'run' };

test.each<[RouteCall, string, object, string]>([
  [
    ['WorkoutPackSchedulerScreen', { workoutPackId: 'pack' }],
    'workoutPack/pack',
    pack,
    'Frequency',
  ],
  [['WorkoutPackReportListScreen'], 'workoutPackReport?isFinished=false', [run], 'Spring'],
  [['WorkoutPackReportDetailScreen', ofRun], 'workoutPackReport/run', run, 'Agenda'],
  [['WorkoutPackReportCalendarScreen', ofRun], 'workoutPackReport/run', run, 'Program Schedule'],
  [['WorkoutPackReportFinishedScreen', ofRun], 'workoutPackReport/run', run, 'Total Duration'],
])('%j offers another try after a refused read', async (route, path, record, text) => {
  let respond = () => refusal(403);
  await openSignedIn(route, { club: clubWith({ [`GET ${path}`]: () => respond() }) });
  await button('Try again');
  respond = json(record);
  await press('Try again');
  await screen.findByText(text);
});

test('a run stays open when finishing is refused, and says so', async () => {
  const club = clubWith({
    'GET workoutPackReport/run': json(run),
    'PATCH workoutPackReport/run': () => refusal(400),
  });
  await openSignedIn(['WorkoutPackReportDetailScreen', ofRun], { club });
  await userEvent.click(await screen.findByText('Finish the program'));
  const dialog = within(await screen.findByRole('dialog'));
  dialog.getByText('You completed 0 session on 0');
  await userEvent.click(dialog.getByText('Finish the program'));
  await expectToast('An error has occurred');

  await userEvent.click(await screen.findByText('Finish the program'));
  await screen.findByText('Finish this program?');
  await expectRoute('WorkoutPackReportDetailScreen', { workoutPackReportId: 'run' });
});

test('a run goes on with the session under way, though another is planned for today', async () => {
  const workoutReports = [
    { id: 'next', plannedAt: new Date().toISOString() },
    { id: 'begun', startDate: '2020-03-02T09:00:00Z' },
  ];
  const club = clubWith({
    'GET workoutPackReport/run': json({ ...run, workoutPlanReport: [{ id: 'w', workoutReports }] }),
  });
  await openSignedIn(['WorkoutPackReportDetailScreen', ofRun], { club });
  await press('Resume Session');
  await expectRoute('WorkoutPerformScreen', { workoutReportId: 'begun' });
});

test('a run that is finished opens as finished', async () => {
  const club = clubWith({
    'GET workoutPackReport/run': json({ ...run, finishedAt: '2020-05-01T00:00:00Z' }),
  });
  await openSignedIn(['WorkoutPackReportDetailScreen', { workoutPackReportId: 'run' }], { club });
  await screen.findByText('2 months');
  await press('Quit');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).not.toMatch(/^WorkoutPack/));
});
