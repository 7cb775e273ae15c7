import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

type PanelMotion = {
  isClosing: boolean;
  direction?: SwipeDirection;
  canSwipe: boolean;
  onClose: () => void;
};

const openingTime = 260;
/** A finger that moves less may still press or scroll what lies under it. */
export const swipeStart = 12;
/** A swipe closes when it has covered this share of the panel's way out, or is this fast. */
const shareToClose = 0.35;
const speedToClose = 700;

/** Moves a panel in and out with its backdrop, and lets it follow the finger. */
export function usePanelMotion({ isClosing, direction, canSwipe, onClose }: PanelMotion) {
  const isHorizontal = direction === 'left' || direction === 'right';
  const sign = direction === 'up' || direction === 'left' ? -1 : 1;

  /** How far the panel has to go to be off the screen; 0 until it has been laid out. */
  const wayOut = useSharedValue(0);
  const [isLaidOut, setIsLaidOut] = useState(false);
  /** From 0, off the screen, to 1, in its place. */
  const shown = useSharedValue(0);
  const dragged = useSharedValue(0);

  useEffect(() => {
    if (!isLaidOut) return;
    if (isClosing) {
      shown.set(withTiming(0, { duration: closingTime, easing: Easing.in(Easing.quad) }));
    } else {
      shown.set(withTiming(1, { duration: openingTime, easing: Easing.out(Easing.cubic) }));
      dragged.set(withTiming(0));
    }
  }, [isLaidOut, isClosing, shown, dragged]);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    wayOut.set(isHorizontal ? layout.width : layout.height);
    setIsLaidOut(true);
  };

  const activeOffset = sign * swipeStart;
  const otherWay: [number, number] = [-swipeStart, swipeStart];
  const swipe = usePanGesture({
    enabled: canSwipe && !isClosing,
    activeOffsetX: isHorizontal ? activeOffset : undefined,
    activeOffsetY: isHorizontal ? undefined : activeOffset,
    failOffsetX: isHorizontal ? undefined : otherWay,
    failOffsetY: isHorizontal ? otherWay : undefined,
    onUpdate: (event) => {
      'worklet';
      const moved = isHorizontal ? event.translationX : event.translationY;
      dragged.set(Math.max(0, moved * sign));
    },
    onDeactivate: (event) => {
      'worklet';
      const speed = (isHorizontal ? event.velocityX : event.velocityY) * sign;
      const isFar = dragged.get() > wayOut.get() * shareToClose;
      if (!event.canceled && speed > -speedToClose && (isFar || speed > speedToClose)) {
        scheduleOnRN(onClose);
      } else {
        dragged.set(withTiming(0));
      }
    },
  });

  const panelStyle = useAnimatedStyle(() => {
    if (!direction)
      return { opacity: shown.get(), transform: [{ scale: 0.94 + 0.06 * shown.get() }] };
    const away = sign * ((1 - shown.get()) * wayOut.get() + dragged.get());
    return {
      opacity: wayOut.get() > 0 ? 1 : 0,
      transform: isHorizontal ? [{ translateX: away }] : [{ translateY: away }],
    };
  }, [direction, isHorizontal, sign, shown, wayOut, dragged]);

  const backdropStyle = useAnimatedStyle(() => {
    const dragLeft = wayOut.get() > 0 ? 1 - Math.min(1, dragged.get() / wayOut.get()) : 1;
    return { opacity: shown.get() * dragLeft };
  }, [shown, wayOut, dragged]);

  return { onLayout, swipe, panelStyle, backdropStyle };
}

/** How long a layer takes to leave the screen. */
const closingTime = 200;

type LayerPhase = 'hidden' | 'open' | 'closing' | 'gone';

/**
 * Keeps a closing layer mounted until its animation has ended, then calls `onHidden`. A timer tells
 * the end: an animation that is cut short never reports one in some browsers.
 */
export function useLayerPhase(visible: boolean, onHidden: () => void): LayerPhase {
  const [phase, setPhase] = useState<LayerPhase>('hidden');
  if (visible && phase !== 'open') setPhase('open');
  if (!visible && phase === 'open') setPhase('closing');

  const reportHidden = useEffectEvent(onHidden);
  useEffect(() => {
    if (phase !== 'closing' && phase !== 'gone') return;
    const goOn = () => {
      if (phase === 'closing') return setPhase('gone');
      // Nothing of the layer is left on the screen now.
      setPhase('hidden');
      reportHidden();
    };
    const timer = setTimeout(goOn, phase === 'closing' ? closingTime : 0);
    return () => clearTimeout(timer);
  }, [phase]);

  return phase;
}
