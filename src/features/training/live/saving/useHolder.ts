import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import type { Holder } from './createHeldRecord';
import { useQueryController } from './useQueryController';

/** Ties a record's reads to this component. A failed save is announced even after it has gone. */
export function useHolder(): Holder {
  const { localText } = useTranslation('WorkoutEditorContextProvider');
  const [registerAbort] = useQueryController();
  return { registerAbort, onFailure: () => void showToast(localText.errorOnSave) };
}
