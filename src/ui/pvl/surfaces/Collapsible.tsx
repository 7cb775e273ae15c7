/*
 * Folds and unfolds a body by animating its height. A press flips isOpen, the effect then sends
 * the shared value unfolded towards 0 or 1, and both the body's height and the chevron's angle are
 * computed from it. The children stay mounted while folded, so their height is known before the
 * first opening.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';

type CollapsibleProps = {
  headerElement?: ReactNode;
  initialExpanded?: boolean;
  styleHeader?: StyleProp<ViewStyle>;
  /** For a header without words. */
  'aria-label'?: string;
  children?: ReactNode;
};

const durationInMs = 400;

/** A header that unfolds the body under it. */
export function Collapsible({
  headerElement,
  initialExpanded = false,
  styleHeader,
  'aria-label': label,
  children,
}: CollapsibleProps) {
  const [isOpen, setIsOpen] = useState(initialExpanded);
  const [turn, setTurn] = useState(drawTurn);
  // The content's natural height, reported by onLayout. It is 0 until the first layout, so even a
  // body that starts open has no height before then.
  const height = useSharedValue(0);
  /** From 0, folded, to 1. */
  const unfolded = useSharedValue(initialExpanded ? 1 : 0);

  // On mount the target equals the starting value, so nothing visibly moves.
  useEffect(() => {
    unfolded.set(withTiming(isOpen ? 1 : 0, { duration: durationInMs }));
  }, [isOpen, unfolded]);

  // Halfway through, content 240 high gives 0.5 * 240 = 120. Content that grows while open changes
  // the height at once, without a timing.
  const bodyStyle = useAnimatedStyle(
    () => ({ height: unfolded.get() * height.get() }),
    [unfolded, height],
  );
  const chevronStyle = useAnimatedStyle(
    () => ({ transform: [{ rotate: `${unfolded.get() * turn}deg` }] }),
    [unfolded, turn],
  );

  return (
    <View>
      <Touchable
        aria-label={label}
        aria-expanded={isOpen}
        style={[styles.header, styleHeader]}
        onPress={() => {
          setIsOpen(!isOpen);
          // Swapping the side is invisible at rest: 0 times either angle is 0, and 180 and -180
          // degrees look alike.
          setTurn(drawTurn());
        }}
      >
        {headerElement}
        <Animated.View style={chevronStyle}>
          <PVLIcon name="chevron-down" />
        </Animated.View>
      </Touchable>
      <Animated.View {...outOfReach(!isOpen)} style={[styles.body, bodyStyle]}>
        <View
          style={styles.content}
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/** The chevron turns over either shoulder, as chance will have it. */
const drawTurn = () => (Math.random() < 0.5 ? 180 : -180);

/**
 * Being absolute, the content is not squeezed by the body's animated height and can report its
 * full one; the body clips what sticks out.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  body: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0 },
});
