/*
 * Describes each food as an outline, a colour and optional details, drawn around the origin so
 * that it can be turned and scaled in place. The helpers build path data for outlines and ready
 * markup for details, and the table combines them. `define` in `drawDish.ts` uses each outline
 * three times, for the shadow, the flat colour and the shading on top, so an outline must be bare
 * path data, while details must be finished SVG elements.
 */
import { circle, ellipse, faded, group, rect, shape, stroke } from '../svg.ts';

/** A piece of food seen from above, around the origin. A plate is 400 across. */
export type Food = [outline: string, color: string, details?: string];

/**
 * Takes half the width and half the height; with one number it is a circle. Two half arcs are
 * needed, as an arc that ends at its own start draws nothing. `oval(40, 31)` is 80 wide and 62
 * high.
 */
const oval = (x: number, y = x) =>
  `M${-x} 0a${x} ${y} 0 1 0 ${2 * x} 0a${x} ${y} 0 1 0 ${-2 * x} 0z`;

/**
 * A rectangle with rounded corners, from half its width and half its height. It returns a path
 * rather than a `rect`, since an outline is path data.
 */
function block(x: number, y: number, corner: number): string {
  // Where the straight edges end and the corners begin. The corner must not exceed the smaller
  // half, or the edges would run backwards: `block(24, 3, 2)` keeps 1 on each side of the middle.
  const [innerX, innerY] = [x - corner, y - corner];
  return `M${-innerX} ${-y}H${innerX}Q${x} ${-y} ${x} ${-innerY}V${innerY}Q${x} ${y} ${innerX} ${y}H${-innerX}Q${-x} ${y} ${-x} ${innerY}V${-innerY}Q${-x} ${-y} ${-innerX} ${-y}z`;
}

/**
 * A wedge with its tips at half of y and both edges curved. The curves stop short of their control
 * points: the top reaches 0.85 y and the bottom 0.75 y. So `crescent(58, 22)` is 116 wide and
 * about 35 high.
 */
const crescent = (x: number, y: number) =>
  `M${-x} ${y / 2}C${-x * 0.7} ${-y * 1.3} ${x * 0.7} ${-y * 1.3} ${x} ${y / 2}Q0 ${y} ${-x} ${y / 2}z`;

/**
 * Pointed at both ends and mirrored across its length. The control points lie at -0.8 x and 0.4 x,
 * which makes it broader towards the left, the end of the stalk.
 */
const leaf = (x: number, y: number) =>
  `M${-x} 0C${-x * 0.8} ${-y * 1.4} ${x * 0.4} ${-y * 1.3} ${x} 0C${x * 0.4} ${y * 1.3} ${-x * 0.8} ${y * 1.4} ${-x} 0z`;

/** A circle with a scalloped edge. */
function frill(radius: number, lobes: number): string {
  // One point more than there are lobes. The last repeats the first, so that the last arc gets
  // drawn before the path closes.
  const points = Array.from({ length: lobes + 1 }, (_, place) => {
    const angle = (2 * Math.PI * place) / lobes;
    // Three gentle swells of 7 percent keep it from being a perfect circle. For a radius of 50 the
    // points may lie from 46.5 to 53.5 from the centre.
    const reach = radius * (1 + 0.07 * Math.sin(3 * angle));
    return `${Math.round(reach * Math.cos(angle))} ${Math.round(reach * Math.sin(angle))}`;
  });
  // The radius of each small arc. It has to exceed half the distance between neighbours, about
  // 3.14 × radius / lobes, and 3.8 keeps it a little above that, so each lobe is flatter than a
  // half circle. `frill(27, 8)` gives 13, where half the distance is about 10.
  const bend = Math.round((3.8 * radius) / lobes);
  // The points run clockwise and so do the arcs, which makes the lobes bulge outwards. With the
  // other sweep flag they would be bites.
  return `M${points.join(`A${bend} ${bend} 0 0 1 `)}z`;
}

/**
 * Turns copies of the content about the origin, so the content must lie off centre to form a ring.
 * Each angle is rounded from the full share, so errors don't add up: with 7 copies the last stands
 * at 309 degrees.
 */
const around = (count: number, content: string) =>
  Array.from({ length: count }, (_, place) =>
    group(`rotate(${Math.round((360 * place) / count)})`, content),
  ).join('');

/**
 * A pale streak where light falls. It takes an open path and strokes it, so the width matters, not
 * an area.
 */
const gloss = (path: string, width = 3) => faded(0.55, stroke(path, width, '#fff'));
/**
 * The same for grill marks and browned cuts, a little wider unless told otherwise.
 */
const char = (path: string, width = 5) => faded(0.55, stroke(path, width, '#5a2a0e'));
/**
 * The midrib runs from -x to 0.7 x, short of the tip. Only the rib and the start of the first pair
 * of side veins follow x; the veins themselves have a fixed size, which suits the 34 and 40 used
 * here.
 */
