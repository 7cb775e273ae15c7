import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const head = 'M29 39a21 21 0 0 1 42 0a21 21 0 0 1 -42 0z';
const shoulders = 'M7 103V92a43 21 0 0 1 86 0v11z';

/** A grey figure that fills its container, for a member without a photo. The container clips it. */
export function RoundedAvatarPlaceholder() {
  // A page looks a gradient up by its id, and finds none in a screen that is hidden.
  const gradientId = `gradientPlaceHolder${useId().replace(/\W/g, '')}`;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100" aria-hidden>
      <Defs>
        <LinearGradient
          id={gradientId}
          x1={0}
          y1={0}
          x2={100}
          y2={100}
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset={0} stopColor="#b8b8b8" />
          <Stop offset={1} stopColor="#8c8c8c" />
        </LinearGradient>
      </Defs>
      <Path d={head + shoulders} fill={`url(#${gradientId})`} />
    </Svg>
  );
}
