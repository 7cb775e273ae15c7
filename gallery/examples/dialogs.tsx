/*
 * Shows each of the app's dialogs from a small screen with a button that opens it. The dialog
 * function turns a name and a set of openers into an example, and each opener is handed to Caller,
 * which calls it with the modal context and prints the answer. That context comes from the
 * provider around a whole screen, so these examples are always marked as screens. The data at the
 * top is shared by several dialogs and chosen to be long or numerous.
 */
import { useState } from 'react';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { type ModalContext, useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { Example, Topic } from '../Topic';

/**
 * Takes the modal functions and returns the promise of the dialog it opens. The result is unknown
 * because each dialog answers with its own type.
 */
type Open = (modals: ModalContext) => Promise<unknown>;

/** Opens a dialog, then shows what the caller got. */
function Caller({ open }: { open: Open }) {
  const modals = useContextModal();
  const [answer, setAnswer] = useState('');
  // JSON.stringify gives undefined for undefined, which is shown as "nothing", while null is shown
  // as "null". A rejected promise counts as declined. The text stays until the next answer
  // replaces it.
  const ask = () =>
    open(modals).then(
      (value) => setAnswer(`Answered: ${JSON.stringify(value) ?? 'nothing'}`),
      () => setAnswer('Declined'),
    );
  return (
    <PVLScreen style={{ gap: 16, padding: 16 }}>
      <PVLButton tag="p" title="Open" onPress={ask} />
      <PVLLabel empty>{answer}</PVLLabel>
    </PVLScreen>
  );
}

/**
 * The components are made once, when the module loads. Made during rendering, they would be new
 * types each time, and Caller would lose the answer it shows.
 */
const dialog = (name: string, states: Record<string, Open>): Example => ({
  name,
  isScreen: true,
  states: Object.fromEntries(
    Object.entries(states).map(([title, open]) => [title, () => <Caller open={open} />]),
  ),
});

/**
 * Serves as title, label and item, wherever a text should be longer than its line.
 */
const long = 'Functional training for beginners and for those who come back after a break';
/**
 * The text spans two source lines. Given a string, replace changes only the first match, which is
 * enough for the single line break.
 */
const rules = `Your place goes to the next member on the waiting list. You can book again as long as
the class is not full, and no later than one hour before it starts.`.replace('\n', ' ');

/**
 * One option with a second line, one without and one that is too long, so that uneven rows can be
 * seen together.
 */
const goals = [
  { value: 'weight', label: 'Lose weight', subLabel: 'Half a kilo a week' },
  { value: 'muscle', label: 'Gain muscle' },
  { value: 'back', label: long },
];
/**
 * The value is the index and the label counts from one: the first entry is 0, "Series 1", "8 × 40
 * kg".
 */
const series = [8, 10, 12].map((times, value) => ({
  value,
  label: `Series ${value + 1}`,
  subLabel: `${times} × 40 kg`,
}));
/**
 * 81 steps include both ends, from 40 + 0 = 40 kg to 40 + 80 = 120 kg.
 */
const weights = Array.from({ length: 81 }, (_, step) => ({
  value: 40 + step,
  label: `${40 + step} kg`,
}));
/**
 * Ids start at 0 but names at 1, so the selected ids 1 and 2 below are Coach 2 and Coach 3. With a
 * limit of 3, one more can then be chosen.
 */
const coaches = Array.from({ length: 400 }, (_, id) => ({ id, name: `Coach ${id + 1}` }));

/**
 * Each opener picks the one function it needs from the modal context and runs when the button is
 * pressed. The earliest date of the date and time dialog is therefore the moment of opening, not
 * of loading.
 */
export const dialogs: Topic = {
  title: 'Dialogs',
  examples: [
    dialog('PVLModalActions', {
      'With icons': ({ displayActions }) =>
        displayActions({
          actions: [
            { iconL: 'pencil', surTitle: 'Squats', title: 'Edit the series' },
            { iconL: 'timer-outline', title: 'Rest time' },
            { iconL: 'delete', title: 'Delete', themeShadeAlt: 'md' },
          ],
        }),
    }),
    dialog('PVLModalAlert', {
      Short: ({ displayAlert }) => displayAlert({ title: 'This class is full' }),
      // Nine copies of the rules with blank lines between them, to see a text that is taller than
      // the screen.
      Long: ({ displayAlert }) =>
        displayAlert({ title: long, text: Array(9).fill(rules).join('\n\n') }),
    }),
    dialog('PVLModalButtons', {
      'Two buttons': ({ displayButtons }) =>
        displayButtons({
          iconName: 'calendar',
          title: 'Add to your calendar?',
          buttons: [
            { id: 0, title: 'Only this class' },
            { id: 1, title: 'Every week', tag: 's' },
          ],
        }),
    }),
    dialog('PVLModalChoice', {
      // The value must be one of the options; 'muscle' is the second, so a chosen row is seen
      // between two others.
      Chosen: ({ displayChoice }) =>
        displayChoice({ title: 'Your goal', options: goals, value: 'muscle' }),
    }),
    dialog('PVLModalConfirm', {
      Usual: ({ displayConfirm }) => displayConfirm({ title: 'Finish the workout?' }),
      'Cannot be undone': ({ displayConfirm }) =>
        displayConfirm({
          iconName: 'alert-circle-outline',
          title: 'Cancel this booking?',
          text: rules,
          confirmThemeShade: 'md',
        }),
    }),
    dialog('PVLModalConfirmStrict', {
      'By typing a word': ({ displayConfirmStrict }) =>
        displayConfirmStrict({
          icon: 'delete',
          title: 'Delete your account?',
          text: rules,
          target: 'DELETE',
        }),
    }),
    dialog('PVLModalEditDuration', {
      'Rest time': ({ displayEditDuration }) =>
        displayEditDuration({ title: 'Rest time', value: 90 }),
    }),
    dialog('PVLModalEditText', {
      'One line': ({ displayEditText }) =>
        displayEditText({ title: 'Name of the workout', textValue: 'Legs', autoFocus: true }),
      'Several lines': ({ displayEditText }) =>
        displayEditText({ title: 'Comment', textValue: rules, multiline: true }),
    }),
    dialog('PVLModalFilter', {
      '400 names': ({ displayFilter }) => displayFilter({ title: 'Coaches', contents: coaches }),
      'Up to three': ({ displayFilter }) =>
        displayFilter({
          title: 'Coaches',
          contents: coaches.slice(0, 5),
          selected: [1, 2],
          limit: 3,
        }),
    }),
    dialog('PVLModalInfo', {
      'Two sections': ({ displayInfo }) =>
        displayInfo({
          surTitle: 'Diet',
          title: 'Mediterranean',
          contents: [
            { title: 'What you eat', content: rules },
            { title: long, content: rules },
          ],
        }),
    }),
    dialog('PVLModalSelect', {
      // 70 kg is the entry at index 30, so the list opens with values on both sides of the chosen
      // one.
      Weight: ({ displaySelect }) =>
        displaySelect({ title: 'Weight', options: weights, value: 70 }),
    }),
    dialog('PVLModalSelectDate', {
      'A birth date': ({ displaySelectDate }) =>
        displaySelectDate({
          title: 'Birth date',
          value: '1990-05-12T12:00:00.000Z',
          enableNull: true,
        }),
      'Date and time, from now on': ({ displaySelectDate }) =>
        displaySelectDate({ mode: 'datetime', minimum: new Date().toISOString() }),
    }),
    dialog('PVLModalSelectItems', {
      'To delete': ({ displaySelectItems }) =>
        displaySelectItems({
          title: 'Delete series',
          items: series,
          confirmLabel: 'Delete',
          confirmThemeShade: 'md',
        }),
    }),
    dialog('PVLModalSortItems', {
      // The label doubles as the value, so the entries have to be distinct to be told apart after
      // sorting.
      Exercises: ({ displaySortItems }) =>
        displaySortItems({
          title: 'Order of the exercises',
          items: ['Squats', 'Rowing', long, 'Plank'].map((label) => ({ value: label, label })),
        }),
    }),
  ],
};
