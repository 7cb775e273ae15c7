import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query, queryJSON } = initQueryManager();

export type VideoLibraryVideo = {
  id?: string | null;
  name?: string | null;
  /** A stream, played in preference to `videoLink`. */
  videoHlsLink?: string | null;
  videoLink?: string | null;
  pictureHd?: string | null;
  pictureLink?: string | null;
  category?: string | null;
  /** In seconds. */
  duration?: number | null;
  coachName?: string | null;
  difficulty?: string | null;
  tags?: string[] | null;
};

type VideoLibraryFolder = {
  name?: string | null;
  uri?: string | null;
  firstVideoPictureLink?: string | null;
  videos?: VideoLibraryVideo[] | null;
};

/** A library consists either of folders or of videos. */
export type VideoLibraryEntry = VideoLibraryFolder & VideoLibraryVideo;

export const getVideoLibrary = (clubId: string, name: string): RequestPair<VideoLibraryEntry[]> =>
  queryList(apiPath('videoLibrary', 'search', { clubId, videoLibrary: name }));

/** Resolves when the member may open the library. */
export const checkVideoLibraryAccess = (clubId: string, name: string): RequestPair<unknown> =>
  query(apiPath('videoLibrary', 'checkAccess', { clubId, videoLibrary: name }));

export const videoAnalyticsPost = (body: object): RequestPair<unknown> =>
  queryJSON(apiPath('videoLibrary', 'videoAnalytics'), { method: 'POST', body });

export const videoAnalyticsPatch = (body: object): RequestPair<unknown> =>
  queryJSON(apiPath('videoLibrary', 'videoAnalytics'), { method: 'PATCH', body });

/** Where an outside provider keeps the video of one of its exercises. */
export const exerciseProviderGet = (
  id: string | number,
  { name, type }: { name?: string | null; type?: string | null },
): RequestPair<{ videoUrl?: string | null }> =>
  queryRecord(apiPath('exerciseProvider', id, { name, type }));
