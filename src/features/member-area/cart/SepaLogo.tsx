/*
 * Draws the SEPA mark as a framed vector in two colors given by the caller, which lets it follow
 * the theme.
 */
import Svg, { Path, Rect } from 'react-native-svg';

type SepaLogoProps = { primary: string; secondary: string };

/**
 * Each part starts with an absolute move, so they join into one path without separators.
 */
const letters = [
  'M140 156C128 136 70 134 70 170C70 206 142 192 142 232C142 268 80 268 64 242',
  'M272 152A56 62 0 1 0 272 248M166 186H250M166 214H244',
  'M310 270V142H342A35 35 0 0 1 342 212H310',
  'M396 270L446 142L496 270M412 232H480',
].join('');

export const SepaLogo = ({ primary, secondary }: SepaLogoProps) => (
  <Svg aria-hidden viewBox="0 0 560 400" width={42} height={30}>
    <Rect
      x={10}
      y={50}
      width={540}
      height={300}
      rx={50}
      fill="none"
      stroke={secondary}
      strokeWidth={20}
    />
    <Path d={letters} fill="none" stroke={primary} strokeWidth={22} strokeLinejoin="round" />
  </Svg>
);
