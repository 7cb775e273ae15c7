import { createRandom } from '../kit/random.ts';
import { drawRoom, pedestal, type Room, shadow } from './room.ts';
import { group } from './svg.ts';

const iconSize = 128;

/** Puts an icon down with the middle of its lower edge at a point. */
const place = (icon: string | undefined, x: number, y: number, size: number, turn = 0) =>
  icon
    ? group(
        `translate(${x} ${y}) rotate(${turn}) scale(${size / iconSize}) translate(${-iconSize / 2} ${6 - iconSize})`,
        icon,
      )
    : '';

const stand = (icon: string | undefined, x: number, y: number, size: number) =>
  icon ? shadow(x + size / 16, y - 3, size * 0.5, size / 12) + place(icon, x, y, size) : '';

/** `side` is 1 or -1, and mirrors the arrangement but not the icons. */
const arrangements: ((icons: string[], side: number) => string)[] = [
  ([main, second, third], side) =>
    pedestal(0, 160, 175, 44) +
    stand(main, 0, 162, 320) +
    stand(second, side * 200, 258, 145) +
    stand(third, -side * 208, 246, 120),
  ([main, second, third], side) =>
    pedestal(-side * 45, 170, 180, 36) +
    stand(main, -side * 45, 172, 325) +
    stand(second, side * 180, 256, 155) +
    place(third, side * 195, -110, 120, side * 14),
  ([main, second, third], side) =>
    pedestal(side * 195, 70, 74, 118) +
    stand(second, side * 195, 72, 140) +
    pedestal(-side * 45, 185, 175, 30) +
    stand(main, -side * 45, 187, 315) +
    stand(third, side * 140, 272, 112),
];

/** One large icon with up to two small ones. An icon is SVG content on a field of 128 by 128. */
export function drawStillLife(room: Room, icons: string[]): string {
  const random = createRandom('still life', room.seed);
  const arrange = icons.length > 1 ? random.pick(arrangements) : arrangements[0];
  return drawRoom(room, arrange(icons, random.pick([-1, 1])));
}
