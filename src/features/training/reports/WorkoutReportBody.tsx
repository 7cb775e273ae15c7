import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContextSession } from '@/app/session/session';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { buildWorkoutReportBlockData } from '@/stores/workout-report/buildWorkoutReportBlockData';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { WorkoutReportBlockContentItem } from './blocks/WorkoutReportBlockContentItem';
import { WorkoutReportSectionHeader } from './blocks/WorkoutReportSectionHeader';
import { WorkoutFinishedCoverPhoto } from './summary/WorkoutFinishedCoverPhoto';
import { WorkoutReportFeedback } from './summary/WorkoutReportFeedback';
import { WorkoutReportHeader } from './summary/WorkoutReportHeader';
import { WorkoutReportParentNavigation } from './summary/WorkoutReportParentNavigation';
import { WorkoutReportResume } from './summary/WorkoutReportResume';
import { WorkoutReportShareButton } from './summary/WorkoutReportShareButton';

type WorkoutReportBodyProps = {
  workoutReport: WorkoutReport;
  /** Of a workout that has just ended: stands first, and sharing moves up under the totals. */
  finishedTitle?: ReactNode;
  /** Exercises do not lead to their detail. */
  disableNavigation?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A performed workout: its summary, then its blocks under sticky headers. */
export function WorkoutReportBody({
  workoutReport,
  finishedTitle,
  disableNavigation = false,
  contentContainerStyle,
}: WorkoutReportBodyProps) {
  const { mainClubId } = useContextSession();
  const [coverPath, setCoverPath] = useStateUntilChange(workoutReport.coverImage ?? null, [
    workoutReport,
  ]);
  const shareButton = (
    <WorkoutReportShareButton coverImagePath={coverPath} workoutReport={workoutReport} />
  );
  const sections = buildWorkoutReportBlockData(workoutReport);

  // Not virtualised: a workout has few cards, and each keeps whether it is open, and its comment.
  return (
    <ScrollView
      stickyHeaderIndices={sections.map((_, index) => 1 + 2 * index)}
      contentContainerStyle={contentContainerStyle}
    >
      <View style={styles.summary}>
        {finishedTitle}
        <WorkoutFinishedCoverPhoto
          workoutReportId={workoutReport.id}
          mainClubId={mainClubId ?? ''}
          imagePath={coverPath}
          onImageChange={setCoverPath}
        />
        {finishedTitle ? null : <WorkoutReportHeader workoutReport={workoutReport} />}
        <WorkoutReportResume workoutReport={workoutReport} />
        {finishedTitle ? shareButton : null}
        <WorkoutReportFeedback workoutReport={workoutReport} />
        <WorkoutReportParentNavigation workoutReport={workoutReport} />
        {finishedTitle ? null : shareButton}
      </View>
      {sections.flatMap((section) => [
        <WorkoutReportSectionHeader
          key={`header-${section.id}`}
          title={section.title}
          supersetRepetition={section.supersetRepetition}
          exerciseRecoveryTime={section.exerciseRecoveryTime}
        />,
        <View key={section.id} style={styles.cards}>
          {section.data.map((item) => (
            <WorkoutReportBlockContentItem
              key={item.id}
              blockData={section}
              itemData={item}
              disableNavigation={disableNavigation}
            />
          ))}
        </View>,
      ])}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16, padding: 16 },
  cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});
