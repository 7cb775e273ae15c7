/*
 * Builds the gallery topic for the second kit's inputs and dialogs. Small stateful components own
 * the values of the fields they show and are passed as states by reference, so their hooks run
 * when a state is rendered. Dialogs go through one factory, which mounts a dialog, opens it
 * through its ref and prints how the returned promise settled. Option lists, the birthday and the
 * date limits are module constants shared by several examples, so a change to one of them shows up
 * in fields and dialogs alike.
 */
import { type ComponentType, type Ref, useRef, useState } from 'react';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLDatePicker, NVLModalDatePicker } from '@/ui/nvl/dates/NVLDatePicker';
import { NVLModalDateTextPicker } from '@/ui/nvl/dates/NVLModalDateTextPicker';
import { NVLWheelDatePicker } from '@/ui/nvl/dates/NVLWheelDatePicker';
import { NVLLineInformation } from '@/ui/nvl/editors/NVLLineInformation';
import { NVLModalChoice, NVLModalSelect } from '@/ui/nvl/editors/NVLModalSelect';
import {
  NVLModalIBANInput,
  NVLModalIntegerInput,
  NVLModalTextInput,
} from '@/ui/nvl/editors/NVLModalTextInput';
import { NVLCheckBox } from '@/ui/nvl/inputs/NVLCheckBox';
import { NVLChoiceInput } from '@/ui/nvl/inputs/NVLChoiceInput';
import { NVLFloatInput } from '@/ui/nvl/inputs/NVLFloatInput';
import { NVLSelectPicker } from '@/ui/nvl/inputs/NVLSelectPicker';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import { NVLModalAlert, NVLModalConfirm } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLModalOptions } from '@/ui/nvl/modal/NVLModalOptions';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import type { Topic } from '../../Topic';
import { example, long, onPress, Row } from './samples';

/**
 * Without `as const`, 'flex-start' would widen to string and no longer fit the style type of React
 * Native.
 */
const screenStyle = { justifyContent: 'flex-start', gap: 12, padding: 16 } as const;
/**
 * Months count from zero, so this is 12 May 1990, at midnight local time.
 */
const birthday = new Date(1990, 4, 12);
/**
 * The upper limit is taken once, when the module loads: a gallery left open past midnight keeps
 * yesterday's limit. Pickers spreads this object into separate props, while the date row and the
 * typed date dialog take it whole as `dateProps`.
 */
const dateProps = { minimumDate: new Date(1900, 0, 1), maximumDate: new Date() };
/**
 * The null entry is a real choice with its own label, so code that reads these options must tell
 * null from "nothing chosen".
 */
const sexes = [
  { value: 'male', label: 'Male' },
  { value: 'female', label: 'Female' },
  { value: null, label: 'Not specified' },
];
/**
 * The last label is a whole sentence, to show how a list and a closed field cope with text wider
 * than they are.
 */
const goals = [
  { value: 'weight', label: 'Lose weight' },
  { value: 'muscle', label: 'Gain muscle' },
  { value: 'back', label: long },
];

/** A screen whose button opens the dialog, and which then shows what the caller got. */
function caller<Handle>(
  Dialog: ComponentType<{ ref: Ref<Handle> }>,
  open: (dialog: Handle) => Promise<unknown>,
) {
  // The component type is made once per call of the factory. Call the factory at module level, as
  // the topic below does: during a render it would give a new type each time, and React would
  // remount the screen and lose both the dialog and the answer.
  return function Caller() {
    // The ref is filled when the dialog mounts. It is rendered next to the button, not on demand,
    // so the handle is there by the time a press can happen; the cast in `ask` relies on that.
    const dialog = useRef<Handle>(null);
    const [answer, setAnswer] = useState('');
    // Both outcomes are handled in one `then`: a fulfilled promise prints its value, a rejected
    // one prints "Declined". JSON.stringify gives undefined for undefined, hence the fallback:
    // undefined reads "Answered: nothing", while null reads "Answered: null". A Date appears as a
    // quoted ISO string in UTC, so a local midnight can show the day before.
    const ask = () =>
      open(dialog.current as Handle).then(
        (value) => setAnswer(`Answered: ${JSON.stringify(value) ?? 'nothing'}`),
        () => setAnswer('Declined'),
      );
    return (
      <NVLScreen style={screenStyle}>
        <NVLButton title="Open" onPress={ask} />
        <NVLLabel>{answer}</NVLLabel>
        <Dialog ref={dialog} />
      </NVLScreen>
    );
  };
}

