import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { ExerciseReportEditModal } from './ExerciseReportEditModal';
import type { SetField, SetValues } from './setDraft';

type SetRequest = {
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
  useImperativeHandle(ref, () => ({ displayExerciseReport: open }), [open]);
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
