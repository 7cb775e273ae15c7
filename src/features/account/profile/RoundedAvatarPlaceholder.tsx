import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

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
      <G fill={`url(#${gradientId})`}>
        <Circle cx={50} cy={39} r={21} />
        <Path d="M7 103V92a43 21 0 0 1 86 0v11z" />
      </G>
    </Svg>
  );
}
