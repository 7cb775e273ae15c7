/*
 * Draws one choice of a radio group as a small diagram: a framed picture with a filled block where
 * the totals would stand. The position in the filter selects both the block's place and the spoken
 * label. The selection itself belongs to the parent, which passes `isSelected` and hears of a
 * press through `onPress`.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ShareFilter } from '@/stores/reference/shareOptions';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PositionButtonProps = { filter: ShareFilter; isSelected: boolean; onPress(): void };

const corner = { height: '35%', width: '60%' } as const;
/**
 * Typed as a full record, so a new position does not compile until it has a place here. The frame
 * is 20 wide inside, which makes a corner block 12 by 7: at 30% from the left it ends 2 short of
 * the right edge, mirroring the left offset of 2.
 */
const blockPlaces: Record<ShareFilter['position'], ViewStyle> = {
  bottom: { top: '55%', left: 0, height: '45%', width: '100%' },
  top: { top: 0, left: 0, height: '45%', width: '100%' },
  center: { top: 0, left: '20.5%', height: '100%', width: '60%' },
  'top-left': { ...corner, top: 2, left: 2 },
  'bottom-left': { ...corner, top: '55%', left: 2 },
  'top-right': { ...corner, top: 2, left: '30%' },
  'bottom-right': { ...corner, top: '55%', left: '30%' },
};

/** A diagram of where the totals stand on the picture. */
export function WorkoutSharePositionFilterButton({
  filter: { position },
  isSelected,
  onPress,
}: PositionButtonProps) {
  const { localText } = useTranslation('WorkoutShareControls');
  const { s1, b1 } = useContextTheme().palette;
  const color = isSelected ? s1.on : b1.raw;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={localText.positions[position]}
      onPress={() => onPress()}
      style={[styles.button, { backgroundColor: s1.raw, borderColor: color }]}
    >
      <View style={[styles.picture, { borderColor: color }]}>
        <View style={[styles.block, blockPlaces[position], { backgroundColor: color }]} />
      </View>
    </Touchable>
  );
}

/**
 * Border and padding take 12 from each side of the 48, and the frame's own border 2 more, which
 * leaves 20 for the block.
 */
const styles = StyleSheet.create({
  button: { width: 48, height: 48, padding: 10, borderWidth: 2, borderRadius: 6 },
  picture: { flex: 1, borderWidth: 2 },
  block: { position: 'absolute' },
});
