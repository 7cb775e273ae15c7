/*
 * Lays the workout picture out at a fixed design width, scales it to the room on screen and turns
 * it into a PNG file on request. The measured width sets the scale, while an animated height, kept
 * in design units, follows the picture mode. Both feed the window that clips the preview and the
 * scaled design inside it. The content takes its data from `useWorkoutShare`, so a provider must
 * stand above it, and `capture` photographs the very view that is on screen.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View, type ViewInstance } from 'react-native';
import { captureView } from '@/platform/viewCapture';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { AppLogo } from './AppLogo';
import {
  designWidth,
  fileWidthInPixels,
  type PictureMode,
  pictureHeight,
  useWorkoutShare,
} from './WorkoutShareProvider';
import {
  shadeOfTheme,
  WorkoutShareStatDisplayCentered,
  WorkoutShareStatDisplayDefault,
} from './WorkoutShareStatDisplay';

export type WorkoutSharePictureHandle = {
  /** Resolves with the address of a temporary PNG file of the picture, without its frame. */
  capture(): Promise<string>;
};

type PreviewProps = { ref: Ref<WorkoutSharePictureHandle>; pictureMode: PictureMode };

const frameWidth = 16;
/**
 * On wide screens the scale stops at 480 / 360, about 1.33. The saved file is unaffected, as its
 * size in pixels is passed to the capture.
 */
const largestPreviewWidth = 480;

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

