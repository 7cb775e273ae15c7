/*
 * Shows the two ratings of a report as small pills above its comment. Each pill looks up its
 * smiley and label in the localized texts by category and value, and is left out when nothing is
 * found. The comment goes to ReportComment together with the report and a function that turns the
 * edited text into a change of the `comment` field.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ReportComment } from '../ReportComment';

/** How the workout felt, and what the member wrote about it. */
export function WorkoutReportFeedback({ workoutReport }: { workoutReport: WorkoutReport }) {
  const { localText } = useTranslation('WorkoutReportFeedback');
  const { id, name, comment, ratingFeeling, ratingDifficulty } = workoutReport;
  return (
    <View>
      <View style={styles.ratings}>
        <WorkoutReportRating category="feeling" ratingValue={ratingFeeling} />
        <WorkoutReportRating category="difficulty" ratingValue={ratingDifficulty} />
      </View>
      <ReportComment
        workoutReportId={id}
        comment={comment}
        source={workoutReport}
        toChanges={(text) => ({ comment: text })}
        actionTitle={localText.editComment}
        dialogTitle={name}
        dialogLabel={localText.commentLabel}
        odd="t2"
      />
    </View>
  );
}

type RatingProps = { category: 'feeling' | 'difficulty'; ratingValue?: number | null };

function WorkoutReportRating({ category, ratingValue }: RatingProps) {
  const { localText } = useTranslation('TrainingData');
  // Typed as partial so that the compiler demands the check for a rating without texts.
  const ratings: Partial<Record<string, { smiley: string; label: string }>> = localText[category];
  // The texts are keyed by strings: 3 looks up '3', and a missing rating looks up 'null' or
  // 'undefined'.
  const rating = ratings[String(ratingValue)];
  if (!rating) return null;
  return (
    <PVLViewSurface style={styles.rating}>
      <PVLLabel tag="b4" aria-hidden>
        {rating.smiley}
      </PVLLabel>
      <PVLLabel tag="c2">{rating.label}</PVLLabel>
    </PVLViewSurface>
  );
}

/**
 * The space below belongs to each pill, not to the row, so a report without ratings leaves no gap
 * above the comment.
 */
const styles = StyleSheet.create({
  ratings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
});
