import Svg, { Path } from 'react-native-svg';
import { logoPath } from './logoPath';

/** The app's mark in one colour, drawn over the whole of its square. */
export const Logo = ({ color }: { color: string }) => (
  <Svg viewBox="0 0 100 100" width="100%" height="100%" aria-hidden>
    <Path {...logoPath} stroke={color} />
  </Svg>
);
