/*
 * Draws a line in a palette shade, with size as its thickness: the height for 'h', the width for
 * 'v'.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLSeparatorProps = {
  type?: 'h' | 'v';
  size?: number;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

export function PVLSeparator({
  type = 'h',
  size = thinLine,
  themeShade = 'b1',
  style,
}: PVLSeparatorProps) {
  const { palette } = useContextTheme();
  return (
    <View
      style={[
        styles.line,
        type === 'h' ? { height: size } : { width: size },
        { backgroundColor: palette[themeShade].raw },
        style,
      ]}
    />
  );
}

/**
 * Stretching works across the parent's main axis, so an 'h' line gets its length in a column and a
 * 'v' line in a row.
 */
const styles = StyleSheet.create({ line: { alignSelf: 'stretch' } });
