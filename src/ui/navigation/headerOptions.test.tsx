/*
 * Tests `headerOptions` in a real browser, where sizes, colours and frames can be measured. Two of
 * the tests walk through `TwoScreens`, a stack whose second screen brings up the way back. The
 * others look at the height of a long screen and at the plain options object.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen } from '@testing-library/react';
import { ScrollView, View } from 'react-native';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { headerOptions } from './headerOptions';

const Stack = createStackNavigator<{ Home: undefined; Details: undefined }>();

/**
 * Takes the palette from the theme's context, so it has to be rendered by `renderInApp`. Details
 * is reached by a press because the header shows a way back only when there is a screen to return
 * to.
 */
function TwoScreens({ isMotionReduced }: { isMotionReduced: boolean }) {
  const { palette } = useNVLTheme();
  return (
    <Stack.Navigator screenOptions={headerOptions(palette, isMotionReduced)}>
      <Stack.Screen name="Home">
        {({ navigation }) => (
          <PVLButton title="Open" onPress={() => navigation.navigate('Details')} />
        )}
      </Stack.Screen>
      <Stack.Screen name="Details">{() => null}</Stack.Screen>
    </Stack.Navigator>
  );
}

test('a header stands in the second kit’s colours, its title centred beside the way back', async () => {
  renderInApp(
    <NavigationContainer>
      <TwoScreens isMotionReduced />
    </NavigationContainer>,
    { theme: 'dark' },
  );
  await userEvent.click(await screen.findByText('Open'));
  const title = await screen.findByRole('heading', { name: 'Details' });
  const { left, right } = title.getBoundingClientRect();
  // Compares the middle of the title with the middle of the window. In a window 400 wide, a title
  // from 160 to 242 has its middle at 201 and passes, being 1 off. If the back button pushed the
  // title aside, the difference would be larger.
  expect(Math.abs((left + right) / 2 - innerWidth / 2)).toBeLessThan(2);
  expect(getComputedStyle(title).color).toBe('rgb(255, 255, 255)');
  expect(getComputedStyle(title).fontFamily).toContain('Inter-Medium');

  await userEvent.click(screen.getByRole('link', { name: 'Back' }));
  await screen.findByRole('heading', { name: 'Home' });
});

test('a press on Back counts although another tab is chosen before the next frame', async () => {
  const Tab = createBottomTabNavigator();
  renderInApp(
    <NavigationContainer>
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        <Tab.Screen name="First">{() => <TwoScreens isMotionReduced />}</Tab.Screen>
        <Tab.Screen name="Second">{() => null}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );
  await userEvent.click(await screen.findByText('Open'));
  // `fireEvent` runs synchronously, so both clicks happen before the browser draws a frame.
  // Awaiting `userEvent` here could let a frame pass between them, and the case would not be
  // tested.
  fireEvent.click(await screen.findByRole('link', { name: 'Back' }));
  fireEvent.click(screen.getByText('Second'));
  // Gives anything that was put off until the next frame its turn before the first tab is opened
  // again.
  await new Promise(requestAnimationFrame);
  await userEvent.click(screen.getByText('First'));
  // Home's heading shows that the stack did go back; had the press been lost, Details would still
  // be on top.
  await screen.findByRole('heading', { name: 'Home' });
});

test('the end of a screen longer than the window can be scrolled to', async () => {
  // Takes away the browser's default margin, so that only the header lies between the height of
  // the list and that of the window.
  document.body.style.margin = '0';
  renderInApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={headerOptions(null, true)}>
        <Stack.Screen name="Home">
          {() => (
            <ScrollView testID="long">
              <View style={{ height: 3000 }} />
            </ScrollView>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // `clientHeight` is the visible part of the list. If the card grew with its content, it would be
  // about 3000 instead of less than the window.
  const { clientHeight } = await screen.findByTestId('long');
  expect(clientHeight).toBeLessThan(innerHeight);
});

test('less motion takes the transition away and nothing else; a screen’s own options win', () => {
  // Sets `animation` apart so that the remaining options can be compared as a whole.
  const { animation, ...still } = headerOptions(null, true);
  const { animation: moving, ...rest } = headerOptions(null);
  expect([animation, moving]).toEqual(['none', 'fade_from_right']);
  expect(still).toEqual(rest);
  expect(rest.headerTintColor).toBeUndefined();
  expect(headerOptions(null, false, { headerShown: false }).headerShown).toBe(false);
});
