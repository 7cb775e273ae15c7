import { bodyBack } from 'react-native-body-highlighter/dist/assets/bodyBack';
import { bodyFront } from 'react-native-body-highlighter/dist/assets/bodyFront';

/** Both figures stand from about y = 100 to y = 1350, side by side. */
const figures = {
  front: { parts: bodyFront, centerX: 364 },
  back: { parts: bodyBack, centerX: 1084 },
};

export type BodySide = keyof typeof figures;
export type BodyPartName = NonNullable<(typeof bodyFront)[number]['slug']> | 'abductors';

/** The outer hip and thigh from the front, which the outlines lack. */
const abductors =
  'M278 628c-26 22-42 76-44 132-2 46 4 88 16 122 4-46 8-82 18-120 12-44 20-96 10-134z' +
  'M450 628c26 22 42 76 44 132 2 46-4 88-16 122-4-46-8-82-18-120-12-44-20-96-10-134z';

// Some outlines begin with a relative move, which would go on from the end of the one before.
const join = (outlines: string[]) => outlines.map((outline) => `M0 0${outline}`).join('');

export const getCenterX = (side: BodySide): number => figures[side].centerX;

/** Path data of every part of the body. */
export const getFigurePath = (side: BodySide): string =>
  join(figures[side].parts.flatMap(({ path = {} }) => Object.values(path).flat()));

/** Path data of one part, on both sides of the body. */
export function getPartPath(side: BodySide, name: BodyPartName): string {
  if (name === 'abductors') return abductors;
  const path = figures[side].parts.find(({ slug }) => slug === name)?.path ?? {};
  return join(Object.values(path).flat());
}
