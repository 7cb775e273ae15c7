/*
 * Lays out the summary of an exercise in one scrolling column, from its picture and description to
 * its planned format, chart and last set. All data comes from the detail context, and the chart
 * and the last set read the same list of sets, so a reload of the context updates both.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PVLVideoThumbnail } from '@/ui/pvl/pictures/PVLVideoThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ExerciseFormatDetail } from '../../../shared/series/ExerciseFormatDetail';
import { ExerciseReportLast } from '../../../shared/set-log/ExerciseReportLast';
import { useContextExerciseDetail } from '../ExerciseDetailProvider';
import { addButtonRoom } from '../ExerciseReportAddButton';
import { ExerciseReportChart } from '../performance/ExerciseReportChart';
import { ExerciseActionBar } from './ExerciseActionBar';

export function ExerciseDetailTabBriefScreen() {
  const { exerciseData, exerciseReportData, displayPictures } = useContextExerciseDetail();
  // `exerciseId` is the library's id. The `id` beside it may be that of a place in a workout,
  // which would be wrong for a favourite.
  const { exerciseId, info, videoLink, provider } = exerciseData;
  // The thumbnail is disabled, so the video is opened with the play button of the action bar.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <PVLVideoThumbnail disabled pictures={displayPictures} videoUrl={videoLink} />
        <PVLLabel empty odd="t2" numberOfLines={2}>
          {info}
        </PVLLabel>
        <ExerciseActionBar exerciseId={exerciseId} videoUrl={videoLink} provider={provider} />
      </View>
      <ExerciseFormatDetail exerciseData={exerciseData} />
      <ExerciseReportChart exerciseReportData={exerciseReportData} />
      <ExerciseReportLast exerciseReportData={exerciseReportData} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 16, paddingBottom: addButtonRoom },
  head: { gap: 12 },
});
