/*
 * Shows a rest time next to a clock icon, or nothing, or an invitation to set one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatDurationSecond } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type TrainingRestTimeProps = {
  /**
   * The value is used as a key into localText, so a new type needs a text under the same name.
   */
  type?: 'default' | 'exerciseRecoveryTime' | 'seriesRecoveryTime';
  /** In seconds. */
  duration?: number | null;
  /** Invites to set a rest time when there is none. */
  displayIfNull?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function TrainingRestTime({
  type = 'default',
  duration,
  displayIfNull = false,
  style,
}: TrainingRestTimeProps) {
  const { localText } = useTranslation('TrainingRestTime');
  // Zero, negative and fractional durations count as no rest: 90 is shown, 0 and 1.5 are not. The
  // null check also narrows the type, which Number.isInteger does not do.
  const hasRest = duration != null && Number.isInteger(duration) && duration > 0;
  if (!hasRest && !displayIfNull) return null;
  return (
    <View style={[styles.row, style]}>
      <PVLIcon name="timelapse" size={16} odd="t2" />
      <PVLLabel tag="c2" odd="t2">
        {hasRest
          ? fillString(localText[type], formatDurationSecond(duration))
          : localText.noRestTime}
      </PVLLabel>
    </View>
  );
}

/**
 * The row may shrink, so it yields to a neighbour that must keep its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
});
