/*
 * Shows the input components in their resting, filled, refused and disabled states, and exports
 * them as one topic. Inputs that need an owner for their value get a small component with its own
 * state, such as the password field and the switch; the others are given fixed props. The form
 * panel goes furthest: its lines read from one record, and an edit returns to that record after a
 * delay. Examples marked isScreen bring their own PVLScreen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PVLInputDate, PVLInputDateEvent } from '@/ui/pvl/dates/PVLInputDate';
import { type FormLineValue, PVLFormLine, PVLFormPanel } from '@/ui/pvl/forms/PVLFormPanel';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import { PVLInputChoiceLine } from '@/ui/pvl/inputs/PVLInputChoiceLine';
import { PVLInputOpt } from '@/ui/pvl/inputs/PVLInputOpt';
import { PVLInputStepper } from '@/ui/pvl/inputs/PVLInputStepper';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLInputTextSearch } from '@/ui/pvl/inputs/PVLInputTextSearch';
import { PVLSwitch } from '@/ui/pvl/inputs/PVLSwitch';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import type { Topic } from '../Topic';

/**
 * The const assertion keeps 'row' and 'wrap' as literals; widened to string, they would not fit
 * React Native's style types.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 24 } as const;
const screen = { gap: 16, padding: 16 } as const;
const long = 'Prepare for a half marathon without giving up the weights';

const genders = [
  { value: 'female', label: 'Female' },
  { value: 'male', label: 'Male' },
];
const goals = [
  { value: 1, label: 'Lose weight', subLabel: 'Half a kilo a week' },
  { value: 2, label: 'Gain muscle' },
  { value: 3, label: long, subLabel: long },
];
/**
 * Each value is the number of seconds in its unit, so the stepper's initial 90 with unit 's'
 * equals 1.5 of the second entry.
 */
const units = [
  { value: 1, label: 'Seconds', unitLabel: 's' },
  { value: 60, label: 'Minutes', unitLabel: 'min' },
];

/**
 * One flag drives the masking, the icon and its label. The icon and label name what a press will
 * do, not the present state: while the text is hidden they are 'eye' and 'Show'. The text is
 * passed as defaultValue, so this component does not hold it and toggling never writes it.
 */
function Password() {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <PVLInputText
      label="Password"
      defaultValue="barbell"
      secureTextEntry={isHidden}
      iconActionR={{
        name: isHidden ? 'eye' : 'eye-off',
        'aria-label': isHidden ? 'Show' : 'Hide',
        onPress: () => setIsHidden(!isHidden),
      }}
    />
  );
}

function Switch() {
  const [isOn, setIsOn] = useState(true);
  return <PVLSwitch aria-label="News" value={isOn} onValueChange={setIsOn} />;
}

/**
 * The setter is passed directly as onPress, so the new state is the value PVLCheckBox hands over,
 * not a toggle computed here.
 */
function CheckBox() {
  const [isTicked, setIsTicked] = useState(true);
  return <PVLCheckBox aria-label="Terms" value={isTicked} onPress={setIsTicked} />;
}

function Account() {
  // There is no goal key, so the Goal line starts with an undefined value. Noon UTC keeps the
  // birth date on the same calendar day at offsets from -12 hours up to, but not including, +12.
  const [values, setValues] = useState<Record<string, FormLineValue>>({
    name: 'Maximiliana Featherstonehaugh-Cholmondeley',
    gender: 'female',
    birthdate: '1990-05-12T12:00:00.000Z',
  });
  const save = async (name: string, value: FormLineValue) => {
    // The wait is a bare timer that never rejects, so a save takes about a second and then
    // succeeds.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    // The updater form matters because saves can overlap. If name and gender are edited within the
    // same second, each timer merges into the latest record; spreading values from the closure
    // instead would let the second save undo the first.
    setValues((present) => ({ ...present, [name]: value }));
  };
  // Ties a line's name to the key it reads, so the name save receives is the key it must write.
  // The E-mail line skips this and has a fixed value.
  const line = (name: string) => ({ name, value: values[name] });
  return (
    <PVLScreen style={screen}>
      <PVLFormPanel title="My account" onEdit={save}>
        <PVLFormLine type="action" label="Name" {...line('name')} />
        <PVLFormLine type="choice" label="Gender" options={genders} {...line('gender')} />
        <PVLFormLine type="select" label="Goal" options={goals} {...line('goal')} />
        <PVLFormLine type="date" label="Birth date" enableNull {...line('birthdate')} />
        <PVLFormLine label="E-mail" value="max@club.test" disabled />
      </PVLFormPanel>
    </PVLScreen>
  );
}

