import type iconSet from '@iconify-json/noto/icons.json';
import { ownAddress } from '../http/ownAddress.ts';
import { idOf } from '../kit/ids.ts';
import { createRandom } from '../kit/random.ts';
import type { DishName } from './dish/dishes.ts';
import type { PoseName } from './poseNames.ts';
import { type Tint, tintNames } from './tints.ts';

// An address says all about its picture, which `subjects/media` draws when it is requested.

/** A name of the Noto emoji set. Only its types are read here, so a wrong name doesn't compile. */
export type IconName = keyof (typeof iconSet)['icons'];

/** The large icon, and up to two small ones beside it. */
export type Icons = readonly [IconName, IconName?, IconName?];

type Look = {
  /** Follows from the motif unless given. */
  tint?: Tint;
  /** `deep` bears white text. */
  ground?: 'light' | 'deep';
  /** Width over height, from 0.4 to 4; 1.5 unless given. The motif survives a square crop. */
  aspect?: number;
};

function address(kind: string, motif: string, { tint, ground = 'light', aspect = 1.5 }: Look) {
  const hue = tint ?? createRandom(motif).pick(tintNames);
  return ownAddress(`pictures/${kind}/${hue}-${ground}-${Math.round(aspect * 100)}/${motif}.svg`);
}

/** A still life, for a product, an article, a class or a tile. */
export const iconPicture = (icons: Icons, look: Look = {}): string =>
  address('icons', icons.filter(Boolean).join('_'), look);

/** A figure at an exercise, for an exercise, a workout or a class. */
export const figurePicture = (pose: PoseName, look: Look = {}): string =>
  address('figure', pose, look);

/** A recipe's dish, plated and seen from above. */
export const dishPicture = (dish: DishName): string => ownAddress(`pictures/dish/${dish}.svg`);

/** A square portrait. The same name always has the same face. */
export const avatarPicture = (name: string, gender: 'female' | 'male'): string =>
  ownAddress(`pictures/avatar/${gender}/${idOf(name).slice(0, 8)}.svg`);

/** One short clip of an exercising figure. */
export const demoClip = {
  mp4: ownAddress('clips/workout.mp4'),
  hls: ownAddress('clips/workout.m3u8'),
  durationInSeconds: 12,
};
