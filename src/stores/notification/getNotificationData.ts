/**
 * Joins a fixed table of notification types with their translated names, and returns them both as
 * a list and as a lookup by id. The ids in the table also make up the type `NotificationType`, so
 * a new row demands a text too.
 */
const types = [
  { id: 'blogArticle', icon: 'newspaper-variant' },
  { id: 'announcement', icon: 'mailbox-open' },
  { id: 'cancellation', icon: 'calendar-remove-outline' },
  { id: 'newWorkout', icon: 'weight-lifter' },
  { id: 'newCustomFormAnswer', icon: 'clipboard-file-outline' },
] as const;

export type NotificationType = (typeof types)[number]['id'];
type NotificationTypeData = (typeof types)[number] & { name: string };

/** The types of notifications, named by the catalog's section `NotificationData`. */
export function getNotificationData(texts?: Record<NotificationType, string>) {
  // Without `texts` each name is empty, while ids and icons stay usable.
  const list: NotificationTypeData[] = types.map((type) => ({
    ...type,
    name: texts?.[type.id] ?? '',
  }));
  const byId = Object.fromEntries(list.map((type) => [type.id, type]));
  return {
    NotificationTypeListData: list,
    NotificationTypeMap: byId as Record<NotificationType, NotificationTypeData>,
  };
}
