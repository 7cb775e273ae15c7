import { getExerciseThumbnailSync } from './getExerciseThumbnail';
import { useVimeoThumbnail } from './useVimeoThumbnail';

/** A record's picture, or its video's still, to be shown small. Null while there is none. */
export function useThumbnailPicture(
  picture: string | null | undefined,
  videoLink: string | null | undefined,
): [{ uri: string | null }] {
  const vimeoThumbnail = useVimeoThumbnail(picture, videoLink);
  return [{ uri: getExerciseThumbnailSync(picture, videoLink) ?? vimeoThumbnail ?? null }];
}
