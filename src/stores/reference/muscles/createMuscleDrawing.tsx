import type { ComponentProps, ComponentType } from 'react';
import type { ColorValue } from 'react-native';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import {
  type BodyPartName,
  type BodySide,
  getCenterX,
  getFigurePath,
  getPartPath,
} from './bodyOutlines';

/** `fill` is the colour of the muscle, `secondary` that of the figure. */
type MuscleDrawingProps = ComponentProps<typeof Svg> & { secondary?: ColorValue };
export type MuscleDrawing = ComponentType<MuscleDrawingProps>;

type Framing = {
  side: BodySide;
  part: BodyPartName;
  /** Centre and diameter of the circle, in the units of the outlines. */
  centerY: number;
  diameter: number;
};

const size = 64;
const lineWidth = 0.55;

/** A round cut-out of the standing figure, in which one muscle stands out. */
export function createMuscleDrawing({ side, part, centerY, diameter }: Framing): MuscleDrawing {
  const scale = size / diameter;
  const transform = `scale(${scale}) translate(${diameter / 2 - getCenterX(side)} ${diameter / 2 - centerY})`;

  return function Drawing({ secondary, ...props }: MuscleDrawingProps) {
    return (
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} {...props}>
        <G clipPath="url(#a)">
          <Path
            d={getFigurePath(side)}
            transform={transform}
            fill="none"
            stroke={secondary}
            strokeWidth={lineWidth / scale}
            strokeLinejoin="round"
          />
          <Path d={getPartPath(side, part)} transform={transform} />
        </G>
        <Defs>
          <ClipPath id="a">
            <Rect width={size} height={size} rx={size / 2} fill="white" />
          </ClipPath>
        </Defs>
      </Svg>
    );
  };
}
