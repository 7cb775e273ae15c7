import Svg, { Path } from 'react-native-svg';

type LogoProps = { color: string; size?: number | string };

/** The app's mark in one colour, drawn over the whole of its square. */
export function Logo({ color, size = '100%' }: LogoProps) {
  const line = { stroke: color, strokeWidth: 13, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg viewBox="0 0 100 100" width={size} height={size} aria-hidden>
      <Path {...line} strokeLinejoin="round" d="M14 22 50 82 86 22" />
      <Path {...line} strokeLinejoin="round" d="M39 22 50 41 61 22" />
    </Svg>
  );
}
