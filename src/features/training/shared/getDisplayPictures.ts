/*
 * Asks for an exercise's thumbnail in three qualities at once and returns those that gave a URI.
 */
import { getExerciseThumbnail, thumbnailQuality } from '@/app/media/getExerciseThumbnail';
import type { ExerciseContent } from '@/stores/training/exerciseApi';

export type DisplayPicture = { uri: string; width: number; height: number };

/**
 * This is also the order of the result, whichever lookup ends first. A quality without a URI is
 * dropped and the others move up.
 */
const qualities = [thumbnailQuality.hq, thumbnailQuality.sd, thumbnailQuality.max];

/** The candidates for an exercise's large picture. Never rejects. */
export async function getDisplayPictures({
  pictureFileName,
  videoLink,
}: ExerciseContent): Promise<DisplayPicture[]> {
  const uris = await Promise.all(
    qualities.map((quality) => getExerciseThumbnail(pictureFileName, videoLink, { quality })),
  );
  return uris.flatMap((uri) => (uri ? { uri, width: 0, height: 0 } : []));
}
