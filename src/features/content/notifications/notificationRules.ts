import { DateUtils } from '@/localization/DateUtils';
import { instantOf } from '@/stores/categories';
import type { Club } from '@/stores/club/clubApi';
import type { NotificationFilter } from '@/stores/content/NotificationStateProvider';
import type { ClubNotification } from '@/stores/content/notificationApi';

const appScheme = 'com.vireloft://';

/** What a press on a notification opens. A link to the centre itself leads nowhere. */
export function getNotificationLink({ deepLink, URI }: ClubNotification): string | undefined {
  if (deepLink?.startsWith(appScheme) && deepLink !== `${appScheme}notification`) return deepLink;
  return URI?.startsWith('http') ? URI : undefined;
}

/** The notifications of the clubs that the directory knows, each with its club's icon from there. */
export const withClubIcons = (
  notifications: ClubNotification[],
  clubs: Pick<Club, 'id' | 'appIcon'>[],
): ClubNotification[] =>
  notifications.flatMap(({ club, ...notification }) => {
    const known = clubs.find(({ id }) => id === club?.id);
    return club && known ? { ...notification, club: { ...club, appIcon: known.appIcon } } : [];
  });

const passes = (chosen: readonly string[] | undefined, value: string | null | undefined) =>
  !chosen || chosen.includes(value ?? '');

/** The notifications that pass the filter: those of today or later, and the earlier ones. */
export function notificationSections(
  notifications: ClubNotification[],
  filter: NotificationFilter,
  now: number,
) {
  const shown = notifications.filter(
    ({ club, type }) =>
      passes(filter.notificationClubList, club?.id) && passes(filter.notificationTypeList, type),
  );
  const midnight = DateUtils.date(now).startOf('day').valueOf();
  const isRecent = ({ date }: ClubNotification) => instantOf(date) >= midnight;
  return [
    { key: 'today' as const, data: shown.filter(isRecent) },
    { key: 'before' as const, data: shown.filter((notification) => !isRecent(notification)) },
  ].filter(({ data }) => data.length > 0);
}
