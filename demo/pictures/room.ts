import { createRandom } from '../kit/random.ts';
import { circle, ellipse, faded, gradient, group, mix, rect, shape, stroke, svg } from './svg.ts';

// Every motif stands in a sunlit room. The origin is the picture's centre, and the square from
// -300 to 300 is always in view.

export type Room = {
  color: string;
  isDeep: boolean;
  aspect: number;
  seed: string;
  /** The motif stands aside and a little smaller, which leaves the left free for a title. */
  isBanner?: boolean;
};
type Palette = ReturnType<typeof getPalette>;

const horizon = 165;
const cream = '#fff6ea';
const night = '#12121f';

function getPalette({ color, isDeep }: Room) {
  const lighter = (share: number) => mix(color, cream, share);
  const darker = (share: number) => mix(color, night, share);
  return isDeep
    ? {
        wall: darker(0.45),
        wallFoot: darker(0.62),
        niche: darker(0.05),
        nicheFoot: darker(0.3),
        reveal: darker(0.66),
        floor: darker(0.68),
        floorFront: darker(0.8),
        stone: darker(0.15),
        stoneSide: darker(0.55),
        shadow: night,
      }
    : {
        wall: lighter(0.84),
        wallFoot: lighter(0.74),
        niche: lighter(0.46),
        nicheFoot: lighter(0.62),
        reveal: lighter(0.26),
        floor: lighter(0.8),
        floorFront: lighter(0.9),
        stone: lighter(0.97),
        stoneSide: lighter(0.62),
        shadow: darker(0.45),
      };
}

const arch = (x: number, radius: number, top: number) =>
  `M${x - radius} ${horizon}V${top + radius}a${radius} ${radius} 0 0 1 ${2 * radius} 0V${horizon}z`;

/** An opening in the wall, whose thickness shows on the side away from the light. */
const niche = (id: string, path: string, { reveal }: Palette) =>
  `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${shape(path, reveal)}${group('translate(24 12)', shape(path, 'url(#niche)'))}</g>`;

const backdrops: ((palette: Palette) => string)[] = [
  (palette) => niche('a', arch(0, 205, -262), palette),
  (palette) => niche('a', 'M-232-30a232 232 0 1 1 464 0a232 232 0 1 1-464 0z', palette),
  (palette) =>
    faded(
      0.5,
      niche('b', arch(-345, 105, -130), palette) + niche('c', arch(345, 105, -130), palette),
    ) + niche('a', arch(0, 195, -255), palette),
  () =>
    faded(0.25, circle(0, 20, 400, 'url(#niche)')) +
    faded(0.45, circle(0, 20, 320, 'url(#niche)')) +
    circle(0, 20, 240, 'url(#niche)'),
  ({ reveal }) => {
    const flutes = Array.from({ length: 9 }, (_, place) => `M${-192 + place * 48}-205V${horizon}`);
    return (
      rect(-240, -245, 480, 460, 'url(#niche)', 44) +
      faded(0.22, stroke(flutes.join(''), 9, reveal))
    );
  },
];

export const shadow = (x: number, y: number, radius: number, depth = radius / 5): string =>
  ellipse(x, y, radius, depth, 'url(#shadow)');

/** A round pedestal whose top lies at `y`. */
export const pedestal = (x: number, y: number, radius: number, height: number): string =>
  shadow(x + radius / 5, y + height + 8, radius * 1.45) +
  shape(
    `M${x - radius} ${y}v${height}a${radius} ${radius / 6} 0 0 0 ${2 * radius} 0V${y}z`,
    'url(#stone)',
  ) +
  ellipse(x, y, radius, radius / 6, 'url(#stoneTop)');

const plant = (x: number, { reveal, niche }: Palette) => {
  const leaves = [-42, 38, -18, 16, -2].map((turn, place) =>
    group(
      `translate(${x} 150) rotate(${turn})`,
      shape(
        `M0 0q-42-${90 + place * 12} 0-${150 + place * 22}q42 ${60 + place * 10} 0 ${150 + place * 22}z`,
        place % 2 ? niche : reveal,
      ),
    ),
  );
  return (
    shadow(x + 14, 208, 70) +
    leaves.join('') +
    shape(`M${x - 40} 135h80l-9 62q-2 12-14 12h-34q-12 0-14-12z`, 'url(#stone)')
  );
};

const ball = (x: number) => shadow(x + 14, 216, 62) + circle(x, 176, 42, 'url(#stone)');

function windowLight(x: number, isDeep: boolean): string {
  const panes = [0, 1, 2].flatMap((row) =>
    [0, 1].map((column) => rect(column * 128, row * 138, 114, 124, '#fff', 6)),
  );
  return faded(isDeep ? 0.05 : 0.24, group(`translate(${x} -350) skewY(16)`, panes.join('')));
}

export function drawRoom(room: Room, motif: string): string {
  const width = Math.round(600 * Math.max(room.aspect, 1));
  const height = Math.round(600 / Math.min(room.aspect, 1));
  const [left, top] = [-width / 2, -height / 2];
  const palette = getPalette(room);
  const random = createRandom('room', room.seed);
  const side = random.pick([-1, 1]);
  const propX = Math.max(375, width * 0.33);
  const definitions = [
    gradient('wall', palette.wall, palette.wallFoot),
    gradient('niche', palette.niche, palette.nicheFoot),
    gradient('floor', palette.floor, palette.floorFront),
    gradient('stone', palette.stone, palette.stoneSide, true),
    gradient(
      'stoneTop',
      mix(palette.stone, palette.stoneSide, 0.25),
      mix(palette.stone, cream, 0.15),
    ),
    `<radialGradient id="shadow"><stop offset="0" stop-color="${palette.shadow}" stop-opacity=".5"/><stop offset="1" stop-color="${palette.shadow}" stop-opacity="0"/></radialGradient>`,
  ];
  const aside = (layer: string) => (room.isBanner ? group('translate(185 0)', layer) : layer);
  const layers = [
    rect(left, top, width, horizon - top, 'url(#wall)'),
    aside(random.pick(backdrops)(palette)),
    windowLight(random.pick([-420, -330, 130, 210]), room.isDeep),
    rect(left, horizon - 1, width, -top - horizon + 1, 'url(#floor)'),
    room.aspect >= 1.45 && !room.isBanner ? plant(side * propX, palette) : '',
    room.aspect >= 1.7 && !room.isBanner ? ball(-side * propX) : '',
    aside(room.isBanner ? group('scale(.84)', motif) : motif),
  ];
  return svg(
    width,
    height,
    `<defs>${definitions.join('')}</defs>${group(`translate(${-left} ${-top})`, layers.join(''))}`,
  );
}
