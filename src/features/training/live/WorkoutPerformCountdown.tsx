/*
 * Shows a pill at the foot of the screen that counts the phases of a training down. A parent
 * starts it through the ref with a list of phases; the state then holds the running phase, its end
 * as a time stamp and the phases that follow. The chronometer reports when the end is reached,
 * which moves the state on, and the skip button does the same ahead of time. Visibility is kept
 * apart from the countdown, so the pill still has its content while it slides out.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { useClearOfToasts } from '@/ui/shared/toast/ScreenFoot';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useTimedValue } from '../live-and-editor/useTimedValue';
import { ChronometerCore } from './ChronometerCore';
import {
  advanceCountdown,
  type CountdownPhase,
  type RunningCountdown,
  startCountdown,
} from './countdown';

export type WorkoutPerformCountdownHandle = { displayCountdown(phases: CountdownPhase[]): void };

const looks = {
  effort: { themeShadeAlt: 'training.effort', labelKey: 'effortLabel' },
  rest: { themeShadeAlt: 'training.pauseTimeSeries', labelKey: 'restLabel' },
} as const;

/** All of it shares one line. */
const maxFontScale = 1.4;

/** Counts efforts and rests down. The last phase stays at 00:00 until it is skipped. */
export function WorkoutPerformCountdown({ ref }: { ref?: Ref<WorkoutPerformCountdownHandle> }) {
  const { localText } = useTranslation('WorkoutPerformCountdown');
  // Undefined just until the first start. Hiding does not clear it.
  const [countdown, setCountdown] = useState<RunningCountdown>();
  const [isVisible, setIsVisible] = useState(false);
  const placement = useSafeAreaStyle(styles.placement, { keyStyle: 'bottom' });
  const keepClear = useClearOfToasts(Number(placement.bottom), isVisible);

  const displayCountdown = (phases: CountdownPhase[]) => {
    const started = startCountdown(phases, Date.now());
    // When the phases give nothing to start, a countdown already shown runs on but loses its
    // following phases, so the next skip hides it instead of starting one of them.
    setCountdown((shown) => started ?? (shown && { ...shown, following: [] }));
    if (started) setIsVisible(true);
  };
  useImperativeHandle(ref, () => ({ displayCountdown }));

  // Updates from the latest state, not from the one this render saw, and passes the present time
  // so that the next phase can be worked out from the clock.
  const advance = () => setCountdown((shown) => shown && advanceCountdown(shown, Date.now()));
  // The following phases start at the moment of the press. If an effort of 45 seconds is skipped
  // after 20, its rest begins right then and not 25 seconds later.
  const skip = () =>
    countdown?.following.length ? displayCountdown(countdown.following) : setIsVisible(false);

  const look = looks[countdown?.phase.type ?? 'rest'];
  return (
    <BottomOverlay isVisible={isVisible} style={placement}>
      {countdown ? (
        <PVLViewSurface themeShade="s1i" onLayout={keepClear} style={styles.pill}>
          <View style={styles.clock}>
            <PVLIcon name="dumbbell" themeShade="s1i" />
            <ChronometerCore
              endTimeStamp={countdown.endTimeStamp}
              themeShade="s1i"
              maxFontSizeMultiplier={1.1}
              onCountdownFinished={advance}
            />
          </View>
          <View aria-live="polite" style={styles.texts}>
            <PVLLabel
              tag="c2"
              themeShade="s1i"
              themeShadeAlt={look.themeShadeAlt}
              numberOfLines={1}
              maxFontSizeMultiplier={maxFontScale}
            >
              {localText[look.labelKey]}
            </PVLLabel>
            <PVLLabel
              tag="c2"
              themeShade="s1i"
              numberOfLines={1}
              maxFontSizeMultiplier={maxFontScale}
            >
              {countdown.phase.label}
            </PVLLabel>
          </View>
          <Touchable aria-label={localText.skip} onPress={skip} style={styles.skip}>
            <PVLIcon name="skip-next-circle-outline" size={32} themeShade="s1i" />
          </Touchable>
        </PVLViewSurface>
      ) : null}
    </BottomOverlay>
  );
}

type BottomOverlayProps = { isVisible: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

const duration = 500;
/**
 * Stands in until the overlay is measured, and also for a measured height of 0, as long as there
 * is no countdown to draw. Without it the hidden position would equal the shown one.
 */
const defaultHeight = 100;

/** Slides in from below the screen's edge. */
function BottomOverlay({ isVisible, style, children }: BottomOverlayProps) {
  const [height, setHeight] = useState(defaultHeight);
  const progress = useTimedValue(isVisible ? 0 : 2, duration);
  // The input range ends at 1, but hidden is 2, and interpolation extends beyond its range by
  // default. A height of 64 thus moves by 128 at 1 and by 256 at 2, well past the bottom margin.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 2 * height] });
  // The overlay stays mounted while hidden, so its content is also put out of reach. `style` comes
  // after `overlay` and replaces its zero insets with the pill's margins.
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || defaultHeight)}
      style={[styles.overlay, style, { transform: [{ translateY }] }]}
    >
      <View {...outOfReach(!isVisible)}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  placement: { left: 16, right: 16, bottom: 16 },
  pill: { flexDirection: 'row', minHeight: 64, borderRadius: 48, paddingLeft: 20 },
  clock: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: 16, paddingVertical: 8 },
  skip: { justifyContent: 'center', paddingHorizontal: 16 },
  overlay: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
