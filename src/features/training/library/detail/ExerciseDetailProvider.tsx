import { type ReactNode, use, useRef } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import {
  ExerciseReportModals,
  type ExerciseReportModalsHandle,
} from '../../shared/set-editor/ExerciseReportModals';
import type { ExerciseDetailIdentity } from './ExerciseDetailIdentity';
import type { ExerciseDetail } from './loadExerciseDetail';
import { useExerciseDetailLoad } from './useExerciseDetailLoad';
import { type SetActions, useSetActions } from './useSetActions';

type Value = ExerciseDetail & SetActions;

const Context = createScreenContext<Value | undefined>(undefined);

export const useContextExerciseDetail = () => use(Context) as Value;

type ExerciseDetailProviderProps = { identity: ExerciseDetailIdentity; children: ReactNode };

/** Loads one exercise with the member's sets, and renders its children once both are there. */
export function ExerciseDetailProvider({ identity, children }: ExerciseDetailProviderProps) {
  const [load, reload] = useExerciseDetailLoad(identity);
  if (!load.value) return <LoadState error={load.error} onRetry={load.reload} />;
  return (
    <LoadedProvider detail={load.value} reload={reload}>
      {children}
    </LoadedProvider>
  );
}

type LoadedProviderProps = {
  detail: ExerciseDetail;
  reload: () => Promise<void>;
  children: ReactNode;
};

function LoadedProvider({ detail, reload, children }: LoadedProviderProps) {
  const editor = useRef<ExerciseReportModalsHandle>(null);
  const actions = useSetActions(detail, editor, reload);
  return (
    <Context value={{ ...detail, ...actions }}>
      {children}
      <ExerciseReportModals ref={editor} />
    </Context>
  );
}
