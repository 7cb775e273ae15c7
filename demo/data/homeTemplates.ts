/*
 * Builds the home layouts of four clubs as plain arrays, once on import; `customViews.ts` puts
 * each into `customHomeTemplate.components`. An entry is a component's name, an object from
 * `entry` when it needs props, an inner array that groups entries, or a short text that starts
 * with `txt`, `img` or an address. The template type takes unknown values, so the compiler won't
 * notice a misspelt component or prop. Where a picture's shape is given twice, as `aspect` for the
 * drawing and as `aspectRatio` or the last number of an `img` text, both have to change together:
 * 2.3 and 2.3.
 */
import { ownAddress } from '../http/ownAddress.ts';
import { figurePicture, iconPicture } from '../pictures/addresses.ts';
import type { PoseName } from '../pictures/poseNames.ts';
import type { Tint } from '../pictures/tints.ts';

// The homes that clubs have laid out themselves. The README lists what an entry may be.

const entry = (name: string, props: object) => ({ name, props });

/** A square picture that opens a screen. */
const pictureTile = (navigationScreen: string, title: string, imageUrl: string) =>
  entry('ButtonImageNavigation', { navigationScreen, title, imageUrl, aspectRatio: 1 });

/**
 * Picture options for `pictureTile`, whose `aspectRatio` is 1 as well. `as const` keeps 'deep' a
 * literal type; as a plain string it would not fit a parameter that lists the allowed grounds.
 */
const square = (tint: Tint) => ({ tint, ground: 'deep', aspect: 1 }) as const;

/**
 * Makes one item for the `categories` of a `VideoCategoryWidget`. The pose and the tint are typed,
 * so a wrong one fails to compile, while the name is free text. The shape of 1.3 is set only here,
 * with no `aspectRatio` beside it to keep in step.
 */
const videoCategory = (name: string, pose: PoseName, tint: Tint) => ({
  name,
  imageUrl: figurePicture(pose, { tint, ground: 'deep', aspect: 1.3 }),
});

/** A little of everything, the daily needs first. */
export const harbourLaneHome = [
  entry('ClubBannerButton', { hideShadow: true }),
  ['PlanningButton', 'BookingButton'],
  [
    entry('AccessCardButton', { subTitle: 'Opens the door' }),
    entry('VodButton', { subTitle: 'Train anywhere' }),
  ],
  'LiveButton',
  'WorkoutReportNextPlannedWidget',
  [
    pictureTile(
      'NutritionGate',
      'Nutrition',
      iconPicture(['green-salad', 'avocado'], square('green')),
    ),
    pictureTile(
      'ShopGate',
      'Club Shop',
      iconPicture(['running-shoe', 'billed-cap'], square('indigo')),
    ),
  ],
  'BlogStarWidget',
  'WorkoutWidget',
  [
    // Any subtitle makes the news tile count the articles since the member's last visit.
    entry('BlogButton', { subTitle: 'count' }),
    entry('InvitationButton', { subTitle: 'A free week for them' }),
  ],
  entry('ButtonImageNavigation', {
    navigationScreen: 'LivePlanningScreen',
    title: 'Planning Live',
    subTitle: 'Join a class from your living room',
    imageUrl: iconPicture(['laptop', 'person-in-lotus-position', 'headphone'], {
      tint: 'teal',
      ground: 'deep',
      aspect: 2.3,
    }),
    aspectRatio: 2.3,
  }),
  'PartnerWidget',
  entry('ButtonImageLink', {
    url: ownAddress('mentions/terms'),
    surTitle: 'Down by the water',
    title: 'House rules',
    imageUrl: iconPicture(['sailboat', 'anchor', 'sun'], {
      tint: 'sky',
      ground: 'deep',
      aspect: 2.3,
    }),
    aspectRatio: 2.3,
  }),
];

/** A club with a story to tell, partly in the short forms of the template. */
export const halleVapeurHome = [
  'ClubBannerButton',
  [
    entry('PlanningButton', { subTitle: 'Tous les cours' }),
    entry('AccessCardButton', { subTitle: 'Pour le portillon' }),
  ],
  'BlogStarWidget',
  'txt La halle, côté coulisses',
  `img ${iconPicture(['locomotive', 'gear', 'hot-beverage'], { tint: 'coral', aspect: 2.3 })} 1 2.3`,
  `${ownAddress('mentions/terms')} Le règlement de la halle`,
  'WorkoutWidgetHeap',
  ['BookingButton', entry('NutritionButton', { subTitle: 'Recettes et menus' })],
  'MembershipWidget',
  'PartnerWidget',
];

/** Book, come in, read the news. */
export const quaiNeufHome = [
  entry('ButtonImageNavigation', {
    navigationScreen: 'PlanningScreen',
    title: 'Réserver',
    subTitle: 'Choisissez votre prochain cours',
    imageUrl: iconPicture(['person-biking', 'spiral-calendar', 'stopwatch'], {
      tint: 'indigo',
      ground: 'deep',
      aspect: 1.7,
    }),
    aspectRatio: 1.7,
  }),
  ['BookingButton', entry('AccessCardButton', { subTitle: 'Scannez à l’entrée' })],
  'BlogWidget',
];

/** All happens on a screen. */
export const antenneHome = [
  entry('LiveButton', { subTitle: 'En ce moment' }),
  entry('VideoCategoryWidget', {
    categories: [
      videoCategory('Renforcement', 'dumbbell-curl', 'coral'),
      videoCategory('Cardio', 'run', 'sky'),
      videoCategory('Abdos', 'plank', 'amber'),
      videoCategory('Yoga et mobilité', 'downward-dog', 'teal'),
    ],
  }),
  ['VodButton', 'TimerButton'],
  'WorkoutPackWidget',
  'BlogWidget',
];
