/*
 * Composes what ends up in the shared file: a background colour, the image over it, and the totals
 * on top. Later children cover earlier ones, so this order must stay. The layout's type picks one
 * of three arrangements, two of which are built from bands that darken an edge of the picture. It
 * fills whatever box it is given and knows nothing of screen or file size.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { AppLogo } from './AppLogo';
import { useWorkoutShare } from './WorkoutShareProvider';
import { WorkoutShareStatDisplayCentered } from './WorkoutShareStatDisplayCentered';
import { shadeOfTheme, WorkoutShareStatDisplayDefault } from './WorkoutShareStatDisplayDefault';

/** The picture to share: its background, and the layout of the chosen position. */
export function WorkoutSharePictureContent() {
  const { image, backgroundColorFilter, layoutType } = useWorkoutShare();
  const picture = usePicture(image);
  // A type that matches none of the three leaves the bare picture. `left` may be absent and then
  // counts as right.
  const { type, top, left = false } = layoutType;
  return (
    <View style={[styles.picture, { backgroundColor: backgroundColorFilter }]}>
      {picture ? <Image {...picture} contentFit="cover" style={StyleSheet.absoluteFill} /> : null}
      {type === 'smallText' ? <WorkoutShareLayoutText top={top} /> : null}
      {type === 'centeredCard' ? <WorkoutShareLayoutCentered /> : null}
      {type === 'smallBox' ? <WorkoutShareLayoutCard top={top} left={left} /> : null}
    </View>
  );
}

/**
 * With `top` set the totals take the upper band and the logo the lower one, and the other way
 * round without it. The theme is fixed to dark because the text stands on a darkened picture.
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
 * Scaled to 0.75 about its chosen side, so the margin of 16 on that side is kept. Around the
 * centre instead, `left` would make no difference.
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
 * Bands have no height of their own: they grow with their content, and the gradient behind grows
 * with them. The 48 of padding therefore lengthens the fade as well as moving the text.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, overflow: 'hidden' },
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
