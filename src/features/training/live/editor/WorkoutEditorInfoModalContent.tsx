/*
 * Renders the form fields for a workout's info and reports each edit through `onFieldEdit`, one
 * field at a time. The values come from the parent's copy, except for the minutes, which have
 * state of their own because the field shows minutes while the info holds seconds. Both number
 * fields pass their text through `readDigits`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { WorkoutInfo } from './state/workoutEdits';

type ContentProps = WorkoutInfo & {
  /**
   * The type parameter ties the value to its field, so a number for `name` does not compile.
   */
  onFieldEdit<Field extends keyof WorkoutInfo>(field: Field, value: WorkoutInfo[Field]): void;
};

const maxMinutes = 1000;
const maxCalories = 10_000;

/**
 * Drops everything but digits, then caps the number: "01a25" gives 125, and "20000" with a limit
 * of 10000 gives 10000. Text without a digit gives null, which is distinct from a typed 0. A
 * decimal point goes too, so "1.5" reads as 15.
 */
function readDigits(text: string, limit: number): number | null {
  const digits = text.replace(/\D/g, '');
  return digits ? Math.min(limit, Number(digits)) : null;
}

export function WorkoutEditorInfoModalContent({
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
  const typeMinutes = (text: string) => {
    const typed = readDigits(text, maxMinutes);
    setMinutes(typed);
    // 125 minutes are reported as 7500 seconds. Both 0 and an empty field are reported as null.
    onFieldEdit('duration', typed ? typed * 60 : null);
  };

  // `??` and not `||` in the number fields lets a 0 show as "0", while null shows as an empty
  // field.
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
  form: { gap: 16, padding: 16, paddingTop: 4 },
  field: { gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, justifyContent: 'space-between' },
});
