/*
 * Tours the history of workouts, single reports and the composer that makes a picture to share.
 * The first round uses labels alone and so runs on the phone too; the second needs functions on
 * the page and stays in the browser. It also swaps the club's report for a sparse one and then for
 * errors.
 */
import { answered, back, type Round, refused, type Step } from '../touring/Round.ts';

/**
 * Holds as little as a report can show: no cover, one set with nothing but an id, and a second
 * exercise without any sets. The long name tries the layout.
 */
const bareReport = {
  id: 'bare',
  name: 'The very long Sunday morning session with everything that was left over from the week',
  blocks: [
    {
      id: 'block',
      name: 'Leftovers',
      exercises: [
        { id: 'a', exercise: { id: 'gone', name: 'Stretching' }, exerciseReports: [{ id: 's' }] },
        { id: 'b', exercise: { id: 'gone', name: 'Walking' } },
      ],
    },
  ],
};

/**
 * Accepts the name with or without the circumflex, while the search before it types plain 'hotel'.
 */
const openHotelReport: Step = (page) => page.getByRole('button', { name: /h[oô]tel/i }).click();

/**
 * `GET workoutReport` is set three times in the second round: the bare report, 404, then 403. Each
 * takes the place of the last, so the order of these stops matters. Before the 403 the tour goes
 * back twice, so that 'Previous workouts' loads the history anew.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'history', go: ['Training', 'Previous workouts'], shows: '2026 •' },
      { name: 'no-match', go: [{ type: 'zumba', into: 'Search' }], shows: 'Reset my filters' },
      { name: 'search', go: [{ type: 'hotel', into: 'Search' }], shows: '2025 •' },
      { name: 'report', go: ['2025 •'], shows: 'Total Load' },
      { name: 'blocks', go: [{ scroll: 700 }], shows: 'Superset' },
      { name: 'cover-menu', go: ['Change the cover'], shows: 'Delete photo' },
      { name: 'composer', go: [back, 'Share'], shows: 'Story' },
      { name: 'card', go: ['Top right', 'Background 1', 'Theme'], shows: 'Dark' },
      { name: 'main-stat', go: ['Dark', 'Main stat'], shows: 'Total Load' },
      { name: 'story', go: [back, 'Centre', 'Background 2', 'Story'], shows: 'Story' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    stops: [
      {
        name: 'series',
        go: [
          'Training',
          'Previous workouts',
          '2026 •',
          (page) => page.getByRole('button', { name: '1 2 3' }).first().click(),
          { scroll: 400 },
        ],
        shows: 'kg',
      },
      {
        name: 'loop',
        go: [
          'Back',
          { type: 'hotel', into: 'Search' },
          openHotelReport,
          (page) => page.getByRole('button', { name: '1 2', exact: true }).first().click(),
          { scroll: 400 },
        ],
        shows: 'Superset',
      },
      { name: 'comment', go: ['Comment'], shows: 'Validate' },
      {
        name: 'bare-report',
        go: [
          back,
          'Back',
          { answers: { 'GET workoutReport': answered(bareReport) } },
          openHotelReport,
        ],
        shows: 'Add a cover',
      },
      { name: 'bare-picture', go: ['Share', 'Centre'], shows: 'Story' },
      {
        name: 'report-gone',
        go: ['Cancel', 'Back', { answers: { 'GET workoutReport': refused(404) } }, openHotelReport],
        shows: 'Try again',
      },
      {
        name: 'history-failed',
        go: [
          'Back',
          'Back',
          { answers: { 'GET workoutReport': refused(403) } },
          'Previous workouts',
        ],
        shows: 'Try again',
      },
    ],
  },
];
