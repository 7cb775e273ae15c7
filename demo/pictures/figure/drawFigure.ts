/*
 * Turns a pose into SVG: `getSkeleton` supplies the joints, `drawBody` paints body and equipment
 * in pose units, and `drawFigure` scales the result into a room. Pose units have y going up, so
 * the whole group is flipped once at the end and everything inside is computed unflipped. Depth
 * comes from the order in which the strings are joined, since later SVG shapes cover earlier ones.
 * Colours and hair depend on the room, not on the pose.
 */
import { createRandom } from '../../kit/random.ts';
import { getHairColors, skinColors } from '../people.ts';
import { drawRoom, type Room, shadow } from '../room.ts';
import { circle, group, mix, rect, shape, stroke } from '../svg.ts';
import { block, disc, handle, rope, wheel } from './gear.ts';
import type { Gear, Material, Point, Pose } from './pose.ts';
import { along, aside, type Chain, distance, getSkeleton, getToe } from './skeleton.ts';

type Colors = Record<Material | 'skin' | 'hair' | 'top' | 'tights' | 'shoes', string>;

const floorY = 232;
const at = (point: Point) => point.map((value) => value.toFixed(1)).join(' ');
const line = (points: Point[], width: number, color: string) =>
  stroke(`M${points.map(at).join('L')}`, width, color);

/** A stroke that thins from one width to another. */
function taper(from: Point, to: Point, fromWidth: number, toWidth: number, color: string): string {
  const corners = [
    aside(from, from, to, fromWidth / 2),
    aside(to, from, to, toWidth / 2),
    aside(to, from, to, -toWidth / 2),
    aside(from, from, to, -fromWidth / 2),
  ];
  return (
    circle(...from, fromWidth / 2, color) +
    circle(...to, toWidth / 2, color) +
    shape(`M${corners.map(at).join('L')}z`, color)
  );
}

function drawGear(gear: Gear, colors: Colors): string {
  const color = colors[gear.material];
  const [start, ...rest] = gear.points;
  switch (gear.kind) {
    case 'line':
      return line(gear.points, gear.width, color);
    case 'curve':
      // After the start, points must come in pairs of control and end, or the path data is
      // incomplete.
      return stroke(`M${at(start)}Q${rest.map(at).join(' ')}`, gear.width, color);
    case 'disc':
      return circle(...start, gear.radius, color);
    case 'block':
      // The first point must be the lower left corner and the second the upper right, or width and
      // height turn negative.
      return rect(...start, rest[0][0] - start[0], rest[0][1] - start[1], color, 1.5);
  }
}

function dumbbell([, elbow, hand]: Chain): Gear[] {
  // The grip runs across the forearm: with the elbow straight above a hand at (0, 10), it spans x
  // -5.5 to 5.5. The heads are then turned square to the grip.
  const ends = [-5.5, 5.5].map((by) => aside(hand, elbow, hand, by));
  const heads = ends.map(
    (end): Gear => ({
      kind: 'line',
      points: [-2.2, 2.2].map((by) => aside(end, hand, end, by)),
      width: 4.4,
      material: 'accent',
    }),
  );
  return [handle(...ends.flat()), ...heads];
}

