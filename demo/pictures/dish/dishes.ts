/*
 * Composes each recipe's picture from a table tint, a vessel and a list of layers. The helpers
 * bundle layers that recur, and the table spreads their arrays into its entries. Building the
 * table draws nothing: each call returns a function that waits for a cook, which `drawDish`
 * supplies, so randomness starts only there. Within an entry the order is the order of painting,
 * so a sauce has to come after the noodles it covers and before the herbs on it. Positions count
 * from the centre of the dish, with y growing downwards.
 */
import type { Tint } from '../tints.ts';
import {
  drizzle,
  grains,
  heap,
  type Layer,
  one,
  pool,
  row,
  type Spot,
  sprinkle,
  strands,
  swirl,
} from './layers.ts';
import type { Vessel } from './vessels.ts';

/**
 * The first two places are fixed and the rest are layers, painted from left to right. Swapping two
 * layers changes what covers what, and also which random numbers each of them gets.
 */
export type Dish = [table: Tint, vessel: Vessel, ...layers: Layer[]];

/**
 * Just short of the 200 that is half a plate, so a base nearly fills the vessel. The edge of a
 * pool wavers from 2 inside to 8 outside the radius, here 194 to 204. The four dishes in a glass
 * start from a base of 156 or 158 instead.
 */
const whole: Spot = [0, 0, 196];
/**
 * For toppings that should leave a ring of the base in sight. The radius bounds the centres of the
 * pieces, not their edges, so a large piece can reach beyond it.
 */
const middle: Spot = [0, 0, 140];
/**
 * One colour is enough for a mound, because `grains` derives its dark ground and its light
 * highlights from it.
 */
const rice = '#f1e6cd';
/**
 * Serves as a pool, a swirl and specks alike, so a change shows in soups, sauces and sprinkled
 * cheese at once.
 */
const cream = '#fffaf0';
const honey = '#d9860f';
const paprika = '#b5371a';
const cinnamon = '#9a5a2a';
/**
 * Laid as a pool, which hides what is under it. In the bolognese its radius is 95 on a nest of
 * 185, which leaves a wide ring of noodles around it.
 */
const tomatoSauce = '#c93a1d';

/**
 * Usually the last layer of an entry, so that the leaves lie on top. Without arguments it throws 9
 * leaves within 140 of the centre; small spots take a lower count, or the leaves would hide the
 * food.
 */
const herbs = (spot = middle, count = 9) => heap(['herb'], spot, count);
/**
 * A width of 3 with a length of 4 makes short strokes rather than dots.
 */
const seeds = (spot: Spot) => sprinkle('#fff3d6', spot, 30, 3, 4);

/**
 * Returns layers to spread into an entry, bottom first. The x also serves as the turn of the
 * tortilla in degrees, so that tacos at different places don't look alike: the one at -125 is
 * turned by -125. The tortilla reaches 92 × 1.1, about 101, and the fillings stay within 56 of its
 * centre.
 */
const taco = (x: number, y: number) => [
  one('tortilla', x, y, x, 1.1),
  heap(['lettuce'], [x, y, 40], 4, 0.8),
  heap(['tomato', 'avocado'], [x, y, 56], 6, 0.7),
  heap(['prawn'], [x, y, 42], 3),
];
/**
 * The hollow of the pepper has a radius of 62 × 1.2, about 74, so a filling of 56 leaves its wall
 * in sight. Of the 12 pieces of meat 6 are of each kind. The sum of x and y is the turn: -200
 * degrees for the pepper at -115, -85.
 */
const stuffed = (pepper: 'redPepperHalf' | 'yellowPepperHalf', x: number, y: number) => [
  one(pepper, x, y, x + y, 1.2),
  grains('#e58f4e', [x, y, 56]),
  heap(['mince', 'turkey'], [x, y, 48], 12, 0.85),
  herbs([x, y, 30], 3),
];
/**
 * The row has to follow the stick. It rises by 50 over a width of 280, which is a slope of about
 * 10 degrees, the same as the turn of -10. Change one and the pieces leave the stick. The four
 * kinds repeat over 7 pieces, so prawns take every other place, both ends included.
 */
