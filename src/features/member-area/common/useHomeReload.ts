import { CommonActions } from '@react-navigation/native';
import { useAreaNavigation } from './useAreaNavigation';

/** Returns how a screen above the home has it load its cards again once it comes back into view. */
export function useHomeReload(): () => void {
  const navigation = useAreaNavigation();
  return () => {
    const [home] = navigation.getState().routes;
    navigation.dispatch({
      ...CommonActions.setParams({ shouldReload: true }),
      source: home.key,
    });
  };
}
