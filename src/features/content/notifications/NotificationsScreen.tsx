/*
 * Shows the member's notifications in a filtered list, split into those of today or later and
 * earlier ones. useNotifications loads them and marks them as read while the screen has the focus;
 * notificationSections then applies the filter and the split on each render, so changing the
 * filter needs no new load. NotificationLine draws a row and opens its link. The same load also
 * drives pulling to refresh and what stands in for an empty list.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { RefreshControl, SectionList, StyleSheet, View } from 'react-native';
import { followFocus } from '@/app/loading/followFocus';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { type Load, useFocusLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import {
  useContextNotification,
  useContextNotificationFilter,
} from '@/stores/content/NotificationStateProvider';
import {
  type ClubNotification,
  getNotification,
  getNotificationData,
} from '@/stores/content/notificationApi';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeWrapper';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLHyperlink } from '@/ui/pvl/text/PVLHyperlink';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { getNotificationLink, notificationSections, withClubIcons } from './notificationRules';

export function NotificationsScreen() {
  const { localText } = useTranslation('NotificationsScreen');
  const filterTexts = useTranslation('NotificationFilterHeader').localText;
  const { dataLists, filter, setFilterValue, resetFilter } = useContextNotificationFilter();
  const load = useNotifications();
  const { value, isLoading, isReloading, reload } = load;
  // One now serves both the split into sections and the ages in the rows, so a notification's
  // heading and its age are judged from the same moment.
  const now = useNow(60_000);
  // Before the first answer value is undefined and the list is empty. ListEmptyComponent tells the
  // two cases apart: without a value it shows LoadState, and with one it shows the empty message,
  // which can also reset the filter.
  const sections = notificationSections(value ?? [], filter, now);

  // The filter header counts what passed the filter, not all that was loaded: sections of 2 and 1
  // notifications give 3.
  return (
    <PVLScreen themeShade="s1">
      <PVLLabel tag="h4" headingLevel={1} style={styles.inset}>
        {localText.title}
      </PVLLabel>
      <PVLFilterHeader
        contentCount={sections.flatMap(({ data }) => data).length}
        dataList={dataLists}
        itemLocalText={filterTexts}
        filterSetting={filter}
        setFilterSettingValue={setFilterValue}
        resetFilterSetting={resetFilter}
      />
      <SectionList
        sections={sections}
        stickySectionHeadersEnabled
        style={styles.list}
        refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
        contentContainerStyle={styles.content}
        renderSectionHeader={({ section }) => (
          <PVLSectionListHeader title={localText[section.key]} style={styles.inset} />
        )}
        renderItem={({ item }) => <NotificationLine item={item} now={now} />}
        ListEmptyComponent={
          value ? (
            <PVLEmptyListView
              isLoading={isLoading}
              icon="mailbox"
              title={localText.emptyList}
              resetFilter={resetFilter}
            />
          ) : (
            <LoadState load={load} as="card" style={styles.waiting} />
          )
        }
      />
    </PVLScreen>
  );
}

/** The member's notifications. While the screen has the focus, all that arrives counts as read. */
function useNotifications(): Load<ClubNotification[]> {
  // The screen's own navigation object, needed below both to follow the focus and to ask for it at
  // a given moment.
  const navigation = useNavigation<ScreenProps<'NotificationScreen'>['navigation']>();
  const { getStoreClubAll } = useStoreClub();
  const { lastNotificationDate, markAllNotificationAsRead, setNotificationRead } =
    useContextNotification();

  // Returns what followFocus returns, so that following ends when the screen unmounts. A failure
  // to mark as read is swallowed, because it should neither surface as an unhandled rejection nor
  // disturb the list.
  useEffect(
    () => followFocus(navigation, () => markAllNotificationAsRead().catch(() => {})),
    [navigation, markAllNotificationAsRead],
  );
  // Covers a push that arrives while the screen is already open, when no focus change would occur.
  // isFocused is asked inside the effect, so a push that comes while another screen lies on top is
  // not marked here; the focus effect above deals with it on return.
  useEffect(() => {
    if (lastNotificationDate && navigation.isFocused()) setNotificationRead();
  }, [navigation, lastNotificationDate, setNotificationRead]);

  // Both answers are needed before anything can be shown, since withClubIcons takes the icons from
  // the club directory and drops notifications whose club is not in it. lastNotificationDate is a
  // dependency so that an arriving push loads the list again.
  return useFocusLoad(
    () => mapAnswer(allOf(getNotification(), getStoreClubAll()), (both) => withClubIcons(...both)),
    [lastNotificationDate],
    { keepsValue: true, retriesOffline: true },
  );
}

function NotificationLine({ item, now }: { item: ClubNotification; now: number }) {
  const { club, alert, date } = item;
  const types = getNotificationData(
    useTranslation('NotificationData').localText,
  ).NotificationTypeMap;
  // A missing type and a type unknown to the map both end at the announcement entry, so a new kind
  // of notification still gets an icon and a name.
  const type = types[item.type ?? 'announcement'] ?? types.announcement;
  const link = getNotificationLink(item);

  // Built once for both kinds of row. The age is added only when the date is present and valid;
  // otherwise the last line holds the type's name alone.
  const content = (
    <>
      <PVLBadgeIconWrapper name={type.icon} style={styles.picture}>
        <PVLImageRounded source={club?.appIcon} />
      </PVLBadgeIconWrapper>
      <View style={styles.texts}>
        <View style={styles.head}>
          <PVLLabel tag="h6" headingLevel={null} numberOfLines={1} flex={1}>
            {club?.name}
          </PVLLabel>
          {link ? <PVLIcon name="chevron-right" odd="t2" /> : null}
        </View>
        {alert ? (
          <PVLHyperlink onPress={openURL}>
            <PVLLabel tag="b1">{alert}</PVLLabel>
          </PVLHyperlink>
        ) : null}
        <PVLLabel tag="c1" odd="t2">
          {type.name}
          {date && DateUtils.isDate(date) ? ` • ${DateUtils.getTimeAgo(date, now)}` : null}
        </PVLLabel>
      </View>
    </>
  );

  // Without a link the row is a plain View, so it gives no press feedback and shows no chevron.
  return link ? (
    <Touchable activeOpacity={0.5} onPress={() => openURL(link)} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  list: { flex: 1 },
  content: { paddingBottom: 16 },
  waiting: { paddingVertical: 48 },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { alignSelf: 'flex-start' },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center' },
});
