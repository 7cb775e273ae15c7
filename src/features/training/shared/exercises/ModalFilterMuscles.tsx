/*
 * Offers a muscle picker that is opened by a method call and answers with a promise. The caller
 * reaches displayFilterMuscle through the ref; usePromiseDialog holds the request and the pending
 * answer. MusclePicker keeps the visible selection and reports each change upwards, so that
 * closing without Apply still has a current answer. Apply answers with the selection, and Reset
 * declines.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { MuscleSection } from '@/stores/reference/exerciseData';
import { useExerciseData } from '@/stores/reference/useExerciseData';
import { PVLModalFrame } from '@/ui/pvl/modal/PVLModalFrame';
import { PVLModalSwipeable } from '@/ui/pvl/modal/PVLModalSwipeable';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { MuscleItem } from './MuscleItem';
import { toggleMuscles } from './toggleMuscles';

type MuscleRequest = { title?: string; selected?: readonly string[] };

export type ModalFilterMusclesHandle = {
  /** Resolves with the chosen ids however the picker is closed, and rejects at Reset only. */
  displayFilterMuscle: (request: MuscleRequest) => Promise<string[]>;
};

/**
 * The order on screen. The values also serve as keys into localText for the headings.
 */
const sections: MuscleSection[] = ['up', 'middle', 'down'];

export function ModalFilterMuscles({ ref }: { ref?: Ref<ModalFilterMusclesHandle> }) {
  const { options, call, open, keep, answer, decline, container } = usePromiseDialog<
    MuscleRequest,
    string[]
  >();
  useImperativeHandle(
    ref,
    () => ({
      displayFilterMuscle: (request) => {
        const closing = open(request);
        // Sets the incoming selection as the answer before any touch, so closing an untouched
        // picker gives back what came in. A request without a selection starts from an empty list.
        keep([...(request.selected ?? [])]);
        return closing;
      },
    }),
    [open, keep],
  );
  return (
    <PVLModalSwipeable {...container} aria-label={options.title}>
      <MusclePicker key={call} {...options} onChange={keep} onApply={answer} onReset={decline} />
    </PVLModalSwipeable>
  );
}

type MusclePickerProps = MuscleRequest & {
  onChange: (ids: string[]) => void;
  onApply: (ids: string[]) => void;
  onReset: () => void;
};

/**
 * Holds the selection of one request. It must be mounted anew for another request, since later
 * changes of selected are not read.
 */
function MusclePicker({ title, selected = [], onChange, onApply, onReset }: MusclePickerProps) {
  const { localText } = useTranslation('ModalFilterMuscles');
  const { ExerciseMuscleListData } = useExerciseData();
  const [selection, setSelection] = useState([...selected]);

  // Serves a single muscle and a whole section alike. With a selected and ids a and b, b is
  // missing and gets added; a second press finds none missing and removes both.
  const toggle = (ids: string[]) => {
    const next = toggleMuscles(selection, ids);
    setSelection(next);
    // Passes on next and not selection, which still holds the old list until the next render.
    onChange(next);
  };

  return (
    <PVLModalFrame
      title={title}
      foldsForKeyboard
      buttons={[
        { tag: 't', title: localText.resetLabel, onPress: onReset },
        { tag: 'p', title: localText.applyLabel, onPress: () => onApply(selection) },
      ]}
    >
      <DialogScrollView contentContainerStyle={styles.sections}>
        {sections.map((section) => {
          const muscles = ExerciseMuscleListData.filter((muscle) => muscle.section === section);
          return (
            <View key={section}>
              <View style={styles.head}>
                <PVLLabel tag="b2" headingLevel={3}>
                  {localText[section]}
                </PVLLabel>
                <Touchable
                  aria-label={`${localText.selectAll}, ${localText[section]}`}
                  style={styles.selectAll}
                  onPress={() => toggle(muscles.map(({ id }) => id))}
                >
                  <PVLLabel tag="c2">{localText.selectAll}</PVLLabel>
                </Touchable>
              </View>
              <View style={styles.muscles}>
                {muscles.map(({ id, name, illustrationSvg }) => (
                  <View key={id} style={styles.column}>
                    <MuscleItem
                      name={name}
                      IllustrationSvg={illustrationSvg}
                      isActive={selection.includes(id)}
                      onPress={() => toggle([id])}
                    />
                  </View>
                ))}
              </View>
            </View>
          );
        })}
      </DialogScrollView>
    </PVLModalFrame>
  );
}

/**
 * Columns of 20% make five to a row while the row is at least 340 wide, as 20% of 340 is the
 * minimum of 68. On a narrower row fewer fit, and the rest wrap.
 */
const styles = StyleSheet.create({
  sections: { gap: 8, paddingTop: 4, paddingBottom: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
  },
  selectAll: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  muscles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 },
  column: { alignItems: 'center', width: '20%', minWidth: 68 },
});
