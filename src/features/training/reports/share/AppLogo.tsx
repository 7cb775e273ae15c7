import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { logoPath } from '@/ui/shared/pictures/logoPath';

/** Those of the app's icon, whatever the club and the theme. */
const markColors = { ground: '#529496', lines: '#ffffff' };
const roundPen = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The app's name in the mark's round pen, in a box of 52 by 22. */
const wordmarkLines = [
  'M1 8.6 4 15.6 7 8.6',
  'M10.2 8.6v7M10.2 5.3v.1',
  'M13.8 15.6v-7M13.8 12c0-2.2 1.2-3.4 3.2-3.4',
  'M18.8 12h6.6a3.3 3.5 0 1 0-1 2.6',
  'M28.6 4.8v10.8',
  'M31.8 12.1a3.4 3.5 0 1 0 6.8 0 3.4 3.5 0 1 0-6.8 0',
  'M42.6 15.6V7.4c0-1.7.9-2.6 2.5-2.6M41 8.8h10',
  'M48.2 6v7.2c0 1.6.9 2.4 2.6 2.4',
].join('');

const AppLogoMark = () => (
  <Svg viewBox="-25 -23 150 150" width={24} height={24}>
    <Rect x={-25} y={-23} width={150} height={150} rx={38} fill={markColors.ground} />
    <Path d={logoPath.d} stroke={markColors.lines} strokeWidth={14} {...roundPen} />
  </Svg>
);

const AppLogoWordmark = ({ color, width }: { color: string; width: number }) => (
  <Svg viewBox="0 0 52 22" width={width} height={(width * 22) / 52}>
    <Path d={wordmarkLines} stroke={color} strokeWidth={1.7} {...roundPen} />
  </Svg>
);

type AppLogoProps = { color: string; wordmarkWidth: number; gap?: number };

/** The mark and the wordmark side by side. */
export const AppLogo = ({ color, wordmarkWidth, gap = 8 }: AppLogoProps) => (
  <View aria-hidden style={[styles.row, { gap }]}>
    <AppLogoMark />
    <AppLogoWordmark color={color} width={wordmarkWidth} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