/**
 * Square and circle show one boolean from opposite sides: it starts true, so the square is on and
 * the circle off, and a press on either turns both. The square hands its setter straight to the
 * box and relies on the value it is called with; the circle ignores that argument and flips the
 * state itself.
 */
function CheckBoxes() {
  const [value, setValue] = useState(true);
  return (
    <Row>
      <NVLCheckBox aria-label="Square" value={value} onPress={setValue} />
      <NVLCheckBox aria-label="Circle" isCircle value={!value} onPress={() => setValue(!value)} />
      <NVLCheckBox aria-label="Disabled" isDisable value onPress={setValue} />
    </Row>
  );
}

/**
 * The weight is kept as text, '72.5', and goes back to the field as the field reported it, with no
 * number conversion here. The disabled field gets the number 0 instead, which is also its lower
 * limit.
 */
function Steppers() {
  const [weight, setWeight] = useState('72.5');
  return (
    <>
      <NVLFloatInput
        aria-label="Weight"
        value={weight}
        minValue={0}
        maxValue={1000}
        onChange={setWeight}
      />
      <NVLFloatInput aria-label="Disabled" value={0} minValue={0} maxValue={1000} disabled />
    </>
  );
}

/**
 * The two goal pickers share a setter, but the second gets no value: a choice made there appears
 * in the first. The date field and the wheel are both bound to `date`, so moving one moves the
 * other. "No date yet" gets a handler that does nothing, so this screen stores no date for it.
 */
function Pickers() {
  const [goal, setGoal] = useState('muscle');
  const [date, setDate] = useState<Date | null>(birthday);
  return (
    <NVLScreen style={screenStyle}>
      <NVLSelectPicker placeHolder="Goal" options={goals} value={goal} onValueChange={setGoal} />
      <NVLSelectPicker placeHolder="Nothing chosen" options={goals} onValueChange={setGoal} />
      <NVLDatePicker label="Date of birth" value={date} onDateChange={setDate} {...dateProps} />
      <NVLDatePicker label="No date yet" onDateChange={onPress} />
      <NVLWheelDatePicker value={date} onDateChange={setDate} {...dateProps} />
    </NVLScreen>
  );
}

function Lines() {
  // Null means "Not specified" was chosen; undefined is what `choice?.value` yields when the row
  // reports no choice at all.
  const [sex, setSex] = useState<string | null | undefined>('female');
  const [date, setDate] = useState<Date | null>(birthday);
  // The row's handler stores `next || height`, so an empty or zero answer keeps the last height:
  // after 175, a 0 leaves 175, and 180 replaces it.
  const [height, setHeight] = useState(175);
  // State holds bare values, whereas the row reports whole options; its handler maps them back, so
  // picking the first and last goals stores ['weight', 'back'], and picking none stores an empty
  // array.
  const [picked, setPicked] = useState(['weight', 'muscle']);
  const [notes, setNotes] = useState<string>();
  return (
    <NVLScreen style={screenStyle}>
      <NVLLineInformation
        type="choice"
        label="Sex"
        value={sex}
        choiceList={sexes}
        onChange={(choice) => setSex(choice?.value)}
      />
      <NVLLineInformation
        type="date"
        label="Date of birth"
        value={date}
        dateProps={dateProps}
        enableNullValue
        onChange={setDate}
      />
      <NVLLineInformation
        type="integer"
        label="Height"
        unit="cm"
        value={height}
        onChange={(next) => setHeight(next || height)}
      />
      <NVLLineInformation
        type="select"
        enableMultiSelect
        label="Goals"
        value={picked}
        choiceList={goals}
        onChange={(choices) => setPicked(choices.map(({ value }) => value))}
      />
      <NVLLineInformation
        type="text"
        label="Notes"
        placeHolder="Nothing yet"
        value={notes}
        onChange={setNotes}
      />
      <NVLLineInformation type="noAction" label="Body-mass index" value={23.673} />
    </NVLScreen>
  );
}

