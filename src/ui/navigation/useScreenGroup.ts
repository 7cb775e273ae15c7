import type { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { Routes } from '@/app/navigation/routes';

export type ScreenGroupProps = { stack: ReturnType<typeof createStackNavigator<Routes>> };

/**
 * The screens that a feature adds to a stack, such as `BookingStack`. A navigator takes screens but
 * no components, so the group is called; and as it uses hooks, it is called each time.
 */
export function useScreenGroup(
  group: (props: ScreenGroupProps) => ReactNode,
  stack: ScreenGroupProps['stack'],
): ReactNode {
  'use no memo'; // The compiler would keep the first result and leave out the hooks behind it.
  return group({ stack });
}
