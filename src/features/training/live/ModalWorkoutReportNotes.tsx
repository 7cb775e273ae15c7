/*
 * Asks for the ratings and the comment in a sheet, and settles a promise with the outcome. The
 * caller opens it through the ref, with a preset if it has one. `NotesForm` keeps the draft in its
 * own state, and nothing leaves it until the member confirms; cancelling declines the promise.
 */
import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputChoiceLine } from '@/ui/pvl/inputs/PVLInputChoiceLine';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLModalFooter } from '@/ui/pvl/modal/PVLModalFrame';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';

/**
 * These values are also the keys of the texts in `TrainingData`, so a further level needs a smiley
 * and a label for both kinds. Zero would not work as a level, since the form treats it as unrated.
 */
const ratingValues = [1, 2, 3] as const;

export type WorkoutReportNotes = {
  ratingDifficulty: number;
  ratingFeeling: number;
  comment?: string;
};

export type ModalWorkoutReportNotesHandle = {
  displayWorkoutReportNotes(preset?: Partial<WorkoutReportNotes>): Promise<WorkoutReportNotes>;
};

/** The last step of a workout: two ratings and a comment. */
export function ModalWorkoutReportNotes({ ref }: { ref?: Ref<ModalWorkoutReportNotesHandle> }) {
  const { localText } = useTranslation('WorkoutPerformContextProvider');
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    WorkoutReportNotes,
    WorkoutReportNotes
  >();
  useImperativeHandle(ref, () => ({ displayWorkoutReportNotes: open }), [open]);
  // The form reads `preset` only when it mounts. Its key is `call`, so a new call replaces the
  // form and drops the former draft.
  return (
    <PVLModalSheet {...container} fullHeight aria-label={localText.finishWorkoutPerform}>
      <NotesForm key={call} preset={options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type NotesFormProps = {
  preset: Partial<WorkoutReportNotes>;
  onConfirm(notes: WorkoutReportNotes): void;
  onCancel(): void;
};

function NotesForm({ preset, onConfirm, onCancel }: NotesFormProps) {
  const { localText } = useTranslation('ModalWorkoutReportNotes');
  // A missing rating becomes null, which selects no level and keeps the confirm button disabled.
  const [ratingDifficulty, setRatingDifficulty] = useState(preset.ratingDifficulty ?? null);
  const [ratingFeeling, setRatingFeeling] = useState(preset.ratingFeeling ?? null);
  // Stays undefined if there was no comment and none is typed, but becomes an empty string when
  // the member clears the text.
  const [comment, setComment] = useState(preset.comment);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);

  const confirm = () => {
    // Both ratings must be set. The check also narrows them from null to number, as
    // `WorkoutReportNotes` requires.
    if (ratingDifficulty && ratingFeeling) onConfirm({ ratingDifficulty, ratingFeeling, comment });
  };
  return (
    <>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <Rating kind="difficulty" value={ratingDifficulty} onChange={setRatingDifficulty} />
        <PVLSeparator />
        <Rating kind="feeling" value={ratingFeeling} onChange={setRatingFeeling} />
        <PVLInputText
          multiline
          aria-label={localText.comment}
          placeholder={localText.placeholderComment}
          value={comment ?? ''}
          onChangeText={(text) => {
            setComment(text);
            // The input is the last item of the scroll view, so scrolling to the end keeps it in
            // sight while the member types.
            scroll.current?.scrollToEnd();
          }}
          style={styles.comment}
        />
      </ScrollView>
      <PVLSeparator />
      <PVLModalFooter
        buttons={[
          { tag: 't', size: 'l', title: localText.cancel, onPress: onCancel },
          {
            tag: 'p',
            size: 'l',
            title: localText.confirm,
            disabled: !ratingDifficulty || !ratingFeeling,
            onPress: confirm,
          },
        ]}
      />
    </>
  );
}

type RatingProps = {
  kind: 'difficulty' | 'feeling';
  value: number | null;
  onChange(value: number | null): void;
};

function Rating({ kind, value, onChange }: RatingProps) {
  // `kind` is a key in two sets of texts: here it gives the question's title, and in
  // `TrainingData` the smileys and labels of its levels.
  const title = useTranslation('ModalWorkoutReportNotes').localText[kind];
  const levels = useTranslation('TrainingData').localText[kind];
  const options = ratingValues.map((level) => ({
    value: level,
    label: levels[level].smiley,
    subLabel: levels[level].label,
  }));
  return (
    <View style={styles.rating}>
      <PVLLabel tag="h6">{title}</PVLLabel>
      <PVLInputChoiceLine<number> options={options} initialValue={value} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { gap: 20, padding: 16 },
  rating: { gap: 12 },
  comment: { height: 120 },
});