export const inputs: Topic = {
  title: 'Inputs',
  examples: [
    {
      name: 'PVLInputText',
      states: {
        'At rest': () => (
          <>
            <PVLInputText label="First name" placeholder="As on your card" />
            <PVLInputText label="Phone" subLabel="(optional)" defaultValue="06 12 34 56 78" />
            <PVLInputText size="s" placeholder="Small" aria-label="Small" />
          </>
        ),
        // The last field passes errorMessage without a value, which JSX turns into true: an error
        // is flagged but no text is supplied.
        Messages: () => (
          <>
            <PVLInputText label="E-mail" defaultValue="lea@" errorMessage="Enter a valid e-mail" />
            <PVLInputText label="Code" defaultValue="DEMO" successMessage="Your discount is 10 %" />
            <PVLInputText label="Marked only" defaultValue="lea@" errorMessage />
          </>
        ),
        Icons: () => (
          <>
            <PVLInputText label="Search" iconL="magnify" iconR="map-marker" placeholder="Town" />
            <Password />
          </>
        ),
        Disabled: () => <PVLInputText label="E-mail" defaultValue="lea@club.test" disabled />,
        'Several lines': () => (
          <PVLInputText label="Comment" multiline defaultValue={`${long}\n${long}`} />
        ),
      },
    },
    {
      name: 'PVLInputTextSearch',
      states: {
        Empty: () => <PVLInputTextSearch />,
        Disabled: () => <PVLInputTextSearch disabled />,
      },
    },
    {
      name: 'PVLInputOpt',
      states: {
        Empty: () => <PVLInputOpt label="Code from your e-mail" />,
        Refused: () => (
          <PVLInputOpt
            label="Join code"
            type="numeric+upper"
            defaultValue="WM7Q2W"
            errorMessage="This code is unknown"
          />
        ),
      },
    },
    {
      name: 'PVLInputStepper',
      states: {
        Load: () => <PVLInputStepper label="Load" initialValue={42.5} unit="kg" minValue={0} />,
        'With units': () => (
          <PVLInputStepper label="Duration" initialValue={90} unit="s" unitOptions={units} />
        ),
        // The fixed width of 240 leaves little room for a label, a five-digit value, its unit and
        // two steps.
        Narrow: () => (
          <View style={{ width: 240 }}>
            <PVLInputStepper label="Distance" initialValue={12000} unit="m" steps={[-100, 100]} />
          </View>
        ),
      },
    },
    {
      name: 'PVLChoiceInput',
      states: { Chosen: () => <PVLChoiceInput options={goals} initialValue={1} /> },
    },
    {
      name: 'PVLInputChoiceLine',
      states: {
        'Nothing chosen': () => <PVLInputChoiceLine options={genders} />,
        Chosen: () => <PVLInputChoiceLine options={genders} initialValue="female" />,
        'With sub-labels': () => (
          <PVLInputChoiceLine
            options={['Easy', 'Just right', 'Exhausting'].map((subLabel, index) => ({
              value: index + 1,
              label: String(index + 1),
              subLabel,
            }))}
          />
        ),
      },
    },
    {
      name: 'PVLCheckBox and PVLSwitch',
      states: {
        // The middle box has a constant true value and an empty onPress, so unlike its neighbours
        // it has no state behind it that could change.
        All: () => (
          <View style={row}>
            <CheckBox />
            <PVLCheckBox aria-label="Disabled" value disabled onPress={() => {}} />
            <Switch />
          </View>
        ),
      },
    },
    {
      name: 'PVLInputDate',
      isScreen: true,
      states: {
        All: () => (
          <PVLScreen style={screen}>
            <PVLInputDate label="Birth date" initialDate="1990-01-01T12:00:00.000Z" />
            <PVLInputDate label="Start" defaultValue="2026-09-12T12:00:00.000Z" />
            <PVLInputDate label="Disabled" defaultValue="2026-09-12T12:00:00.000Z" disabled />
            <PVLInputDate label="Disabled and empty" disabled />
          </PVLScreen>
        ),
      },
    },
    {
      name: 'PVLInputDateEvent',
      isScreen: true,
      states: {
        // The second field's date is computed during the render, so it follows the clock, while
        // the last two are fixed and differ only in disabled.
        All: () => (
          <PVLScreen style={screen}>
            <PVLInputDateEvent label="Start" />
            <PVLInputDateEvent label="Start" initialDate={new Date().toISOString()} />
            <PVLInputDateEvent label="Start" initialDate="2031-09-24T12:00:00.000Z" />
            <PVLInputDateEvent label="Start" initialDate="2031-09-24T12:00:00.000Z" disabled />
          </PVLScreen>
        ),
      },
    },
    { name: 'PVLFormPanel', isScreen: true, states: { 'Saves after a moment': Account } },
  ],
};
