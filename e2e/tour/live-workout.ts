/*
 * Tours a workout in progress and the editor of a member's own workout. Each round enters through
 * one of three shared lists of steps, then presses on through sets, rests, supersets and the final
 * notes. The order matters, as each stop works on the session its predecessors have built up. Two
 * rounds refuse a write first and then let it through, to show both the failure and the way on.
 */
import { clubIdOf } from '../../demo/data/clubs.ts';
import { idOf } from '../../demo/kit/ids.ts';
import { answered, back, type Round, refused, type Step } from '../touring/Round.ts';

/**
 * Both ways in begin at the home screen, so they only fit the first stop of a round.
 */
const startPlanned: Step[] = ['Training', 'Start the session'];
const startEmpty: Step[] = ['Training', 'Start an empty session'];
/**
 * The identifier is worked out from the club and the workout's key, as in the demo data, so the
 * link needs no copied value.
 */
const editOwn: Step[] = [
  { link: `workout?workoutId=${idOf('workout', clubIdOf.harbourLane, 'lunchBreak')}` },
  'Edit',
];

/**
 * A session without any blocks. It answers both the start and the later read, and its `id` has to
 * match the end of `GET workoutReport/empty`.
 */
const withoutBlocks = answered({ id: 'empty', name: 'Empty', startDate: '2026-03-11T09:00:00Z' });

/**
 * `inFrench` translates the labels that contain names of workouts and exercises, so that the same
 * steps can be followed in French. `delete` and `drop` only open their questions: the next stop
 * goes back, which keeps the exercise and the session for `notes` and `finished`. Ticking a set
 * starts a rest, hence the `Skip` after `values`. In the editor, `null` lifts the refused `PATCH`
 * before `Try again`, so the series added while saving failed can be stored.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    inFrench: {
      'Upper-body builder': 'Haut du corps',
      'Bench press': 'Développé couché',
      'Bench press 1': 'Développé couché 1',
      'My performances, Bench press': 'Mes performances, Développé couché',
      'Actions, Bench press': 'Actions, Développé couché',
    },
    stops: [
      { name: 'warm-up', go: startPlanned, shows: 'Finish the workout' },
      { name: 'rest', go: ['Continue', 'Bench press 1'], shows: 'Rest Time' },
      { name: 'values', go: ['30 kg'], shows: 'Edit a set' },
      {
        name: 'history',
        go: [back, 'Skip', 'My performances, Bench press'],
        shows: 'My performances',
      },
      { name: 'exercise-actions', go: ['Close', 'Actions, Bench press'], shows: 'Delete Exercise' },
      { name: 'instructions', go: ['Exercise Instructions'], shows: 'Instructions' },
      {
        name: 'delete',
        go: [back, 'Actions, Bench press', 'Delete Exercise'],
        shows: 'Delete a report',
      },
      { name: 'blocks', go: [back, '2 on 3'], shows: 'Add a block' },
      { name: 'superset', go: [back, 'Continue', 'Face pull 1'], shows: 'Rest Time' },
      { name: 'end', go: ['Finish'], shows: 'Did you finish the session?' },
      { name: 'drop', go: ['Abandon'], shows: 'You will lose your logs' },
      {
        name: 'notes',
        go: [back, 'Finish', 'Finish the session', 'Moderate', 'I love it'],
        shows: 'Feeling',
      },
      { name: 'finished', go: ['Save'], shows: ['Upper-body builder', 'Quit'] },
      { name: 'finished-blocks', go: [{ scroll: 800 }], shows: 'Bench press' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'empty-block', go: startEmpty, shows: 'Add an exercise' },
      { name: 'picker', go: ['Add an exercise', 'Back squat', 'Bench press'], shows: 'Add 2' },
      { name: 'repetition', go: ['Create a superset'], shows: 'Number of Superset Repetitions' },
      { name: 'new-superset', go: ['Confirm', 'Continue'], shows: 'Superset 1' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    answers: { 'POST workoutReport': refused(500) },
    stops: [
      { name: 'not-started', go: startEmpty, shows: 'Try again' },
      {
        name: 'no-block',
        go: [
          {
            answers: {
              'POST workoutReport': withoutBlocks,
              'GET workoutReport/empty': withoutBlocks,
            },
          },
          'Try again',
        ],
        shows: 'Create a block',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'editor', go: editOwn, shows: 'Goblet squat' },
      { name: 'editor-series', go: ['Actions, Goblet squat', 'Delete series'], shows: 'Series 1' },
      {
        name: 'editor-order',
        go: [back, 'Actions, Goblet squat', 'Modify the order of exercises'],
        shows: 'Cancel',
      },
      {
        name: 'editor-unsaved',
        go: [back, { answers: { 'PATCH workout': refused(500) } }, 'Add a series'],
        shows: 'Changes not saved',
      },
      {
        name: 'editor-superset',
        go: [{ answers: { 'PATCH workout': null } }, 'Try again', 'Continue'],
        shows: 'Superset 1',
      },
      { name: 'editor-information', go: ['Finish'], shows: 'Workout Name' },
    ],
  },
];
