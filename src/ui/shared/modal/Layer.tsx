import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useId, useLayoutEffect } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { LayerHostContext } from './LayerHost';

/**
 * Draws its children in the nearest `LayerHost`, over the whole screen. There they keep the
 * navigation of the screen that opened them, but none of its other contexts.
 */
export function Layer({ children }: { children: ReactNode }) {
  const host = use(LayerHostContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const id = useId();

  useLayoutEffect(() => {
    host?.put(
      id,
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>,
    );
  }, [host, id, navigation, route, children]);

  useLayoutEffect(() => {
    // It belongs to a field behind, and would cover what is drawn here.
    dismissKeyboard();
    return () => host?.remove(id);
  }, [host, id]);

  return null;
}
