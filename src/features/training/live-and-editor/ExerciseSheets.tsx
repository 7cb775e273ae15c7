/*
 * Shows information about one exercise in a full-height sheet: either its reports or its
 * instructions. A caller opens a sheet through its ref; usePromiseDialog keeps the subject as
 * options, and a content component loads the data by exerciseId and shows a load state until there
 * is a value. Both sheets share one frame with the title, the exercise name and a close button.
 * The returned promises carry no result and serve only to wait for the closing.
 */
import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useThumbnailPictureVideo } from '@/app/media/getExerciseThumbnail';
import { useTranslation } from '@/localization/LocalizationProvider';
import { exerciseGet } from '@/stores/training/exerciseApi';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ExerciseDetailInstructions } from '../shared/ExerciseDetailInstructions';
import { ExerciseReportLast } from '../shared/sets/ExerciseReportLast';
import { getReportList } from '../shared/sets/reportList';

/**
 * exerciseId decides what is loaded. exerciseName is only shown below the title, so it can be
 * missing without harm to the content.
 */
type ExerciseSubject = { exerciseId: string; exerciseName?: string | null };

export type ModalExerciseHistoryHandle = {
  /** Resolves once the sheet has closed. */
  displayExerciseHistory(subject: ExerciseSubject): Promise<void>;
};

/** What the member did last time. */
export function ModalExerciseHistory({ ref }: { ref?: Ref<ModalExerciseHistoryHandle> }) {
  const { localText } = useTranslation('ModalExerciseHistory');
  const { options, call, open, container } = usePromiseDialog<ExerciseSubject>();
  useImperativeHandle(ref, () => ({
    // The catch turns a rejection of the dialog into a normal end, so a caller can await the sheet
    // without handling a dismissal as an error.
    displayExerciseHistory: (subject) => open(subject).catch(() => {}),
  }));
  // The sheet is mounted before anything was asked for, so the content waits for an exerciseId. It
  // is keyed by call: a new value mounts it afresh and starts its loading again, even for the same
  // exercise.
  const { exerciseId, exerciseName } = options;
  return (
    <ExerciseSheet {...container} title={localText.title} exerciseName={exerciseName}>
      {exerciseId ? <ModalExerciseHistoryContent key={call} exerciseId={exerciseId} /> : null}
    </ExerciseSheet>
  );
}

function ModalExerciseHistoryContent({ exerciseId }: { exerciseId: string }) {
  const load = useLoad(() => getReportList(exerciseId), [exerciseId]);
  // Covers each state without a value. The whole load object is passed on, so LoadState can tell
  // them apart.
  if (!load.value) return <LoadState load={load} as="card" style={styles.loader} />;
  // The title of the list is hidden with display none, since the header of the sheet already shows
  // a title and the name.
  return (
    <ExerciseReportLast
      exerciseReportData={load.value}
      reportNumber={20}
      styleTitle={styles.none}
    />
  );
}

export type ModalExerciseInstructionsHandle = {
  /** Resolves once the sheet has closed. */
  displayExerciseInstructions(subject: ExerciseSubject): Promise<void>;
};

/**
 * Works like the history sheet, but also hands decline to its content, so that opening the video
 * dismisses the sheet.
 */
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
  const load = useLoad(() => exerciseGet(exerciseId), [exerciseId]);
  const exercise = load.value;
  // Stands before the early return because React needs the same hooks in the same order on each
  // render. Until the exercise has loaded, both fields are undefined.
  const [pictures] = useThumbnailPictureVideo({
    picture: exercise?.pictureFileName,
    videoUrl: exercise?.videoLink,
  });
  if (!exercise) return <LoadState load={load} as="card" style={styles.loader} />;
  return (
    <ExerciseDetailInstructions
      exerciseData={exercise}
      displayPictures={pictures}
      onVideoOpen={onVideoOpen}
    />
  );
}

/**
 * Whatever is not one of the three props below goes on to PVLModalSheet, which is why the
 * container of a dialog can be spread in whole.
 */
type ExerciseSheetProps = ComponentProps<typeof PVLModalSheet> & {
  title: string;
  exerciseName?: string | null;
  children: ReactNode;
};

/**
 * Used twice: as the width of the close button and as the left padding of the header. With 56 on
 * both sides the titles stay centred.
 */
const closeWidth = 56;

/** A sheet of information about one exercise. */
function ExerciseSheet({ title, exerciseName, children, ...sheet }: ExerciseSheetProps) {
  // The close button calls the setVisible that came in with the sheet's props, so closing takes
  // the path the caller has wired up. Without that prop a press does nothing.
  const closeLabel = useTranslation('General').localText.close;
  return (
    <PVLModalSheet {...sheet} fullHeight aria-label={title}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <PVLLabel tag="h6" textAlign="center">
            {title}
          </PVLLabel>
          <PVLLabel empty odd="t2" textAlign="center">
            {exerciseName}
          </PVLLabel>
        </View>
        <Touchable
          aria-label={closeLabel}
          onPress={() => sheet.setVisible?.(false)}
          style={styles.close}
        >
          <PVLIcon name="close" size={24} />
        </Touchable>
      </View>
      <PVLSeparator />
      <DialogScrollView tabIndex={0} contentContainerStyle={styles.body}>
        {children}
      </DialogScrollView>
    </PVLModalSheet>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingLeft: closeWidth, paddingBottom: 12 },
  titles: { flex: 1 },
  close: { alignItems: 'center', justifyContent: 'center', width: closeWidth, minHeight: 44 },
  body: { padding: 16 },
  loader: { minHeight: 200 },
  none: { display: 'none' },
});
