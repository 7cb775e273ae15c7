import { getExerciseThumbnailSync, thumbnailQuality } from './getExerciseThumbnail';
import { useVimeoThumbnail } from './useVimeoThumbnail';
import { videoLinkParser } from './videoLinkParser';

type PictureSource = { uri: string; width: number; height: number };

const qualities = [thumbnailQuality.max, thumbnailQuality.sd, thumbnailQuality.hq];

/**
 * A record's picture to be shown large, the best quality first, and whether its video can be played
 * in the app. There is no list yet while a still is being asked for.
 */
export function useThumbnailPictureVideo({
  picture,
  videoUrl,
}: {
  picture?: string | null;
  videoUrl?: string | null;
}): [sources: PictureSource[] | undefined, isEmbed: boolean] {
  const vimeoThumbnail = useVimeoThumbnail(picture, videoUrl);
  const isEmbed = videoLinkParser(videoUrl) !== undefined;
  if (vimeoThumbnail === undefined) return [undefined, isEmbed];
  const sources = qualities
    .map((quality) => getExerciseThumbnailSync(picture, videoUrl, { quality }) ?? vimeoThumbnail)
    .flatMap((uri) => (uri ? { uri, width: 0, height: 0 } : []));
  return [sources, isEmbed];
}
