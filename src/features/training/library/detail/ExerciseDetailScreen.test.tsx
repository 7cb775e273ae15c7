/*
 * Runs the exercise screen in a browser as a signed-in member, against a demo club whose answers
 * each test can replace. Together the tests cover an empty exercise, the display of planned sets
 * and muscles, and the path of adding or editing a set. That path is followed through a closed
 * editor, a slow reload and refused saves. Request bodies are collected in arrays, so a test can
 * check what was sent as well as what is shown.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { muscleIdOf } from '@/stores/reference/exerciseIds';

type Responses = Parameters<typeof withResponses>[1];

/**
 * The given responses are spread last and so win over the two defaults, an exercise with the id
 * 'row' and an empty log.
 */
function openExercise(exercise: object, responses: Responses = {}) {
  const club = withResponses(createClub(), {
    'GET exercise/': () => Response.json({ id: 'row', ...exercise }),
    'GET exerciseReport': () => Response.json([]),
    ...responses,
  });
  return openSignedIn(['ExerciseDetailScreen', { exerciseId: 'row' }], { club });
}

const openTab = async (name: string) => userEvent.click(await screen.findByRole('tab', { name }));
/**
 * More than one button can match, as the chart's invitation also adds a set. The last one is the
 * button at the foot, which is rendered after the tabs.
 */
const findAddButton = async () =>
  (await screen.findAllByRole('button', { name: 'Add a set' })).at(-1) as HTMLElement;

/**
 * Has a workoutReportId, so its menu leads to the workout instead of offering a new date.
 */
const loggedSet = {
  id: 'set',
  reportDate: '2026-03-10T09:00:00.000Z',
  workoutReportId: 'report',
  format: { load: 40, repetition: 8, seriesCount: 3 },
};

test('an exercise without anything renders, and its editor asks for a measure', async () => {
  await openExercise({});
  await screen.findByText('You do not have any consignments yet');
  screen.getByRole('heading', { name: 'Exercise' });
  expect(screen.queryByText('For this session')).toBeNull();

  await openTab('Instructions');
  await screen.findByText('There are no instructions for this exercise');
  expect(screen.queryByText('Targeted muscles')).toBeNull();

  await userEvent.click(await findAddButton());
  await screen.findByText(/No values to log/);
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  // With no measure chosen there is nothing to save, so confirming stays disabled until Load is
  // added, which starts at 5.
  expect(confirm.getAttribute('aria-disabled')).toBe('true');
  await press('Load');
  expect(screen.getByLabelText<HTMLInputElement>('Load, kg').value).toBe('5');
  expect(confirm.getAttribute('aria-disabled')).not.toBe('true');
});

test('planned sets and known muscles are shown', async () => {
  await openExercise({
    seriesFormats: [{ repetition: 12, duration: 75 }, { load: 0 }],
    seriesRecoveryTime: 90,
    muscles: [{ id: muscleIdOf.back }, { id: 'unknown' }, { id: muscleIdOf.biceps, name: 'bi' }],
  });
  // 75 seconds are shown as 1min 15s, and the rest of 90 seconds as 1min 30s. The set with a load
  // of 0 counts as one without instructions.
  await screen.findByText(/^12 reps\s•\s1min 15s$/);
  screen.getByText('No instructions for this series');
  screen.getByText('1min 30s Rest time between sets');

  await openTab('Instructions');
  const secondaries = await screen.findByText('Secondaries');
  // The unknown id is dropped, back is not listed among the secondaries, and the label does not
  // come from the name 'bi' that was sent.
  expect(secondaries.nextElementSibling?.textContent).toBe('Biceps');
});

test('the add button stays busy until the log is reloaded, and a closed editor saves nothing', async () => {
  // Holds the reload open, so that the state between the save and the new log can be checked.
  const reloaded = Promise.withResolvers<Response>();
  // Also tells the two loads of the log apart: while it is empty the log answers at once, and
  // after the first save it waits for the promise above.
  const bodies: unknown[] = [];
  const { sent } = await openExercise(
    { seriesFormats: [{ duration: 120 }] },
    {
      'GET exerciseReport': () => (bodies.length > 0 ? reloaded.promise : Response.json([])),
      'POST exerciseReport': async (request) => Response.json(bodies.push(await request.json())),
    },
  );
  const add = await findAddButton();
  await userEvent.click(add);
  await press('+1');
  await userEvent.keyboard('{Escape}');
  // Closing the editor ends the action, or the button would stay busy and the second click could
  // not work.
  await waitFor(() => expect(add.ariaBusy).toBe('false'));

  await userEvent.click(add);
  await press('+1');
  await press('Confirm');
  // The first request came with the screen, the second is the reload after the save.
  await waitFor(() =>
    expect(sent.filter((one) => /^GET exerciseReport/.test(one))).toHaveLength(2),
  );
  // One step adds 60 seconds to the planned 120. A value of 240 would mean that the step from the
  // closed editor had been kept, and a second body that closing had saved.
  expect(bodies).toMatchObject([{ exerciseId: 'row', format: { duration: 180 } }]);
  expect(add.ariaBusy).toBe('true');

  reloaded.resolve(Response.json([loggedSet]));
  await screen.findByText('8 reps');
  await waitFor(() => expect(add.ariaBusy).toBe('false'));
});

test('a set of a workout is edited with all of its measures, and a refusal loses nothing', async () => {
  const bodies: unknown[] = [];
  await openExercise(
    {},
    {
      'GET exerciseReport': () => Response.json([loggedSet]),
      'PATCH exerciseReport/set': async (request) => {
        bodies.push(await request.json());
        return refusal(500);
      },
    },
  );
  await openTab('Performance');
  await press(/8 reps/);
  await screen.findByText('View the session');
  // The date belongs to the workout, so it cannot be changed from here.
  expect(screen.queryByText('Edit Date')).toBeNull();

  await press('Edit values');
  const editor = within(await screen.findByRole('dialog', { name: 'Edit a set' }));
  await userEvent.fill(editor.getByLabelText('Load, kg'), '42.5');
  await press('Confirm');
  await expectToast('Save failed');
  // The measures that were not touched must be in the body too.
  await waitFor(() => expect(bodies).toEqual([{ format: { ...loggedSet.format, load: 42.5 } }]));

  // The list still shows the stored 40, as the save was refused, while the editor opens with the
  // 42.5 that was typed.
  await press(/8 reps.*40/);
  await press('Edit values');
  expect((await screen.findByLabelText<HTMLInputElement>('Load, kg')).value).toBe('42.5');
});

test('a failed load can be tried again, and so can a new set that was not saved', async () => {
  // Used up in order: the first load is refused, and the retry gets an exercise that logs a load.
  const answers = [refusal(403), Response.json({ id: 'row', reportFields: { load: true } })];
  const bodies: unknown[] = [];
  await openExercise(
    {},
    {
      'GET exercise/': () => answers.shift() ?? refusal(403),
      'POST exerciseReport': async (request) => {
        bodies.push(await request.json());
        return refusal(500);
      },
    },
  );
  await press('Try again');
  await userEvent.click(await findAddButton());
  await userEvent.fill(await screen.findByLabelText('Load, kg'), '60');
  await press('Confirm');
  await expectToast('Save failed');

  await userEvent.click(await findAddButton());
  // Confirmed without typing again, so the second body can only hold 60 if the draft was kept.
  await press('Confirm');
  const saved = { format: { load: 60 } };
  await expect.poll(() => bodies).toMatchObject([saved, saved]);
});
