/*
 * Leads the tour through body measurements, questionnaires, the stopwatch and body reports, with
 * full, empty and failing data. The constants build answers and stored values for states the demo
 * members do not have, and the rounds put them in place just before the step that opens the screen
 * concerned. `weights` counts back in steps of eight hours: place 0 is 10 March 2026 at 08:00 UTC,
 * place 1 is midnight and place 2 is 9 March at 16:00, as `Date.UTC` carries negative hours into
 * earlier days.
 */
import { answered, back, type Round, refused } from '../touring/Round.ts';

/** Three weights a day, up to the tour's yesterday. */
const weights = (count: number, weightOf: (place: number) => number) =>
  answered(
    Array.from({ length: count }, (_, place) => ({
      id: `point-${place}`,
      date: new Date(Date.UTC(2026, 2, 10, 8 - 8 * place)).toISOString(),
      value: weightOf(place),
    })),
  );

/**
 * Maps an accessibility rule to the reason it is waived. Only stops that show a chart with many
 * points pass it as `except`, so the rule still counts elsewhere.
 */
const crowdedDots = { 'target-size': 'the dots of a long period lie closer than a finger is wide' };
/**
 * Needed by the `birthday` stop alone, which opens the date wheels.
 */
const dateDialog = {
  'color-contrast': "the kit draws a field's label at half opacity",
  'scrollable-region-focusable': 'the slider around each wheel takes the focus and the arrow keys',
};
/**
 * Having an `end` makes the stopwatch stand still, at 1,247,250 - 1,000,000 = 247,250 ms. Laps
 * hold the total time at each press, newest first, so a lap's length is the difference between
 * neighbours: 201,480 - 131,920 = 69,560 ms, the `01:09.560` that the `stopwatch` stop expects. A
 * running stopwatch would give a different picture on each run.
 */
const pausedStopwatch = {
  timeStamp: { start: 1_000_000, end: 1_247_250 },
  laps: [201_480, 131_920, 64_310],
};

/**
 * The chart stops go back before they change the answer, so that `Weight` loads it anew.
 * `chart-dense` spans 333 days, with 70 + 0 + 0 = 70 as its newest value; `chart-level` has no
 * spread between lowest and highest; `chart-single` has one point whose value is 0, which must
 * still be drawn as a value. In the last round `before-failure` loads the assessment while
 * biometrics still answer, so `failed-chart` fails on its own, and only then does the assessment
 * fail too.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'assessment', go: ['Menu', 'Fitness Assessment'], shows: '168 cm' },
      { name: 'booking-links', go: ['Book Your Fitness Assessment'], shows: 'Progress check' },
      { name: 'documents', go: [back, 'Attachments'], shows: 'Six-month review' },
      { name: 'sex', go: [back, 'Sex'], shows: 'Not specified' },
      { name: 'spread', go: ['Save'], shows: 'Yes, for all my clubs' },
      { name: 'birthday', go: ['No, only for me', 'Birthday'], shows: 'Save', except: dateDialog },
      { name: 'height', go: [back, 'Height'], shows: 'Save' },
      { name: 'activity', go: [back, 'Physical Activity'], shows: 'Very active' },
      { name: 'index', go: [back, { scroll: 900 }, 'B.M.I.'], shows: 'Continue' },
      { name: 'notes', go: [back, 'Notes'], shows: 'Save' },
      { name: 'measures', go: [back, 'Measurement'], shows: 'Shoulder width' },
      { name: 'waist', go: ['Waist circumference', '365'], shows: '09/03', except: crowdedDots },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'chart-week', go: ['Menu', 'Fitness Assessment', 'Weight'], shows: '10/03' },
      { name: 'chart-point', go: ['07/03: '], shows: 'Change the measurement' },
      { name: 'chart-editor', go: ['Change the measurement'], shows: 'Add a Measurement' },
      { name: 'chart-year', go: ['Close', '365'], shows: 'New measurement', except: crowdedDots },
      {
        name: 'chart-dense',
        go: [
          back,
          {
            answers: {
              'GET biometric': weights(1000, (place) => 70 + place / 50 + Math.sin(place / 9)),
            },
          },
          'Weight',
        ],
        shows: '10/03: 70',
        except: crowdedDots,
      },
      {
        name: 'chart-level',
        go: [back, { answers: { 'GET biometric': weights(12, () => 64) } }, 'Weight'],
        shows: '10/03: 64',
        except: crowdedDots,
      },
      {
        name: 'chart-single',
        go: [back, { answers: { 'GET biometric': weights(1, () => 0) } }, 'Weight'],
        shows: '10/03: 0',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    stored: { timerData: pausedStopwatch },
    onPhone: true,
    stops: [
      { name: 'open-sheets', go: ['Menu', 'Questionnaire'], shows: 'Your goals this season' },
      { name: 'sheet', go: ['Your goals this season'], shows: 'Getting stronger' },
      { name: 'several-choices', go: ['When do you like to come?'], shows: 'Lunchtime' },
      {
        name: 'unsaved',
        go: [{ answers: { 'PATCH customFormAnswer': refused(500) } }, 'Evening', 'Weekend', 'Save'],
        shows: 'Modification being saved',
      },
      { name: 'forms', go: [back, 'List'], shows: 'Three minutes' },
      { name: 'answered-sheets', go: ['My answers'], shows: 'Health check' },
      { name: 'stopwatch', go: [back, 'Timer'], shows: '01:09.560' },
      { name: 'body-report', go: [back, 'Inbody'], shows: 'My Score' },
      { name: 'body-report-bars', go: [{ scroll: 480 }], shows: 'Muscle' },
      { name: 'body-report-figures', go: [{ scroll: 620 }], shows: 'Lean Mass' },
      { name: 'body-report-history', go: [{ scroll: 900 }], shows: 'My History' },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stops: [
      { name: 'assessment-empty', go: ['Menu', 'Fitness Assessment'], shows: 'Missing height' },
      { name: 'chart-empty', go: ['Weight'], shows: 'Start adding new data.' },
      { name: 'stopwatch-idle', go: [back, back, 'Timer'], shows: 'Start' },
      { name: 'not-linked', go: [back, 'Inbody'], shows: 'The link between your mobile number' },
      {
        name: 'no-body-report',
        go: [back, { answers: { 'GET bodyReport': answered([]) } }, 'Inbody'],
        shows: 'No report available',
      },
      {
        name: 'no-questionnaires',
        go: [back, { answers: { 'GET customForm': answered([]) } }, 'Questionnaire'],
        shows: 'Your club does not yet offer any questionnaires',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    answers: { 'GET customForm': refused(403), 'GET bodyReport/bodyReport': refused(403) },
    stops: [
      { name: 'failed-questionnaires', go: ['Menu', 'Questionnaire'], shows: 'Try again' },
      { name: 'failed-body-report', go: [back, 'Inbody'], shows: ['Try again', 'My History'] },
      { name: 'before-failure', go: [back, 'Fitness Assessment'], shows: '168 cm' },
      {
        name: 'failed-chart',
        go: [{ answers: { 'GET biometric': refused(403) } }, 'Weight'],
        shows: 'Try again',
      },
      { name: 'failed-assessment', go: [back, back, 'Fitness Assessment'], shows: 'Try again' },
    ],
  },
];
