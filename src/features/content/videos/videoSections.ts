import { asList } from '@/app/http/checkedQueries';
import type { VideoLibraryEntry, VideoLibraryVideo } from '@/stores/video/videoLibraryApi';
import { videosOf } from '@/stores/video/videosOf';
import type { OpenedLibrary } from '../contentRoutes';

export type VideoSection = { title: string; videos: VideoLibraryVideo[] };

type Opening = { library: OpenedLibrary; category?: string; foldersToSkip?: string[] };

/** A flat list has the five filters, folders have a search. */
export const hasAdvancedFilters = ({ library, category }: Opening): boolean =>
  !library.uri && (library.category === 'list' || Boolean(category));

/** What the screen shows of a library. No section at all means that there is nothing to show. */
export function toVideoSections(entries: VideoLibraryEntry[], opening: Opening): VideoSection[] {
  const { library, foldersToSkip = [] } = opening;
  const asOne = (videos: VideoLibraryVideo[]) =>
    videos.length > 0 ? [{ title: library.title ?? '', videos }] : [];
  if (library.uri) return asOne(asList(entries.find(({ uri }) => uri === library.uri)?.videos));
  if (hasAdvancedFilters(opening)) return asOne(videosOf(entries));
  return entries
    .filter(({ uri }) => !uri || !foldersToSkip.includes(uri))
    .map(({ name, videos }) => ({ title: name ?? '', videos: asList(videos) }));
}

/** The videos of the chosen folder, or of all, whose name contains the search text. */
export function searchVideos(
  sections: VideoSection[],
  search: string,
  folder?: string,
): VideoLibraryVideo[] {
  const chosen = sections.find(({ title }) => title === folder);
  const videos = (chosen ? [chosen] : sections).flatMap((section) => section.videos);
  if (!search.trim()) return videos;
  return videos.filter(({ name }) => name?.toLowerCase().includes(search.toLowerCase()));
}
