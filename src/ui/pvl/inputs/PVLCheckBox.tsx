/*
 * Draws two marks for a choice held elsewhere: a square check box that wraps the shared
 * `CheckBox`, and a round one made of plain views. Neither keeps state, so a mark changes when its
 * props do.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { CheckBox, type CheckBoxProps } from '@/ui/shared/inputs/CheckBox';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

export const PVLCheckBox = (box: CheckBoxProps) => (
  <CheckBox {...box}>
    <PVLIcon
      name={box.value ? 'checkbox-marked' : 'checkbox-blank-outline'}
      themeShadeAlt={box.disabled ? 'b2' : 's1i'}
    />
  </CheckBox>
);

type PVLRoundCheckBoxProps = { size?: number; isSelected?: boolean };

/** Only shows the choice: the row around it takes the press and tells a screen reader. */
export function PVLRoundCheckBox({ size = 12, isSelected = false }: PVLRoundCheckBoxProps) {
  const { palette } = useContextTheme();
  // The dot is half as wide as the ring and gets a quarter as margin on each side, which centres
  // it: at size 12 that is 3 + 6 + 3, with a corner radius of 3.
  const half = size / 2;
  return (
    <View style={{ width: size, height: size }}>
      <View
        style={[
          StyleSheet.absoluteFill,
          styles.ring,
          { borderRadius: half, borderColor: palette.b1.raw },
        ]}
      />
      {isSelected && (
        <View
          testID="dot"
          style={{
            width: half,
            height: half,
            margin: size / 4,
            borderRadius: size / 4,
            backgroundColor: palette.c1.raw,
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ ring: { borderWidth: 2 } });
