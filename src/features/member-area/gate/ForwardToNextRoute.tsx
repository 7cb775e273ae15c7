import {
  CommonActions,
  type NavigationHelpers,
  type ParamListBase,
  StackActions,
  useIsFocused,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { ScreenProps } from '@/app/navigation/routes';

type Stack = Pick<NavigationHelpers<ParamListBase>, 'dispatch' | 'getState'>;
type GateRoute = ScreenProps<'MemberAreaGate'>['route'];

/** Shows the home, with the screen that the gate's parameters name above it. */
function forward(stack: Stack, params: GateRoute['params']): void {
  const { key, routes } = stack.getState();
  // Leaving a payment page halfway would leave the member unsure whether they have paid.
  if (routes.at(-1)?.name === 'PayLinePaymentScreen') return;
  const name = params?.nextRoute;
  if (routes.length > 1 && routes[1].name !== name) {
    stack.dispatch({ ...StackActions.popToTop(), target: key });
  }
  if (name) stack.dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target: key });
}

/** Rendered in the layout of the member area's stack, where the route is still the gate's. */
export function ForwardToNextRoute({ stack }: { stack: Stack }) {
  const { params } = useRoute<GateRoute>();
  const isFocused = useIsFocused();
  const followed = useRef(params);
  // A navigator drops what is dispatched to it while it mounts.
  const [isMounted, setIsMounted] = useState(false);
  useEffect(() => setIsMounted(true), []);

  useEffect(() => {
    if (!isFocused || !isMounted) return;
    if (params?.nextRoute || params !== followed.current) forward(stack, params);
    followed.current = params;
  }, [stack, params, isFocused, isMounted]);

  return null;
}
