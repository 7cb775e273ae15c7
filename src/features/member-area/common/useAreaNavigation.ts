import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';

/** The navigation of the member area's stack, with `popTo`. */
export const useAreaNavigation = () => useNavigation<StackNavigationProp<Routes>>();
