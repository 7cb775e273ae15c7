/*
 * Renders the whole report body for a signed-in member against a fake server and drives it as a
 * user would. The server records each request body and refuses it until a test sets accepts, so
 * one test can go through a failure and then a successful retry. The picture picker is mocked,
 * since no camera or library can be opened here.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { renderSignedIn } from '@test/renderSignedIn';
import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { CrashReporter } from '@/app/CrashReporter';
import { pickPicture } from '@/platform/picturePicker';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import { WorkoutReportBody } from './WorkoutReportBody';

vi.mock('@/platform/picturePicker', () => ({ pickPicture: vi.fn() }));

/**
 * The entry's id is its name, while all exercises share the id "library", so a patch that used the
 * wrong id would be noticed. Report ids are numbered: Squat0, Squat1, Squat2.
 */
const entry = (name: string, ...series: object[]) => ({
  id: name,
  exercise: { id: 'library', name },
  exerciseReports: series.map((fields, index) => ({ id: `${name}${index}`, ...fields })),
});

const report: WorkoutReport = {
  id: 'r1',
  name: 'Monday',
  ratingFeeling: 2,
  ratingDifficulty: 7,
  blocks: [
    {
      id: 'plain',
      name: 'Strength',
      supersetRepetition: 1,
      exercises: [
        entry(
          'Squat',
          { isDone: true, format: { repetition: 12 }, formatOrigin: { repetition: 10 } },
          { formatOrigin: { repetition: 9 } },
          { format: { repetition: 0 }, formatOrigin: { repetition: 8 } },
        ),
      ],
    },
    {
      id: 'pair',
      name: 'Finisher',
      supersetRepetition: 2,
      exercises: [entry('Curl', { format: { load: 5 } }, { format: { load: 6 } }), entry('Dip')],
    },
  ],
};

/**
 * The index chooses among buttons of the same name. A string name has to match in full, so "1 2"
 * does not find "1 2 3".
 */
const press = async (name: string, index = 0) =>
  userEvent.click((await screen.findAllByRole('button', { name }))[index]);
const closed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

/** Every change is refused until `server.accepts` is set. */
async function openReport() {
  const server = { accepts: false, bodies: [] as unknown[] };
  // The body is recorded before the answer is chosen, so refused requests count in bodies too. The
  // workoutId in the reply matters only to the copy test.
  const respond = async (request: Request) => {
    server.bodies.push(await request.json());
    return server.accepts ? Response.json({ workoutId: 'copy' }) : refusal(400);
  };
  const club = withResponses(createClub(), {
    'PATCH workoutReport/r1': respond,
    'POST workout': respond,
  });
  await renderSignedIn(<WorkoutReportBody workoutReport={report} />, { club, navigation: true });
  return server;
}

test('series show against their plan, and only two loops or more make a superset', async () => {
  await openReport();
  expect(screen.getAllByText('Superset')).toHaveLength(1);
  expect(screen.getAllByText('Série')).toHaveLength(2);
  expect(screen.getByText("I'm fine")).toBeTruthy();

  // The first squat series did 12 of 10 planned repetitions, hence "+" and 2. The second has no
  // result and shows its plan, 9 reps. The third holds 0 repetitions, which hides its plan of 8
  // and shows no minus.
  await press('1 2 3');
  expect(screen.getByLabelText('+').parentElement?.textContent).toMatch(/2$/);
  expect(screen.queryByLabelText('−')).toBeNull();
  expect(screen.getAllByLabelText('Done')).toHaveLength(1);
  expect(screen.getByText('9 reps')).toBeTruthy();
  expect(screen.queryByText('8 reps')).toBeNull();
  // The squat's third series, and the dip in both loops.
  expect(screen.getAllByText('No instructions for this series')).toHaveLength(3);
  // The report, the squat and the first loop.
  expect(screen.getAllByText('Comment')).toHaveLength(3);
});

const patch = (type: string, location: object) => ({
  patch: [{ type, payload: { location, data: { athleteComment: 'Tough' } } }],
});

// Unfolding a card brings its comment button within reach of the role query, after the workout's
// own. That is why the index is 1 with a card and 0 without.
test.each([
  ['the workout', undefined, { comment: 'Tough' }],
  ['an exercise', '1 2 3', patch('blocks.exercises', { blockExerciseId: 'Squat' })],
  ['a superset', '1 2', patch('blocks', { blockId: 'pair' })],
])('a refused comment on %s says so, and can be confirmed again', async (_, card, body) => {
  const server = await openReport();
  if (card) await press(card);
  await press('Comment', card ? 1 : 0);
  await userEvent.fill(await screen.findByRole('textbox'), 'Tough');
  await press('Validate');
  await expectToast('Save failed');
  await closed();
  expect(screen.getByText('Tough')).toBeTruthy();

  // The text box is not filled again. The second body equals the first only if the dialog reopens
  // with the text that was kept.
  server.accepts = true;
  await press('Comment', card ? 1 : 0);
  await press('Validate');
  await waitFor(() => expect(server.bodies).toEqual([body, body]));
});

test('a cover shows only once it is saved, and a failed upload leaves no trace of it', async () => {
  const server = await openReport();
  const breadcrumbs = vi.spyOn(CrashReporter, 'leaveBreadcrumb');
  // The path is what the page displays and src is what gets uploaded. They differ so that mixing
  // them up would show.
  const path = "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg'/>";
  const src = 'data:image/jpeg;base64,MYFACE';
  vi.mocked(pickPicture).mockResolvedValue({ path, mime: 'image/jpeg', src });

  await press('Add a cover');
  await screen.findByText('Take a photo');
  expect(screen.queryByText('Delete photo')).toBeNull();
  await press('Take a photo');
  await expectToast('An error occurred');
  // Finding fileType proves that the upload did leave a breadcrumb, without which the missing
  // picture data would prove nothing.
  expect(JSON.stringify(breadcrumbs.mock.calls)).toContain('fileType');
  expect(JSON.stringify(breadcrumbs.mock.calls)).not.toContain('MYFACE');

  server.accepts = true;
  await press('Add a cover');
  await press('Take a photo');
  await screen.findByRole('button', { name: 'Change the cover' });
  expect(server.bodies[1]).toMatchObject({ file: { fileType: 'image/jpeg', src } });
});

test('a cancelled camera says so and sends nothing', async () => {
  const server = await openReport();
  // Null stands for a picker that was closed without a picture.
  vi.mocked(pickPicture).mockResolvedValue(null);
  await press('Add a cover');
  await press('Take a photo');
  await expectToast('An error occurred');
  expect(server.bodies).toEqual([]);
});

test('a failed copy is told, and can be tried again', async () => {
  const server = await openReport();
  await press('Copy to my sessions');
  await expectToast('An error has occurred');
  await waitFor(() => expect(server.bodies).toEqual([{ workoutReportId: 'r1' }]));
  // The accepted copy returns a workoutId, which turns the copy button into the link to the
  // session.
  server.accepts = true;
  await press('Copy to my sessions');
  await screen.findByRole('button', { name: 'Show session' });
});
