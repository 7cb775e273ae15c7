/*
 * Draws one muscle as a round checkbox with its name below. The cell is as wide as the drawing,
 * while the name may reach past it on both sides. The parent owns the state; a press is merely
 * reported.
 */
import { StyleSheet, View } from 'react-native';
import type { MuscleDrawing } from '@/stores/reference/muscles/createMuscleDrawing';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';

type MuscleItemProps = {
  name: string;
  IllustrationSvg: MuscleDrawing;
  isActive: boolean;
  onPress: () => void;
};

const size = 64;
/** Room for "Ischio-jambiers". The names beside a long one are short. */
const nameWidth = 84;

/**
 * The drawing is hidden from screen readers, and aria-checked carries the state that the ring and
 * the opacity show.
 */
export function MuscleItem({ name, IllustrationSvg, isActive, onPress }: MuscleItemProps) {
  const { palette } = useContextTheme();
  const accent = palette.c2.alt;
  return (
    <Touchable role="checkbox" aria-checked={isActive} style={styles.cell} onPress={onPress}>
      <View aria-hidden style={!isActive && styles.inactive}>
        <IllustrationSvg
          width={size}
          height={size}
          fill={accent}
          secondary={palette.background.on}
        />
        <View style={[styles.ring, { borderColor: isActive ? accent : 'transparent' }]} />
      </View>
      <PVLLabel
        tag="c1"
        odd={isActive ? 't1' : 't2'}
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={styles.name}
      >
        {name}
      </PVLLabel>
    </Touchable>
  );
}

/**
 * The negative margin centres the wider name under the drawing: (64 - 84) / 2 is -10, so it sticks
 * out by 10 on either side. The ring lies over the drawing and takes no room in the layout.
 */
const styles = StyleSheet.create({
  cell: { width: size, gap: 4 },
  inactive: { opacity: 0.5 },
  ring: { position: 'absolute', inset: 0, borderWidth: 2, borderRadius: size / 2 },
  name: { width: nameWidth, maxWidth: nameWidth, marginLeft: (size - nameWidth) / 2 },
});
