import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useLayoutEffect, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createSharedValue } from '@/app/events';
import { followFocus } from '@/app/loading/followFocus';
import { TabBarHeightContext } from '@/ui/shared/layout/screenBottom';

/** How far up from the app's bottom edge each of those in front reaches. */
const feet = createSharedValue<ReadonlyMap<symbol, number>>(new Map());

/** How much of the app's foot the toasts leave free. */
export const useFootHeight = (): number => Math.max(0, ...feet.useValue().values());

/**
 * Keeps the toasts above a view that stands `below` over the app's bottom edge, while its screen is
 * in front. The view takes the returned `onLayout`.
 */
export function useClearOfToasts(below = 0, isShown = true) {
  const screen = use(NavigationContext);
  const [height, setHeight] = useState(0);
  useLayoutEffect(() => {
    if (!isShown || height === 0) return;
    const foot = Symbol('foot');
    const remove = () => feet.set(new Map([...feet.get()].filter(([other]) => other !== foot)));
    const add = () => feet.set(new Map(feet.get()).set(foot, height + below));
    const unfollow = followFocus(screen, add, remove);
    return () => {
      unfollow();
      remove();
    };
  }, [screen, isShown, height, below]);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}

type ScreenFootProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Holds what can be pressed at the foot of a screen. No toast covers it. */
export function ScreenFoot({ style, children }: ScreenFootProps) {
  const { bottom } = useSafeAreaInsets();
  const onLayout = useClearOfToasts(use(TabBarHeightContext) + bottom);
  return (
    <View onLayout={onLayout} style={style}>
      {children}
    </View>
  );
}
