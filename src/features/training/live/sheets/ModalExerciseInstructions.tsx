/*
 * Shows the instructions of one exercise in a sheet that is opened through a ref. The subject
 * given to displayExerciseInstructions travels through the dialog's options to the content, which
 * fetches the exercise by id and resolves its pictures. When the content reports that a video
 * opens, the dialog is declined, and the swallowed rejection still lets the caller's promise
 * resolve.
 */
import { type Ref, useImperativeHandle } from 'react';
import { useLoad } from '@/app/loading/useLoad';
import { useThumbnailPictureVideo } from '@/app/media/useThumbnailPictureVideo';
import { useTranslation } from '@/localization/LocalizationProvider';
import { exerciseGet } from '@/stores/exercise/exerciseApi';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { ExerciseDetailInstructions } from '../../shared/instructions/ExerciseDetailInstructions';
import { ExerciseSheet, ExerciseSheetLoader, type ExerciseSubject } from './ExerciseSheet';

export type ModalExerciseInstructionsHandle = {
  /** Resolves once the sheet has closed. */
  displayExerciseInstructions(subject: ExerciseSubject): Promise<void>;
};

export function ModalExerciseInstructions({ ref }: { ref?: Ref<ModalExerciseInstructionsHandle> }) {
  const { localText } = useTranslation('ModalExerciseInstructions');
  const { options, call, open, decline, container } = usePromiseDialog<ExerciseSubject>();
  useImperativeHandle(ref, () => ({
    displayExerciseInstructions: (subject) => open(subject).catch(() => {}),
  }));
  const { exerciseId, exerciseName } = options;
  return (
    <ExerciseSheet {...container} title={localText.title} exerciseName={exerciseName}>
      {exerciseId ? (
        <ModalExerciseInstructionsContent
          key={call}
          exerciseId={exerciseId}
          onVideoOpen={decline}
        />
      ) : null}
    </ExerciseSheet>
  );
}

type ContentProps = { exerciseId: string; onVideoOpen(): void };

function ModalExerciseInstructionsContent({ exerciseId, onVideoOpen }: ContentProps) {
  // The first render has no exercise yet, which is why the picture hook below reads its fields
  // with optional chaining. That hook has to stay above the early return, since React needs the
  // same hooks in the same order on each render.
  const load = useLoad(() => exerciseGet(exerciseId), [exerciseId]);
  const exercise = load.value;
  const [pictures] = useThumbnailPictureVideo({
    picture: exercise?.pictureFileName,
    videoUrl: exercise?.videoLink,
  });
  if (!exercise) return <ExerciseSheetLoader load={load} />;
  return (
    <ExerciseDetailInstructions
      exerciseData={exercise}
      displayPictures={pictures}
      onVideoOpen={onVideoOpen}
    />
  );
}
