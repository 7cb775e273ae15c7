/*
 * Shows a member's past reports of one exercise in a sheet that is opened through a ref. The
 * subject passed to displayExerciseHistory becomes the dialog's options; once these hold an
 * exerciseId, the content mounts, loads the report list and shows a loader until it arrives.
 * Keying the content by call remounts it when that value changes, so no load state is carried
 * over.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { ExerciseReportLast } from '../../shared/set-log/ExerciseReportLast';
import { getReportList } from '../../shared/set-log/reportList';
import { ExerciseSheet, ExerciseSheetLoader, type ExerciseSubject } from './ExerciseSheet';

export type ModalExerciseHistoryHandle = {
  /** Resolves once the sheet has closed. */
  displayExerciseHistory(subject: ExerciseSubject): Promise<void>;
};

/** What the member did last time. */
export function ModalExerciseHistory({ ref }: { ref?: Ref<ModalExerciseHistoryHandle> }) {
  const { localText } = useTranslation('ModalExerciseHistory');
  const { options, call, open, container } = usePromiseDialog<ExerciseSubject>();
  useImperativeHandle(ref, () => ({
    // A rejected dialog counts as closed too, so callers can await this without a catch.
    displayExerciseHistory: (subject) => open(subject).catch(() => {}),
  }));
  const { exerciseId, exerciseName } = options;
  return (
    <ExerciseSheet {...container} title={localText.title} exerciseName={exerciseName}>
      {exerciseId ? <ModalExerciseHistoryContent key={call} exerciseId={exerciseId} /> : null}
    </ExerciseSheet>
  );
}

function ModalExerciseHistoryContent({ exerciseId }: { exerciseId: string }) {
  const load = useLoad(() => getReportList(exerciseId), [exerciseId]);
  // An empty array is truthy, so it would go on to the list instead of the loader.
  if (!load.value) return <ExerciseSheetLoader load={load} />;
  return (
    <ExerciseReportLast
      exerciseReportData={load.value}
      reportNumber={20}
      styleTitle={styles.none}
    />
  );
}

const styles = StyleSheet.create({ none: { display: 'none' } });
