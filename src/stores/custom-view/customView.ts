import { isRecord } from '@/app/validation/isRecord';
import { type CustomViewMap, parseCustomViewMap } from './customViewMap';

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
