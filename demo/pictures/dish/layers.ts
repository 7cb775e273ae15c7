/*
 * Turns plating steps into SVG. Each exported function takes its settings and returns a layer,
 * which draws only when it is given a cook. Layers share the cook's random generator, so the order
 * in which they run decides the numbers each one gets, and an added draw shifts all that follow.
 * Pieces of food go through `lay`, while sauces, specks and noodles are drawn directly as shapes
 * and strokes.
 */
import type { Random } from '../../kit/random.ts';
import { faded, group, mix, shape, stroke } from '../svg.ts';
import type { FoodName } from './foods.ts';

export type Cook = {
  random: Random;
  /** Lays a piece down, with its shadow. `turn` is in degrees. */
  lay(food: FoodName, x: number, y: number, turn: number, scale?: number): string;
};

/** One step of plating. Later layers cover earlier ones. */
export type Layer = (cook: Cook) => string;

export type Spot = [x: number, y: number, radius: number];
/**
 * Put into a template string it prints as `x,y`, which SVG paths accept. Several paths below rely
 * on that.
 */
type Point = [x: number, y: number];

/**
 * In radians, about 137.5 degrees. Turning by it from point to point keeps them from lining up in
 * spokes.
 */
const goldenAngle = 2.39996;

/**
 * Ignores the radius of the spot; the distance is `reach`. With a centre of 0, 0 the result serves
 * as a relative step.
 */
const polar = ([x, y]: Spot, angle: number, reach: number): Point => [
  Math.round(x + reach * Math.cos(angle)),
  Math.round(y + reach * Math.sin(angle)),
];

/** Points that cover a spot evenly without standing in rows, the outermost first. */
function spread(random: Random, spot: Spot, count: number): Point[] {
  const start = random.next() * 7;
  // The square root gives each point an equal share of the area; without it they would crowd the
  // middle. For 4 points and a radius of 100 the distances are about 94, 79, 61 and 35. As the
  // outermost come first, later pieces pile up towards the centre.
  return Array.from({ length: count }, (_, place) =>
    polar(
      spot,
      start + place * goldenAngle + random.next() * 0.3,
      spot[2] * Math.sqrt((count - place - 0.5) / count),
    ),
  );
}

