/*
 * Gives the positions for stretches, in the same pose units as the other groups. A bent back is
 * set with `curve`, positive to round it and negative to hollow it as in `cobra`, and `head` is
 * placed by hand where extending the line of the back would not fit.
 */
import { block, wheel } from './gear.ts';
import { front, side } from './pose.ts';

/**
 * Crossed or folded legs need their knees written out: in `meditation` the foot [-8, 4, 24, 9]
 * lies across the middle from its knee, and mirroring gives [8, 4, -24, 9], so the shins cross.
 * Walls are blocks set to meet the hands: in `calf-stretch` the near hand is at x 41, its copy at
 * 44, and the wall starts at 44. Move the hand and the wall together.
 */
export const stretchPoses = {
  'child-pose': side([-12, 17, 16, 12], [[47, 3]], [[-15, 3.5, 7, 4.5]], {
    curve: 4,
    head: [27, 8],
    hasMat: true,
  }),
  'downward-dog': side([0, 42, 22, 23], [[46, 3]], [[-23, 3.5]], { head: [27, 12], hasMat: true }),
  cobra: side([0, 7, 19, 32], [[23, 3]], [[-43, 3.5, -22, 4.5]], {
    curve: -4,
    head: [21, 44],
    hasMat: true,
  }),
  'cat-cow': side([0, 27, 28, 33], [[29, 3]], [[-22, 3.5, 0, 4.5]], {
    curve: 6,
    head: [39, 26],
    hasMat: true,
  }),
  'forward-fold': side([-4, 47, 17, 28], [[7, 5, 10, 17]], [[0, 3]], {
    curve: 4,
    head: [21, 16],
    hasMat: true,
  }),
  'hamstring-stretch': side([0, 7, 19, 29], [[45, 13]], [[44, 4]], { curve: 3, hasMat: true }),
  'quad-stretch': side(
    [0, 47, 2, 76],
    [
      [-12, 47],
      [32, 80],
    ],
    [
      [-11, 44, -4, 25],
      [1, 3],
    ],
    { gear: [block(35, 41, 96)] },
  ),
  'hip-flexor-stretch': side(
    [0, 24, -1, 53],
    [[20, 31]],
    [
      [25, 3],
      [-32, 3.5, -10, 4.5],
    ],
    { hasMat: true },
  ),
  'calf-stretch': side(
    [0, 41, 14, 67],
    [[41, 73]],
    [
      [16, 3],
      [-22, 3],
    ],
    { gear: [block(44, 50, 96)] },
  ),
  butterfly: front([0, 9, 0, 38], [[4, 8]], [[3, 4, 25, 12]], { hasMat: true }),
  'shoulder-stretch': front(
    [0, 47, 0, 76],
    [
      [-23, 73, -8, 73],
      [-11, 79, -13, 63],
    ],
    [[7, 3]],
  ),
  'triceps-stretch': front(
    [0, 47, 0, 76],
    [
      [4, 99, 16, 91],
      [15, 97, -9, 98],
    ],
    [[7, 3]],
    { head: [-1, 87] },
  ),
  'side-stretch': front(
    [0, 47, 9, 74],
    [
      [18, 42],
      [25, 103, 1, 94],
    ],
    [[11, 3]],
    { curve: 3 },
  ),
  warrior: front(
    [0, 32, 0, 61],
    [[39, 61]],
    [
      [27, 3, 26, 25],
      [-36, 3],
    ],
    { hasMat: true },
  ),
  tree: front(
    [0, 47, 0, 76],
    [[1, 104, 14, 92]],
    [
      [2, 29, 22, 33],
      [-3, 3],
    ],
    { hasMat: true },
  ),
  meditation: front([0, 9, 0, 38], [[24, 16, 14, 24]], [[-8, 4, 24, 9]], { hasMat: true }),
  'foam-roll': side([0, 15, -21, 35], [[-27, 3]], [[43, 21]], {
    gear: wheel(20, 6.5, 6.5),
    hasMat: true,
  }),
};
