/*
 * Draws a portrait as one SVG from a gender and a seed. A generator made from the seed picks the
 * colours, the hair style and the extras, and the shapes are then painted back to front on a field
 * of 100 by 100. Each hair style is a pair of outlines, one laid before the head and one after it,
 * so the face sits between them.
 */
import { createRandom } from '../kit/random.ts';
import { getHairColors, skinColors } from './people.ts';
import { circle, ellipse, faded, gradient, mix, rect, shape, stroke, svg } from './svg.ts';
import { tints } from './tints.ts';

const parted = 'M29 46C25 14 72 12 71 46 66 40 60 34 57 28 50 37 38 38 29 46z';
const cropped = 'M30 44C26 14 74 14 70 44L66 33Q50 27 34 33z';
/**
 * Two half arcs, from the left point to the right and back, since one arc can't end where it
 * starts. Being plain path data, several circles can be joined into one shape.
 */
const round = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

/** What lies behind the head, and what lies over it. */
const hairStyles = {
  female: [
    ['M26 44C24 10 76 10 74 44L78 80H22z', parted],
    ['M25 46C22 10 78 10 75 46Q79 68 64 68H36Q21 68 25 46z', parted],
    [round(50, 16, 10), parted],
    [round(50, 38, 29), cropped],
    ['M62 24Q86 22 80 50 78 64 84 72 66 68 68 44z', parted],
  ],
  male: [
    ['', cropped],
    ['', 'M30 45C24 24 36 16 48 17 58 12 78 20 70 45L65 31Q50 37 35 32z'],
    [[36, 45, 55, 64].map((x, place) => round(x, place % 3 ? 23 : 29, 9)).join(''), cropped],
  ],
};

export function drawAvatar(gender: keyof typeof hairStyles, seed: string): string {
  const random = createRandom('avatar', seed);
  const [ground, shirt] = random.sample(Object.values(tints), 2);
  const skin = random.pick(skinColors);
  const hair = random.pick(getHairColors(skin));
  const [hairBehind, hairOver] = random.pick(hairStyles[gender]);
  const shaded = mix(skin, '#5a2a1a', 0.2);
  const ink = '#2b2024';
  // The chance is drawn for men only, so for women the glasses get that draw instead.
  const hasBeard = gender === 'male' && random.chance(0.45);
  const glasses = `${round(42, 46, 6)}${round(58, 46, 6)}M48 45h4`;
  // The order is the depth. An empty string, as for the hair behind a man's head, adds nothing.
  const layers = [
    `<defs>${gradient('ground', mix(ground, '#fff6ea', 0.78), mix(ground, '#fff6ea', 0.5))}</defs>`,
    rect(0, 0, 100, 100, 'url(#ground)'),
    hairBehind && shape(hairBehind, hair),
    shape('M14 100C14 80 30 75 50 75S86 80 86 100z', shirt),
    shape('M42 60h16v16a8 8 0 0 1-16 0z', shaded),
    circle(31, 48, 4, shaded),
    circle(69, 48, 4, shaded),
    ellipse(50, 46, 19, 22.5, skin),
    hasBeard ? shape('M31 47C31 78 69 78 69 47 66 56 60 54 50 54S34 56 31 47z', hair) : '',
    shape(hairOver, hair),
    circle(42, 46, 1.9, ink),
    circle(58, 46, 1.9, ink),
    stroke('M48 52q2 1.6 4 0', 1.3, shaded),
    shape('M44 57h12a6 5 0 0 1-12 0z', '#fff'),
    random.chance(0.22) ? faded(0.8, stroke(glasses, 1.2, ink)) : '',
  ];
  return svg(400, 400, `<g transform="scale(4)">${layers.join('')}</g>`);
}
