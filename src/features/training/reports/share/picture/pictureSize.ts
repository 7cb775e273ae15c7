import { RATIO_SQUARE, RATIO_STORY } from '@/stores/reference/shareOptions';

export type PictureMode = 'square' | 'story';

/** The picture is laid out at this width on every screen, so all members share the same design. */
export const designWidth = 360;
export const fileWidthInPixels = 1080;

export const pictureHeight = (mode: PictureMode, width: number): number =>
  width / (mode === 'story' ? RATIO_STORY : RATIO_SQUARE);
