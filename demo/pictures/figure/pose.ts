// The floor is y = 0 and y goes up. Standing, the ankles are at 3, the hip at 47, the neck at 76.

export type Point = [x: number, y: number];

/** Where a hand or an ankle is. Its elbow or knee follows from that, unless it is given too. */
export type Limb = Point | [x: number, y: number, jointX: number, jointY: number];

export type Material = 'frame' | 'pad' | 'accent';

/** A piece of equipment: a thick line through points, a disc or a block. */
export type Gear =
  | { kind: 'line' | 'curve'; points: Point[]; width: number; material: Material }
  | { kind: 'disc'; points: [Point]; radius: number; material: Material }
  | { kind: 'block'; points: [Point, Point]; material: Material };

export type Pose = {
  /** From the side the figure faces right; lying on its back, it has its head on the left. */
  view: 'side' | 'front';
  hip: Point;
  neck: Point;
  /** The near (or right-hand) limb, then the other. One alone is repeated, or mirrored. */
  hands: Limb[];
  feet: Limb[];
  /** Where the head is, when not in line with the back. */
  head?: Point;
  /** Rounds the back, or hollows it when negative. */
  curve?: number;
  holds?: 'barbell' | 'dumbbells' | 'dumbbell' | 'kettlebell' | 'ball' | 'bar' | 'gloves';
  /** Behind the figure. */
  gear?: Gear[];
  /** In front of it. */
  over?: Gear[];
  hasMat?: boolean;
};

type Extras = Omit<Pose, 'view' | 'hip' | 'neck' | 'hands' | 'feet'>;
type Trunk = [hipX: number, hipY: number, neckX: number, neckY: number];

const seenFrom =
  (view: Pose['view']) =>
  ([hipX, hipY, neckX, neckY]: Trunk, hands: Limb[], feet: Limb[], extras: Extras = {}): Pose => ({
    view,
    hip: [hipX, hipY],
    neck: [neckX, neckY],
    hands,
    feet,
    ...extras,
  });

export const side = seenFrom('side');
export const front = seenFrom('front');
