/*
 * Draws a collapsible with one bullet per series in its header and the given children as its body.
 * The caller passes both separately, so keeping bullets and details in the same order is up to the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExerciseReport } from '@/stores/exercise/exerciseReportApi';
import { Collapsible } from '@/ui/pvl/surfaces/Collapsible';
import { ExerciseSeriesBullet } from '../../shared/series/ExerciseSeriesBullet';

type SeriesCollapsibleProps = {
  /**
   * An undefined entry keeps its place as a bullet that is not done, so the later ones keep their
   * index.
   */
  series: (ExerciseReport | undefined)[];
  /** Names the header while it has no bullet. */
  emptyLabel: string;
  children: ReactNode;
};

/** A row of bullets that tell which series were done. It unfolds their details. */
export function SeriesCollapsible({ series, emptyLabel, children }: SeriesCollapsibleProps) {
  // The index is the key because an undefined entry has no id.
  const bullets = (
    <View style={styles.bullets}>
      {series.map((report, index) => (
        <ExerciseSeriesBullet key={index} index={index} isDone={Boolean(report?.isDone)} />
      ))}
    </View>
  );
  return (
    <Collapsible
      aria-label={series.length === 0 ? emptyLabel : undefined}
      headerElement={bullets}
      styleHeader={styles.header}
    >
      {children}
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 12, paddingVertical: 10 },
  bullets: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
