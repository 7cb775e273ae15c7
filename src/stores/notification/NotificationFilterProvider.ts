/*
 * Holds what the member has chosen in the notification filter and shares it through a context. The
 * clubs and types on offer are gathered at each render and go to `useFilters` together with the
 * empty filter and the state for the choice. That state is tied to the athlete and the language.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { byName } from '@/localization/textFunctions';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { useMemberClubs } from '@/stores/club/useMemberClubs';
import { useFilters } from '@/stores/filter/useFilters';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { createProvider } from '@/stores/slot/createProvider';
import { getNotificationData } from './getNotificationData';

export type NotificationFilter = {
  notificationClubList?: readonly string[];
  notificationTypeList?: readonly string[];
};

/**
 * Declared outside the hook, so that each render passes the same object.
 */
const noFilter: NotificationFilter = {};

function useNotificationFilter() {
  const { localText, language } = useTranslation('NotificationData');
  const athlete = useAthlete();
  // The clubs are mapped to new objects before sorting, so the array from `useMemberClubs` keeps
  // its order.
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
