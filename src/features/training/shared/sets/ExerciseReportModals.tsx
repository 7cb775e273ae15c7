/*
 * Asks the member for the values of one set in a sheet and answers the caller through a promise. A
 * screen calls `displayExerciseReport` on the ref, the request supplies the title and fields, and
 * the edit modal builds a draft from them. The measure buttons and steppers change that draft
 * alone; Confirm resolves the promise with its logged values, and Cancel rejects it. Callers must
 * therefore handle a rejection as an ordinary outcome.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Measure, type SeriesKey, useTrainingData } from '@/stores/reference/trainingData';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputStepper } from '@/ui/pvl/inputs/PVLInputStepper';
import { PVLModalFrame } from '@/ui/pvl/modal/PVLModalFrame';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import {
  fromStepper,
  getLoggedValues,
  type SetField,
  type SetValues,
  startDraft,
  toggleMeasure,
  toStepper,
  withValue,
} from './setDraft';

type SetRequest = {
  /**
   * May hold keys that are not series measures, such as an id; the draft leaves them out.
   */
  fields: readonly SetField[];
  /** Despite its name, true titles the sheet "Add a set". */
  isEdit?: boolean;
};

export type ExerciseReportModalsHandle = {
  /** Resolves with the measures above 0 at Confirm, and rejects at any other close. */
  displayExerciseReport: (request: SetRequest) => Promise<SetValues>;
};

/** The set editor. A screen holds one. */
export function ExerciseReportModals({ ref }: { ref?: Ref<ExerciseReportModalsHandle> }) {
  const { localText } = useTranslation('ExerciseReportEditModal');
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    SetRequest,
    SetValues
  >();
  // The handle exposes `open` under the name that screens call, and is rebuilt when `open` changes
  // so that the ref does not keep an old function.
  useImperativeHandle(ref, () => ({ displayExerciseReport: open }), [open]);
  // A request without `isEdit` gets the edit title. The flag affects nothing but this text, so
  // both kinds of request are edited and answered alike.
  const title = options.isEdit ? localText.titleAdd : localText.titleEdit;
  return (
    <PVLModalSheet {...container} aria-label={title}>
      <ExerciseReportEditModal
        key={call}
        title={title}
        fields={options.fields}
        onConfirm={answer}
        onCancel={decline}
      />
    </PVLModalSheet>
  );
}

type ExerciseReportEditModalProps = {
  title: string;
  /**
   * Optional because the sheet's content takes whatever the dialog options hold; without a list
   * the draft starts empty and the notice shows.
   */
  fields?: readonly SetField[];
  onConfirm: (values: SetValues) => void;
  onCancel: () => void;
};

/** The content of the set editor's sheet, for one opening. */
function ExerciseReportEditModal({
  title,
  fields = [],
  onConfirm,
  onCancel,
}: ExerciseReportEditModalProps) {
  const { localText } = useTranslation('ExerciseReportEditModal');
  const measures = useTrainingData().TrainingSeriesFieldMap;
  // Built once per mount. The parent's `key={call}` is what gives a new opening a fresh draft;
  // without it, the numbers of the previous set would remain.
  const [draft, setDraft] = useState(() => startDraft(fields, measures));
  // Switches three things together: the notice, the block of steppers and the Confirm button. It
  // looks at which measures are shown, so one that stands at 0 does not make the draft empty.
  const isEmpty = draft.shown.length === 0;

  return (
    <PVLModalFrame
      title={title}
      foldsForKeyboard
      buttons={[
        { tag: 't', title: localText.cancelLabel, onPress: onCancel },
        {
          tag: 'p',
          title: localText.confirmLabel,
          disabled: isEmpty,
          // Filters at the last moment: with repetition at 12 and duration at 0, the answer holds
          // repetition alone.
          onPress: () => onConfirm(getLoggedValues(draft)),
        },
      ]}
    >
      <DialogScrollView contentContainerStyle={styles.body}>
        {isEmpty ? <ExerciseReportEditModalEmptyView /> : null}
        <ReportFieldsSelector
          contentFields={draft.shown}
          onFieldToggle={(key) => setDraft((last) => toggleMeasure(last, key, measures))}
        />
        {isEmpty ? null : (
          <PVLViewSurface style={styles.lines}>
            {draft.shown.map((key) => (
              <ExerciseReportLineEdit
                key={key}
                measure={measures[key]}
                initialValue={draft.values[key] ?? 0}
                onValueChanged={(value) => setDraft((last) => withValue(last, key, value))}
              />
            ))}
          </PVLViewSurface>
        )}
      </DialogScrollView>
    </PVLModalFrame>
  );
}

/**
 * Needs no props: it is mounted while no measure is shown and disappears at the first one chosen.
 */
function ExerciseReportEditModalEmptyView() {
  const { localText } = useTranslation('ExerciseReportEditModalEmptyView');
  return (
    <View style={styles.notice}>
      <PVLIcon name="format-list-checks" size={32} odd="t2" />
      <PVLLabel odd="t2" textAlign="center">
        {localText.label}
      </PVLLabel>
    </View>
  );
}

type ReportFieldsSelectorProps = {
  contentFields: readonly SeriesKey[];
  /**
   * Called for turning on and off alike; the parent works out which from the draft. Its toggle
   * also hides other measures that stand at 0.
   */
  onFieldToggle: (key: SeriesKey) => void;
};

/** The buttons with which the member chooses the measures to log. */
function ReportFieldsSelector({ contentFields, onFieldToggle }: ReportFieldsSelectorProps) {
  const { localText } = useTranslation('ExerciseReportEditModal');
  // Buttons follow this list and not the chosen keys, so they do not move when the choice changes.
  const { TrainingSeriesFields } = useTrainingData();
  return (
    <View role="group" aria-label={localText.fieldsEditLabel} style={styles.buttons}>
      {TrainingSeriesFields.map(({ key, label }) => (
        <PVLButton
          key={key}
          size="s"
          tag={contentFields.includes(key) ? 'p' : 's'}
          aria-pressed={contentFields.includes(key)}
          title={label}
          onPress={() => onFieldToggle(key)}
        />
      ))}
    </View>
  );
}

type ExerciseReportLineEditProps = {
  measure: Measure;
  /** Read at mount only. */
  initialValue: number;
  /**
   * The number is in the stored unit: 1.5 entered in minutes arrives as 90 seconds, already held
   * within the measure's limits.
   */
  onValueChanged: (value: number) => void;
};

/**
 * Translates for the stepper, which works with a number and a unit, while the draft holds a plain
 * number per measure.
 */
function ExerciseReportLineEdit({
  measure,
  initialValue,
  onValueChanged,
}: ExerciseReportLineEditProps) {
  // Kept from the first render, since every change comes back as a new `initialValue`. Otherwise
  // 90 s raised to 120 s would jump to 2 min while being edited. A measure turned off and on again
  // mounts anew and reads its value afresh.
  const [start] = useState(() => toStepper(initialValue, measure));
  return (
    <PVLInputStepper
      label={measure.label}
      initialValue={start.number}
      unit={start.unit}
      unitOptions={measure.unitOptions}
      minValue={measure.minValue}
      maxValue={measure.maxValue}
      onChange={(number, unit) => onValueChanged(fromStepper(number, unit, measure))}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingVertical: 16, paddingHorizontal: 12 },
  lines: { gap: 16, padding: 12 },
  notice: { alignItems: 'center', gap: 8, padding: 8 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 8,
    rowGap: 12,
  },
});
