import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type Context,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type HostInstance,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { listScreenContexts } from '@/app/contexts';
import { useTranslation } from '@/localization/LocalizationProvider';
import { takeCloseRequests } from '@/platform/backButton';
import { dismissKeyboard } from '@/platform/keyboard';
import { moveFocusTo } from '@/platform/screenFocus';
import { useClearOfToasts } from '@/ui/shared/toast/ScreenFoot';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { IsOnTopContext, LayerHostContext } from './LayerHost';
import { useCoveredHeight } from './useLayerInsets';
import { useMouseSwipe } from './useMouseSwipe';
import { type SwipeDirection, useLayerPhase, usePanelMotion } from './usePanelMotion';

export type ModalLayerProps = {
  visible: boolean;
  /** The member leaves by the backdrop, the back button, Escape or a swipe. */
  onClose: () => void;
  /** The layer is gone, whoever closed it. */
  onHidden: () => void;
  backdropColor: string;
  /** The backdrop vanishes at once when the layer closes. */
  hidesBackdropFirst?: boolean;
  /** The way in which the panel leaves the screen, and comes back. Without it, it fades. */
  direction?: SwipeDirection;
  /** Whether a swipe in that direction closes the layer. */
  canSwipe?: boolean;
  role?: 'dialog' | 'alertdialog';
  'aria-label'?: string;
  /** Of the whole screen: places the panel. */
  style?: StyleProp<ViewStyle>;
  panelStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The second tap of a double tap on what opened a layer lands on its backdrop within this time. */
export const doubleTapTime = 400;

/** A panel over everything else, with a backdrop. While it is hidden, nothing of it is mounted. */
export function ModalLayer({ visible, onHidden, ...content }: ModalLayerProps) {
  const phase = useLayerPhase(visible, onHidden);
  if (phase === 'hidden' || phase === 'gone') return null;
  return (
    <Layer>
      <LayerContent {...content} isClosing={phase === 'closing'} />
    </Layer>
  );
}

type LayerContentProps = Omit<ModalLayerProps, 'visible' | 'onHidden'> & { isClosing: boolean };

function LayerContent({
  isClosing,
  onClose,
  backdropColor,
  hidesBackdropFirst = false,
  direction,
  canSwipe = false,
  role = 'dialog',
  'aria-label': label,
  style,
  panelStyle,
  children,
}: LayerContentProps) {
  const panel = useRef<HostInstance>(null);
  const { localText } = useTranslation('General');
  const isOnTop = use(IsOnTopContext);
  const motion = usePanelMotion({ isClosing, direction, canSwipe, onClose });
  useMouseSwipe(panel, canSwipe);

  // On its way out it still takes every press and the back button, and makes nothing of them.
  const leave = () => {
    if (!isClosing) onClose();
  };
  const close = useEffectEvent(leave);
  useEffect(() => {
    if (isOnTop) return takeCloseRequests(close);
  }, [isOnTop]);

  const isJustOpened = useRef(true);
  useLayoutEffect(() => {
    const timer = setTimeout(() => {
      isJustOpened.current = false;
    }, doubleTapTime);
    return () => clearTimeout(timer);
  }, []);
  const pressBackdrop = () => {
    if (!isJustOpened.current) leave();
  };

  // The strip behind the status bar's icons would stay bright over the backdrop.
  const { setColorStatusBarForce } = useContextGeometry();
  useEffect(() => setColorStatusBarForce('#00000000'), [setColorStatusBarForce]);

  useLayoutEffect(() => moveFocusTo(panel.current), []);

  const coveredHeight = useCoveredHeight();
  const isSheet = direction === 'down';
  const keepClear = useClearOfToasts(0, isSheet && !isClosing);
  const content = (
    <Animated.View
      ref={panel}
      tabIndex={-1}
      role={role}
      aria-modal
      aria-label={label || localText.dialog}
      onLayout={(event) => {
        motion.onLayout(event);
        keepClear(event);
      }}
      style={[styles.panel, panelStyle, motion.panelStyle]}
    >
      {children}
    </Animated.View>
  );
  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: backdropColor },
          motion.backdropStyle,
          isClosing && hidesBackdropFirst && styles.gone,
        ]}
      />
      <Pressable
        aria-hidden
        tabIndex={-1}
        testID={isClosing ? 'closing-backdrop' : undefined}
        onPress={pressBackdrop}
        style={[StyleSheet.absoluteFill, isClosing && styles.cover]}
      />
      <View style={[styles.screen, style, { marginBottom: coveredHeight }]}>
        {canSwipe ? <GestureDetector gesture={motion.swipe}>{content}</GestureDetector> : content}
      </View>
    </View>
  );
}

const navigationContexts = [NavigationContext, NavigationRouteContext] as Context<unknown>[];

/**
 * Renders its children in the nearest `LayerHost`, over the whole screen. There they keep their
 * screen's navigation and every context made by `createScreenContext`.
 */
function Layer({ children }: { children: ReactNode }) {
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

const styles = StyleSheet.create({
  screen: { flex: 1, pointerEvents: 'box-none' },
  // The focus lies on the panel only until the member goes on from there.
  panel: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  gone: { opacity: 0 },
  /** Over the panel, which has been answered. */
  cover: { zIndex: 1 },
});
