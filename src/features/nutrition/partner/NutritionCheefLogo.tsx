/*
 * Draws the partner's logo as vector paths, a leaf followed by a word mark. The leaf keeps its
 * fixed green while the letters take the contrast colour of the given theme shade, so the logo
 * suits the surface it lies on.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { addAlpha } from '@/ui/theme/colors';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type NutritionCheefLogoProps = { width?: number; height?: number; themeShade?: PVLShade };

const leafGreen = '#78C17A';
const leaf = 'M4 52C-3 30 8 13 32 10C38 32 28 51 9 52C12 41 16 32 23 23C14 30 8 40 4 52Z';
/**
 * Shifts one letter to any x, as all its coordinates are absolute: letterE(81) starts at 98 and
 * its inner outline at 86. That second outline becomes a hole through the evenodd fill rule.
 */
const letterE = (x: number) =>
  `M${x + 17} 38H${x + 5}Q${x + 6} 47 ${x + 15} 43V48Q${x} 53 ${x} 36Q${x} 23 ${x + 9} 23Q${x + 18} 23 ${x + 17} 38ZM${x + 5} 34H${x + 12.5}Q${x + 12.5} 28 ${x + 9} 28Q${x + 5.5} 28 ${x + 5} 34Z`;
const wordMark = [
  'M57 16V22Q44 17 44 32Q44 47 57 42V48Q38 54 38 32Q38 10 57 16Z',
  'M61 13H66V26Q78 18 78 33V49H73V34Q73 25 66 31V49H61Z',
  letterE(81),
  letterE(101),
  'M123 49V29H120V24H123Q122 10 134 13V18Q127 16 128 24H133V29H128V49Z',
].join('');

export function NutritionCheefLogo({
  width = 54,
  height = 24,
  themeShade = 's1',
}: NutritionCheefLogoProps) {
  const { palette } = useContextTheme();
  return (
    <View accessible role="img" aria-label="Cheef">
      <Svg width={width} height={height} viewBox="0 0 134 64">
        <Path d={leaf} fill={leafGreen} fillRule="evenodd" />
        <Path d={wordMark} fill={addAlpha(palette[themeShade].on, 0.8)} fillRule="evenodd" />
      </Svg>
    </View>
  );
}
