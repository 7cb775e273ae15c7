import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { HeaderBackImageClose } from '@/ui/navigation/headerOptions';
import { useStackOptions } from '@/ui/navigation/useStackOptions';

const Stack = createStackNavigator<{ BlogFilterScreen: undefined }>();

/** Gives the category filter of the blog or of the shop its header, with a cross that closes it. */
export function CategoryFilterNavigator({
  title,
  screen,
}: {
  title: string;
  screen: ComponentType;
}) {
  return (
    <Stack.Navigator {...useStackOptions({ title, headerBackImage: HeaderBackImageClose })}>
      <Stack.Screen name="BlogFilterScreen" component={screen} />
    </Stack.Navigator>
  );
}
