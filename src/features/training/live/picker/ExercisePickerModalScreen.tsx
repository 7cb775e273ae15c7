/*
 * Lets the member select exercises and sends one answer back to the opener through a named event.
 * The selection lives in this screen's state, and the list and footer only report presses. Leaving
 * through a button stores the answer first and then goes back; the removal listener emits whatever
 * is stored. A removal that skips the buttons therefore emits null, the same as closing.
 */
import { useEffect, useRef, useState } from 'react';
import { initEventDispatcher } from '@/app/events/EventDispatcher';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import {
  ModalExerciseInstructions,
  type ModalExerciseInstructionsHandle,
} from '../sheets/ModalExerciseInstructions';
import {
  ModalSupersetRepetitionSelect,
  type ModalSupersetRepetitionSelectHandle,
} from '../sheets/ModalSupersetRepetitionSelect';
import { useSheets } from '../sheets/useSheets';
import { ExerciseListSelect } from './ExerciseListSelect';
import { ExercisePickerModalFooter } from './ExercisePickerModalFooter';
import { PVLModalScreenTitle } from './PVLModalScreenTitle';
import type { PickerAnswer } from './pickExercises';

/**
 * Both sheets attach to the same object, so their methods are called through one typed handle.
 */
type Sheets = ModalExerciseInstructionsHandle & ModalSupersetRepetitionSelectHandle;

/** Chooses exercises for a block or a new superset, and emits the choice when it closes. */
export function ExercisePickerModalScreen({
  navigation,
  route,
}: ScreenProps<'ExercisePickerModalScreen'>) {
  const { eventNameCallback, subTitle } = route.params;
  const { localText } = useTranslation('ExercisePickerModalScreen');
  const { sheets, attach } = useSheets<Sheets>();
  const [ids, setIds] = useState<string[]>([]);

  // A ref, not state: the listener reads the value set just before goBack, without waiting for a
  // render or subscribing again.
  const answer = useRef<PickerAnswer>(null);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        initEventDispatcher().emit(eventNameCallback, answer.current);
      }),
    [navigation, eventNameCallback],
  );

  // A second press during the closing animation would go back from the opener too.
  const leave = (given: PickerAnswer) => {
    if (!navigation.isFocused()) return;
    answer.current = given;
    navigation.goBack();
  };
  // A null repetition leaves the picker open with its selection intact. Otherwise the answer
  // carries both the ids and the number of loops.
  const [addSuperset] = useAction(async () => {
    const supersetRepetition = await sheets.displaySupersetRepetitionSelect();
    if (supersetRepetition !== null) leave({ addSuperset: ids, supersetRepetition });
  });

  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <PVLModalScreenTitle
        title={localText.modalTitle}
        subTitle={subTitle}
        onClose={() => leave(null)}
      />
      <ExerciseListSelect
        selectedIds={ids}
        onExerciseSelect={setIds}
        onExercisePress={({ id, name }) =>
          sheets.displayExerciseInstructions({ exerciseId: id, exerciseName: name })
        }
      />
      <ExercisePickerModalFooter
        exerciseCount={ids.length}
        onSupersetAdd={addSuperset}
        onExerciseAdd={() => leave({ addExercise: ids })}
      />
      <ModalExerciseInstructions ref={attach} />
      <ModalSupersetRepetitionSelect ref={attach} />
    </PVLScreen>
  );
}
