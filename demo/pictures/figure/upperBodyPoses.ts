import {
  bench,
  block,
  cable,
  disc,
  frame,
  handle,
  pad,
  pulley,
  rack,
  seat,
  tower,
} from './gear.ts';
import { front, side } from './pose.ts';

export const upperBodyPoses = {
  'bench-press': side([0, 28, -29, 28], [[-27, 59]], [[24, 3]], {
    holds: 'barbell',
    gear: [frame(-47, 1, -47, 56, -42, 56, -42, 59), ...bench(-50, 8, 19)],
  }),
  'dumbbell-press': side(
    [0, 28, -29, 28],
    [
      [-27, 59],
      [-20, 55],
    ],
    [[24, 3]],
    { holds: 'dumbbells', gear: bench(-50, 8, 19) },
  ),
  'incline-press': side(
    [0, 27, -21, 47],
    [
      [-14, 77],
      [-6, 73],
    ],
    [[24, 3]],
    { holds: 'dumbbells', gear: [...seat(1, 18), frame(-22, 34, -30, 1), pad(-6, 20, -38, 51)] },
  ),
  'dumbbell-fly': front([0, 27, 0, 29], [[36, 44, 23, 33]], [[12, 3, 13, 23]], {
    holds: 'dumbbells',
    head: [0, 34],
    gear: [...seat(-1, 18)],
  }),
  'cable-fly': front([0, 47, 0, 76], [[30, 62, 22, 72]], [[9, 3]], {
    gear: [
      ...tower(-54),
      ...tower(54),
      cable(46, 92, 30, 62),
      cable(-46, 92, -30, 62),
      disc(46, 92, 3),
      disc(-46, 92, 3),
    ],
  }),
  'chest-press': side([0, 27, -2, 56], [[27, 53]], [[24, 3]], {
    gear: [...tower(-26, 88), ...seat(2), pad(-9, 24, -11, 66), frame(-18, 88, 20, 88, 28, 56)],
    over: [handle(27, 47, 28, 59)],
  }),
  'push-up': side([0, 22, 27, 32], [[28, 3]], [[-43, 8]], { hasMat: true }),
  dip: side([-6, 49, 3, 76], [[2, 52, -11, 66]], [[-21, 16, -2, 28]], {
    gear: [frame(-22, 1, -22, 49), frame(24, 1, 24, 49)],
    over: [handle(-28, 49, 30, 49)],
  }),
  'pull-up': front([0, 62, 0, 91], [[17, 104, 22, 88]], [[3, 19]], { gear: rack(104) }),
  'lat-pulldown': front([0, 27, 0, 56], [[23, 82, 21, 66]], [[11, 3, 12, 24]], {
    holds: 'bar',
    gear: [
      frame(-16, 1, -16, 102, 16, 102, 16, 1),
      cable(0, 102, 0, 82),
      disc(0, 101, 3),
      ...seat(-1),
    ],
  }),
  'seated-row': side([0, 20, -3, 49], [[12, 35]], [[40, 18]], {
    gear: [...bench(-14, 22, 11), ...pulley(54, 32, [12, 35]), frame(45, 26, 47, 1)],
    over: [handle(12, 31, 12, 39)],
  }),
  'barbell-row': side([-13, 42, 12, 57], [[5, 35]], [[0, 3]], { holds: 'barbell' }),
  'dumbbell-row': side(
    [-12, 46, 17, 52],
    [
      [8, 42, 3, 58],
      [20, 23],
    ],
    [
      [-17, 3],
      [-33, 24, -11, 24],
    ],
    { holds: 'dumbbell', gear: bench(-38, 30, 17) },
  ),
  'face-pull': side(
    [0, 47, -2, 76],
    [[7, 78, -15, 72]],
    [
      [8, 3],
      [-9, 3],
    ],
    { gear: pulley(42, 88, [7, 78]) },
  ),
  'back-extension': side([0, 42, 23, 60], [[17, 53, 9, 46]], [[-32, 12]], {
    gear: [frame(-38, 1, 22, 1), frame(-32, 3, 4, 32, 14, 1), pad(-3, 27, 7, 36)],
    over: [disc(-33, 18, 4, 'accent')],
  }),
  superman: side([0, 7, 28, 14], [[57, 25]], [[-42, 18]], {
    curve: -2,
    head: [38, 22],
    hasMat: true,
  }),
  'bird-dog': side(
    [0, 27, 28, 33],
    [
      [59, 38],
      [28, 3],
    ],
    [
      [-22, 3.5, 0, 4.5],
      [-44, 31],
    ],
    { hasMat: true },
  ),
  shrug: front([0, 47, 0, 78], [[15, 46, 12, 61]], [[6, 3]], { holds: 'dumbbells', head: [0, 88] }),
  'overhead-press': front([0, 47, 0, 76], [[17, 104]], [[8, 3]], { holds: 'barbell' }),
  'shoulder-press': front([0, 27, 0, 56], [[23, 74, 22, 58]], [[12, 3, 13, 24]], {
    holds: 'dumbbells',
    gear: [block(-10, 10, 66, 20, 'pad'), ...seat(-1)],
  }),
  'lateral-raise': front([0, 47, 0, 76], [[38, 75]], [[7, 3]], { holds: 'dumbbells' }),
  'front-raise': side(
    [0, 47, 0, 76],
    [
      [31, 78],
      [28, 66],
    ],
    [
      [3, 3],
      [-5, 3],
    ],
    { holds: 'dumbbells' },
  ),
  'upright-row': front([0, 47, 0, 76], [[7, 68, 21, 77]], [[7, 3]], { holds: 'barbell' }),
  'reverse-fly': front([0, 42, 0, 60], [[37, 62, 23, 63]], [[8, 3, 8, 23]], {
    holds: 'dumbbells',
    head: [0, 68],
  }),
  'dumbbell-curl': front(
    [0, 47, 0, 76],
    [
      [19, 73, 13, 59],
      [-16, 44, -12, 59],
    ],
    [[7, 3]],
    { holds: 'dumbbells' },
  ),
  'barbell-curl': side([0, 47, 0, 76], [[17, 65, 2, 60]], [[0, 3]], { holds: 'barbell' }),
  'cable-curl': side([0, 47, -1, 76], [[15, 68, 2, 60]], [[0, 3]], {
    gear: pulley(34, 7, [15, 68]),
    over: [disc(15, 68, 2)],
  }),
  'triceps-pushdown': side([-3, 46, 4, 75], [[17, 52, 4, 59]], [[0, 3]], {
    gear: pulley(30, 93, [17, 52]),
    over: [handle(14, 49, 21, 55)],
  }),
  'overhead-extension': side([0, 47, 0, 76], [[-18, 86, -5, 94]], [[0, 3]], {
    holds: 'dumbbell',
    head: [5, 87],
  }),
  'skull-crusher': side([0, 28, -29, 28], [[-45, 48, -30, 45]], [[24, 3]], {
    holds: 'barbell',
    gear: bench(-50, 8, 19),
  }),
  'bench-dip': side([0, 14, -3, 43], [[-13, 25, -19, 40]], [[42, 4]], {
    gear: bench(-40, -11, 20),
  }),
  'wrist-curl': side([0, 28, 13, 54], [[31, 36, 14, 36]], [[23, 3]], {
    holds: 'dumbbell',
    gear: bench(-18, 12, 19),
  }),
  'farmer-carry': side(
    [0, 45, 1, 74],
    [
      [-1, 43],
      [9, 44],
    ],
    [
      [14, 3],
      [-16, 7],
    ],
    { holds: 'dumbbells' },
  ),
  'dead-hang': front([0, 51, 0, 80], [[13, 110]], [[4, 8]], { gear: rack(110) }),
};
