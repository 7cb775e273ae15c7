/*
 * Renders the sets as a list with one section for each local day. groupByDay makes the sections
 * anew on each render, and each row gets its section, from which it works out its place in the
 * day.
 */
import type { ReactElement } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import type { ExerciseReportDataType, LoggedSet } from '../../../shared/set-log/reportList';
import { addButtonRoom } from '../ExerciseReportAddButton';
import { ExerciseReportHistoryItem } from './ExerciseReportHistoryItem';
import { groupByDay } from './groupByDay';

type ExerciseReportHistoryProps = {
  exerciseReportData: ExerciseReportDataType;
  /**
   * Gets the whole set, as the edit needs its date, format and workout report besides its id.
   */
  onSetPress: (set: LoggedSet) => void;
  ListHeaderComponent?: ReactElement;
};

/** All of the member's sets of an exercise, by day. */
export function ExerciseReportHistory({
  exerciseReportData,
  onSetPress,
  ListHeaderComponent,
}: ExerciseReportHistoryProps) {
  // The sets must come newest first, because groupByDay compares a set with the latest group only.
  // A windowSize of 7 keeps about three screen heights rendered on either side of the visible one.
  return (
    <SectionList
      sections={groupByDay(exerciseReportData)}
      keyExtractor={({ id }) => id}
      stickySectionHeadersEnabled={false}
      initialNumToRender={16}
      windowSize={7}
      contentContainerStyle={styles.content}
      ListHeaderComponent={ListHeaderComponent}
      renderSectionHeader={({ section }) => (
        <PVLSectionListHeader title={section.title} style={styles.day} />
      )}
      renderItem={({ item, index, section }) => (
        <ExerciseReportHistoryItem
          item={item}
          index={index}
          section={section}
          onPress={onSetPress}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: addButtonRoom },
  day: { paddingTop: 4 },
});
