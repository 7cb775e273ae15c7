import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { PendingLoad } from '../blocks/PendingLoad';

export type ExerciseSubject = { exerciseId: string; exerciseName?: string | null };

type ExerciseSheetProps = ComponentProps<typeof PVLModalSheet> & {
  title: string;
  exerciseName?: string | null;
  children: ReactNode;
};

/** A sheet of information about one exercise. */
export const ExerciseSheet = ({ title, exerciseName, children, ...sheet }: ExerciseSheetProps) => (
  <PVLModalSheet {...sheet} fullHeight aria-label={title}>
    <View style={styles.header}>
      <PVLLabel tag="h6" textAlign="center">
        {title}
      </PVLLabel>
      <PVLLabel empty odd="t2" textAlign="center">
        {exerciseName}
      </PVLLabel>
    </View>
    <PVLSeparator />
    <DialogScrollView tabIndex={0} contentContainerStyle={styles.body}>
      {children}
    </DialogScrollView>
  </PVLModalSheet>
);

export const ExerciseSheetLoader = ({ load }: { load: Load<unknown> }) => (
  <View style={styles.loader}>
    <PendingLoad load={load} />
  </View>
);

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 12 },
  body: { padding: 16 },
  loader: { minHeight: 200 },
});
