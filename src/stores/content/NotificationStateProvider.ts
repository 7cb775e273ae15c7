import { useEffect, useState } from 'react';
import { createProvider } from '@/app/contexts';
import { initNotificationManager } from '@/app/NotificationManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { byName } from '@/localization/textFunctions';
import { useAthlete } from '@/stores/account/StoreAthleteProvider';
import { useMemberClubs } from '@/stores/club/StoreClubProvider';
import { useFilters, useStateUntilChange } from '@/stores/useFilters';
import { getNotificationData } from './notificationApi';

const manager = initNotificationManager();

const ignore = () => {};

/** Whether push messages have arrived that the member has not looked at, and when the last did. */
export const [NotificationStateProvider, useContextNotification] = createProvider(
  function useNotificationState() {
    // Undefined until known. What the system displayed at the start must not undo anything newer.
    const [hasNew, setHasNew] = useState<boolean>();
    const [lastNotificationDate, setLastNotificationDate] = useState<number | null>(null);

    useEffect(() => {
      manager.hasNewNotification().then((isShown) => setHasNew((last) => last ?? isShown), ignore);
      return manager.addNotificationListener(() => {
        setHasNew(true);
        setLastNotificationDate(Date.now());
      }).remove;
    }, []);

    const [operations] = useState(() => {
      function setNotificationRead(): void {
        setHasNew(false);
        manager.clearAppIconBadge().catch(ignore);
      }
      const markAllNotificationAsRead = () =>
        manager.cancelAllNotifications().then(setNotificationRead);
      return { setNotificationRead, markAllNotificationAsRead };
    });

    return { hasNewNotification: hasNew ?? false, lastNotificationDate, ...operations };
  },
);

export type NotificationFilter = {
  notificationClubList?: readonly string[];
  notificationTypeList?: readonly string[];
};

const noFilter: NotificationFilter = {};

function useNotificationFilter() {
  const { localText, language } = useTranslation('NotificationData');
  const athlete = useAthlete();
  const dataLists = {
    notificationClubList: useMemberClubs()
      .map(({ id, name }) => ({ id, name }))
      .sort(byName),
    notificationTypeList: getNotificationData(localText).NotificationTypeListData,
  };
  const { filterSetting, setFilterValue, resetFilter } = useFilters(
    'NotificationFilterSettingProvider',
    dataLists,
    noFilter,
    // Each load of the account may bring other clubs than those that are chosen.
    useStateUntilChange(noFilter, [athlete, language]),
  );
  return { dataLists, filter: filterSetting, setFilterValue, resetFilter };
}

/** The clubs and types that the notification centre is narrowed to. */
export const [NotificationFilterProvider, useContextNotificationFilter] =
  createProvider(useNotificationFilter);
