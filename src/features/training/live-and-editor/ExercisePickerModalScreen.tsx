/*
 * Lets the user select exercises from a list and hands the selection back to the opener as one
 * event. The list writes the selected ids into state, the foot reads their count, and both of its
 * buttons lead to leave, which stores an answer and goes back. The event is emitted when the
 * screen is removed and not by the buttons, so closing it in another way still reports something.
 * Two sheets belong to the screen: one explains an exercise, the other asks for the repetitions
 * before a superset is answered.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initEventDispatcher } from '@/app/events';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ExerciseListSelect } from './ExerciseListSelect';
import { ModalExerciseInstructions, type ModalExerciseInstructionsHandle } from './ExerciseSheets';
import {
  ModalSupersetRepetitionSelect,
  type ModalSupersetRepetitionSelectHandle,
} from './ModalSupersetRepetitionSelect';
import type { PickerAnswer } from './pickExercises';
import { useSheets } from './TrainingSheets';

/**
 * One object carries the methods of both sheets, which attach through the same function below.
 * Their method names must therefore differ.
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

  // Starts as null, so a system back or a swipe, which does not pass through leave, reports that
  // nothing was chosen. As a ref it can be read by the listener at once, without waiting for a
  // render.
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
    // Has to be set before goBack, because going back fires the beforeRemove listener that sends
    // it.
    answer.current = given;
    navigation.goBack();
  };
  // Leaves only once the sheet has resolved with a number. A null or a rejection ends the action
  // here, with the picker still open and the selection kept. Ids a and b with a choice of 3 give {
  // addSuperset: [a, b], supersetRepetition: 3 }.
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

type PVLModalScreenTitleProps = { title: string; subTitle?: string; onClose(): void };

/**
 * Also the right padding of the title row. The empty space there balances the button on the left,
 * which keeps the texts centred on the screen.
 */
const buttonSize = 56;

function PVLModalScreenTitle({ title, subTitle, onClose }: PVLModalScreenTitleProps) {
  const { localText } = useTranslation('General');
  return (
    <View style={styles.row}>
      <Touchable aria-label={localText.close} onPress={() => onClose()} style={styles.button}>
        <PVLIcon name="chevron-down" size={20} />
      </Touchable>
      <View style={styles.texts}>
        <PVLLabel tag="s2" headingLevel={1} textAlign="center" numberOfLines={1}>
          {title}
        </PVLLabel>
        <PVLLabel empty tag="c1" odd="t2" textAlign="center" numberOfLines={1}>
          {subTitle}
        </PVLLabel>
      </View>
    </View>
  );
}

type FooterProps = { exerciseCount?: number; onSupersetAdd(): void; onExerciseAdd(): void };

/**
 * A count of 3 is filled into the label of the add button. A count of 0 becomes an empty text
 * instead of a "0", and trim removes the space this can leave at the edge.
 */
function ExercisePickerModalFooter({
  exerciseCount = 0,
  onSupersetAdd,
  onExerciseAdd,
}: FooterProps) {
  const { localText } = useTranslation('ExercisePickerModalFooter');
  // Both buttons depend on the count, so neither answer is offered for an empty selection.
  const disabled = exerciseCount <= 0;
  return (
    <PVLScreenFoot style={styles.footer}>
      <PVLButton
        flex={1}
        title={localText.addSuperset}
        disabled={disabled}
        onPress={() => onSupersetAdd()}
      />
      <PVLButton
        flex={1}
        tag="p"
        title={fillString(localText.addExercise, exerciseCount || '').trim()}
        disabled={disabled}
        onPress={() => onExerciseAdd()}
      />
    </PVLScreenFoot>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: buttonSize },
  button: { alignItems: 'center', justifyContent: 'center', width: buttonSize, height: buttonSize },
  texts: { flex: 1 },
  footer: { flexDirection: 'row', gap: 8 },
});