/** What the hands hold: the far hand's share, then the near one's. */
function getHeld({ holds, view, hip }: Pose, [near, far]: Chain[]): [Gear[], Gear[]] {
  // Seen from the front a shared load sits midway between the hands; from the side it follows the
  // near hand.
  const [x, y] = view === 'front' ? along(near[2], far[2], 0.5) : near[2];
  switch (holds) {
    case 'dumbbells':
      return [dumbbell(far), dumbbell(near)];
    case 'dumbbell':
      return [[], dumbbell(near)];
    case 'gloves':
      return [[disc(...far[2], 4.6, 'accent')], [disc(...near[2], 4.6, 'accent')]];
    case 'ball':
      return [[], [disc(x + 2, y + 4, 7), disc(x + 2, y + 4, 3, 'accent')]];
    case 'bar':
      return [[], [handle(x - 30, y, x + 30, y)]];
    // Two arm bones of 15.5 make 31, so more than 29 from shoulder to hand counts as straight. In
    // `kettlebell-swing` the hand at (32, 69) is 31.3 away, and the bell lands beyond it near
    // (40.5, 67.9).
    case 'kettlebell': {
      // It hangs from the hand, unless a straight arm swings it out.
      const [bellX, bellY] =
        distance(near[0], near[2]) > 29 && y > hip[1]
          ? along(near[1], near[2], 1.55)
          : [x, y - 8.5];
      const grips = [-5, 5].map((by) =>
        rope(bellX, bellY, ...aside([x, y], [x, y], [bellX, bellY], by * 1.4), x, y),
      );
      return [[], [...grips, disc(bellX, bellY, 5.8)]];
    }
    case 'barbell': {
      if (view === 'side') return [[], wheel(x, y, 8.5)];
      const plates = [-1, 1].flatMap((to) => [
        block(x + to * 30 - 2, x + to * 30 + 2, y + 10, y - 10, 'pad'),
        block(x + to * 34.5 - 2, x + to * 34.5 + 2, y + 7, y - 7, 'accent'),
      ]);
      return [[], [handle(x - 40, y, x + 40, y), ...plates]];
    }
    default:
      return [[], []];
  }
}

function getColors({ color, isDeep, seed }: Room): Colors {
  const random = createRandom('figure', seed);
  const skin = random.pick(isDeep ? skinColors.slice(0, 3) : skinColors.slice(1));
  return {
    skin,
    hair: random.pick(getHairColors(skin)),
    top: isDeep ? '#fff6ea' : mix(color, '#12121f', 0.18),
    tights: isDeep ? '#f2b45a' : '#2c3150',
    shoes: isDeep ? '#fff6ea' : mix(color, '#12121f', 0.18),
    frame: isDeep ? mix(color, '#e8ecf5', 0.6) : '#7d869e',
    pad: isDeep ? '#171827' : '#454b63',
    accent: isDeep ? '#f0784e' : '#f5b13d',
  };
}

