/*
 * Narrows a list of videos by category, coach, tag, difficulty and duration. Categories and
 * coaches are compared by name, while the other three settings hold ids that are first looked up
 * among the choices. A video has to pass every kind of filter, but one match within a kind is
 * enough.
 */
import { asList } from '@/app/http/checkedQueries';
import type { VideoFilterChoices, VideoFilterSetting } from '@/stores/video/videoFilterChoices';
import { isInBand } from '@/stores/video/videoFilterChoices';
import type { VideoLibraryVideo } from '@/stores/video/videoLibraryApi';

/**
 * Keeps the order of the choices, not of the ids, and drops unknown ids. If no id is known, that
 * filter is off.
 */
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
  // Within a band the videos keep their incoming order.
  if (bands.length === 0) return passing;
  return bands.flatMap((band) => passing.filter((video) => isInBand(video, band)));
}