function blob(random: Random, spot: Spot): string {
  // Fourteen corners, a seventh of π apart, make one full turn.
  const corners = Array.from({ length: 14 }, (_, place) =>
    polar(spot, (place * Math.PI) / 7, spot[2] + random.between(-2, 8)),
  );
  const middle = (place: number) => {
    const [from, to] = [corners[place % 14], corners[(place + 1) % 14]];
    return [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
  };
  // The corners only pull the curve, which passes through the midpoints between them. Neighbouring
  // curves share a tangent there, so the edge has no kinks. It starts at the midpoint between the
  // last corner and the first, where the last curve also ends.
  return `M${middle(13)}${corners.map((corner, place) => `Q${corner} ${middle(place)}`).join('')}z`;
}

const lighter = (color: string, share: number) => mix(color, '#ffffff', share);
const darker = (color: string, share: number) => mix(color, '#3a1c08', share);

/**
 * Draws no random numbers, so moving or adding such a piece leaves the others where they are.
 */
export const one =
  (food: FoodName, x: number, y: number, turn = 0, scale = 1): Layer =>
  ({ lay }) =>
    lay(food, x, y, turn, scale);

/** Pieces thrown on a spot, as many of each kind. */
export const heap =
  (kinds: FoodName[], spot: Spot, count: number, scale = 1): Layer =>
  ({ random, lay }) => {
    // Repeating a kind gives it more weight: 34 pieces of potato, bean, potato are 23 potatoes and
    // 11 beans.
    const pieces = Array.from({ length: count }, (_, place) => kinds[place % kinds.length]);
    // Takes all the pieces in random order, or the kinds would alternate along the spiral.
    const tossed = random.sample(pieces, count);
    return spread(random, spot, count)
      .map(([x, y], place) => lay(tossed[place], x, y, random.between(0, 359), scale))
      .join('');
  };

/** Pieces that overlap along a line. */
export const row =
  (kinds: FoodName[], from: Point, to: Point, count: number, turn = 0): Layer =>
  ({ random, lay }) =>
    Array.from({ length: count }, (_, place) => {
      // Both ends get a piece, so the count must be at least 2. Seven pieces from -140 to 140
      // stand at -140, -93, -47, 0, 47, 93 and 140.
      const [x, y] = [0, 1].map((axis) =>
        Math.round(from[axis] + ((to[axis] - from[axis]) * place) / (count - 1)),
      );
      return lay(kinds[place % kinds.length], x, y, turn + random.between(-5, 5));
    }).join('');

/** A soup, a sauce or a cream. */
export const pool =
  (color: string, spot: Spot): Layer =>
  ({ random }) => {
    // Made once and used three times. A second call would give another edge, and shadow and
    // shading wouldn't fit.
    const outline = blob(random, spot);
    return (
      group('translate(2 4)', faded(0.18, shape(outline, '#2a1406'))) +
      shape(outline, color) +
      shape(outline, 'url(#round)')
    );
  };

/** Specks of spice, seeds or cheese; with a length, grains or shreds. */
export const sprinkle =
  (color: string, spot: Spot, count: number, width = 4, length = 1): Layer =>
  ({ random }) => {
    const specks = spread(random, spot, count).map(
      ([x, y]) =>
        `M${x + random.between(-4, 4)} ${y + random.between(-4, 4)}l${polar([0, 0, 0], random.next() * 7, length)}`,
    );
    // One path for all specks, so they share a single stroke however many there are.
    return stroke(specks.join(''), width, color);
  };

/** A mound of rice, oats or the like. */
export const grains =
  (color: string, spot: Spot, length = 9): Layer =>
  (cook) => {
    // Grows with the area up to 320, which a radius of 120 reaches; a radius of 56 gets 70. This
    // is the count for each of the three passes below.
    const count = Math.min(Math.round(spot[2] ** 2 / 45), 320);
    return [
      pool(darker(color, 0.1), spot),
      sprinkle(darker(color, 0.2), spot, count, 5, length),
      sprinkle(color, spot, count, 6, length),
      sprinkle(lighter(color, 0.45), spot, count, 5, length),
    ]
      .map((layer) => layer(cook))
      .join('');
  };

/** A nest of noodles. */
export const strands =
  (color: string, spot: Spot): Layer =>
  (cook) => {
    const { random } = cook;
    // Centres stay within 0.55 of the radius and loops reach 0.43 at most, so the nest keeps
    // inside its spot.
    const loops = spread(random, [spot[0], spot[1], spot[2] * 0.55], 22).map(([x, y]) => {
      const start = random.next() * 7;
      const path = [0.27, 0.35, 0.43]
        .map((share) => {
          const reach = Math.round(spot[2] * share);
          // 3.8 radians are more than half a turn, which is why the arc below asks for the long
          // way round.
          const [from, to] = [start, start + 3.8].map((angle) => polar([x, y, 0], angle, reach));
          return `M${from}A${reach} ${reach} 0 1 1 ${to}`;
        })
        .join('');
      // The wider dark stroke leaves an edge of 2 on both sides. Drawn loop by loop, it keeps
      // crossing noodles apart.
      return stroke(path, 11, darker(color, 0.25)) + stroke(path, 7, color);
    });
    // The ground is painted first but drawn from the generator last.
    return pool(darker(color, 0.3), [spot[0], spot[1], spot[2] * 0.8])(cook) + loops.join('');
  };

/** The trail of a spoon, or cream poured in a spiral. */
export const swirl =
  (color: string, spot: Spot, width = 8): Layer =>
  () => {
    // About 2.2 turns, from 0.08 of the radius out to the full radius.
    const points = Array.from({ length: 70 }, (_, place) =>
      polar(spot, place / 5, (spot[2] * (place + 6)) / 75),
    );
    return faded(0.8, stroke(`M${points.join(' ')}`, width, color));
  };

/** Honey or a dressing, poured to and fro. */
export const drizzle =
  (color: string, [x, y, radius]: Spot): Layer =>
  () => {
    const step = Math.round(radius / 4);
    // One swing up and one down. The curve reaches half as far as its control point, so the full
    // radius, and four waves cross about twice the radius.
    const wave = `q${step} ${-2 * radius} ${step} 0t${step} 0`;
    const path = `M${-radius} 0${wave.repeat(4)}`;
    return group(
      `translate(${x} ${y}) rotate(28) scale(1 0.7)`,
      faded(0.85, stroke(path, 5, color)),
    );
  };
