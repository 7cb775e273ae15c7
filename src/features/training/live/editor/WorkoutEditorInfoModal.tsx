/*
 * Offers the workout's info for editing in a modal sheet and hands the result back as a promise. A
 * caller reaches `open` through the ref, and the sheet then mounts a form on the given info. Edits
 * stay in that form's state until Confirm passes the whole copy to `answer`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import type { WorkoutInfo } from './state/workoutEdits';
import { WorkoutEditorInfoModalContent } from './WorkoutEditorInfoModalContent';

export type WorkoutEditorInfoModalHandle = {
  displayEditWorkoutInfo(info: WorkoutInfo): Promise<WorkoutInfo>;
};

/** Edits a copy of a workout's name, description, difficulty, duration and calories. */
export function WorkoutEditorInfoModal({ ref }: { ref?: Ref<WorkoutEditorInfoModalHandle> }) {
  const { options, call, open, answer, container } = usePromiseDialog<WorkoutInfo, WorkoutInfo>();
  // The dialog's `open` is exposed under a name of its own, so that this handle can be merged with
  // those of other sheets.
  useImperativeHandle(ref, () => ({ displayEditWorkoutInfo: open }), [open]);
  // `call` as the key remounts the form when it changes. Without it, `useState` would keep the
  // copy from an earlier opening and ignore the new `initial`.
  return (
    <PVLModalSheet {...container} aria-label={options.name}>
      <WorkingCopy key={call} initial={options} onConfirm={answer} />
    </PVLModalSheet>
  );
}

type WorkingCopyProps = { initial: WorkoutInfo; onConfirm(info: WorkoutInfo): void };

function WorkingCopy({ initial, onConfirm }: WorkingCopyProps) {
  const { localText } = useTranslation('WorkoutEditorInfoModal');
  const [copy, setCopy] = useState(initial);
  // Confirm is disabled while the name is empty or missing. The updater form of `setCopy` builds
  // on the latest copy, so two edits before a render are both kept.
  return (
    <>
      <View style={styles.bar}>
        <PVLButton
          tag="p"
          title={localText.confirm}
          disabled={!copy.name}
          onPress={() => onConfirm(copy)}
        />
      </View>
      <DialogScrollView>
        <WorkoutEditorInfoModalContent
          {...copy}
          onFieldEdit={(field, value) => setCopy((before) => ({ ...before, [field]: value }))}
        />
      </DialogScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: 16, paddingVertical: 4 },
});
