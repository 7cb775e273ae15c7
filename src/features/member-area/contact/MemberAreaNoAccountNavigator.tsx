import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { untitled } from '../gate/untitled';
import { CreateContactScreen } from './CreateContactScreen';
import { MemberAreaNoAccountContext, type NoAccountValue } from './MemberAreaNoAccountContext';
import { MemberAreaNoAccountScreen } from './MemberAreaNoAccountScreen';

const Stack = createStackNavigator<Routes>();

/** For a member whom the club's management service does not know yet. */
export function MemberAreaNoAccountNavigator({ reloadContact }: NoAccountValue) {
  return (
    <SafeAreaProvider>
      <MemberAreaNoAccountContext value={{ reloadContact }}>
        <Stack.Navigator {...useStackOptions(untitled, { hasPalette: false })}>
          <Stack.Screen
            name="MemberAreaNoAccountScreen"
            getComponent={() => MemberAreaNoAccountScreen}
          />
          <Stack.Screen name="CreateContactScreen" getComponent={() => CreateContactScreen} />
        </Stack.Navigator>
      </MemberAreaNoAccountContext>
    </SafeAreaProvider>
  );
}
