import type { Limb, Point, Pose } from './pose.ts';

export type Chain = [root: Point, joint: Point, end: Point];

const armBone = 15.5;
const legBone = 22;

export const along = ([x, y]: Point, [toX, toY]: Point, share: number): Point => [
  x + (toX - x) * share,
  y + (toY - y) * share,
];

export const distance = ([x, y]: Point, [toX, toY]: Point): number => Math.hypot(toX - x, toY - y);

/** A point moved at a right angle to a direction, to its left. */
export function aside([x, y]: Point, from: Point, to: Point, by: number): Point {
  const share = by / (distance(from, to) || 1);
  return [x - (to[1] - from[1]) * share, y + (to[0] - from[0]) * share];
}

/** `bend` is the side to which the joint gives way: left (1), right (-1), or towards an x. */
function reach(
  root: Point,
  limb: Limb,
  bone: number,
  bend: { turn: number } | { outward: number },
): Chain {
  const end: Point = [limb[0], limb[1]];
  if (limb.length === 4) return [root, [limb[2], limb[3]], end];
  const height = Math.sqrt(Math.max(0, bone ** 2 - (distance(root, end) / 2) ** 2));
  // A limb that is nearly straight would show a kink.
  const bow = height < bone * 0.36 ? height / 4 : height;
  const turn = 'turn' in bend ? bend.turn : bend.outward * (end[1] < root[1] ? 1 : -1);
  return [root, aside(along(root, end, 0.5), root, end, bow * turn), end];
}

/** All joints of a pose. Arms and legs come in pairs, the near one first. */
export function getSkeleton({ view, hip, neck, hands, feet, head }: Pose) {
  const isFront = view === 'front';
  const pair = (
    center: Point,
    halfWidth: number,
    [near, far]: Limb[],
    bone: number,
    turn: number,
  ) => {
    const twin = near.map((value, place) =>
      place % 2 ? value : isFront ? 2 * hip[0] - value : value + 3,
    ) as Limb;
    return [near, far ?? twin].map((limb, place) => {
      const outward = place ? -1 : 1;
      return isFront
        ? reach(aside(center, hip, neck, -outward * halfWidth), limb, bone, { outward })
        : reach(center, limb, bone, { turn });
    });
  };
  return {
    head: head ?? along(hip, neck, 1 + 12.5 / distance(hip, neck)),
    arms: pair(isFront ? along(neck, hip, 0.05) : neck, 7.5, hands, armBone, -1),
    legs: pair(hip, 4, feet, legBone, 1),
  };
}

/** The tip of a foot seen from the side: on the floor where it can be, else square to the shin. */
export function getToe([, knee, ankle]: Chain): Point {
  const length = 7;
  const isLying = knee[1] < 10 && knee[0] < ankle[0];
  if (ankle[1] > 9.5 || isLying) return aside(ankle, knee, ankle, length);
  const isKneeling = knee[1] < 8 && ankle[1] < 6;
  const run = Math.sqrt(Math.max(0, length ** 2 - (ankle[1] - 2.5) ** 2));
  return [ankle[0] + (isKneeling ? -run : run), 2.5];
}