/**
 * Field examples go through `example`, which puts them on a surface of phone width. Entries with
 * `isScreen` list their states directly, because those components bring their own NVLScreen. The
 * factory calls run while this object is built, which gives each dialog state one lasting
 * component type. Titles are object keys, so they must differ within an entry. The IBAN dialog
 * starts with twelve characters, fewer than a French IBAN has, to show an incomplete value.
 */
export const nvlEditors: Topic = {
  title: 'Second kit: inputs and dialogs',
  examples: [
    example('NVLTextInput', {
      'Empty, filled, with an icon': () => (
        <>
          <NVLTextInput label="First name" />
          <NVLTextInput label="Last name" defaultValue="Martin" />
          <NVLTextInput
            label={long}
            defaultValue="Nice class!"
            iconProps={{ name: 'send', 'aria-label': 'Send', onPress }}
          />
        </>
      ),
      'Wrong, and several lines': () => (
        <>
          <NVLTextInput
            label="E-mail"
            defaultValue="lea@"
            errorMessage="This address is not complete"
          />
          <NVLTextInput label="Comment" multiline numberOfLines={3} defaultValue={long} />
        </>
      ),
    }),
    example('NVLCheckBox, NVLChoiceInput, NVLFloatInput', {
      'Check boxes': CheckBoxes,
      // Uses the same options as the information row and the choice dialog, null entry included,
      // but keeps no state here: it passes just a starting value.
      Choice: () => <NVLChoiceInput options={sexes} initialValue="female" />,
      Number: Steppers,
    }),
    {
      name: 'NVLSelectPicker, NVLDatePicker, NVLLineInformation',
      isScreen: true,
      states: { 'Fields and wheel': Pickers, 'Information rows': Lines },
    },
    {
      name: 'NVLModalConfirm, NVLModalAlert, NVLModalOptions',
      isScreen: true,
      states: {
        Confirm: caller(NVLModalConfirm, (dialog) =>
          dialog.displayConfirm({
            title: 'Cancel the booking?',
            text: 'Your place goes to the next member on the waiting list.',
          }),
        ),
        Alert: caller(NVLModalAlert, (dialog) =>
          dialog.displayConfirm({ title: 'About this class', text: long }),
        ),
        Options: caller(NVLModalOptions, (dialog) =>
          dialog.displayConfirm({
            title: 'A payment is pending',
            buttons: [
              { id: 'pay', title: 'Continue the payment' },
              { id: 'delete', title: 'Delete the order', unfilledStyle: true },
            ],
          }),
        ),
      },
    },
    {
      name: 'NVLModalDatePicker, NVLModalDateTextPicker',
      isScreen: true,
      states: {
        Wheel: caller(NVLModalDatePicker, (dialog) =>
          dialog.displayConfirm({ title: 'Date', value: birthday }),
        ),
        'Typed, and wheel': caller(NVLModalDateTextPicker, (dialog) =>
          dialog.displayConfirm({ title: 'Date of birth', value: birthday, dateProps }),
        ),
      },
    },
    {
      name: 'NVLModalTextInput, NVLModalIntegerInput, NVLModalIBANInput',
      isScreen: true,
      states: {
        Text: caller(NVLModalTextInput, (dialog) =>
          dialog.displayConfirm({ title: 'Notes', label: 'Your answer' }),
        ),
        Integer: caller(NVLModalIntegerInput, (dialog) =>
          dialog.displayConfirm({ title: 'Quantity', value: 2 }),
        ),
        IBAN: caller(NVLModalIBANInput, (dialog) =>
          dialog.displayConfirm({ title: 'Bank account', label: 'IBAN', value: 'FR76 3000 6000' }),
        ),
      },
    },
    {
      name: 'NVLModalChoice, NVLModalSelect',
      isScreen: true,
      states: {
        Choice: caller(NVLModalChoice, (dialog) =>
          dialog.displayConfirm({ title: 'Sex', value: 'female', choiceList: sexes }),
        ),
        One: caller(NVLModalSelect, (dialog) =>
          dialog.displayConfirm({ title: 'Main goal', choiceList: goals }),
        ),
        Several: caller(NVLModalSelect, (dialog) =>
          dialog.displayConfirm({
            title: 'Goals',
            value: ['muscle'],
            choiceList: goals,
            enableMultiSelect: true,
          }),
        ),
      },
    },
  ],
};
