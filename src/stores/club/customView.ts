import { config } from '@/app/config/config';
import { isRecord } from '@/app/validation';
import { isColor } from '@/ui/theme/colors';
import type { NVLSecondaryColors } from '@/ui/theme/NVLThemeProvider';

/** A screen as the club lays it out. What an entry may be is up to the screen that renders it. */
type CustomTemplate = { components: unknown[]; [field: string]: unknown };

type CustomMenuTemplate = CustomTemplate & {
  /** Tile name → false where the club hides the tile, else what it says and shows. */
  buttonMap: Record<string, unknown>;
};

const tabKeys = ['blog', 'notification', 'planning', 'memberArea'] as const;
/** A tab that a club may choose. */
export type CustomTabKey = (typeof tabKeys)[number];
export type CustomBottomTabs = [CustomTabKey | null, CustomTabKey | null];

/** How a club shapes the app. */
export type CustomView = {
  customViewMap: CustomViewMap;
  customHomeTemplate: CustomTemplate;
  customTrainingTemplate: CustomTemplate;
  customMemberAreaTemplate: CustomTemplate;
  customRestrictedAreaTemplate: CustomTemplate;
  customMenuTemplate: CustomMenuTemplate;
  customBottomTabs: CustomBottomTabs;
  /** Screen name → text key → the club's own text. */
  customLabels?: Record<string, Record<string, string> | undefined>;
  commonConfig: { youtubeBaseUrl?: string };
};

const toRecord = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {});

function toTemplate(value: unknown): CustomTemplate {
  const template = toRecord(value);
  return Array.isArray(template.components) ? (template as CustomTemplate) : { components: [] };
}

function toMenuTemplate(value: unknown): CustomMenuTemplate {
  const template = toRecord(value);
  const { components, buttonMap } = template;
  return {
    ...template,
    components: Array.isArray(components) ? components : [],
    buttonMap: toRecord(buttonMap),
  };
}

/** The server lists all five tabs. The third and the fourth are the club's choice. */
export function parseCustomBottomTabs(value: unknown): CustomBottomTabs {
  const { tabs } = toRecord(value);
  if (!Array.isArray(tabs)) return ['blog', 'notification'];
  const toKey = (tab: unknown) => tabKeys.find((key) => key === toRecord(tab).name) ?? null;
  const [first, second] = [toKey(tabs[2]), toKey(tabs[3])];
  return [first, first === second ? null : second];
}

/** Reads the server's record, of which any part may be missing or broken. */
export function parseCustomView(value: unknown): CustomView {
  const record = toRecord(value);
  const { youtubeBaseUrl } = toRecord(record.commonConfig);
  const labels = toRecord(record.customLabels).views;
  return {
    customViewMap: parseCustomViewMap(record.customViewMap),
    customHomeTemplate: toTemplate(record.customHomeTemplate),
    customTrainingTemplate: toTemplate(record.customTrainingTemplate),
    customMemberAreaTemplate: toTemplate(record.customMemberAreaTemplate),
    customRestrictedAreaTemplate: toTemplate(record.customRestrictedAreaTemplate),
    customMenuTemplate: toMenuTemplate(record.customMenuTemplate),
    customBottomTabs: parseCustomBottomTabs(record.customBottomTabs),
    customLabels: isRecord(labels) ? (labels as CustomView['customLabels']) : undefined,
    commonConfig: typeof youtubeBaseUrl === 'string' ? { youtubeBaseUrl } : {},
  };
}

/** What a club may set: the value without its say, and what counts as a value. */
type Switch<T> = { byDefault: T; accepts: (value: unknown) => boolean };

const isBoolean = (value: unknown) => typeof value === 'boolean';
const off: Switch<boolean> = { byDefault: false, accepts: isBoolean };
const on: Switch<boolean> = { byDefault: true, accepts: isBoolean };

const oneText = (text: string): Switch<string | null> => ({
  byDefault: null,
  accepts: (value) => value === null || value === text,
});

/** A label that belongs to the video offer of one of the editions. */
const editionText = (
  name: 'customVodLibrarySectionLabel' | 'customVodLibraryLabelVimeo',
): Switch<string | null> => ({
  byDefault: null,
  accepts: (value) =>
    value === null || Object.values(config.bundleConfig).some((edition) => edition[name] === value),
});

const numberOfSecondaryColorInPalette = 4;
const fourColors: Switch<string[] | null> = {
  byDefault: null,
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
      const modes = Object.entries(isRecord(colors) ? colors : {});
      return [name, Object.fromEntries(modes.filter(([, color]) => isColor(color)))];
    }),
  );

const surfaceColors: Switch<NVLSecondaryColors | null> = {
  byDefault: null,
  accepts(value) {
    const colors = getReadableColors(value);
    return surfaceNames.some((name) => colors[name]?.light && colors[name].dark);
  },
};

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
  const sent = isRecord(value) ? value : {};
  const checked = Object.entries(switches).map(([name, { byDefault, accepts }]) => [
    name,
    Object.hasOwn(sent, name) && accepts(sent[name]) ? sent[name] : byDefault,
  ]);
  return { ...sent, ...Object.fromEntries(checked) };
}
