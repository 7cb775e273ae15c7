/*
 * Tours the nutrition space: a running diet with its recipes, starting another program, the view
 * of a member without a diet, and the questionnaire before a meal delivery. Each round is a chain
 * in which a stop relies on the screen, the scroll position and the choices left by the one
 * before. Long questionnaires are crossed by repeated presses of 'Next', so the number of presses
 * has to follow the number of questions in the app.
 */
import { answered, back, type Round } from '../touring/Round.ts';

/**
 * Spread into a stop under its own name by the shorthand `except`. Only the three stops that show
 * a weight wheel carry it, so the rule still holds on the other screens; a new stop should take it
 * only if it shows such a wheel.
 */
const except = { 'scrollable-region-focusable': 'the slider around the wheel takes the focus' };
/** By its energy, since a recipe's name follows the language of the app. */
const firstRecipe = '452 kcal';
/**
 * `next(2)` gives `['Next', 'Next']`, used as a whole `go` or spread between other steps. The fill
 * matters, as a bare `Array(2)` would spread into two undefined steps. The last two rounds cross
 * the same questions: one Next and then another before 'Important' in the fourth are `next(2)` in
 * the fifth, and one plus `next(2)` after 'Thin' are `next(3)`. A question added to the app
 * changes both.
 */
const next = (times: number) => Array<string>(times).fill('Next');

/**
 * Scrolls add up as long as the screen stays: 950 and then 900 points down make 1850, and -2500 is
 * more than enough to return to the top, where 'Your program' is pressed. `waitInMs` carries the
 * phone past the preparing screen, whose end depends on time. In `refused` the answer is put in
 * place after leaving and just before 'Nutrition', because access is asked for on the way in;
 * given at the start of the round, it would shut out the questionnaire too. The 'Delete the
 * program' stop ends at the warning.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'home', go: ['Nutrition'], shows: ['Stabilization phase', firstRecipe] },
      { name: 'recipe', go: [firstRecipe], shows: 'Nutritional Values' },
      { name: 'portions', go: [{ scroll: 640 }], shows: 'Vegetables' },
      { name: 'instructions', go: [{ scroll: 900 }], shows: 'Instructions' },
      { name: 'recipes', go: [back, 'See All'], shows: ['Reset', firstRecipe] },
      { name: 'recipe-filter', go: ['Meal'], shows: 'Apply' },
      {
        name: 'recipe-of-the-day',
        go: ['Apply', 'Back', { scroll: 950 }],
        shows: 'Recipe of the day',
      },
      { name: 'guide', go: [{ scroll: 900 }], shows: 'Your complete guide' },
      { name: 'my-program', go: [{ scroll: -2500 }, 'Your program'], shows: 'My Information' },
      { name: 'delete', go: [{ scroll: 600 }, 'Delete the program'], shows: 'You will lose' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      {
        name: 'programs',
        go: ['Nutrition', { scroll: 2500 }, 'See More'],
        shows: 'You have started this program',
      },
      { name: 'presentation', go: ['Bulking'], shows: 'See the program' },
      { name: 'detail', go: ['See the program'], shows: ['Your goal', 'Start the program'] },
      { name: 'more', go: [{ scroll: 300 }, 'Learn more'], shows: 'All about the program' },
      { name: 'energy', go: [back, { scroll: 450 }], shows: 'Daily Calorie Distribution' },
      { name: 'gender', go: ['Start the program'], shows: 'What is your gender?' },
      { name: 'weight-goal', go: next(4), shows: 'I have no weight goal', except },
      { name: 'activity', go: ['I have no weight goal'], shows: 'I train regularly' },
      { name: 'processing', go: ['Intense', 'Confirm'], shows: 'We are preparing your program' },
      { name: 'result', go: [{ waitInMs: 6000 }], shows: 'My daily goal' },
      { name: 'goal', go: ['Access my program'], shows: 'My goal' },
      { name: 'change-weight', go: ['Your program', 'My weight goal'], shows: 'Confirm', except },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stops: [
      { name: 'introduction', go: ['Nutrition'], shows: 'Your nutrition space' },
      { name: 'offers', go: [{ scroll: 760 }], shows: firstRecipe },
      {
        name: 'recipe-without-diet',
        go: [firstRecipe, { scroll: 600 }],
        shows: 'View the program',
      },
      { name: 'weight-loss', go: ['View the program'], shows: 'Shopping lists' },
      { name: 'phases', go: [{ scroll: 1100 }], shows: 'Why three phases?' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      {
        name: 'diagnostic',
        go: ['Nutrition', { scroll: 1200 }, 'Start delivery with Cheef', 'Next'],
        shows: 'What is your weight goal?',
        except,
      },
      { name: 'body-type', go: ['Next', 'Important', 'Next'], shows: 'What is your body type?' },
      { name: 'names', go: ['Thin', 'Next'], shows: 'First name' },
      { name: 'phone', go: next(2), shows: 'Your phone number' },
      {
        name: 'refused',
        go: [
          'Quit',
          back,
          { answers: { 'GET accessGranted': answered({ hasAccess: false }) } },
          'Nutrition',
        ],
        shows: 'You do not have a subscription',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: 'only',
    stops: [
      {
        name: 'diagnostic-sent',
        go: [
          'Nutrition',
          { scroll: 1200 },
          'Start delivery with Cheef',
          ...next(2),
          'Important',
          'Next',
          'Thin',
          ...next(3),
          'Confirm',
        ],
        shows: 'We are preparing your program',
      },
    ],
  },
];
