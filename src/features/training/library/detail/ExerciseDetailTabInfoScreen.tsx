/*
 * Shows the loaded exercise's instructions in a scrolling tab. It must be rendered inside the
 * exercise's provider, and it leaves room at the bottom for the add button that floats over the
 * content.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ExerciseDetailInstructions } from '../../shared/instructions/ExerciseDetailInstructions';
import { useContextExerciseDetail } from './ExerciseDetailProvider';
import { addButtonRoom } from './ExerciseReportAddButton';

export function ExerciseDetailTabInfoScreen() {
  const { exerciseData, displayPictures } = useContextExerciseDetail();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ExerciseDetailInstructions exerciseData={exerciseData} displayPictures={displayPictures} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: addButtonRoom },
});
