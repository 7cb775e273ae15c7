/*
 * Offers the class being streamed as a row that opens it, with a drawn badge, a title and an
 * optional second line. The stream's state lives in a context, which this button keeps active
 * while its screen is in front. Until the first check is done it holds the splash, and with no
 * live class it draws nothing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { openSeance } from '@/features/planning/seanceFacts';
import { useContextLiveStream } from '@/stores/seance/LiveStreamProvider';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useSplashHold } from '@/ui/shared/progress/splashHold';

/**
 * A missing title gives way to the name of the class, but an empty one is kept, as only null and
 * undefined fall through. An empty second line is left out.
 */
type LiveButtonProps = { title?: string | null; subTitle?: string | null };

/** The class that the club is streaming now, if there is one. */
export function LiveButton({ title, subTitle }: LiveButtonProps) {
  const { liveOngoing, liveSeance, isChecked, keepActive } = useContextLiveStream();
  const isFocused = useIsFocused();
  // What keepActive returns becomes the effect's cleanup, so it runs when focus is lost or the
  // button unmounts.
  useEffect(() => (isFocused ? keepActive() : undefined), [isFocused, keepActive]);

  useSplashHold(!isChecked);

  // Both are needed: the flag says that a stream is on, and the class gives the name and the
  // target of the press.
  if (!liveOngoing || !liveSeance) return null;
  return (
    <NVLTouchableSurface onPress={() => openSeance(liveSeance)} style={styles.row}>
      <LiveBadge size={30} />
      <View style={styles.texts}>
        <NVLLabel themeShade="surface" numberOfLines={1} style={styles.text}>
          {title ?? liveSeance.name}
        </NVLLabel>
        {subTitle ? (
          <NVLLabel themeShade="surface" numberOfLines={1} style={styles.text}>
            {subTitle}
          </NVLLabel>
        ) : null}
      </View>
      <NVLIcon name="chevron-right" themeShade="surface" />
    </NVLTouchableSurface>
  );
}

/**
 * The badge's drawing units, from which its width follows: a size of 30 gives 30 * 65 / 26 = 75.
 */
const [width, height] = [65, 26];

/**
 * Two pairs of arcs, mirrored around x = 15. Each piece starts with an absolute move, so they can
 * be joined without a separator.
 */
const waves =
  'M10.6 9.6a4.8 4.8 0 0 0 0 6.8M8 7.2a8.2 8.2 0 0 0 0 11.6' +
  'M19.4 9.6a4.8 4.8 0 0 1 0 6.8M22 7.2a8.2 8.2 0 0 1 0 11.6';
// The word is made of strokes, so it looks the same whichever fonts a device has.
const word =
  'M31.5 8l-1.7 9h5M39.2 8l-1.9 10M42.6 8l1.3 9.2L48.9 8M58.5 9h-5.3l-1.5 8h5.4M52.5 13h4.7';

function LiveBadge({ size }: { size: number }) {
  return (
    <Svg
      role="img"
      aria-label="LIVE"
      width={(size * width) / height}
      height={size}
      viewBox={`0 0 ${width} ${height}`}
    >
      <Rect width={width} height={height} rx={4} fill="#e00000" />
      <Path d="M13.2 10.2l4.6 2.8-4.6 2.8z" fill="#ffffff" />
      <Path d={waves} fill="none" stroke="#ffffff" strokeWidth={1.4} strokeLinecap="round" />
      <Path d={word} fill="none" stroke="#ffffff" strokeWidth={2.1} strokeLinejoin="round" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12 },
  texts: { flex: 1 },
  text: { fontSize: 14, fontWeight: '600', textAlign: 'left' },
});