export function WorkoutSharePicturePreview({ ref, pictureMode }: PreviewProps) {
  const isMotionReduced = useReduceMotion();
  const picture = useRef<ViewInstance>(null);
  // Until the first layout the scale is 1. A measured width of 0 also falls back to the design
  // width, so the picture never collapses to nothing.
  const [width, setWidth] = useState(designWidth);
  const finalHeight = pictureHeight(pictureMode, designWidth);
  // Created once and kept across renders. It starts at its target, so the first run of the effect
  // moves nothing.
  const [height] = useState(() => new Animated.Value(finalHeight));

  useEffect(() => {
    // Height is a layout property, which the native driver cannot animate, so this runs in
    // JavaScript.
    const reshape = Animated.timing(height, {
      toValue: finalHeight,
      duration: isMotionReduced ? 0 : 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    reshape.start();
    // When the mode changes halfway, the old animation ends here and the next one sets out from
    // the height reached so far.
    return () => reshape.stop();
  }, [height, finalHeight, isMotionReduced]);

  // Without a dependency list the handle is renewed on each render, so `capture` uses the height
  // and mode of the latest one.
  useImperativeHandle(ref, () => ({
    // Setting the value directly also stops a running reshape, which would otherwise go on
    // changing the height during the wait.
    async capture() {
      // A picture caught between two shapes would be stretched. One frame renders, one lays out.
      height.setValue(finalHeight);
      await nextFrame();
      await nextFrame();
      // The preview may have been unmounted during the two frames, which clears the ref.
      if (!picture.current) throw new Error('The picture is gone');
      // Both sides are three times the design, 1080 for 360, so the proportions match those of the
      // view.
      return captureView(picture.current, {
        width: fileWidthInPixels,
        height: pictureHeight(pictureMode, fileWidthInPixels),
      });
    },
  }));

  // In a window 270 wide the scale is 0.75. A transform leaves the layout size as it was, so the
  // window's own height is multiplied by the same factor.
  const scale = width / designWidth;
  return (
    <PVLViewSurface themeShade="s4" style={styles.frame}>
      <Animated.View
        style={[styles.window, { height: Animated.multiply(height, scale) }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || designWidth)}
      >
        <Animated.View style={[styles.design, { height, transform: [{ scale }] }]}>
          <View ref={picture} collapsable={false} style={styles.picture}>
            <WorkoutSharePictureContent />
          </View>
        </Animated.View>
      </Animated.View>
    </PVLViewSurface>
  );
}

/** The picture to share: its background, and the layout of the chosen position. */
function WorkoutSharePictureContent() {
  const { image, backgroundColorFilter, layoutType } = useWorkoutShare();
  const picture = usePicture(image);
  // `left` is optional in a layout and matters to the small box alone, which sits on the right
  // without it.
  const { type, top, left = false } = layoutType;
  return (
    <View style={[styles.content, { backgroundColor: backgroundColorFilter }]}>
      {/* What the app's usual images show lies in the graphics memory, where no capture reaches it. */}
      {picture ? (
        <Image
          source={[picture.source].flat()[0]}
          onError={picture.onError}
          alt=""
          resizeMode="cover"
          style={styles.background}
        />
      ) : null}
      {type === 'smallText' ? <WorkoutShareLayoutText top={top} /> : null}
      {type === 'centeredCard' ? <WorkoutShareLayoutCentered /> : null}
      {type === 'smallBox' ? <WorkoutShareLayoutCard top={top} left={left} /> : null}
    </View>
  );
}

/**
 * The logo takes the edge opposite the totals. The extra padding lies on the side of the totals
 * that faces the middle, where their band fades out.
 */
function WorkoutShareLayoutText({ top }: { top: boolean }) {
  const { palette } = useContextTheme();
  return (
    <>
      <Band top={!top}>
        <View style={styles.logo}>
          <AppLogo color={palette.sb.on} wordmarkWidth={52} />
        </View>
      </Band>
      <Band top={top}>
        <View style={top ? styles.fadeBelow : styles.fadeAbove}>
          <WorkoutShareStatDisplayDefault theme="dark" />
        </View>
      </Band>
    </>
  );
}

/**
 * The card is laid out 328 wide, 360 less two margins of 16, then shrunk to 246. The origin holds
 * the chosen side in place, so the 82 left over open up on the other side.
 */
function WorkoutShareLayoutCard({ top, left }: { top: boolean; left: boolean }) {
  const { theme } = useWorkoutShare();
  return (
    <Band top={top}>
      <PVLViewSurface
        themeShade={shadeOfTheme[theme]}
        style={[styles.card, { transformOrigin: left ? 'left' : 'right' }]}
      >
        <WorkoutShareStatDisplayDefault theme={theme} withLogo />
      </PVLViewSurface>
    </Band>
  );
}

const WorkoutShareLayoutCentered = () => (
  <View style={styles.centered}>
    <LinearGradientBackground opacities={[0, 0.8, 1]} />
    <WorkoutShareStatDisplayCentered />
  </View>
);

/** Eased, so that the band shows no edge. */
const bandOpacities = [0, 0.1, 0.36, 0.58, 0.74, 0.87, 1];

/** Darkens the picture towards its top or bottom edge, behind its content. */
const Band = ({ top, children }: { top: boolean; children: ReactNode }) => (
  <View style={[styles.band, top ? styles.top : styles.bottom]}>
    <LinearGradientBackground direction={top ? 'vTop' : 'vBottom'} opacities={bandOpacities} />
    {children}
  </View>
);

/**
 * The design is positioned absolutely, so its fixed width has no influence on the window it is
 * measured against. Its top left origin keeps the scaled picture in the window's corner.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', padding: frameWidth, borderRadius: 0 },
  window: { width: '100%', maxWidth: largestPreviewWidth, overflow: 'hidden' },
  design: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: designWidth,
    transformOrigin: 'top left',
  },
  picture: { flex: 1 },
  content: { flex: 1, overflow: 'hidden' },
  background: { position: 'absolute', width: '100%', height: '100%' },
  band: { position: 'absolute', left: 0, right: 0 },
  top: { top: 0 },
  bottom: { bottom: 0 },
  // The band is dark enough by the first line, even on a bright photo.
  fadeAbove: { paddingTop: 48 },
  fadeBelow: { paddingBottom: 48 },
  logo: { alignItems: 'flex-end', padding: 16 },
  card: { marginHorizontal: 16, transform: [{ scale: 0.75 }] },
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
