import { asList } from '@/app/http/checkedQueries';
import {
  isInBand,
  type VideoFilterChoices,
  type VideoFilterSetting,
} from '@/stores/content/videoFilterChoices';
import {
  type VideoLibraryEntry,
  type VideoLibraryVideo,
  videosOf,
} from '@/stores/content/videoLibraryApi';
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

const chosenOf = <Choice extends { id: number }>(choices: Choice[], ids: readonly number[] = []) =>
  choices.filter(({ id }) => ids.includes(id));

/** The videos that pass all five filters. With durations chosen, the shortest band comes first. */
export function filterVideos(
  videos: VideoLibraryVideo[],
  setting: VideoFilterSetting,
  choices: VideoFilterChoices,
): VideoLibraryVideo[] {
  const { categoryList, coachNameList } = setting;
  const difficulties = chosenOf(choices.difficultyList, setting.difficultyList);
  const tags = chosenOf(choices.tagsList, setting.tagsList);
  const bands = chosenOf(choices.durationList, setting.durationList);

  const passing = videos.filter(
    (video) =>
      (!categoryList || categoryList.includes(video.category ?? '')) &&
      (!coachNameList || coachNameList.includes(video.coachName ?? '')) &&
      (tags.length === 0 || tags.some(({ name }) => asList(video.tags).includes(name))) &&
      (difficulties.length === 0 ||
        difficulties.some(({ name }) => name.toLowerCase() === video.difficulty?.toLowerCase())),
  );
  if (bands.length === 0) return passing;
  return bands.flatMap((band) => passing.filter((video) => isInBand(video, band)));
}
