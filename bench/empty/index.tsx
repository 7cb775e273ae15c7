import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();

/** The least that an app of the same toolkit shows: one screen with one word. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Empty">{() => <Text>Ready</Text>}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
));
