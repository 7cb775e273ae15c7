import { RefreshControl, SectionList, StyleSheet } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextNotificationFilter } from '@/stores/notification/NotificationFilterProvider';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NotificationLine } from './NotificationLine';
import { toSections } from './notificationRules';
import { useNotifications } from './useNotifications';

export function NotificationsScreen() {
  const { localText } = useTranslation('NotificationsScreen');
  const filterTexts = useTranslation('NotificationFilterHeader').localText;
  const { dataLists, filter, setFilterValue, resetFilter } = useContextNotificationFilter();
  const { value, error, isLoading, isReloading, reload } = useNotifications();
  const now = useNow(60_000);
  const sections = toSections(value ?? [], filter, now);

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
          error && !value ? (
            <PVLLoadFailure onRetry={reload} />
          ) : (
            <PVLEmptyListView
              isLoading={isLoading}
              icon="mailbox"
              title={localText.emptyList}
              resetFilter={resetFilter}
            />
          )
        }
      />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  list: { flex: 1 },
  content: { paddingBottom: 16 },
});
