import { useEffect, useState } from 'react';
import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { getURLPicturePath, videoLinkParser, webAddresses } from './webAddresses';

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

type VideoInfo = { thumbnailLarge?: string | null };

const apiVimeoGetVideoInfo = (videoId: string): RequestPair<VideoInfo> =>
  queryRecord<VideoInfo>(
    apiPath('apiVimeo', 'videoInfo', videoId),
    {},
    { optionalTexts: ['thumbnailLarge'] },
  );

const vimeoThumbnails = new Map<string, Promise<string | null>>();

/** Asks for each video once: rows of a list come and go, and screens want several qualities. */
function getVimeoThumbnail(videoId: string): Promise<string | null> {
  const known = vimeoThumbnails.get(videoId);
  if (known) return known;
  const thumbnail = apiVimeoGetVideoInfo(videoId)[0].then(
    ({ thumbnailLarge }) => thumbnailLarge ?? null,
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

/** A still that only the server knows: undefined until it responds, null when there is none. */
function useVimeoThumbnail(
  picture: string | null | undefined,
  videoLink: string | null | undefined,
): string | null | undefined {
  const link = !picture && videoLinkParser(videoLink)?.type === 'vimeo' ? videoLink : null;
  const [answer, setAnswer] = useState<{ link: string; uri: string | null }>();

  useEffect(() => {
    if (!link) return;
    let isWanted = true;
    getExerciseThumbnail(null, link).then((uri) => {
      if (isWanted) setAnswer({ link, uri });
    });
    return () => {
      isWanted = false;
    };
  }, [link]);

  if (!link) return null;
  return answer?.link === link ? answer.uri : undefined;
}

/** A record's picture, or its video's still, to be shown small. Null while there is none. */
export function useThumbnailPicture(
  picture: string | null | undefined,
  videoLink: string | null | undefined,
): [{ uri: string | null }] {
  const vimeoThumbnail = useVimeoThumbnail(picture, videoLink);
  return [{ uri: getExerciseThumbnailSync(picture, videoLink) ?? vimeoThumbnail ?? null }];
}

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