const skewer = (y: number) => [
  one('skewer', 0, y, -10, 1.15),
  row(['prawn', 'courgette', 'prawn', 'pepperDice'], [-140, y + 25], [140, y - 25], 7, 20),
];
/**
 * Calls the function once for each of three places around the centre and joins the layers into one
 * list. Each portion is finished before the next starts, so where two overlap the later one lies
 * on top. The function may scale the places: the date bites multiply them by 0.85 to move closer
 * together, so -82 becomes -69.7.
 */
const three = (layersAt: (x: number, y: number) => Layer[]) => [
  ...layersAt(-82, -52),
  ...layersAt(84, -46),
  ...layersAt(-2, 92),
];

// biome-ignore format: a table
export const dishes = {
  'lemon-chicken': ['teal', 'tray', heap(['greenBean', 'potato', 'potato', 'onion'], [-55, 0, 150], 40), heap(['potato', 'greenBean', 'potato'], [65, 0, 145], 34), one('thigh', -90, -50, -20, 1.2), one('thigh', 90, -30, 40, 1.2), one('thigh', -10, 85, 170, 1.2), heap(['lemon'], [0, 0, 170], 3), herbs()],
  'salmon-bowl': ['coral', 'darkBowl', grains(rice, whole), heap(['broccoli'], [-95, -85, 66], 8, 1.15), heap(['carrot'], [70, -120, 52], 9), one('salmon', 15, 55, -22, 1.4), seeds([15, 55, 70]), heap(['chilli', 'herb'], [15, 55, 90], 6)],
  dal: ['rose', 'bowl', grains('#eba325', whole, 2), grains(rice, [-85, -55, 100]), swirl(cream, [70, 55, 80]), heap(['spinach', 'tomato'], [65, 55, 115], 8, 0.85), heap(['chilli', 'herb'], [30, 20, 120], 8)],
  bolognese: ['green', 'plate', strands('#f3d07c', [0, 0, 185]), pool(tomatoSauce, [0, 0, 95]), heap(['turkey', 'mince'], [0, 0, 84], 28), sprinkle('#fff3cf', [0, 0, 70], 40, 3.5, 9), heap(['herb'], [0, 0, 20], 3, 2)],
  'tuna-salad': ['sky', 'plate', heap(['lettuce'], [0, 0, 155], 18), heap(['greenBean'], [-90, -50, 45], 10), heap(['potato'], [20, 115, 50], 5), heap(['tomato'], [50, -115, 46], 5), heap(['tuna'], [0, 0, 52], 11, 1.2), one('egg', 125, -15, 60), one('egg', 105, 55, 20), one('egg', -105, 70, 130), herbs()],
  'tofu-noodles': ['amber', 'darkBowl', strands('#dfaa58', [0, 0, 205]), heap(['broccoli', 'redPepper', 'yellowPepper'], [0, 0, 170], 15), heap(['tofu'], [0, 0, 115], 10, 1.2), seeds(middle)],
  chilli: ['teal', 'bowl', pool('#96301a', whole), heap(['mince', 'bean', 'mince', 'pepperDice', 'bean'], [0, 0, 178], 100), grains(rice, [-85, -70, 92]), heap(['chilli', 'herb', 'herb'], [30, 30, 110], 12, 1.2)],
  'cod-parcel': ['sky', 'darkPlate', one('paper', 0, 0, -12, 1.15), grains('#e4cb92', [70, 60, 72], 2), row(['courgette', 'tomato'], [-130, -45], [110, -90], 8), row(['tomato', 'courgette'], [-115, 85], [0, 80], 4), one('cod', -10, 0, -12, 1.25), row(['lemon'], [-55, 8], [35, -10], 3), herbs([0, 0, 110])],
  tacos: ['rose', 'board', ...taco(-125, -70), ...taco(125, -55), ...taco(-5, 85), one('lemon', 185, 135), one('lemon', -190, 135), herbs([0, 0, 180], 14)],
  'quinoa-salad': ['coral', 'blueBowl', grains('#e4cb92', whole, 2), heap(['cucumber', 'chickpea', 'tomato', 'chickpea'], [0, 0, 168], 34), heap(['feta'], middle, 13, 1.2), herbs([0, 0, 165], 18)],
  steak: ['green', 'plate', heap(['spinach'], [85, -80, 62], 10), heap(['mushroom'], [90, -75, 56], 6), heap(['wedge'], [-85, -70, 60], 9), row(['steak'], [-110, 80], [115, 55], 8, 75), sprinkle(cream, [0, 68, 60], 16, 3), herbs([0, 60, 90], 4)],
  'carrot-soup': ['teal', 'bowl', pool('#ee8a22', whole), swirl(cream, [0, 0, 135], 10), sprinkle(paprika, middle, 40, 3), heap(['carrot', 'herb', 'herb'], [35, -25, 55], 9)],
  risotto: ['lime', 'darkPlate', grains('#ecd7a2', [0, 0, 172]), heap(['pea'], [0, 0, 155], 34), heap(['mushroom'], [0, 0, 125], 11, 1.2), sprinkle(cream, [0, 0, 80], 22, 5, 14), herbs([0, 0, 60], 4)],
  'burrito-bowl': ['amber', 'blueBowl', grains(rice, whole), heap(['bean'], [-110, -65, 62], 34), heap(['redPepper', 'yellowPepper'], [15, -125, 46], 11), heap(['tomato'], [125, -45, 46], 6), row(['avocado'], [75, 55], [110, 110], 4, 140), row(['chicken'], [-125, 50], [5, 115], 5, 110), one('lemon', 0, -10), herbs()],
  ratatouille: ['indigo', 'plate', grains('#f0d188', [0, 0, 185], 1), pool(tomatoSauce, [15, 10, 125]), heap(['aubergine', 'yellowPepper', 'courgette', 'tomato', 'chickpea'], [15, 10, 115], 30), herbs()],
  'lettuce-cups': ['coral', 'darkPlate', ...three((x, y) => [one('lettuce', x, y, x, 1.75), heap(['turkey'], [x, y, 46], 20), heap(['carrotShred', 'carrotShred', 'chilli'], [x, y, 40], 9), seeds([x, y, 44])])],
  'noodle-broth': ['rose', 'darkBowl', pool('#c98a34', whole), strands('#f6dd9a', [-15, 10, 150]), heap(['spinach'], [-70, -115, 44], 6), heap(['mushroom'], [65, -115, 46], 5, 1.1), row(['chicken'], [-130, 25], [-45, 115], 4, 130), one('egg', 120, 10, 70, 1.2), one('egg', 80, 90, 30, 1.2), heap(['chilli', 'herb'], [0, 0, 60], 7)],
  falafel: ['teal', 'plate', one('tortilla', -75, -75), pool(cream, [95, -75, 62]), sprinkle(paprika, [95, -75, 36], 18, 3), heap(['cucumber', 'tomato'], [95, 70, 62], 10), heap(['falafel'], [-50, 45, 92], 6, 1.15), herbs()],
  sandwich: ['sky', 'board', one('toast', 105, -25, 14, 1.35), one('toast', -85, 15, -10, 1.5), heap(['lettuce'], [-85, 10, 66], 6), heap(['cucumber'], [-85, 10, 78], 8), pool('#f1dfc6', [-85, 10, 52]), heap(['tuna'], [-85, 10, 46], 9), herbs([-85, 10, 50], 5), row(['cucumber'], [90, 150], [190, 130], 4)],
  'stuffed-peppers': ['green', 'tray', heap(['tomato', 'onion'], [0, 0, 165], 22), ...stuffed('redPepperHalf', -115, -85), ...stuffed('yellowPepperHalf', 105, -88), ...stuffed('yellowPepperHalf', -100, 90), ...stuffed('redPepperHalf', 118, 86), herbs([0, 0, 40], 4)],
  'salmon-pasta': ['indigo', 'bowl', pool('#dcb45e', [0, 0, 175]), heap(['penne'], [0, 0, 170], 70), heap(['spinach'], [0, 0, 155], 6, 0.85), heap(['pea'], [0, 0, 165], 28), heap(['salmonCube'], middle, 10, 1.2), one('lemon', 125, -115), herbs()],
  skewers: ['amber', 'darkPlate', ...skewer(-85), ...skewer(0), ...skewer(85), one('lemon', 50, 155), sprinkle(paprika, middle, 40, 3), herbs([0, 0, 170], 12)],

  porridge: ['amber', 'blueBowl', grains('#efdfbd', whole, 5), swirl('#7b4f96', [0, 0, 130], 12), heap(['blueberry'], [45, -30, 88], 26, 1.15), sprinkle('#35302c', [-80, 70, 50], 70, 3), sprinkle(cinnamon, middle, 40, 2.5), heap(['herb'], [40, -30, 14], 2, 1.6)],
  pancakes: ['sky', 'plate', one('pancake', -30, 32, 0, 1.2), one('pancake', -5, 10, 0, 1.2), one('pancake', 18, -16, 0, 1.2), pool('#b96a10', [18, -16, 78]), heap(['banana'], [18, -16, 62], 6, 1.1), drizzle(honey, [10, 0, 110]), row(['banana'], [60, 155], [150, 80], 3)],
  'avocado-toast': ['rose', 'plate', ...[[-82, -20], [86, 25]].flatMap(([x, y]) => [one('toast', x, y, 12, 1.15), grains('#9cc24a', [x, y, 62], 4), one('egg', x - 8, y - 30, 20), one('egg', x + 6, y + 34, -15), sprinkle(paprika, [x, y, 60], 26, 3)]), one('lemon', -30, 145), herbs()],
  'overnight-oats': ['green', 'glass', grains('#f1e4c8', [0, 0, 156], 6), row(['apple'], [-70, -55], [-10, 65], 5, -40), heap(['almond'], [75, -20, 50], 9, 1.15), sprinkle(cinnamon, [0, 0, 120], 70, 3)],
  omelette: ['teal', 'darkPlate', heap(['spinach'], [-55, 65, 56], 7), heap(['spinach'], [65, 60, 56], 7), row(['mushroom'], [-115, 80], [115, 62], 6, 160), one('omelette', -4, -22, -5, 1.08), herbs([0, -40, 70]), sprinkle('#3b2a1c', [0, -40, 70], 24, 2.5)],
  'fruit-skyr': ['coral', 'blueBowl', pool(cream, whole), swirl('#e9dfcd', [0, 0, 165]), row(['kiwi'], [-125, -40], [-25, 125], 5), heap(['strawberry'], [70, -45, 82], 9, 1.15), row(['almond'], [-70, -110], [55, 120], 9, 40)],
  'chia-pudding': ['teal', 'glass', pool('#f1ece0', [0, 0, 158]), sprinkle('#4a4540', [0, 0, 150], 420, 3.5), pool('#f9b422', [15, -10, 88]), heap(['mango'], [15, -10, 74], 14), heap(['herb'], [15, -10, 14], 2, 1.8)],
  shakshuka: ['sky', 'pan', pool(tomatoSauce, whole), heap(['redPepper', 'tomato', 'yellowPepper', 'pepperDice'], [0, 0, 168], 30, 0.9), one('poachedEgg', -70, -40, 0, 1.3), one('poachedEgg', 70, 45, 20, 1.3), sprinkle(paprika, middle, 40, 3), herbs([0, 0, 165], 16)],
  'french-toast': ['indigo', 'plate', one('toast', -55, -25, -18, 1.35), one('toast', 50, 25, 16, 1.35), row(['peach'], [15, -25], [80, 75], 5, -25), drizzle(honey, [0, 0, 110]), sprinkle(cream, middle, 120, 2.5), one('peach', -85, 125, 30)],
  scramble: ['violet', 'pan', heap(['spinach'], [0, 0, 160], 12), heap(['curd'], [0, 0, 150], 75, 1.1), heap(['tomato', 'spinach'], middle, 10, 0.9), sprinkle('#3b2a1c', middle, 40, 2.5)],
  'cocoa-shake': ['amber', 'glass', pool('#94603f', [0, 0, 158]), swirl('#dcb07a', [0, 0, 125], 12), one('straw', 140, -105, -38), row(['banana'], [-85, 5], [-15, 85], 3), sprinkle('#45240f', [0, 0, 110], 70, 3.5)],
  'date-bites': ['rose', 'plate', sprinkle('#7c4a2c', [0, 0, 175], 200, 3), ...three((x, y) => [one('bite', x * 0.85, y * 0.85, 0, 1.15), sprinkle('#e9d2a4', [x * 0.85, y * 0.85, 50], 26, 4, 4)]), heap(['almond'], [125, 85, 32], 4, 1.2), heap(['almond'], [-125, 80, 26], 3, 1.2)],
  hummus: ['indigo', 'darkPlate', row(['carrotStick'], [-150, -15], [-75, -5], 5, 85), row(['cucumberStick'], [-25, 105], [-5, 165], 4, -8), pool('#e8cb92', [60, -40, 112]), swirl('#c9a028', [60, -40, 85]), heap(['chickpea'], [60, -40, 30], 7), sprinkle(paprika, [60, -40, 85], 50, 3), herbs([60, -40, 70], 4)],
  'baked-pear': ['lime', 'darkPlate', pool(cream, [-75, 85, 75]), one('pear', -55, -65, 70, 1.15), one('pear', 85, 45, 25, 1.15), drizzle(honey, [-75, 85, 48]), heap(['almond'], [-75, 85, 50], 7), sprinkle(cinnamon, middle, 90, 3)],
  'roasted-chickpeas': ['teal', 'bowl', pool('#8f4d1a', [0, 0, 185]), heap(['roastedChickpea'], [0, 0, 180], 190), sprinkle(cream, middle, 30, 3), herbs([0, 0, 60], 3)],
  'green-smoothie': ['coral', 'glass', pool('#7db83f', [0, 0, 158]), swirl('#b5dc78', [0, 0, 125], 12), one('straw', 140, -105, -38), row(['kiwi'], [-80, 10], [-15, 80], 3), heap(['herb'], [10, 10, 16], 3, 1.8)],
  'apple-slices': ['green', 'plate', ...three((x, y) => [one('appleRing', x, y, 0, 1.15), pool('#c98a42', [x, y, 50]), swirl('#a96a28', [x, y, 38], 4), sprinkle(cinnamon, [x, y, 66], 30, 3)])],
  'egg-muffins': ['sky', 'board', ...three((x, y) => [one('muffin', x * 1.25, y * 1.1, x, 1.2), heap(['pepperDice', 'herb', 'feta', 'herb'], [x * 1.25, y * 1.1, 50], 12, 0.85)]), heap(['spinach'], [170, 125, 26], 3), heap(['tomato'], [-175, 125, 30], 3)],
} satisfies Record<string, Dish>;

/**
 * The exact names, because `satisfies` checks the table without widening its keys. With a
 * `Record<string, Dish>` annotation this would be plain `string`, and a misspelt dish would
 * compile.
 */
export type DishName = keyof typeof dishes;
/**
 * The cast is needed because `Object.keys` returns `string[]`. The names come in the order of the
 * table, so moving an entry moves it here too.
 */
export const dishNames = Object.keys(dishes) as DishName[];
