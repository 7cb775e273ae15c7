/*
 * Previews the shared picture and captures it as a file. The picture has one fixed design width; a
 * scale taken from the measured window fits it to the screen, and the height is animated when the
 * mode changes. Capturing first settles that height, then waits for the view to catch up, so file
 * and preview have the same shape.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewInstance } from 'react-native';
import { captureView } from '@/platform/viewCapture';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { designWidth, fileWidthInPixels, type PictureMode, pictureHeight } from './pictureSize';
import { WorkoutSharePictureContent } from './WorkoutSharePictureContent';

export type WorkoutSharePictureHandle = {
  /** Resolves with the address of a temporary PNG file of the picture, without its frame. */
  capture(): Promise<string>;
};

type PreviewProps = { ref: Ref<WorkoutSharePictureHandle>; pictureMode: PictureMode };

const frameWidth = 16;
const largestPreviewWidth = 480;

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

export function WorkoutSharePicturePreview({ ref, pictureMode }: PreviewProps) {
  const isMotionReduced = useReduceMotion();
  const picture = useRef<ViewInstance>(null);
  const [width, setWidth] = useState(designWidth);
  const finalHeight = pictureHeight(pictureMode, designWidth);
  // Held in state for its lazy initializer: the value is made once, and later modes reach it
  // through the effect below.
  const [height] = useState(() => new Animated.Value(finalHeight));

  useEffect(() => {
    // With reduced motion the duration is 0, so the new shape appears at once through the same
    // path.
    const reshape = Animated.timing(height, {
      toValue: finalHeight,
      duration: isMotionReduced ? 0 : 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    reshape.start();
    return () => reshape.stop();
  }, [height, finalHeight, isMotionReduced]);

  useImperativeHandle(ref, () => ({
    // The mode is read from the render that made this handle, for the settled height and the
    // file's height alike.
    async capture() {
      // A picture caught between two shapes would be stretched. One frame renders, one lays out.
      height.setValue(finalHeight);
      await nextFrame();
      await nextFrame();
      if (!picture.current) throw new Error('The picture is gone');
      // The file is 1080 wide on any screen, and its height follows from the same ratio as the
      // preview's.
      return captureView(picture.current, {
        width: fileWidthInPixels,
        height: pictureHeight(pictureMode, fileWidthInPixels),
      });
    },
  }));

  // Applied twice below: as a transform on the design, and as a factor on the window's height,
  // which a transform would not change.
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
});
