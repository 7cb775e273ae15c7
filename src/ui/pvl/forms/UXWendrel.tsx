import { CommonActions, useNavigation } from '@react-navigation/native';
import {
  Children,
  isValidElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type HostInstance,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { moveFocusTo } from '@/platform/screenFocus';
import { HeaderTextButton } from '@/ui/pvl/buttons/HeaderTextButton';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLPaginationAnimated } from '@/ui/pvl/lists/PVLPagination';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

export type UXWendrelHandle = {
  /** Both return whether there was a step to go to. */
  handleMovePreviousBlock: () => boolean;
  handleMoveNextBlock: () => boolean;
};

type UXWendrelProps = {
  ref?: Ref<UXWendrelHandle>;
  /** One step each. An empty list in place of a child drops that step. */
  children?: ReactNode;
  /** Which steps the member may leave forwards. */
  validTab: readonly boolean[];
  onEndPress?: () => void;
  isLoading?: boolean;
  initialPageIndex?: number;
  style?: StyleProp<ViewStyle>;
  styleSlide?: StyleProp<ViewStyle>;
  hidePagination?: boolean;
  showBackButtonOnFirst?: boolean;
  /** Keeps the buttons above the keyboard instead of hiding them behind it. */
  alwaysShowNavigation?: boolean;
};

/** A long form as a row of steps. Whatever leads back from its screen leads back a step first. */
export function UXWendrel({
  ref,
  children,
  validTab,
  onEndPress,
  isLoading = false,
  initialPageIndex = 0,
  style,
  styleSlide,
  hidePagination = false,
  showBackButtonOnFirst = false,
  alwaysShowNavigation,
}: UXWendrelProps) {
  const { localText } = useTranslation('UXWendrel');
  const { isKeyboardShown } = useContextKeyboard();
  const [width, setWidth] = useState(useWindowDimensions().width);

  const steps = Children.toArray(children);
  const { index, isLast, isMoving, position, moveBy } = useWizardStep(
    initialPageIndex,
    steps.length,
  );
  const quit = useLeavingGuard(() => moveBy(-1), localText.quit);

  const shownStep = useRef<HostInstance>(null);
  const focusedIndex = useRef(index);
  useEffect(() => {
    if (focusedIndex.current !== index) moveFocusTo(shownStep.current);
    focusedIndex.current = index;
  }, [index]);

  useImperativeHandle(ref, () => ({
    handleMovePreviousBlock: () => moveBy(-1),
    handleMoveNextBlock: () => moveBy(1),
  }));

  return (
    <View
      style={[styles.wizard, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {hidePagination ? null : (
        <View role="progressbar" aria-label={`${index + 1}/${steps.length}`}>
          <PVLPaginationAnimated animationValue={position} total={steps.length} />
        </View>
      )}
      <Animated.View
        style={[
          styles.steps,
          {
            width: width * steps.length,
            transform: [
              {
                translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, -width] }),
              },
            ],
          },
        ]}
      >
        {steps.map((step, place) => (
          <View
            key={isValidElement(step) ? step.key : place}
            ref={place === index ? shownStep : undefined}
            tabIndex={-1}
            {...outOfReach(place !== index)}
            style={[styles.step, { width }, isKeyboardShown && styles.aboveKeyboard, styleSlide]}
          >
            {step}
          </View>
        ))}
      </Animated.View>
      <ScreenFoot>
        <ViewKeyboardHider forceVisible={alwaysShowNavigation} style={styles.bar}>
          <Animated.View
            style={{
              opacity: showBackButtonOnFirst
                ? 1
                : position.interpolate({
                    inputRange: [0, 1],
                    outputRange: [0, 1],
                    extrapolate: 'clamp',
                  }),
            }}
          >
            <PVLButton
              tag="t"
              size="l"
              title={localText.labelBack}
              onPress={() => moveBy(-1) || quit()}
            />
          </Animated.View>
          <PVLButton
            tag="p"
            size="l"
            flex={1}
            title={isLast ? localText.labelSubmit : localText.labelNext}
            disabled={!validTab[index]}
            loading={isLoading}
            onPress={() => (isLast ? onEndPress?.() : moveBy(1))}
            // A double press on "Next" must not send a step that nobody has seen.
            style={isLast && isMoving && styles.unpressable}
          />
        </ViewKeyboardHider>
      </ScreenFoot>
    </View>
  );
}

/** Going back past every step, where a plain "back" leads one step back. */
const leaveAction = { ...CommonActions.goBack(), forceQuit: true };

/** Lets the screen go only when `moveBack` finds no step to go back to, or at "Quit". */
function useLeavingGuard(moveBack: () => boolean, quitLabel: string): () => void {
  const navigation = useNavigation();

  const handleRemove = useEffectEvent(
    (event: { data: { action: { type: string } }; preventDefault: () => void }) => {
      const { action } = event.data;
      if (action.type === 'REPLACE' || 'forceQuit' in action) return;
      if (moveBack()) event.preventDefault();
    },
  );
  useEffect(() => navigation.addListener('beforeRemove', handleRemove), [navigation]);

  useEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      headerRight: () => (
        <HeaderTextButton title={quitLabel} onPress={() => navigation.dispatch(leaveAction)} />
      ),
    });
  }, [navigation, quitLabel]);

  return () => navigation.dispatch(leaveAction);
}

const animationBlockTime = 300;

/** The step that a wizard shows, and the position that slides after it. */
function useWizardStep(initialIndex: number, stepCount: number) {
  const last = Math.max(0, stepCount - 1);
  const [index, setIndex] = useState(() => Math.min(Math.max(0, initialIndex), last));
  const [position] = useState(() => new Animated.Value(index));
  const isMotionReduced = useReduceMotion();
  const { isKeyboardShown } = useContextKeyboard();

  // A screen may drop steps once it knows more of the member.
  if (index > last) setIndex(last);

  // Two quick presses may come before the first one is rendered.
  const current = useRef(index);
  useLayoutEffect(() => {
    current.current = index;
  }, [index]);

  useEffect(() => {
    const duration = isMotionReduced ? 0 : animationBlockTime;
    const slide = Animated.timing(position, { toValue: index, duration, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [position, index, isMotionReduced]);

  const [reachedIndex, setReachedIndex] = useState(index);
  useEffect(() => {
    const timer = setTimeout(() => setReachedIndex(index), animationBlockTime);
    return () => clearTimeout(timer);
  }, [index]);

  /** Returns whether there was such a step to go to. */
  const moveBy = (steps: number): boolean => {
    const next = current.current + steps;
    if (next < 0 || next > last) return false;
    // Otherwise the member would go on typing into a field that is out of sight.
    if (isKeyboardShown) dismissKeyboard();
    current.current = next;
    setIndex(next);
    return true;
  };

  return { index, isLast: index === last, isMoving: index !== reachedIndex, position, moveBy };
}

const styles = StyleSheet.create({
  wizard: { flex: 1, overflow: 'hidden' },
  steps: { flex: 1, flexDirection: 'row' },
  step: { padding: 16, outlineStyle: 'solid', outlineWidth: 0 },
  aboveKeyboard: { paddingBottom: 0 },
  bar: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  unpressable: { pointerEvents: 'none' },
});
