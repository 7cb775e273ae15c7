/*
 * Drives the wizard in a real browser, inside a stack navigator that starts on the second of two
 * screens, so that leaving the form has somewhere to go. The helpers press buttons by their
 * titles, go back through the navigation ref, or call the wizard's handle, and then wait until one
 * step alone is within reach. The tests cover moving between steps, leaving the screen, quick
 * presses and a changing number of steps. The last test renders the wizard without this stack,
 * since it only needs steps that vanish.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, createRef, useState } from 'react';
import { Text, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { UXWendrel, type UXWendrelHandle } from './UXWendrel';

const Stack = createStackNavigator();
/**
 * Both refs are shared by the tests and filled anew by each `renderWizard`, so they are of use
 * only after it has been awaited.
 */
const navigation = createNavigationContainerRef();
const wizard = createRef<UXWendrelHandle>();

/** A wizard on a screen that was opened from another one. */
async function renderWizard(props: Partial<ComponentProps<typeof UXWendrel>> = {}) {
  // With index 1 the form is on top and "Home" lies below it. Without that second route a back
  // action would have no screen to return to.
  const result = renderInApp(
    <NavigationContainer
      ref={navigation}
      initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'Form' }] }}
    >
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home">{() => <Text>Home screen</Text>}</Stack.Screen>
        <Stack.Screen name="Done">{() => <Text>Done screen</Text>}</Stack.Screen>
        <Stack.Screen name="Form">
          {() => (
            <UXWendrel ref={wizard} validTab={[true, true, true]} {...props}>
              {props.children ??
                ['one', 'two', 'three'].map((name) => <Step key={name} name={name} />)}
            </UXWendrel>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // "Quit" comes from the header options that the wizard sets in an effect, so finding it means
  // that the wizard is mounted.
  await screen.findByText('Quit');
  return result;
}

const Step = ({ name }: { name: string }) => <PVLInputText label={name} />;

/** The step that can be reached, once it has slid into sight. */
async function expectStep(name: string) {
  await waitFor(() => {
    // Queries by role pass over elements hidden from accessibility, so a list of one name proves
    // that the fields of the other steps cannot be reached.
    expect(screen.getAllByRole('textbox').map((field) => field.ariaLabel)).toEqual([name]);
    const { left, width } = screen.getByRole('textbox').getBoundingClientRect();
    // The step is reachable before its slide ends, so its field must also lie between the left and
    // right edges of the window. `waitFor` repeats both checks until they hold.
    expect([left >= 0, left + width <= innerWidth]).toEqual([true, true]);
  });
}
const press = (title: string) => userEvent.click(screen.getByText(title));
const pressBack = () => navigation.goBack();

test('what was typed survives going on, going back and a rotation', async () => {
  await renderWizard();
  await userEvent.type(screen.getByRole('textbox'), 'Anne');
  await press('Next');
  await expectStep('two');
  // Registered before the viewport changes, so the portrait size comes back for later tests even
  // if this one fails halfway.
  onTestFinished(() => page.viewport(412, 860));
  await page.viewport(860, 412);
  await expectStep('two');
  await page.viewport(412, 860);
  await press('Back');
  await expectStep('one');
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('Anne');
});

test('the back button leads back through the steps before it leaves', async () => {
  await renderWizard({ initialPageIndex: 1 });
  await expectStep('two');
  // From index 1 the first back is held up and leads to index 0. There the wizard finds no earlier
  // step, so the second one removes the screen.
  pressBack();
  await expectStep('one');
  pressBack();
  await screen.findByText('Home screen');
  await waitFor(() => expect(screen.queryByText('Quit')).toBeNull());
});

// These two ways out skip the steps in between: "Quit" marks its action with `forceQuit`, and a
// replacing screen is known by its action type.
test.each([
  ['Quit', () => press('Quit'), 'Home screen'],
  ['a replacing screen', () => navigation.dispatch(StackActions.replace('Done')), 'Done screen'],
])('%s leaves from any step', async (_, leave, next) => {
  await renderWizard({ initialPageIndex: 2 });
  await leave();
  await screen.findByText(next);
  await waitFor(() => expect(screen.queryByText('Quit')).toBeNull());
});

test('only a valid step leads on, and the last one sends', async () => {
  const onEndPress = vi.fn();
  await renderWizard({ validTab: [true, false, true], onEndPress });
  await press('Next');
  await expectStep('two');
  expect(screen.getByRole('button', { name: 'Next' }).ariaDisabled).toBe('true');
  // `validTab` only disables the button. The handle moves on regardless, and returns false only
  // when there is no further step, here past index 2.
  expect(wizard.current?.handleMoveNextBlock()).toBe(true);
  await expectStep('three');
  expect(wizard.current?.handleMoveNextBlock()).toBe(false);
  await press('Confirm');
  expect(onEndPress).toHaveBeenCalledOnce();
});

test('a double press on "Next" does not send the last step', async () => {
  const onEndPress = vi.fn();
  await renderWizard({ initialPageIndex: 1, onEndPress });
  // With the timers held, the step that was just entered still counts as moving, so the second
  // press meets a "Confirm" that takes no presses.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }); // No time passes between the two.
  await userEvent.dblClick(screen.getByText('Next'));
  // Lets the held timer fire, which ends the move. The real timers must be back before
  // `expectStep`, which has to poll.
  act(() => vi.runOnlyPendingTimers());
  vi.useRealTimers();
  await expectStep('three');
  expect(onEndPress).not.toHaveBeenCalled();
  await press('Confirm');
  expect(onEndPress).toHaveBeenCalledOnce();
});

test('two quick moves lead two steps on', async () => {
  await renderWizard();
  // Both calls come before a new render, so the second must count from the first one's target: 0
  // to 1, then 1 to 2.
  wizard.current?.handleMoveNextBlock();
  wizard.current?.handleMoveNextBlock();
  await expectStep('three');
});

test('a start beyond the steps, and steps that go away, end on the last step', async () => {
  function Shrinking() {
    const [isShort, setIsShort] = useState(false);
    return (
      <View style={{ flex: 1 }}>
        <Text onPress={() => setIsShort(true)}>Drop</Text>
        <UXWendrel validTab={[true, true, true]} initialPageIndex={7}>
          <Step name="one" />
          {isShort ? [] : <Step name="two" />}
          {isShort ? [] : <Step name="three" />}
        </UXWendrel>
      </View>
    );
  }
  // A start of 7 is cut to 2, the last of three steps. Once two steps are dropped the last index
  // is 0, so the wizard shows "one" with the title of a final step.
  renderInApp(<Shrinking />, { navigation: true });
  await screen.findByText('Drop');
  await expectStep('three');
  await press('Drop');
  await expectStep('one');
  expect(screen.getByText('Confirm')).toBeTruthy();
});
