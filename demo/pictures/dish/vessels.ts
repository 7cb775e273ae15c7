/*
 * Builds the SVG markup of the dishes by stacking flat shapes, each painted over the one before.
 * The plates and bowls share one recipe of rim, wall, floor and highlight, while the tray, board
 * and glass call the shadow helper directly. The strings are joined once, when the module loads.
 */
import { circle, faded, group, mix, rect, stroke } from '../svg.ts';

/**
 * Paints the outline three times in a faint dark colour, shifted further right and down each time,
 * so the overlaps are darkest near the dish. The real colour comes last to cover them.
 */
const withShadow = (outline: (color: string) => string, color: string) =>
  [6, 14, 22]
    .map((reach) => group(`translate(${reach * 0.7} ${reach})`, faded(0.14, outline('#0d0704'))))
    .join('') + outline(color);

const shine = (radius: number) =>
  faded(0.5, stroke(`M${-radius} 0A${radius} ${radius} 0 0 1 0 ${-radius}`, 4, '#fff'));

/**
 * The floor is 8 smaller than the wall but shifted by (4, 6), about 7.2, so it stays inside and
 * the wall shows wider at the upper left.
 */
const round = (rim: string, wall: string, floor: string, rimWidth: number) =>
  withShadow((color) => circle(0, 0, 232, color), rim) +
  circle(0, 0, 232 - rimWidth, wall) +
  circle(4, 6, 224 - rimWidth, floor) +
  group('rotate(-8)', shine(226));

const bowl = (glaze: string) =>
  round(mix(glaze, '#ffffff', 0.2), mix(glaze, '#000000', 0.25), glaze, 13);

/** What a dish is served in, seen from above. Each has room for food up to 200 from the origin. */
export const vessels = {
  plate: round('#fbf7ef', '#e6dfd1', '#f6f1e6', 34),
  darkPlate: round('#3a4048', '#23272d', '#30353c', 24),
  bowl: round('#fbf7ef', '#d6ccba', '#ece5d6', 13),
  blueBowl: bowl('#35638f'),
  darkBowl: bowl('#2c2f36'),
  pan:
    group(
      'rotate(32)',
      withShadow((color) => rect(210, -26, 260, 52, color, 24), '#2b2b30'),
    ) + bowl('#26262b'),
  tray:
    withShadow((color) => rect(-250, -205, 500, 410, color, 44), '#f4efe4') +
    rect(-232, -187, 464, 374, '#c9a56c', 30) +
    rect(-226, -179, 458, 366, '#e3c48d', 28),
  board:
    withShadow((color) => rect(-255, -205, 510, 410, color, 50), '#c8935a') +
    faded(
      0.35,
      stroke(
        [-160, -105, -40, 30, 95, 155].map((y) => `M-236 ${y}q120-14 236 0t236 0`).join(''),
        3,
        '#94602f',
      ),
    ),
  glass:
    withShadow((color) => circle(0, 0, 215, color), '#d9b57a') +
    withShadow((color) => circle(0, 0, 178, color), '#eef6f6') +
    circle(0, 0, 168, '#bfd3d4') +
    shine(173),
};

export type Vessel = keyof typeof vessels;
