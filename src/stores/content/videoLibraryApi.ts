import type { Edition } from '@/app/config/editions';
import { apiPath } from '@/app/http/apiPath';
import { asList, queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, isTemporaryFailure, type RequestPair } from '@/app/http/QueryManager';
import { allOf, mapAnswer, type ReadPair } from '@/app/loading/pending';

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

const videoTexts = [
  'name',
  'videoHlsLink',
  'videoLink',
  'pictureHd',
  'pictureLink',
  'category',
  'coachName',
  'difficulty',
] as const;

/** A library consists either of folders or of videos. */
export type VideoLibraryEntry = VideoLibraryFolder & VideoLibraryVideo;

export const getVideoLibrary = (clubId: string, name: string): RequestPair<VideoLibraryEntry[]> =>
  queryList<VideoLibraryEntry>(
    apiPath('videoLibrary', 'search', { clubId, videoLibrary: name }),
    {},
    {
      optionalTexts: [...videoTexts, 'uri', 'firstVideoPictureLink'],
      holds: { videos: { optionalTexts: videoTexts } },
    },
  );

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
  queryRecord<{ videoUrl?: string | null }>(
    apiPath('exerciseProvider', id, { name, type }),
    {},
    { optionalTexts: ['videoUrl'] },
  );

type Check = { granted: VideoLibraryRow[]; error?: unknown };

/**
 * The libraries whose access check succeeds. Rejects when none does and one has not been answered:
 * a failure that passes must not hide the videos for good.
 */
export function keepAccessible(
  clubId: string,
  rows: VideoLibraryRow[],
): ReadPair<VideoLibraryRow[]> {
  const requests = rows.map((row): RequestPair<Check> => {
    const [answer, request] = checkVideoLibraryAccess(clubId, row.name);
    return [
      answer.then(
        () => ({ granted: [row] }),
        (error) => ({ granted: [], error }),
      ),
      request,
    ];
  });
  return mapAnswer(allOf<Check[]>(...requests), (checks) => {
    const granted = checks.flatMap((check) => check.granted);
    const unanswered = checks.find(({ error }) => isTemporaryFailure(error));
    if (granted.length === 0 && unanswered) throw unanswered.error;
    return granted;
  });
}

/** All videos of a library, whether it lists them itself or in folders. */
export const videosOf = (entries: VideoLibraryEntry[]): VideoLibraryVideo[] =>
  // Not the first entry alone decides: one video without a link must not empty the list.
  entries.some(({ videoLink, videoHlsLink }) => videoLink || videoHlsLink)
    ? entries
    : entries.flatMap(({ videos }) => asList(videos));

export type VideoLibraryRow = {
  /** Place of its title in the catalog's list of titles. */
  id: number;
  /** What the server calls it. */
  name: string;
  pictureName: string;
  category: 'folder' | 'list' | 'live';
  /** Makes it show one folder of the library. */
  uri?: string;
};

export const builtInLibraries: VideoLibraryRow[] = [
  { id: 0, name: 'lesMills', pictureName: 'PictureVideoLibraryLesMills', category: 'folder' },
  { id: 1, name: 'vimeo', pictureName: 'PictureVimeo', category: 'folder' },
  { id: 2, name: 'clubVOD', pictureName: 'PictureDefault', category: 'list' },
  { id: 3, name: 'live', pictureName: 'PictureVideoLibraryLive', category: 'live' },
  { id: 4, name: 'waf', pictureName: 'PictureVideoLibraryWAF', category: 'folder' },
  { id: 5, name: 'myBestLife', pictureName: 'PictureVideoLibraryMBL', category: 'folder' },
];

export type TitleSources = {
  edition: Pick<
    Edition,
    'customVideoLibraryList' | 'customVodLibrarySectionLabel' | 'customVodLibraryLabelVimeo'
  >;
  texts: { videoLibraries: readonly string[]; quorvaneVideoLibrary: readonly string[] };
  /** What the club calls its own library. */
  clubLabel?: string | null;
};

export function getLibraryTitle(row: VideoLibraryRow, sources: TitleSources): string {
  const { edition, texts, clubLabel } = sources;
  const hasOwnList = edition.customVideoLibraryList !== undefined;
  const title = (hasOwnList ? texts.quorvaneVideoLibrary : texts.videoLibraries)[row.id] ?? '';
  if (row.name !== 'vimeo') return edition.customVodLibrarySectionLabel ?? title;
  if (row.uri) return title;
  return hasOwnList ? clubLabel || title : (edition.customVodLibraryLabelVimeo ?? title);
}

/** Folders that are libraries of their own, and are therefore left out of their library's view. */
export const getFoldersToSkip = (rows: VideoLibraryRow[]): string[] =>
  rows.flatMap(({ category, uri }) => (category === 'list' && uri ? [uri] : []));
