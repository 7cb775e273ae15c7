import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { getURLPicturePath } from './getURLPicturePath';
import { videoLinkParser } from './videoLinkParser';
import { webAddresses } from './webAddresses';

/** Only the stills of YouTube come in several sizes. */
export const thumbnailQuality = {
  low: 'default',
  mq: 'mqdefault',
  hq: 'hqdefault',
  sd: 'sddefault',
  max: 'maxresdefault',
} as const;

type Options = { quality?: (typeof thumbnailQuality)[keyof typeof thumbnailQuality] };
type Optional = string | null | undefined;

const apiVimeoGetVideoInfo = (videoId: string): RequestPair<{ thumbnailLarge: string }> =>
  initQueryManager().queryJSON(apiPath('apiVimeo', 'videoInfo', videoId));

const vimeoThumbnails = new Map<string, Promise<string | null>>();

/** Asks for each video once: rows of a list come and go, and screens want several qualities. */
function getVimeoThumbnail(videoId: string): Promise<string | null> {
  const known = vimeoThumbnails.get(videoId);
  if (known) return known;
  const thumbnail = apiVimeoGetVideoInfo(videoId)[0].then(
    (info) => info?.thumbnailLarge ?? null,
    () => {
      vimeoThumbnails.delete(videoId);
      return null;
    },
  );
  vimeoThumbnails.set(videoId, thumbnail);
  return thumbnail;
}

/** The address of a picture or, without one, of its video's still, as far as it is known at once. */
export function getExerciseThumbnailSync(
  picture: Optional,
  videoLink: Optional,
  { quality = thumbnailQuality.mq }: Options = {},
): string | null {
  if (picture) return getURLPicturePath(picture);
  const video = videoLinkParser(videoLink);
  if (video?.type !== 'youtube') return null;
  return `${webAddresses.youtubePictures}/vi/${video.videoId}/${quality}.jpg`;
}

/** The same for every kind of video: the server knows the stills of Vimeo. */
export async function getExerciseThumbnail(
  picture: Optional,
  videoLink: Optional,
  options?: Options,
): Promise<string | null> {
  const known = getExerciseThumbnailSync(picture, videoLink, options);
  if (known) return known;
  const video = videoLinkParser(videoLink);
  return video?.type === 'vimeo' ? getVimeoThumbnail(video.videoId) : null;
}