const veins = (x: number, color: string) =>
  stroke(`M${-x} 0H${x * 0.7}M${-x / 2} 0l14-12m-14 12l14 12M0 0l12-10m-12 10l12 10`, 1.8, color);
const pepperStrip = 'M-36 8Q0-24 36 4Q39 13 30 13Q0-6-29 17Q-38 17-36 8z';
/**
 * Shared by salmon and cod, as are the flakes below, whose six lines are placed to stay inside
 * this outline. Reshape them together.
 */
const fillet = 'M-92-30Q-20-52 84-44Q98-4 90 36Q0 52-88 34Q-100 2-92-30z';
const flakes =
  'M-66-30q18 28 2 62M-40-35q20 32 2 70M-12-38q20 34 2 76M16-39q20 34 2 77M44-39q20 34 2 74M68-38q16 30 2 68';
/**
 * Chicken and steak both use it, once as the browned edge and again, scaled down, as the paler
 * inside.
 */
const slice = 'M-52-10Q-46-22 0-20T54-10Q60 8 46 16Q0 24-48 17Q-58 8-52-10z';
const loaf = 'M-68 72V-28C-94-44-76-80 0-80S94-44 68-28V72Q0 80-68 72z';
const pear = 'M0-88C26-88 26-48 42-20C78 34 50 84 0 84S-78 34-42-20C-26-48-26-88 0-88z';
/**
 * The last corners before the body, from -14 30 to -8 16, are the tail. The prawn's details paint
 * the same four points again in red, so both have to change together.
 */
const prawn =
  'M24 16C44-14 16-40-12-32C-42-22-42 20-14 30L-2 40L2 22L-8 16C-20 8-16-10-2-10C10-10 12 0 8 8Q14 22 24 16z';
/**
 * A smaller copy that leaves the first colour as a rim. It shrinks towards the origin, so the rim
 * is thickest where the outline is farthest away: at 0.82 the slice loses about 10 at its ends but
 * under 4 at its long edges. This is why some crescents are also moved down a little.
 */
const inset = (share: number, outline: string, color: string) =>
  group(`scale(${share})`, shape(outline, color));

