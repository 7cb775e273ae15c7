import { StyleSheet } from 'react-native';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { AnimatedDots } from '@/ui/shared/progress/AnimatedDots';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

type SpacerProps = { numberOfDots?: number; textStyle?: NVLLabelStyle };
type NVLAnimatedDotsProps = SpacerProps & { themeShade?: NVLShade; isVisible?: boolean };

export function NVLAnimatedDots({ themeShade = 'c1', textStyle, ...dots }: NVLAnimatedDotsProps) {
  return (
    <AnimatedDots
      {...dots}
      fontSize={StyleSheet.flatten(textStyle)?.fontSize ?? 0}
      dot={
        <NVLLabel themeShade={themeShade} style={textStyle}>
          .
        </NVLLabel>
      }
    />
  );
}

/** As wide as the dots: on the other side of a caption it keeps the caption centred. */
NVLAnimatedDots.Spacer = (props: SpacerProps) => <NVLAnimatedDots {...props} />;
