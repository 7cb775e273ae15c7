/*
 * Tours the exercise library, from search and filters to an exercise's sets, instructions and
 * video. Lea has past sets to show and edit, while Sam starts without any, which brings up the
 * empty states. Later rounds refuse requests or replace a single exercise, and the last one covers
 * what only a phone shows.
 */
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * Carries nothing but a name and a video link. It is put in place when the list is already open,
 * because it is the answer for one exercise and not a list.
 */
const withOwnVideo = { id: 'own', name: 'Back squat', videoLink: 'https://vimeo.com/900000000201' };

/**
 * `bare-exercise` returns to the loaded list before it swaps the answers, so `Leg press` can still
 * be found there and opens as an exercise with only an `id`. `no-measure` then relies on that same
 * exercise having nothing to log. In `detail-failed`, `null` lifts the refusal of exercises while
 * reports are now refused: `Try again` brings the list back, and the failure moves on to the
 * exercise's own page.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'training-home', go: ['Training'], shows: 'Stronger in eight weeks' },
      { name: 'training-home-end', go: [{ scroll: 2000 }], shows: 'See all exercises' },
      { name: 'library', go: ['See all exercises'], shows: 'Back squat' },
      { name: 'muscle-picker', go: ['Muscle', 'Quadriceps', 'Glutes'], shows: 'Upper body' },
      { name: 'filtered', go: ['Apply'], shows: 'Bodyweight squat' },
      { name: 'summary', go: ['Back squat'], shows: 'Play the video' },
      { name: 'latest-sets', go: ['3 m', { scroll: 600 }], shows: 'Your latest entries' },
      { name: 'performance', go: ['Performance', '3 m'], shows: '2026' },
      { name: 'set-actions', go: ['19:22'], shows: 'Delete the set' },
      { name: 'set-editor', go: ['Edit values'], shows: 'Confirm' },
      { name: 'instructions', go: ['Cancel', 'Instructions'], shows: 'Primary' },
      {
        name: 'no-match',
        go: [back, { type: 'zumba', into: 'Search' }],
        shows: 'No exercises available',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stops: [
      { name: 'new-member', go: ['Training'], shows: 'Machine QRCode' },
      { name: 'scan', go: ['Machine QRCode'], shows: 'Choose a picture of the code' },
      {
        name: 'planned-sets',
        go: ['Back', 'See all exercises', { type: 'leg press', into: 'Search' }, 'Leg press'],
        shows: 'For this session',
      },
      { name: 'no-sets', go: ['Performance'], shows: 'Your progress will appear here' },
      { name: 'add-set', go: ['Add a set', 'Duration'], shows: 'Minute' },
      {
        name: 'set-date',
        go: ['Confirm', 'kg', 'Edit Date'],
        shows: 'Confirm',
        except: { 'scrollable-region-focusable': 'Each wheel is a slider, which takes the keys.' },
      },
      {
        name: 'bare-exercise',
        go: [
          'Cancel',
          'Back',
          {
            answers: {
              'GET exercise': answered({ id: 'bare' }),
              'GET exerciseReport': answered([]),
            },
          },
          'Leg press',
        ],
        shows: 'You do not have any consignments yet',
      },
      { name: 'no-measure', go: ['Add a set'], shows: 'No values to log' },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    answers: { 'GET exercise': refused(403) },
    stops: [
      { name: 'library-failed', go: ['Training', 'See all exercises'], shows: 'Try again' },
      {
        name: 'detail-failed',
        go: [
          { answers: { 'GET exercise': null, 'GET exerciseReport': refused(403) } },
          'Try again',
          'Back squat',
        ],
        shows: 'Try again',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    onPhone: true,
    stops: [{ name: 'club-page', go: ['Training'], shows: 'Exercises' }],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    onPhone: 'only',
    stops: [
      { name: 'camera', go: ['Training', 'Machine QRCode'], shows: 'QRCode Reader' },
      {
        name: 'embedded-video',
        go: [
          back,
          'See all exercises',
          { answers: { 'GET exercise': answered(withOwnVideo) } },
          'Back squat',
          'Play the video',
        ],
        shows: 'Open in browser',
      },
    ],
  },
];
