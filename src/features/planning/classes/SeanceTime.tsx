/*
 * Puts the start of a class, in the locale's short time format, above its length in minutes. The
 * length comes from getMinutes and is set into the text that the caller passes in.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { fillString } from '@/localization/textFunctions';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getMinutes } from '../seanceFacts';

type SeanceTimeProps = { seance: Pick<Seance, 'starts' | 'ends'>; durationText: string };

/** The first column of a row: when a class begins and how long it takes. */
export function SeanceTime({ seance, durationText }: SeanceTimeProps) {
  // A result of 0 leaves the second label empty, so no row claims to take 0 minutes.
  const minutes = getMinutes(seance);
  return (
    <View style={styles.column}>
      <PVLLabel tag="b2" style={styles.time}>
        {DateUtils.format(seance.starts ?? null, 'LT')}
      </PVLLabel>
      <PVLLabel empty tag="c1" odd="t2">
        {minutes ? fillString(durationText, minutes) : ''}
      </PVLLabel>
    </View>
  );
}

/**
 * Digits of equal width keep the times of successive rows aligned.
 */
const styles = StyleSheet.create({
  column: { minWidth: 42 },
  time: { fontVariant: ['tabular-nums'] },
});
