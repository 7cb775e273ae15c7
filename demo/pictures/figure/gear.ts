/*
 * Builds the equipment that poses place around a figure, as plain `Gear` data that is painted
 * later. Small makers for lines, discs and blocks come first, and the larger machines are lists of
 * these. List order is paint order, so a pad placed last covers the ends of its frame.
 */
import type { Gear, Material, Point } from './pose.ts';

/**
 * Needs an even count: each even place opens a point and takes its neighbour as y, so (4, 20, 3,
 * 1) becomes (4, 20) and (3, 1).
 */
const toPoints = (numbers: number[]): Point[] =>
  numbers.flatMap((x, place): Point[] => (place % 2 ? [] : [[x, numbers[place + 1]]]));

const lineOf =
  (material: Material, width: number, kind: 'line' | 'curve' = 'line') =>
  (...numbers: number[]): Gear => ({ kind, points: toPoints(numbers), width, material });

export const frame = lineOf('frame', 3);
export const pad = lineOf('pad', 5.5);
export const handle = lineOf('pad', 2.8);
export const cable = lineOf('pad', 0.9);
/** A start, then a control point and an end for each bend. */
export const rope = lineOf('pad', 1.8, 'curve');

export const disc = (x: number, y: number, radius: number, material: Material = 'pad'): Gear => ({
  kind: 'disc',
  points: [[x, y]],
  radius,
  material,
});

/**
 * Mind the order: both x values, then top before bottom. The corners are stored bottom left first
 * because `drawGear` subtracts the first from the second.
 */
export const block = (
  left: number,
  right: number,
  top: number,
  bottom = 0,
  material: Material = 'frame',
): Gear => ({
  kind: 'block',
  points: [
    [left, bottom],
    [right, top],
  ],
  material,
});

export const wheel = (x: number, y: number, radius: number): Gear[] => [
  disc(x, y, radius),
  disc(x, y, radius * 0.62, 'accent'),
  disc(x, y, radius * 0.2, 'frame'),
];

export const box = (left: number, right: number, top: number): Gear[] => [
  block(left, right, top, 0, 'accent'),
  handle((left + right) / 2 - 4, top - 7, (left + right) / 2 + 4, top - 7),
];

/**
 * The legs start 6 in from the ends and splay outwards to 3 in at the floor.
 */
export const bench = (left: number, right: number, y = 20): Gear[] => [
  frame(left + 6, y, left + 3, 1),
  frame(right - 6, y, right - 3, 1),
  pad(left, y, right, y),
];

export const seat = (x: number, y = 19): Gear[] => [
  frame(x, y, x, 1),
  frame(x - 10, 1, x + 10, 1),
  pad(x - 8, y, x + 10, y),
];

/** The frame of a cable machine, with its stack of weights. */
export const tower = (x: number, top = 96): Gear[] => [
  frame(x - 8, 1, x - 8, top, x + 8, top, x + 8, 1, x - 8, 1),
  cable(x, top, x, 20),
  ...[4, 9, 14, 19, 24].map((y) => block(x - 5.5, x + 5.5, y + 4, y, y > 15 ? 'accent' : 'pad')),
];

/** A tower on the right, whose cable runs from a pulley to the hands. */
export const pulley = (x: number, y: number, [handX, handY]: Point): Gear[] => [
  ...tower(x + 9),
  cable(x, y, handX, handY),
  disc(x, y, 3),
];

export const rack = (y: number): Gear[] => [
  frame(-32, 1, -32, y + 4),
  frame(32, 1, 32, y + 4),
  handle(-36, y, 36, y),
];
