import { StackActions, useNavigation } from '@react-navigation/native';
import type { Routes } from '@/app/navigation/routes';

/**
 * Returns what opens a detail above the present screen, also above one of the same name. A second
 * press, which comes while the detail is on its way in, opens nothing.
 */
export function useOpenOnce() {
  const navigation = useNavigation();
  return <Name extends keyof Routes>(name: Name, params: Routes[Name]): void => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
  };
}
