import { CommonActions, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';

/** The navigation of the member area's stack, with `popTo`. */
export const useAreaNavigation = () => useNavigation<StackNavigationProp<Routes>>();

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

/** The main club's id. The gate closes its screens as soon as that club changes or is left. */
export const useClubId = (): string => useContextSession().mainClubId ?? '';

/** A header without a title. An empty title would be an empty heading for screen readers. */
export const untitled: StackNavigationOptions = {
  title: '',
  headerTitle: () => null,
  // With its usual share of the header, Android cuts the ticket count.
  headerRightContainerStyle: { flexBasis: 'auto' },
};
