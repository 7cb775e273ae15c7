/*
 * Fetches the messages that clubs have sent to the member and describes the known types of
 * message. One constant table supplies the ids, the icons and the TypeScript types, and translated
 * names are joined to it on request.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** A message that one of the member's clubs has sent. */
export type ClubNotification = {
  date?: string | null;
  alert?: string | null;
  club?: { id: string; name?: string | null; appIcon?: string | null } | null;
  type?: NotificationType | null;
  /** A link into the app. */
  deepLink?: string | null;
  /** A link into the web. */
  URI?: string | null;
};

/**
 * No field is listed as needed, so a reader must cope with a notification that lacks any of them.
 */
export const getNotification = (): RequestPair<ClubNotification[]> =>
  queryList<ClubNotification>(
    apiPath('notification'),
    {},
    {
      optionalTexts: ['date', 'alert', 'deepLink', 'URI'],
      holds: { club: { optionalTexts: ['name', 'appIcon'] } },
    },
  );

/**
 * `as const` keeps the ids as literals, so a new entry here widens `NotificationType` and requires
 * a text for it.
 */
const types = [
  { id: 'blogArticle', icon: 'newspaper-variant' },
  { id: 'announcement', icon: 'mailbox-open' },
  { id: 'cancellation', icon: 'calendar-remove-outline' },
  { id: 'newWorkout', icon: 'weight-lifter' },
  { id: 'newCustomFormAnswer', icon: 'clipboard-file-outline' },
] as const;

type NotificationType = (typeof types)[number]['id'];
type NotificationTypeData = (typeof types)[number] & { name: string };

/** The types of notifications, named by the catalog's section `NotificationData`. */
export function getNotificationData(texts?: Record<NotificationType, string>) {
  // Without texts each name is an empty string, while ids and icons can still be used.
  const list: NotificationTypeData[] = types.map((type) => ({
    ...type,
    name: texts?.[type.id] ?? '',
  }));
  // `Object.fromEntries` loses the literal keys. The cast below holds because each type in the
  // table gets an entry.
  const byId = Object.fromEntries(list.map((type) => [type.id, type]));
  return {
    NotificationTypeListData: list,
    NotificationTypeMap: byId as Record<NotificationType, NotificationTypeData>,
  };
}
