/*
 * Shows the totals of a report as a grid of two rows with two cards each. The totals are worked
 * out once for the whole grid and handed to each card, which picks its own by key. The values
 * arrive as finished texts with their units, so the cards do no formatting.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getStatIcon, getStatIconColor, type StatKey } from '@/stores/reference/shareOptions';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useWorkoutResumeData } from './useWorkoutResumeData';
import type { ResumeData } from './workoutTotals';

/** The four totals of a workout. */
export function WorkoutReportResume({ workoutReport }: { workoutReport: WorkoutReport }) {
  const resumeData = useWorkoutResumeData(workoutReport);
  return (
    <View style={styles.grid}>
      <View style={styles.row}>
        <WorkoutReportResumeCard itemKey="repetition" resumeData={resumeData} />
        <WorkoutReportResumeCard itemKey="duration" resumeData={resumeData} />
      </View>
      <View style={styles.row}>
        <WorkoutReportResumeCard itemKey="load" resumeData={resumeData} />
        <WorkoutReportResumeCard itemKey="distance" resumeData={resumeData} />
      </View>
    </View>
  );
}

/**
 * The one key selects the icon, its colour, the caption and the value, so these cannot get mixed
 * up between cards.
 */
type CardProps = { itemKey: StatKey; resumeData: ResumeData };

function WorkoutReportResumeCard({ itemKey, resumeData }: CardProps) {
  const { localText } = useTranslation('WorkoutReportResumeCard');
  // `accessible` makes the card a single element for screen readers, which then read caption and
  // value together.
  return (
    <PVLViewSurface accessible themeShade="s1" themeShadeBorder="b1" style={styles.card}>
      <View style={styles.caption}>
        <PVLIcon name={getStatIcon(itemKey)} size={16} themeShadeAlt={getStatIconColor(itemKey)} />
        <PVLLabel tag="c1" odd="t2">
          {localText[itemKey]}
        </PVLLabel>
      </View>
      <PVLLabel tag="h6" headingLevel={null}>
        {resumeData[itemKey]}
      </PVLLabel>
    </PVLViewSurface>
  );
}

/**
 * With flex 1 both cards of a row are equally wide, and the same gap of 8 separates rows and
 * cards.
 */
const styles = StyleSheet.create({
  grid: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  card: { flex: 1, gap: 6, padding: 12 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
