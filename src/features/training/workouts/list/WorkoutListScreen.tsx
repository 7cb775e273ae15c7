/*
 * Puts the filter header above the workout list and holds the state between them: the list reports
 * how many rows it has, and the header receives that number.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { WorkoutFilterHeader } from './WorkoutFilterHeader';
import { WorkoutList } from './WorkoutList';

export function WorkoutListScreen() {
  // Stays 0 until the list first reports. React keeps the setter the same between renders, so the
  // list's effect doesn't run again because of it.
  const [count, setCount] = useState(0);
  return (
    <PVLScreen themeShade="s1">
      <WorkoutFilterHeader contentCount={count} />
      <WorkoutList style={styles.list} onSizeChange={setCount} />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12, paddingHorizontal: 16 } });
