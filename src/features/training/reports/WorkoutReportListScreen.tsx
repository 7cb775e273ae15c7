/*
 * Lists the workout reports that match a search text and opens the detail of the one pressed. The
 * reports are sorted as part of the load and then searched in memory, so a new text needs no new
 * request. The text lives in a filter context that the screen and its header both read: the header
 * changes it, and the screen searches with a deferred copy.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutReportFilter } from '@/stores/training/WorkoutFilterSettingProvider';
import { getWorkoutReportSearch, type WorkoutReport } from '@/stores/training/workoutReportApi';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { FilteredRows } from '../shared/FilteredRows';
import { reportDateLine, searchReports, sortReports } from './reportFacts';

export function WorkoutReportListScreen() {
  const { localText } = useTranslation('WorkoutReportList');
  const { filter, resetFilter } = useContextWorkoutReportFilter();
  // The loader reads nothing from the filter, which is why its dependency list can be empty.
  // Sorting here also keeps it out of the renders that typing causes.
  const load = useLoad(() => mapAnswer(getWorkoutReportSearch(), sortReports), []);
  // React first renders with the previous text and then again with the new one at a lower
  // priority, so the text field does not wait for the search.
  const search = useDeferredValue(filter.workoutReportTextField);
  // Before the first value arrives the search runs over an empty list, and the header gets a count
  // of 0.
  const reports = searchReports(load.value ?? [], search);
  // While the two texts differ, the rows still belong to the older search. After typing "leg" over
  // "le", search is "le" and the filter "leg", so the list counts as refreshing until the deferred
  // render catches up.
  const refreshing = load.isLoading || search !== filter.workoutReportTextField;
  return (
    <PVLScreen themeShade="s1">
      <WorkoutReportFilterHeader contentCount={reports.length} />
      <FilteredRows
        // A new result starts from its top.
        key={search}
        rows={{ data: reports, refreshing, load }}
        renderRow={(item) => <WorkoutReportLine item={item} />}
        emptyTitle={localText.emptyTitle}
        emptySubTitle={localText.emptySubTitle}
        resetFilter={resetFilter}
        style={styles.list}
      />
    </PVLScreen>
  );
}

/**
 * The count comes from the screen because it is that of the searched rows, which the context does
 * not hold.
 */
function WorkoutReportFilterHeader({ contentCount }: { contentCount: number }) {
  const { dataLists, filter, setFilterValue, resetFilter } = useContextWorkoutReportFilter();
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={dataLists}
      itemLocalText={{}}
      filterSetting={filter}
      setFilterSettingValue={setFilterValue}
      resetFilterSetting={resetFilter}
    />
  );
}

/**
 * A component of its own because it calls hooks for its item, which do not belong in the renderRow
 * callback.
 */
function WorkoutReportLine({ item }: { item: WorkoutReport }) {
  const lines = useIsTextLarge() ? 2 : 1;
  const [picture] = useThumbnailPicture(item.pictureFileName, item.videoLink);
  return (
    <Touchable
      style={styles.row}
      onPress={() => openRoute('WorkoutReportDetailScreen', { workoutReportId: item.id })}
    >
      <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel empty odd="t2" numberOfLines={lines}>
          {reportDateLine(item)}
        </PVLLabel>
        <PVLLabel empty tag="s2" numberOfLines={lines}>
          {item.name}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" size={24} odd="t2" />
    </Touchable>
  );
}

/**
 * The texts take the width left by the picture and the chevron, so a long name is cut and does not
 * push the chevron out.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 8,
  },
  picture: { width: 104, height: 64, borderRadius: 4 },
  texts: { flex: 1, gap: 2, paddingLeft: 12 },
});
