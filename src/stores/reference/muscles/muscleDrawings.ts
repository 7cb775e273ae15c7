/*
 * Calls the factory once for each of the sixteen muscles when the module loads, and exports the
 * resulting components. The numbers are in the units of the body outlines, so a smaller `diameter`
 * enlarges the muscle. The test treats every export as a drawing, so nothing else should be
 * exported from here.
 */
import { createMuscleDrawing as draw } from './createMuscleDrawing';

/**
 * The circle runs from y = 450 - 220 = 230 to y = 450 + 220 = 670, at a scale of 64 / 440, about
 * 0.15.
 */
export const BicepsDrawing = draw({ side: 'front', part: 'biceps', centerY: 450, diameter: 440 });
export const ShouldersDrawing = draw({
  side: 'front',
  part: 'deltoids',
  centerY: 330,
  diameter: 420,
});
export const PectoralsDrawing = draw({ side: 'front', part: 'chest', centerY: 385, diameter: 360 });
export const TricepsDrawing = draw({ side: 'back', part: 'triceps', centerY: 455, diameter: 450 });
/**
 * The widest circle. Its centre stays on the middle line of the figure, so only a larger diameter
 * takes in what lies further to the sides.
 */
export const ForearmDrawing = draw({ side: 'front', part: 'forearm', centerY: 610, diameter: 580 });
export const AbsDrawing = draw({ side: 'front', part: 'abs', centerY: 570, diameter: 400 });
export const ObliqueDrawing = draw({
  side: 'front',
  part: 'obliques',
  centerY: 535,
  diameter: 400,
});
export const LumbarDrawing = draw({
  side: 'back',
  part: 'lower-back',
  centerY: 570,
  diameter: 350,
});
export const TrapeziusDrawing = draw({
  side: 'back',
  part: 'trapezius',
  centerY: 350,
  diameter: 360,
});
export const BackDrawing = draw({ side: 'back', part: 'upper-back', centerY: 455, diameter: 380 });
export const QuadricepsDrawing = draw({
  side: 'front',
  part: 'quadriceps',
  centerY: 820,
  diameter: 420,
});
export const AdductorDrawing = draw({
  side: 'front',
  part: 'adductors',
  centerY: 770,
  diameter: 420,
});
/**
 * The outline of this part is written out in bodyOutlines.ts instead of coming from the package.
 * The framing equals that of the adductors.
 */
export const AbductorsDrawing = draw({
  side: 'front',
  part: 'abductors',
  centerY: 770,
  diameter: 420,
});
export const GlutesDrawing = draw({ side: 'back', part: 'gluteal', centerY: 700, diameter: 400 });
export const CalfDrawing = draw({ side: 'back', part: 'calves', centerY: 1130, diameter: 420 });
export const HamstringsDrawing = draw({
  side: 'back',
  part: 'hamstring',
  centerY: 880,
  diameter: 420,
});
