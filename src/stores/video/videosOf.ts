import { asList } from '@/app/http/checkedQueries';
import type { VideoLibraryEntry, VideoLibraryVideo } from './videoLibraryApi';

/** All videos of a library, whether it lists them itself or in folders. */
export const videosOf = (entries: VideoLibraryEntry[]): VideoLibraryVideo[] =>
  // Not the first entry alone decides: one video without a link must not empty the list.
  entries.some(({ videoLink, videoHlsLink }) => videoLink || videoHlsLink)
    ? entries
    : entries.flatMap(({ videos }) => asList(videos));
