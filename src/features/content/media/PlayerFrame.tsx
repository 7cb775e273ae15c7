/*
 * Frames a video player and governs its orientation, the system bars and closing. Turning the
 * device and pressing the full-screen button both set one orientation, from which the layout, the
 * buttons and the hiding of the bars follow. A press on the free area around the video closes the
 * screen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { setStatusBarHidden } from '@/platform/systemBars';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { MediaFrame, type OrientationRule, useFollowedOrientation } from './MediaFrame';

type PlayerFrameProps = {
  /** The video's own page, which a button opens. */
  pageUrl?: string;
  /**
   * Mounted only while the screen has focus, so a player loses its state when focus goes and
   * starts anew when it returns.
   */
  children: ReactNode;
};

/**
 * Readings that are neither PORTRAIT nor landscape give undefined, which keeps the current
 * orientation. The function stays outside the component because the effect that follows the device
 * depends on its identity.
 */
const unlessUpsideDown: OrientationRule = (held) => {
  if (held === 'PORTRAIT') return 'portrait';
  return held.startsWith('LANDSCAPE') ? 'landscape' : undefined;
};

/**
 * Draws nothing: mounting it hides the navigation and status bars, and unmounting shows them
 * again. PlayerFrame renders it only in landscape, so both leaving full screen and closing the
 * player bring the bars back.
 */
function HiddenSystemBars() {
  const { setHideNavigationBar } = useContextGeometry();
  useEffect(() => {
    const setHidden = (isHidden: boolean) => {
      setHideNavigationBar(isHidden);
      setStatusBarHidden(isHidden);
    };
    setHidden(true);
    return () => setHidden(false);
  }, [setHideNavigationBar]);
  return null;
}

function FrameButton({
  icon,
  label,
  onPress,
}: {
  icon: string;
  label: string;
  onPress: () => void;
}) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.button}>
      <PVLIcon name={icon} size={24} themeShade="o2" />
    </Touchable>
  );
}

/** A video over the screen that opened it: 16:9 between its buttons, or the whole screen. */
export function PlayerFrame({ pageUrl, children }: PlayerFrameProps) {
  const closeLabel = useTranslation('General').localText.close;
  const { fullScreen } = useTranslation('PlayerFrame').localText;
  const { openInBrowser } = useTranslation('EmbedVideoPlayerScreen').localText;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [orientation, setOrientation] = useFollowedOrientation(unlessUpsideDown);
  const isPortrait = orientation === 'portrait';
  // In full screen, a browser window of 400 by 800 keeps its close button because the height
  // exceeds the width. A phone turned to 800 by 400 has none, since holding it upright again
  // brings the buttons back.
  const { width, height } = useWindowDimensions();
  // A browser's window does not turn, so turning it back is no way out.
  const hasCloseButton = isPortrait || height > width;
  // A second press while the screen is already closing finds it without focus and does nothing.
  // Without this check it could go back once more.
  const close = () => navigation.isFocused() && navigation.goBack();

  const { setColorStatusBarForce } = useContextGeometry();
  const backdrop = useContextTheme().palette.o2.raw;
  useEffect(() => {
    // The returned value serves as the effect's cleanup, which runs when focus is lost, the
    // backdrop changes or the screen unmounts.
    if (isFocused) return setColorStatusBarForce(backdrop);
  }, [isFocused, backdrop, setColorStatusBarForce]);

  // Later siblings lie above earlier ones. The closing Pressable therefore comes before the
  // buttons and the video; placed after them it would take their presses.
  return (
    <MediaFrame orientation={orientation} themeShade="o2">
      {isPortrait ? null : <HiddenSystemBars />}
      <Pressable aria-hidden tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />
      {hasCloseButton ? (
        <View style={styles.buttons}>
          {pageUrl ? (
            <FrameButton
              icon="open-in-new"
              label={openInBrowser}
              onPress={() => openURL(pageUrl)}
            />
          ) : null}
          <View style={styles.space} />
          <FrameButton icon="close" label={closeLabel} onPress={close} />
        </View>
      ) : null}
      <View style={[styles.body, isPortrait ? styles.wide : styles.whole]}>
        {/* The sound stops at once, not when the closing animation has ended. */}
        {isFocused ? children : null}
      </View>
      {isPortrait ? (
        <View style={styles.buttons}>
          <FrameButton
            icon="fullscreen"
            label={fullScreen}
            onPress={() => setOrientation('landscape')}
          />
        </View>
      ) : null}
    </MediaFrame>
  );
}

/**
 * The pointerEvents values let a press on the empty part of a button row through to the closing
 * area behind it, while the buttons still respond. In portrait the body follows the width: 360
 * wide makes it 202.5 high.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    padding: 4,
    pointerEvents: 'box-none',
  },
  button: { padding: 12 },
  space: { flex: 1, pointerEvents: 'none' },
  body: { backgroundColor: '#000000' },
  wide: { width: '100%', aspectRatio: 16 / 9 },
  whole: { flex: 1 },
});
