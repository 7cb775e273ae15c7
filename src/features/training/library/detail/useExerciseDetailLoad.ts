import { useRef } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import type { ExerciseDetailIdentity } from './ExerciseDetailIdentity';
import { type ExerciseDetail, loadExerciseDetail } from './loadExerciseDetail';

/** The detail of the last successful load, and a reload that resolves however it ends. */
export function useExerciseDetailLoad(
  identity: ExerciseDetailIdentity,
): [detail: ExerciseDetail | undefined, reload: () => Promise<void>] {
  const onReloaded = useRef<() => void>(undefined);
  const { value, reload } = useLoad(
    () => {
      const pending = loadExerciseDetail(identity);
      const resolve = onReloaded.current;
      onReloaded.current = undefined;
      if (resolve) pending[0].then(resolve, resolve);
      return pending;
    },
    [JSON.stringify(identity)],
    { keepsValue: true },
  );

  const reloadAndWait = () =>
    new Promise<void>((resolve) => {
      onReloaded.current = () => resolve();
      reload();
      // No load starts once the screen is gone.
      onReloaded.current?.();
    });
  return [value, reloadAndWait];
}
