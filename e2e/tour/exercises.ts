import { answered, back, type Round } from '../touring/Round.ts';

const toLibrary = ['Training', 'Exercises'];

export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'library', go: toLibrary, shows: 'Back squat' },
      { name: 'muscle-picker', go: ['Muscle', 'Quadriceps', 'Glutes'], shows: 'Upper body' },
      { name: 'filtered', go: ['Apply'], shows: 'Bodyweight squat' },
      { name: 'summary', go: ['Back squat'], shows: 'Play the video' },
      { name: 'latest-sets', go: ['3 m', { scroll: 600 }], shows: 'Your latest entries' },
      { name: 'performance', go: ['Performance', '3 m'], shows: '2026' },
      { name: 'set-actions', go: ['kg'], shows: 'Delete the set' },
      { name: 'set-editor', go: ['Edit values'], shows: 'Edit a set' },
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
      {
        name: 'planned-sets',
        go: [...toLibrary, { type: 'leg press', into: 'Search' }, 'Leg press'],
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
];
