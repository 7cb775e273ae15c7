import { asList } from '@/app/http/checkedQueries';
import type { VideoLibraryVideo } from './videoLibraryApi';

const bands = [
  { id: 0, text: 'lowerThan5Min', min: 0, max: 300 },
  { id: 1, text: 'between5MinAnd10', min: 300, max: 600 },
  { id: 2, text: 'between10MinAnd30', min: 600, max: 1800 },
  { id: 3, text: 'greaterThan30', min: 1800, max: Number.POSITIVE_INFINITY },
] as const;

type Texts = {
  coachName: { empty: string };
  duration: Record<(typeof bands)[number]['text'], string>;
};

export type VideoFilterSetting = {
  categoryList?: readonly string[];
  durationList?: readonly number[];
  /** An empty name stands for the videos without a coach. */
  coachNameList?: readonly string[];
  /** These two hold positions in the lists of choices. */
  difficultyList?: readonly number[];
  tagsList?: readonly number[];
};

export const isInBand = ({ duration }: VideoLibraryVideo, band: { min: number; max: number }) =>
  band.min < (duration ?? 0) && (duration ?? 0) <= band.max;

const distinct = (texts: (string | null | undefined)[]): string[] =>
  [...new Set(texts)].filter((text): text is string => Boolean(text));

const byPosition = (name: string, id: number) => ({ id, name });

/** What the videos can be filtered by, each value in the order in which it is first met. */
export const getVideoFilterChoices = (videos: VideoLibraryVideo[], texts: Texts) => ({
  categoryList: distinct(videos.map(({ category }) => category)).map((id) => ({ id, name: id })),
  durationList: bands
    .filter((band) => videos.some((video) => isInBand(video, band)))
    .map(({ text, ...band }) => ({ ...band, name: texts.duration[text] })),
  coachNameList: [...new Set(videos.map(({ coachName }) => coachName ?? ''))].map((id) => ({
    id,
    name: id || texts.coachName.empty,
  })),
  difficultyList: distinct(videos.map(({ difficulty }) => difficulty)).map(byPosition),
  tagsList: distinct(videos.flatMap(({ tags }) => asList(tags))).map(byPosition),
});

export type VideoFilterChoices = ReturnType<typeof getVideoFilterChoices>;
