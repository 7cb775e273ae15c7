import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

export type WheelMotionOptions = {
  startIndex: number;
  lastIndex: number;
  /** The member has taken hold of the wheel. */
  onStart: () => void;
  /** The wheel has come to rest on a row, centred to the pixel or about to be. */
  onRest: (index: number) => void;
};

export type WheelMotion = {
  offset: SharedValue<number>;
  /** Turns the wheel by some rows, for those who don't use their fingers. */
  turnBy: (rows: number) => void;
  /** Puts a row into the centre without anybody turning the wheel. */
  placeAt: (index: number) => void;
  scrollProps: ComponentProps<typeof Animated.ScrollView>;
};
