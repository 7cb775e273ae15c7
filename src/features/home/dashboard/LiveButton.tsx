import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openSeance } from '@/features/planning/seanceFacts';
import { useContextLiveStream } from '@/stores/seance/LiveStreamProvider';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLTouchableSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LiveBadge } from './LiveBadge';

type LiveButtonProps = { title?: string | null; subTitle?: string | null };

/** The class that the club is streaming now, if there is one. */
export function LiveButton({ title, subTitle }: LiveButtonProps) {
  const { liveOngoing, liveSeance, keepActive } = useContextLiveStream();
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? keepActive() : undefined), [isFocused, keepActive]);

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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12 },
  texts: { flex: 1 },
  text: { fontSize: 14, fontWeight: '600', textAlign: 'left' },
});
