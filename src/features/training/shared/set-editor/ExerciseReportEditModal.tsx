/*
 * Holds the working copy of one set while it is edited, and hands it over at Confirm. The fields
 * passed in become a draft, the selector decides which measures that draft shows, and the line
 * editors write numbers into it. Nothing reaches the caller before Confirm, so Cancel has nothing
 * to undo.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { PVLModalFrame } from '@/ui/pvl/modal/PVLModalFrame';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { ExerciseReportEditModalEmptyView } from './ExerciseReportEditModalEmptyView';
import { ExerciseReportLineEdit } from './ExerciseReportLineEdit';
import { ReportFieldsSelector } from './ReportFieldsSelector';
import {
  getLoggedValues,
  type SetField,
  type SetValues,
  startDraft,
  toggleMeasure,
  withValue,
} from './setDraft';

type ExerciseReportEditModalProps = {
  title: string;
  fields?: readonly SetField[];
  onConfirm: (values: SetValues) => void;
  onCancel: () => void;
};

/** The content of the set editor's sheet, for one opening. */
export function ExerciseReportEditModal({
  title,
  fields = [],
  onConfirm,
  onCancel,
}: ExerciseReportEditModalProps) {
  const { localText } = useTranslation('ExerciseReportEditModal');
  const measures = useTrainingData().TrainingSeriesFieldMap;
  // The initializer runs once per mount, so later changes to `fields` are ignored and a new
  // opening needs a new `key`. Updates go through `last`, so two changes made before a render both
  // survive.
  const [draft, setDraft] = useState(() => startDraft(fields, measures));
  // This counts shown measures, not their values: a measure at 0 still has its line and keeps
  // Confirm enabled.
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
          // A measure that is shown but stands at 0 is left out here, so the answer can hold fewer
          // measures than there are lines.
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

const styles = StyleSheet.create({
  body: { gap: 16, paddingVertical: 16, paddingHorizontal: 12 },
  lines: { gap: 16, padding: 12 },
});
