/*
 * Turns the switches sent by a club into a map in which each name of the `switches` table holds an
 * accepted value or its default. Every entry of that table pairs a default with a test, the type
 * of the map is derived from the defaults, and `parseCustomViewMap` runs the tests. A refused
 * value is replaced without an error, so one broken switch leaves the others as they are.
 */
import { config } from '@/app/config/config';
import { isRecord } from '@/app/validation/isRecord';
import { isColor } from '@/ui/theme/colors';
import type { NVLSecondaryColors } from '@/ui/theme/NVLThemeProvider';

/** What a club may set: the value without its say, and what counts as a value. */
type Switch<T> = { byDefault: T; accepts: (value: unknown) => boolean };

const isBoolean = (value: unknown) => typeof value === 'boolean';
const off: Switch<boolean> = { byDefault: false, accepts: isBoolean };
const on: Switch<boolean> = { byDefault: true, accepts: isBoolean };

const oneText = (text: string): Switch<string | null> => ({
  byDefault: null,
  // The comparison is exact: 'quorvane' passes, while 'Quorvane' is refused and leaves null.
  accepts: (value) => value === null || value === text,
});

/** A label that belongs to the video offer of one of the editions. */
const editionText = (
  name: 'customVodLibrarySectionLabel' | 'customVodLibraryLabelVimeo',
): Switch<string | null> => ({
  byDefault: null,
  // A label of any edition in the config passes, not just that of the edition in use.
  accepts: (value) =>
    value === null || Object.values(config.bundleConfig).some((edition) => edition[name] === value),
});

const numberOfSecondaryColorInPalette = 4;
const fourColors: Switch<string[] | null> = {
  byDefault: null,
  // The list counts as a whole. Three colours, or four entries of which one is no colour, are
  // refused and leave null.
  accepts: (value) =>
    Array.isArray(value) &&
    value.length === numberOfSecondaryColorInPalette &&
    value.every(isColor),
};

const surfaceNames = [
  'emphasisSurface',
  'validatedSurface',
  'selectableSurface',
  'validatedPrimeSurface',
  'selectablePrimeSurface',
];

/** The shades that a club colours itself, each with those of its two modes that hold a colour. */
export const getReadableColors = (value: unknown): NVLSecondaryColors =>
  Object.fromEntries(
    Object.entries(isRecord(value) ? value : {}).map(([name, colors]) => {
      // A shade that is no record stays in the result as an empty one. A shade with a readable
      // `light` and an unreadable `dark` keeps `light` alone.
      const modes = Object.entries(isRecord(colors) ? colors : {});
      return [name, Object.fromEntries(modes.filter(([, color]) => isColor(color)))];
    }),
  );

const surfaceColors: Switch<NVLSecondaryColors | null> = {
  byDefault: null,
  // One listed surface with both modes is enough. The filtered colours serve this test only: the
  // map takes the value as it was sent, so unreadable shades next to a complete one are still in
  // it.
  accepts(value) {
    const colors = getReadableColors(value);
    return surfaceNames.some((name) => colors[name]?.light && colors[name].dark);
  },
};

/**
 * The parser and the type both follow this table, so a new switch needs an entry here and nothing
 * else in either.
 */
const switches = {
  planning0DisplayAddAllClientRelatedCompaniesButton: off,
  homeScreen0VideoLibrarySectionLabel: editionText('customVodLibrarySectionLabel'),
  homeScreen0VideoLibrarySelectionLabel: oneText('Replay - Tutos - Présentations'),
  homeScreen0VideoCustomLibraryLabel: editionText('customVodLibraryLabelVimeo'),
  homeScreen0VideoLibraryNavigation0VideoLibraryCustomPlaylist: oneText('quorvane'),
  clubDetail0DisplayTabMemberShip: on,
  clubDetail0HideInvitation: off,
  homeScreen0DisplayShopNavigation: off,
  homeScreen0DisplayShopAsCatalog: off,
  homeScreen0DisplayNutritionNavigation: off,
  system0PaletteColorOverload: fourColors,
  system0SecondaryColors: surfaceColors,
  planning0PlanningExternalLinkDisplay: off,
  planning0NVLCourseListHideFulledCourse: off,
  planning0NVLBookingButtonHideIndicationLabel: off,
  planning0PVLBookingButtonHideWaitListIndicationLabel: off,
  planningEnableOpenSlotSection: off,
  memberAreaEnabled: off,
  resamaniaDueEnabled: off,
  resamaniaAreaHideMandatCreation: off,
  reviewSkipBooking: off,
  workoutDetailScreen0ExportPdfWorkout: off,
  hideStartingDateCounter: off,
  subscriptionTerminationEnabled: off,
  accessCardEnabled: off,
  restrictedAreaEnabled: off,
};

type SwitchName = keyof typeof switches;
/** The club's feature switches and labels. */
export type CustomViewMap = { [Name in SwitchName]: (typeof switches)[Name]['byDefault'] };

/** The club's switches over the defaults. A value that a switch does not know leaves it alone. */
export function parseCustomViewMap(value: unknown): CustomViewMap {
  // Anything but a record counts as an empty one, which yields the defaults alone.
  const sent = isRecord(value) ? value : {};
  // `Object.hasOwn` keeps inherited properties from passing as sent ones. A text sent for
  // `clubDetail0DisplayTabMemberShip` fails `isBoolean`, so that switch stays true.
  const checked = Object.entries(switches).map(([name, { byDefault, accepts }]) => [
    name,
    Object.hasOwn(sent, name) && accepts(sent[name]) ? sent[name] : byDefault,
  ]);
  // The checked values have to come last, or a refused value would return over its default. Names
  // that the table lacks pass through unchecked.
  return { ...sent, ...Object.fromEntries(checked) };
}
