/*
 * Mounts a stack with a single screen name, whose screen opens a further copy of itself, and reads
 * the opened routes from the root state of the container. The params of each route tell the copies
 * apart.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useOpenOnce } from './useOpenOnce';

const Stack = createStackNavigator();

function Report() {
  const open = useOpenOnce();
  return <PVLButton title="Older" onPress={() => open('InbodyScreen', { reportId: 'older' })} />;
}

test('a double press opens one detail, and after the way back a press opens it again', async () => {
  const container = createNavigationContainerRef();
  renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="InbodyScreen" component={Report} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Looked up before any press, while the caption is on the page once.
  const row = await screen.findByText('Older');
  const opened = () => container.getRootState()?.routes.map(({ params }) => params);
  const pressTwice = () => {
    fireEvent.click(row);
    fireEvent.click(row);
  };
  pressTwice();
  expect(opened()).toEqual([undefined, { reportId: 'older' }]);

  // Going back gives the first screen the focus again, without which neither press would push.
  act(() => container.goBack());
  pressTwice();
  expect(opened()).toEqual([undefined, { reportId: 'older' }]);
});
