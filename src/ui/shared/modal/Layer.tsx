import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type Context, type ReactNode, use, useId, useLayoutEffect, useState } from 'react';
import { listScreenContexts } from '@/app/contexts/createScreenContext';
import { dismissKeyboard } from '@/platform/keyboard';
import { LayerHostContext } from './LayerHost';

const navigationContexts = [NavigationContext, NavigationRouteContext] as Context<unknown>[];

/**
 * Renders its children in the nearest `LayerHost`, over the whole screen. There they keep their
 * screen's navigation and every context made by `createScreenContext`.
 */
export function Layer({ children }: { children: ReactNode }) {
  'use no memo'; // The contexts are read in a loop.
  const host = use(LayerHostContext);
  if (!host) throw new Error('A sheet or an overlay needs a LayerHost above it');
  const id = useId();
  // Fixed, because one provider more would remount the content.
  const [contexts] = useState(() => [...navigationContexts, ...listScreenContexts()]);

  let content = children;
  for (const Carried of contexts) content = <Carried value={use(Carried)}>{content}</Carried>;
  useLayoutEffect(() => host.put(id, content));

  useLayoutEffect(() => {
    // It belongs to a field behind, and would cover the layer.
    dismissKeyboard();
    return () => host.remove(id);
  }, [host, id]);

  return null;
}
