import { initEventDispatcher } from '@/app/events';
import { openRoute } from '@/app/navigation/openRoute';

/** The ids are in the order of selection. */
export type PickerAnswer = {
  addExercise?: string[];
  addSuperset?: string[];
  supersetRepetition?: number;
} | null;

const eventNameCallback = 'onExerciseAddByExercisePicker';

/** Opens the picker for a block. `onAnswer` is called when the picker leaves the screen. */
export function pickExercises(blockName: string, onAnswer: (answer: PickerAnswer) => unknown) {
  initEventDispatcher().addEventListenerOnce(eventNameCallback, onAnswer);
  openRoute('ExercisePickerModalScreen', { eventNameCallback, subTitle: blockName });
}