// biome-ignore format: a table
export const foods = {
  chicken: [slice, '#d58f3f', inset(0.82, slice, '#f3d3a0') + char('M-30-12l-8 24M-6-14l-8 28M18-14l-8 28M40-10l-6 20', 4)],
  thigh: ['M-66-6C-66-50-10-58 30-44S78 6 56 32S-10 56-38 42Q-66 28-66-6z', '#cf7f2c', ellipse(-2, -4, 48, 32, '#e3a247') + char('M-34-24l-8 46M-8-34l-10 66M18-32l-10 64M42-20l-7 44') + gloss('M-48-18q8-18 30-22')],
  steak: [slice, '#5b2a18', inset(0.86, slice, '#a85742') + inset(0.62, slice, '#d4675f')],
  mince: [frill(13, 6), '#7c4022', circle(-3, -4, 4, '#a86238') + circle(5, 4, 3, '#5c2c16')],
  turkey: [frill(12, 6), '#bd7f45', circle(-3, -4, 4, '#dfae73') + circle(5, 4, 3, '#96592a')],
  salmon: [fillet, '#e9703a', stroke(flakes, 3.5, '#fbb88c') + faded(0.35, shape('M-88-26Q-20-48 80-40Q84-10 40-4T-30 10T-88-26z', '#8a2f0c')) + gloss('M-70-26Q-30-38 20-38')],
  salmonCube: [block(22, 16, 8), '#f48d62', stroke('M-11-13q7 12 0 26M1-14q7 14 0 28M12-13q6 12 0 26', 2, '#fdd0b3')],
  cod: [fillet, '#fdf6e8', faded(0.4, ellipse(0, -6, 70, 26, '#f0cf8c')) + stroke(flakes, 2.5, '#e2cba2')],
  tuna: ['M-22-10L4-17L23-6L18 12L-6 16L-20 8z', '#dbb094', stroke('M-14-6L14-9M-14 2L16-1M-8 9L12 7', 2, '#b9856b')],
  prawn: [prawn, '#f47a4a', stroke('M26-12L12-4M12-29L4-13M-10-30L-6-13M-29-14L-15-5M-31 8L-17 6', 3.5, '#ffe1c8') + shape('M-14 30L-2 40L2 22L-8 16z', '#d8411f')],
  tofu: [block(19, 19, 7), '#d9922f', rect(-13, -13, 26, 26, '#f4cd7c', 5)],
  curd: [frill(16, 6), '#f3c53c', circle(-4, -4, 7, '#fbe07d')],
  feta: ['M-12-10L9-13L14 8L-2 14L-14 7z', '#fffdf5'],
  egg: [oval(40, 31), '#fffdf6', circle(5, 0, 20, '#fbc531') + circle(5, 0, 13, '#f59a14') + gloss('M-3-6q4-6 10-5')],
  poachedEgg: [frill(50, 7), '#fffaf0', circle(4, 3, 25, '#ee9410') + circle(2, 0, 22, '#fdb924') + gloss('M-11-6q5-10 14-9', 4)],
  omelette: ['M-165 46C-160-130 160-130 165 46Q0 84-165 46z', '#f6cb4c', faded(0.45, ellipse(-56, -14, 50, 22, '#dd932a') + ellipse(56, 0, 44, 20, '#dd932a') + ellipse(6, -50, 36, 12, '#dd932a')) + stroke('M-156 42Q0 72 156 42', 7, '#fde792')],
  muffin: [frill(70, 20), '#b9742f', shape(frill(57, 9), '#f0b93f') + circle(-4, -4, 42, '#f9d866')],
  falafel: [frill(33, 12), '#8f5420', circle(-3, -3, 24, '#b5772f') + stroke('M-14-8h1M4-16h1M14 2h1M-4 12h1', 5, '#5f7d25') + stroke('M-6-16h1M2-2h1M-18 6h1M12 14h1', 3, '#f1d59b')],

  potato: [oval(31, 24), '#b9762b', ellipse(0, 0, 26, 19, '#f3cd6e') + faded(0.6, ellipse(2, 1, 16, 10, '#dc9a35'))],
  wedge: [crescent(58, 22), '#9a4020', inset(0.86, crescent(58, 22), '#f28c2c') + char('M-20-6l-4 12M2-9l-3 17M24-5l-3 11', 3)],
  penne: ['M-34 10L-22-11H34L22 10z', '#f1cb72', stroke('M-22-5H26M-26 1H22M-28 6H19', 1.5, '#d6a444')],
  toast: [loaf, '#94541f', inset(0.89, loaf, '#e6b76e') + faded(0.5, ellipse(-10, -20, 40, 28, '#c57f30') + ellipse(16, 34, 32, 20, '#c57f30'))],
  tortilla: [oval(92), '#f0d7a0', faded(0.6, around(9, ellipse(76, 0, 5, 9, '#c18a43')))],
  pancake: [oval(112), '#f0cd86', circle(0, 0, 100, '#dd9c45') + circle(-3, -3, 80, '#cf8532')],
  pea: [oval(8), '#6fb536', circle(-2, -2, 3, '#a9dc68')],
  chickpea: [oval(13, 11), '#e2b566', stroke('M-6-4q6 0 10 7', 1.5, '#bb8739')],
  roastedChickpea: [oval(16, 14), '#d6862f', circle(-4, -4, 6, '#eeb25c') + stroke('M5 4h1M-3 8h1M7-5h1', 3, '#a3361a')],
  bean: ['M-15 0C-15-13 15-13 15 0C15 10 6 7 0 5C-6 7-15 10-15 0z', '#70221f', gloss('M-8-4q6-3 12-1', 2)],

  broccoli: [frill(27, 8), '#2b6f2c', around(6, circle(17, 0, 9.5, '#44923a') + circle(16, -2, 3.5, '#74b951')) + circle(0, 0, 10, '#54a441')],
  greenBean: ['M-52 6Q0-16 52 0Q54 8 46 9Q0-3-48 15Q-56 13-52 6z', '#4f9a35', stroke('M-42 7Q0-9 42 2', 2, '#8fcb5c')],
  carrot: [oval(19), '#ee7a1c', circle(0, 0, 9, '#f9a345')],
  carrotStick: [block(62, 9, 4), '#f07f1e', stroke('M-54-2H54', 4, '#faa64a')],
  carrotShred: [block(24, 3, 2), '#f68a22'],
  cucumber: [oval(27), '#2f7134', circle(0, 0, 23.5, '#dcefb4') + circle(0, 0, 14, '#bfdf8e') + around(6, ellipse(8, 0, 4, 1.8, '#f6fbe0'))],
  cucumberStick: [block(62, 10, 4), '#d9edb0', stroke('M-58 7H58', 6, '#357a38')],
  courgette: [oval(26), '#3b6d26', circle(0, 0, 22, '#ecdf96') + char('M-15-9H15M-18 1H18M-13 11H13', 3)],
  aubergine: [oval(29), '#44204a', circle(0, 0, 24, '#dcb673') + around(7, circle(12, 0, 1.8, '#8a5a26'))],
  tomato: [oval(22), '#d92f21', circle(0, 0, 17.5, '#f25a3d') + around(3, ellipse(9, 0, 5.5, 8, '#c92a1b') + stroke('M9-3h1M9 3h1', 2.5, '#fbd06b'))],
  redPepper: [pepperStrip, '#dc3222', gloss('M-20 2Q0-9 18-2', 2)],
  yellowPepper: [pepperStrip, '#f7bb1e', gloss('M-20 2Q0-9 18-2', 2)],
  pepperDice: [block(14, 12, 5), '#de3a24', gloss('M-7-6H5', 2)],
  redPepperHalf: [frill(68, 4), '#d52e1f', circle(0, 0, 62, '#8f1c12') + gloss('M30-68q24 4 36 26', 4)],
  yellowPepperHalf: [frill(68, 4), '#f5b51c', circle(0, 0, 62, '#b9750e') + gloss('M30-68q24 4 36 26', 4)],
  onion: [crescent(28, 17), '#8d3567', stroke('M-20 5Q0-16 20 5M-11 7Q0-3 11 7', 3, '#ecc9de')],
  mushroom: ['M-25 4C-28-28 28-28 25 4Q16 9 8 5L10 23H-10L-8 5Q-16 9-25 4z', '#8c5a34', shape('M-20 0C-20-20 20-20 20 0L5-1L7 20H-7L-5-1z', '#e3c79c')],
  spinach: [leaf(36, 21), '#2f7d32', veins(34, '#77b85e')],
  lettuce: [frill(46, 11), '#6fb23c', circle(-4, 0, 32, '#a3d264') + veins(40, '#e0f2b4')],
  herb: [leaf(14, 8), '#3c9440', stroke('M-12 0H8', 1.2, '#8fd074')],
  chilli: [oval(10), '#d8261a', circle(0, 0, 6, '#f58a5c') + stroke('M-2-1h1M2 2h1', 2.5, '#fde9b0')],
  avocado: [crescent(54, 22), '#3f7a26', inset(0.92, crescent(54, 22), '#9cc947') + group('translate(0 5)', inset(0.66, crescent(54, 22), '#dfe98c'))],

  lemon: [oval(34), '#f4c91c', circle(0, 0, 30, '#fffbe0') + around(8, shape('M3 0L25-9Q29 0 25 9z', '#fbe15a'))],
  blueberry: [oval(14), '#39457f', circle(-3, -3, 8, '#5565a3') + circle(2, 1, 3.5, '#1f2550')],
  banana: [oval(25), '#f3dd96', circle(0, 0, 20, '#fcf1c4') + around(3, stroke('M3 0h7', 3, '#d6b877'))],
  strawberry: ['M0 32C-34 10-34-28 0-25C34-28 34 10 0 32z', '#dc2a35', shape('M0 24C-24 7-24-20 0-18C24-20 24 7 0 24z', '#f56c6c') + ellipse(0, -2, 5, 15, '#ffe0d8')],
  kiwi: [oval(33), '#7c6a2e', circle(0, 0, 31, '#83bd31') + circle(0, 0, 19, '#b3d957') + circle(0, 0, 9, '#f4f7cf') + around(12, ellipse(15, 0, 2.6, 1.4, '#23210f'))],
  mango: [block(18, 17, 6), '#f9a416', rect(-13, -12, 20, 16, '#fdc544', 5)],
  apple: [crescent(52, 22), '#c92f2c', group('translate(0 3)', inset(0.92, crescent(52, 22), '#fcf0c6'))],
  appleRing: [oval(68), '#c92f2c', circle(0, 0, 63, '#fcf0c6')],
  peach: [crescent(46, 24), '#dd5530', group('translate(0 3)', inset(0.9, crescent(46, 24), '#fbb23e'))],
  pear: [pear, '#a8752a', inset(0.91, pear, '#f3d48b') + faded(0.5, ellipse(0, 22, 42, 48, '#d99a42')) + circle(0, 28, 22, '#a8621f') + stroke('M0-84q0-16 8-24', 6, '#5c3a1a')],
  almond: [leaf(16, 9), '#a5602b', stroke('M-10-3H8M-10 3H8', 1.3, '#7a4019')],
  bite: [oval(52), '#4c2a1a', circle(-8, -8, 36, '#633823')],

  skewer: [block(188, 4, 3), '#d9b57a'],
  paper: ['M-150-118L-30-132L140-122L166-10L146 120L10 134L-146 118L-168 6z', '#ecd7ae', stroke('M-150-118L-112-84M140-122L108-86M146 120L110 86M-146 118L-110 84M-168 6H-130M166-10H130', 2, '#c9ac76')],
  straw: [block(130, 11, 4), '#fffdf6', [-110, -66, -22, 22, 66].map((x) => shape(`M${x} 11l14-22h20l-14 22z`, '#e2543f')).join('')],
} satisfies Record<string, Food>;

/**
 * The names double as ids in the SVG, next to `round`, `table` and the names with `-shadow`. A new
 * food must not take one of those and can't contain a space.
 */
export type FoodName = keyof typeof foods;