function drawBody(
  pose: Pose,
  colors: Colors,
  hasLongHair: boolean,
): { body: string; extent: Point[] } {
  const { hip, neck, curve = 0 } = pose;
  const { head, arms, legs } = getSkeleton(pose);
  const isFront = pose.view === 'front';
  // Darkens the far limbs in a side view so they stand apart from the near ones; from the front
  // both sides are equally close.
  const tone = (color: string, isFar: boolean) =>
    isFar && !isFront ? mix(color, '#12121f', 0.24) : color;

  const arm = ([shoulder, elbow, hand]: Chain, isFar = false) =>
    taper(shoulder, elbow, 6.4, 5.2, tone(colors.skin, isFar)) +
    taper(elbow, hand, 5.2, 4, tone(colors.skin, isFar)) +
    circle(...hand, 2.7, tone(colors.skin, isFar)) +
    line(
      [shoulder, along(shoulder, elbow, 0.3)],
      7.4,
      tone(isFront ? colors.top : mix(colors.top, '#12121f', 0.1), isFar),
    );
  const leg = (chain: Chain, isFar = false) => {
    const [root, knee, ankle] = chain;
    const toe: Point = isFront
      ? [ankle[0] + Math.sign(ankle[0] - hip[0]) * 3.5, ankle[1] - 0.5]
      : getToe(chain);
    return (
      line([knee, ankle], 4.4, tone(colors.skin, isFar)) +
      taper(knee, along(knee, ankle, 0.66), 7.6, 5.6, tone(colors.tights, isFar)) +
      taper(root, knee, isFront ? 9.8 : 11.6, 7.6, tone(colors.tights, isFar)) +
      line([ankle, toe], 5.2, tone(colors.shoes, isFar))
    );
  };

  // A quadratic curve only bends towards its control point without reaching it, so the offset is
  // doubled. A positive `curve` moves it to the left of the line from hip to neck, which is the
  // back of an upright figure facing right.
  const spine = aside(along(hip, neck, 0.5), hip, neck, 2 * curve);
  const [waist, chest] = [
    along(hip, spine, isFront ? 0.62 : 0.4),
    along(neck, spine, isFront ? 0.3 : 0.12),
  ];
  const trunk =
    line([neck, head], 4.8, mix(colors.skin, '#5a2a1a', 0.15)) +
    circle(...(isFront ? along(hip, neck, 0.1) : hip), isFront ? 8.2 : 6.2, colors.tights) +
    stroke(`M${at(waist)}Q${at(spine)} ${at(chest)}`, isFront ? 15.5 : 12.6, colors.top) +
    (isFront
      ? line([arms[0][0], along(hip, neck, 0.4), arms[1][0], arms[0][0]], 7, colors.top)
      : '');

  const crown = along(head, neck, isFront ? -0.14 : -0.1);
  // Hair shifts backwards and the smaller face forwards, which makes a side view look to the
  // right; from the front neither moves sideways.
  const hair = aside(crown, neck, head, isFront ? 0 : 1.3);
  const bun = isFront ? along(head, neck, -0.7) : aside(along(head, neck, -0.4), neck, head, 7);
  const face =
    (hasLongHair ? circle(...bun, 3.3, colors.hair) : '') +
    circle(...hair, 6.8, colors.hair) +
    circle(...aside(along(head, neck, 0.07), neck, head, isFront ? 0 : -0.9), 5.8, colors.skin);

  const [heldFar, heldNear] = getHeld(pose, arms);
  const { gear = [], over = [] } = pose;
  const draw = (pieces: Gear[]) => pieces.map((piece) => drawGear(piece, colors)).join('');
  // The far hand's load is joined to the far arm, so both stay behind the body in a side view.
  const farArm = arm(arms[1], true) + draw(heldFar);
  // From the front the far arm is painted after trunk and face, so that an arm crossing the chest
  // stays visible.
  const body = [
    draw(gear),
    isFront ? '' : farArm,
    leg(legs[1], true),
    leg(legs[0]),
    trunk,
    face,
    isFront ? farArm : '',
    arm(arms[0]),
    draw([...heldNear, ...over]),
  ].join('');
  const gearPoints = [...gear, ...over, ...heldNear].flatMap(({ points }) => points);
  return { body, extent: [head, ...arms.flat(), ...legs.flat(), ...gearPoints] };
}

/** A figure at its exercise, as large as the room allows. A film keeps one `scale` throughout. */
export function drawFigure(room: Room, pose: Pose, fixedScale?: number): string {
  const colors = getColors(room);
  const { body, extent } = drawBody(pose, colors, createRandom('hair', room.seed).chance(0.5));
  const xs = extent.map(([x]) => x);
  const [left, right] = [Math.min(...xs) - 9, Math.max(...xs) + 9];
  const top = Math.max(...extent.map(([, y]) => y)) + 9;
  // `plank` reaches from x -45 to 47, or 110 wide with margins, so width decides: 540 / 110 is
  // about 4.9. The cap of 6 keeps compact poses from being blown up further.
  const scale = fixedScale ?? Math.min(6, 540 / (right - left), 480 / top);
  // With a fixed scale, x 0 stays in the middle; centring each pose would make the figure jump
  // between frames as its extent changes.
  const centerX = fixedScale ? 0 : (left + right) / 2;
  const mat = pose.hasMat ? rect(left, -3, right - left, 3.4, colors.accent, 1.7) : '';
  return drawRoom(
    room,
    shadow(0, floorY + 4, Math.max(170, (right - left) * scale * 0.62), 26) +
      group(
        `translate(0 ${floorY}) scale(${scale} ${-scale}) translate(${-centerX} 0)`,
        mat + body,
      ),
  );
}
