/*
 * Holds the joint positions for core exercises, as data that `side` and `front` turn into `Pose`
 * objects. Hips, necks, hands, feet and exceptions are written down; `getSkeleton` works out the
 * remaining joints when a figure is drawn.
 */
import { disc, frame, pulley, wheel } from './gear.ts';
import { front, side } from './pose.ts';

/**
 * Arguments run trunk, hands, feet, extras, and a limb of four numbers fixes its elbow or knee
 * too. In `plank` the single hand at (44, 3) has its elbow at (29, 3.5), and the second arm is
 * copied 3 to the right, to (47, 3) and (32, 3.5). In a front view the copy is mirrored at the hip
 * instead, so the foot of `side-bend` at 7 gets a partner at -7.
 */
export const corePoses = {
  plank: side([0, 15, 29, 19], [[44, 3, 29, 3.5]], [[-45, 8]], { hasMat: true }),
  'side-plank': front(
    [0, 16, 27, 26],
    [
      [41, 3, 30, 3.5],
      [20, 64],
    ],
    [
      [-42, 4],
      [-42, 10],
    ],
    { hasMat: true },
  ),
  crunch: side([0, 7, -25, 19], [[4, 27]], [[27, 3]], { curve: 2, head: [-31, 30], hasMat: true }),
  'sit-up': side([0, 7, -9, 35], [[21, 34]], [[28, 3]], { curve: 2, hasMat: true }),
  'leg-raise': side([0, 7, -29, 7], [[1, 3]], [[14, 49]], { hasMat: true }),
  'hanging-knee-raise': side([0, 50, -2, 79], [[-5, 110]], [[22, 32, 21, 55]], {
    head: [4, 90],
    gear: [frame(-26, 1, -26, 110, -5, 110), frame(-36, 1, -16, 1)],
    over: [disc(-5, 110, 2)],
  }),
  'russian-twist': side([0, 7, -17, 31], [[5, 25]], [[38, 18]], { holds: 'ball', hasMat: true }),
  'bicycle-crunch': side(
    [0, 7, -25, 19],
    [
      [-37, 25, -26, 10],
      [-30, 30, -12, 31],
    ],
    [
      [42, 17],
      [17, 29, -4, 28],
    ],
    { curve: 2, head: [-31, 30], hasMat: true },
  ),
  'dead-bug': side(
    [0, 7, -29, 7],
    [
      [-28, 38],
      [-58, 17],
    ],
    [
      [22, 30, 1, 29],
      [43, 14],
    ],
    { hasMat: true },
  ),
  'mountain-climber': side(
    [0, 28, 28, 33],
    [[29, 3]],
    [
      [-4, 10, 16, 14],
      [-39, 8],
    ],
    { hasMat: true },
  ),
  'ab-wheel': side([0, 19, 28, 26], [[52, 8]], [[-37, 4, -16, 4.5]], {
    over: wheel(53, 7, 7),
    hasMat: true,
  }),
  woodchop: front(
    [0, 44, 3, 73],
    [
      [27, 86, 23, 72],
      [25, 88, 11, 78],
    ],
    [
      [17, 3],
      [-17, 3],
    ],
    { gear: pulley(46, 93, [26, 87]) },
  ),
  'side-bend': front(
    [0, 47, 9, 74],
    [
      [21, 41],
      [-7, 52, -14, 65],
    ],
    [[7, 3]],
    { curve: 2, holds: 'dumbbell' },
  ),
};
