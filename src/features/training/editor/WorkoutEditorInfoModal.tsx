/*
 * Asks for a workout's general details in a modal sheet and answers with the edited version as a
 * promise. The caller opens it through the ref; the details become the start value of a working
 * copy, each input changes one field of that copy, and the confirm button resolves the promise
 * with it. Nothing is saved here: storing the answer is up to the caller.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/trainingData';
import type { WorkoutInfo } from '@/stores/training/workoutApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';

export type WorkoutEditorInfoModalHandle = {
  /**
   * Resolves with the whole set of details, including the fields that were not touched.
   */
  displayEditWorkoutInfo(info: WorkoutInfo): Promise<WorkoutInfo>;
};

/** Edits a copy of a workout's name, description, difficulty, duration and calories. */
export function WorkoutEditorInfoModal({ ref }: { ref?: Ref<WorkoutEditorInfoModalHandle> }) {
  // `open` starts a question and `answer` settles it; `options` holds the details passed to
  // `open`.
  const { options, call, open, answer, container } = usePromiseDialog<WorkoutInfo, WorkoutInfo>();
  // Exposes `open` under the name the editor calls, so the parent never handles the dialog's state
  // itself.
  useImperativeHandle(ref, () => ({ displayEditWorkoutInfo: open }), [open]);
  // The key ties the working copy to one call. State reads its initial value on mount only, so
  // without a new key a second opening would still show what was typed in the first.
  return (
    <PVLModalSheet {...container} aria-label={options.name}>
      <WorkingCopy key={call} initial={options} onConfirm={answer} />
    </PVLModalSheet>
  );
}

type WorkingCopyProps = { initial: WorkoutInfo; onConfirm(info: WorkoutInfo): void };

function WorkingCopy({ initial, onConfirm }: WorkingCopyProps) {
  const { localText } = useTranslation('WorkoutEditorInfoModal');
  // Edits replace this object and leave `initial` unchanged, so abandoned input does not reach the
  // caller's workout.
  const [copy, setCopy] = useState(initial);
  // Confirm is disabled while the name is empty. The edit uses the updater form, so two edits
  // before the next render both survive.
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

type ContentProps = WorkoutInfo & {
  /**
   * The type parameter ties the value to its field: a `calories` edit with a text does not
   * compile.
   */
  onFieldEdit<Field extends keyof WorkoutInfo>(field: Field, value: WorkoutInfo[Field]): void;
};

const maxMinutes = 1000;
const maxCalories = 10_000;

/**
 * Keeps the digits of a text and caps the number. With a limit of 10,000, "20000" gives 10000;
 * "01a25" gives 125; "1.5" gives 15, as the point is dropped too.
 */
function readDigits(text: string, limit: number): number | null {
  const digits = text.replace(/\D/g, '');
  // Tests the text and not the number, so "0" gives 0, while a text without digits gives null.
  return digits ? Math.min(limit, Number(digits)) : null;
}

function WorkoutEditorInfoModalContent({
  name,
  info,
  difficulty,
  duration,
  calories,
  onFieldEdit,
}: ContentProps) {
  const { localText } = useTranslation('WorkoutEditorInfoModalContent');
  const { TrainingDifficultyListData } = useTrainingData();
  // Apart from the duration: a typed 0 stays in the field, and means none.
  const [minutes, setMinutes] = useState(duration ? Math.ceil(duration / 60) : null);
  // Keeps the typed minutes for the field and passes seconds on. "125" becomes 7500; "0" stays
  // visible as 0 but is passed on as null. The start value is rounded up, so 90 seconds show as 2
  // minutes, yet the stored 90 remains until someone types here.
  const typeMinutes = (text: string) => {
    const typed = readDigits(text, maxMinutes);
    setMinutes(typed);
    onFieldEdit('duration', typed ? typed * 60 : null);
  };

  // Null values are turned into empty texts to keep the inputs controlled. Calories need no state
  // of their own, because 0 is kept as 0 and shown as such.
  return (
    <View style={styles.form}>
      <PVLInputText
        label={localText.workoutName}
        subLabel={localText.mandatory}
        placeholder={localText.workoutNamePlaceHolder}
        value={name ?? ''}
        onChangeText={(text) => onFieldEdit('name', text)}
      />
      <PVLInputText
        multiline
        numberOfLines={5}
        label={localText.workoutInfo}
        placeholder={localText.workoutInfoPlaceHodler}
        value={info ?? ''}
        onChangeText={(text) => onFieldEdit('info', text)}
      />
      <View style={styles.field}>
        <View style={styles.title}>
          <PVLIcon name="stairs" />
          <PVLLabel tag="s1">{localText.workoutDifficulty}</PVLLabel>
        </View>
        <PVLTabButtons
          options={TrainingDifficultyListData.map((one) => ({ value: one.id, label: one.name }))}
          initialValue={difficulty}
          onValueChange={(level) => onFieldEdit('difficulty', level)}
        />
      </View>
      <View style={styles.pair}>
        <PVLInputText
          keyboardType="number-pad"
          iconL="timelapse"
          label={localText.workoutDuration}
          subLabel={localText.workoutDurationSub}
          placeholder={localText.workoutDurationPlaceHodler}
          value={String(minutes ?? '')}
          onChangeText={typeMinutes}
          style={styles.half}
        />
        <PVLInputText
          keyboardType="number-pad"
          iconL="fire"
          label={localText.workoutCalories}
          subLabel={localText.workoutCaloriesSub}
          placeholder={localText.workoutCaloriesPlaceHodler}
          value={String(calories ?? '')}
          onChangeText={(text) => onFieldEdit('calories', readDigits(text, maxCalories))}
          style={styles.half}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: 16, paddingVertical: 4 },
  form: { gap: 16, padding: 16, paddingTop: 4 },
  field: { gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, justifyContent: 'space-between' },
});
