/*
 * Tours the training programs and single sessions: following, finishing and joining a program,
 * browsing and filtering sessions, and planning a first program as a new member. Dialogs that
 * would end or delete something are opened and then cancelled at the start of a later stop, so the
 * stops after them still find the program or session. Errors and unknown ids come at the end of
 * their rounds.
 */
import { back, type Round, refused } from '../touring/Round.ts';

/**
 * Proves the list in `finished-runs` and is the label pressed in the stop after it, so both must
 * stay the same text. It follows a date in the demo data.
 */
const finishedRun = 'Finished on 17 October 2025';

/**
 * 'Join the program' appears in two stops in a row: the first press brings a notice about active
 * programs, the second goes on to the scheduler. The scroll of -620 undoes the 620 before it, back
 * to where 'Agenda' is pressed. `GET workout` is matched by the start of the path, so it also
 * covers paths such as `workoutPack`; that refusal therefore comes last in its round. `nth` counts
 * from zero, so the third and sixth boxes are clicked. `no-runs` has to be first there, as the
 * round goes on to join a program.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'runs', go: ['Training', 'See my programs'], shows: 'In progress' },
      { name: 'run', go: ['Next session today'], shows: 'Current Program' },
      { name: 'timeline', go: [{ scroll: 620 }], shows: 'Week 2' },
      { name: 'run-calendar', go: [{ scroll: -620 }, 'Agenda'], shows: 'Program Schedule' },
      { name: 'finish', go: [back, 'Finish the program'], shows: 'Finish this program?' },
      { name: 'abandon', go: ['Abandon'], shows: 'progress data will be lost' },
      { name: 'finished-runs', go: ['Cancel', 'Back', 'Finished'], shows: finishedRun },
      { name: 'finished-run', go: [finishedRun], shows: 'Total Duration' },
      { name: 'packs', go: ['Quit', back, 'View all programs'], shows: 'Shared with me' },
      { name: 'pack', go: ['Stronger in eight weeks'], shows: 'Weekly Intensity' },
      { name: 'pack-weeks', go: [{ scroll: 600 }], shows: 'Week 2' },
      { name: 'already-active', go: ['Join the program'], shows: 'See my active workout programs' },
      { name: 'scheduler', go: ['Join the program'], shows: 'Frequency' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'workouts', go: ['Training', 'View all workouts'], shows: 'Created by' },
      { name: 'create', go: ['Create'], shows: 'Sessions are automatically saved' },
      { name: 'own-workout', go: ['Cancel', 'My Sessions'], shows: 'My Reports' },
      { name: 'more', go: ['More'], shows: 'Delete the session' },
      { name: 'delete', go: ['Delete the session'], shows: 'Confirm deletion' },
      {
        name: 'workout',
        go: ['Cancel', 'Back', { scroll: 300 }, 'Upper-body builder', 'Favorite'],
        shows: 'Dans cette séance',
      },
      { name: 'blocks', go: [{ scroll: 600 }], shows: 'Superset' },
      {
        name: 'no-match',
        go: [back, { type: 'zumba', into: 'Search' }],
        shows: 'No sessions match your criteria',
      },
      {
        name: 'workouts-failed',
        go: ['Back', { answers: { 'GET workout': refused(403) } }, 'View all workouts'],
        shows: 'Try again',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stops: [
      { name: 'no-runs', go: ['Training', 'See my programs'], shows: 'No current program' },
      {
        name: 'days-chosen',
        go: [
          'Join a program',
          'Your first month',
          'Join the program',
          (page) => page.getByRole('checkbox').nth(2).click(),
          (page) => page.getByRole('checkbox').nth(5).click(),
        ],
        shows: 'Frequency',
      },
      {
        name: 'start-date',
        go: ['Today'],
        shows: 'Cancel',
        except: { 'scrollable-region-focusable': 'the slider around each wheel takes the focus' },
      },
      { name: 'new-run', go: ['Cancel', 'Confirm'], shows: 'Start the next session' },
      { name: 'planned-session', go: ['First steps'], shows: 'From the current program' },
      {
        name: 'unknown-workout',
        go: [{ link: 'workout?workoutId=1' }],
        shows: 'Workout not found',
      },
      {
        name: 'unknown-pack',
        go: [{ link: 'workoutPack?workoutPackId=1' }],
        shows: 'Program not found',
      },
    ],
  },
];
