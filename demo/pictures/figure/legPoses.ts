/*
 * Places the figure for leg exercises, together with the machines, benches and weights some of
 * them need. Each entry is run through `side` or `front` at load time and ends up as a plain
 * `Pose`. What stands in `gear` is painted behind the body and what stands in `over` in front,
 * which is how pads and weights can press against a limb. Loads named by `holds` are placed later
 * from the hands, so they need no coordinates.
 */
import { bench, block, box, disc, frame, pad, seat, tower, wheel } from './gear.ts';
import { front, side } from './pose.ts';

/**
 * A foot without a knee gets one from the leg bones of 22 each: `squat` has its hip at (-14, 24)
 * and foot at (0, 3), which puts the knee near (8, 23.5), in front. Where another bend is wanted
 * the knee is written out, as in `sumo-squat`, whose foot [24, 3, 24, 24] is mirrored to [-24, 3,
 * -24, 24]. `deadlift` draws its own wheel instead of using `holds`: with centre height and radius
 * both 11 it rests on the floor, so change both together.
 */
export const legPoses = {
  squat: side([-14, 24, 0, 50], [[31, 52]], [[0, 3]]),
  'back-squat': side([-15, 24, 0, 49], [[-7, 52, -9, 37]], [[0, 3]], { holds: 'barbell' }),
  'front-squat': side([-13, 23, -4, 51], [[5, 50, 16, 46]], [[0, 3]], { holds: 'barbell' }),
  'goblet-squat': side([-13, 23, -2, 50], [[12, 50]], [[0, 3]], { holds: 'kettlebell' }),
  'sumo-squat': front([0, 29, 0, 58], [[2, 28]], [[24, 3, 24, 24]], { holds: 'kettlebell' }),
  'wall-sit': side([-20, 25, -20, 54], [[2, 32]], [[2, 3]], { gear: [block(-34, -26.5, 84)] }),
  lunge: side(
    [0, 26, 1, 55],
    [[4, 33]],
    [
      [22, 3],
      [-27, 9],
    ],
  ),
  'dumbbell-lunge': side(
    [0, 26, 1, 55],
    [[0, 24]],
    [
      [22, 3],
      [-27, 9],
    ],
    { holds: 'dumbbells' },
  ),
  'side-lunge': front(
    [8, 27, 10, 55],
    [
      [11, 46, 23, 40],
      [9, 46, -3, 40],
    ],
    [
      [26, 3, 29, 24],
      [-33, 3],
    ],
  ),
  'split-squat': side(
    [0, 28, 4, 57],
    [[4, 26]],
    [
      [20, 3],
      [-29, 26],
    ],
    { holds: 'dumbbells', gear: bench(-50, -24, 18) },
  ),
  'step-up': side(
    [0, 48, 5, 76],
    [
      [20, 68],
      [-10, 54],
    ],
    [
      [19, 26],
      [-4, 4],
    ],
    { gear: box(10, 40, 23) },
  ),
  deadlift: side([-20, 35, 7, 47], [[8, 16]], [[0, 3]], { head: [17, 55], over: wheel(9, 11, 11) }),
  'romanian-deadlift': side([-12, 45, 15, 56], [[12, 25]], [[0, 3]], { holds: 'barbell' }),
  'good-morning': side([-11, 45, 16, 55], [[11, 62, 6, 45]], [[0, 3]], { holds: 'barbell' }),
  'kettlebell-swing': side([-5, 45, 1, 73], [[32, 69]], [[0, 3]], { holds: 'kettlebell' }),
  'hip-thrust': side([0, 27, -29, 29], [[-4, 35, -16, 27]], [[23, 3]], {
    head: [-40, 35],
    gear: bench(-52, -27, 19),
    over: wheel(0, 36, 9.5),
  }),
  'glute-bridge': side([0, 21, -26, 7], [[4, 3]], [[24, 3]], { head: [-38, 7], hasMat: true }),
  'donkey-kick': side(
    [0, 27, 28, 33],
    [[29, 3]],
    [
      [-19, 57, -21, 35],
      [-22, 3.5, 0, 4.5],
    ],
    { hasMat: true },
  ),
  'side-leg-raise': front(
    [0, 47, -3, 76],
    [
      [8, 51],
      [-24, 66],
    ],
    [
      [36, 24],
      [-4, 3],
    ],
    { gear: [frame(-27, 1, -27, 72)] },
  ),
  'leg-press': side([0, 20, -23, 38], [[2, 15]], [[31, 44]], {
    gear: [
      frame(-30, 1, 58, 1, 58, 56, 16, 10, 16, 1),
      frame(-2, 12, -2, 1),
      frame(-22, 26, -26, 1),
      pad(-37, 38, -4, 12, 7, 14),
      ...wheel(48, 52, 9),
      pad(26, 57, 42, 39),
    ],
  }),
  'leg-extension': side([0, 31, -6, 59], [[4, 27]], [[43, 36, 22, 32]], {
    gear: [...tower(-28, 76), ...seat(4, 23), pad(-9, 26, -16, 64), frame(20, 24, 40, 40)],
    over: [disc(38, 42, 4.2, 'accent')],
  }),
  'leg-curl': side([0, 31, 29, 29], [[40, 14]], [[-27, 50, -22, 29]], {
    gear: [...bench(-22, 42, 21), frame(-22, 22, -32, 47)],
    over: [disc(-32, 46, 4.2, 'accent')],
  }),
  'hip-abduction': front([0, 28, 0, 57], [[14, 28]], [[27, 5, 26, 27]], {
    gear: [
      block(-12, 12, 70, 22, 'pad'),
      frame(0, 22, 0, 1),
      frame(-32, 1, 32, 1),
      pad(-13, 21, 13, 21),
      ...[-1, 1].map((to) => frame(to * 33, 26, to * 32, 1)),
    ],
    over: [block(30, 35, 35, 19, 'accent'), block(-35, -30, 35, 19, 'accent')],
  }),
  'hip-adduction': front([0, 28, 0, 57], [[18, 34]], [[15, 4, 14, 25]], {
    gear: [
      block(-12, 12, 70, 22, 'pad'),
      frame(0, 22, 0, 1),
      frame(-26, 1, 26, 1),
      pad(-20, 21, 20, 21),
      frame(-20, 21, -20, 34),
      frame(20, 21, 20, 34),
    ],
    over: [block(4, 9, 29, 14, 'accent'), block(-9, -4, 29, 14, 'accent')],
  }),
  'calf-raise': side([1, 52, 2, 81], [[2, 50]], [[0, 8.5]], { holds: 'dumbbells' }),
};
