import { useRef } from 'react';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { showFailure } from '@/features/shared/showFailure';
import type { ExerciseDetailIdentity } from './ExerciseDetailIdentity';
import { type ExerciseDetail, loadExerciseDetail } from './loadExerciseDetail';

/** The load of the detail, and a reload that announces its failure and resolves however it ends. */
export function useExerciseDetailLoad(
  identity: ExerciseDetailIdentity,
): [load: Load<ExerciseDetail>, reloadAndWait: () => Promise<void>] {
  const onReloaded = useRef<() => void>(undefined);
  const load = useLoad(
    () => {
      const pending = loadExerciseDetail(identity);
      const resolve = onReloaded.current;
      onReloaded.current = undefined;
      if (resolve) pending[0].catch(showFailure).then(resolve);
      return pending;
    },
    [JSON.stringify(identity)],
    { keepsValue: true, retriesOffline: true },
  );

  const reloadAndWait = () =>
    new Promise<void>((resolve) => {
      onReloaded.current = () => resolve();
      load.reload();
      // No load starts once the screen is gone.
      onReloaded.current?.();
    });
  return [load, reloadAndWait];
}
