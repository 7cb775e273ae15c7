import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import type { NotificationType } from './getNotificationData';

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

export const getNotification = (): RequestPair<ClubNotification[]> =>
  queryList(apiPath('notification'));
