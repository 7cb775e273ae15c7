/*
 * Draws the toasts that the shared state in `./toast` holds. Each mounted host registers there,
 * and only the one registered last draws, so an overlay with its own host takes the toasts over
 * and gives them back when it unmounts. A bubble fades in as it mounts, fades out once its toast
 * is marked as leaving, and goes when the state drops it.
 */
import { useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { useFootHeight } from './ScreenFoot';
import { addToastHost, hideToast, type Toast, toastFadeDuration, useToastState } from './toast';

const margin = 12;
/** What a toast takes above a sheet that fills the screen. */
const leastRoom = 96;

/** Renders the toasts. Stands last at the root of the app, and in every overlay that covers it. */
export function ToastHost() {
  const { toasts, hosts } = useToastState();
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => addToastHost(host), [host]);

  const { height } = useWindowDimensions();
  // The cap keeps 96 free at the top: in a window 400 high, a foot of 390 would ask for 402 and
  // gets 304.
  const footHeight = Math.min(useFootHeight() + margin, height - leastRoom);

  const shown = hosts.at(-1) === host ? toasts : [];
  // The newest toast places the whole column, so older ones move along with it.
  const position = shown.at(-1)?.position ?? 0;
  // At -100 with a foot of 150, the margin is the larger of 100 and 162, which lifts the toast
  // above the foot.
  const place =
    position < 0
      ? { justifyContent: 'flex-end' as const, marginBottom: Math.max(-position, footHeight) }
      : { marginTop: position };
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.overlay}>
      <View role="status" aria-live="polite" style={[styles.column, place]}>
        {shown.map((toast) => (
          <ToastBubble key={toast.id} toast={toast} />
        ))}
      </View>
    </KeyboardAvoidingView>
  );
}

function ToastBubble({ toast }: { toast: Toast }) {
  const { message, animation, shadow, hideOnPress, isLeaving } = toast;
  const { palette } = useContextTheme();
  const isMotionReduced = useReduceMotion();
  // Without animation the value starts at 1 and stays there, as the effect below then starts no
  // fade.
  const [presence] = useState(() => new Animated.Value(animation ? 0 : 1));

  useEffect(() => AccessibilityInfo.announceForAccessibility(message), [message]);

  // Runs again when `isLeaving` turns true. The cleanup stops a fade still under way, so the way
  // out starts from the opacity reached so far.
  useEffect(() => {
    if (!animation) return;
    const toValue = isLeaving ? 0 : 1;
    const fade = { toValue, duration: toastFadeDuration, useNativeDriver: false };
    Animated.timing(presence, fade).start();
    return () => presence.stopAnimation();
  }, [animation, isLeaving, presence]);

  const translateY = presence.interpolate({
    inputRange: [0, 1],
    outputRange: [isMotionReduced ? 0 : 16, 0],
  });
  return (
    <Animated.View style={[styles.bubble, { opacity: presence, transform: [{ translateY }] }]}>
      <Pressable
        disabled={!hideOnPress}
        onPress={() => hideToast(toast)}
        style={[styles.surface, { backgroundColor: palette.s1i.raw }, shadow && styles.shadow]}
      >
        <Text style={[styles.text, { color: palette.s1i.on }]}>{message}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
  column: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    pointerEvents: 'box-none',
  },
  bubble: { maxWidth: 480 },
  surface: { borderRadius: 12, paddingHorizontal: 16, paddingVertical: 12 },
  shadow: { boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)' },
  text: {
    fontFamily: foundFontFamily({ fontWeight: 500 }),
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
