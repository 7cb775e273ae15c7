import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';

type LittleProgressProps = { size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export function LittleProgress(indicator: LittleProgressProps) {
  const { palette } = useContextTheme();
  return (
    <ActivityIndicator {...indicator} color={contentColor(palette, { themeShadeAlt: 'c1' })} />
  );
}
