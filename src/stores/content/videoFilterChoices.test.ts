/*
 * Checks the pure functions that prepare videos for display: the filter choices, the flattening of
 * folders and the title of a library. Small tables of cases cover the band limits and the order in
 * which title sources win.
 */
import { expect, test } from 'vitest';
import { getVideoFilterChoices } from './videoFilterChoices';
import {
  getLibraryTitle,
  type TitleSources,
  type VideoLibraryRow,
  videosOf,
} from './videoLibraryApi';

/**
 * One letter per band lets a string such as "bd" spell the expected list.
 */
const texts = {
  coachName: { empty: 'Unknown' },
  duration: {
    lowerThan5Min: 'a',
    between5MinAnd10: 'b',
    between10MinAnd30: 'c',
    greaterThan30: 'd',
  },
};

// Upper limits belong to the band: 300 is still "a", 301 and 600 are "b", and 1800 is "c". A null
// duration counts as 0, which lies in no band. The result follows the order of the bands, not of
// the videos.
test.each([
  [[300], 'a'],
  [[20_000, 301, 600], 'bd'],
  [[1800, null], 'c'],
])('videos of %j seconds offer the bands "%s"', (durations, bands) => {
  const { durationList } = getVideoFilterChoices(
    durations.map((duration) => ({ duration })),
    texts,
  );
  expect(durationList.map(({ name }) => name)).toEqual([...bands]);
});

test('each value is offered once, and videos without a coach share one choice', () => {
  // A null coach and an absent one both become the empty name, hence a single "Unknown".
  const videos = [
    { category: 'Yoga', tags: ['Mat', 'Calm'], coachName: null },
    { difficulty: 'Easy', tags: null, coachName: 'Maya' },
    { category: 'Yoga', tags: ['Calm'] },
  ];
  expect(getVideoFilterChoices(videos, texts)).toMatchObject({
    categoryList: [{ id: 'Yoga' }],
    coachNameList: [{ name: 'Unknown' }, { id: 'Maya' }],
    difficultyList: [{ id: 0, name: 'Easy' }],
    tagsList: [
      { id: 0, name: 'Mat' },
      { id: 1, name: 'Calm' },
    ],
  });
});

test('folders give their videos, and a list stays one although its first video has no link', () => {
  const [broken, video] = [{ id: 'a' }, { id: 'b', videoLink: 'https://club.test/b.mp4' }];
  // No entry has a link of its own here, so the nested videos are taken, and the folder without
  // videos adds nothing.
  expect(videosOf([{ name: 'Empty' }, { videos: [broken, video] }])).toEqual([broken, video]);
  expect(videosOf([broken, video])).toEqual([broken, video]);
});

const labels = { customVodLibrarySectionLabel: 'section', customVodLibraryLabelVimeo: 'label' };
/**
 * Even an empty list counts as the edition's own, since only undefined means none.
 */
const ownList = { ...labels, customVideoLibraryList: [] };

// The club's name for its library applies only to `vimeo` without a `uri` under an own list, and
// an empty one gives way to the catalog's title.
test.each<[Partial<VideoLibraryRow>, TitleSources['edition'], string, string]>([
  [{ name: 'waf' }, {}, 'club', 'built in'],
  [{ name: 'waf' }, labels, 'club', 'section'],
  [{}, labels, 'club', 'label'],
  [{}, ownList, 'club', 'club'],
  [{}, ownList, '', 'own'],
  [{ uri: '/folders/1' }, ownList, 'club', 'own'],
])(
  'library %j of edition %j, called "%s" by the club: "%s"',
  (fields, edition, clubLabel, title) => {
    const row: VideoLibraryRow = {
      id: 0,
      name: 'vimeo',
      pictureName: '',
      category: 'list',
      ...fields,
    };
    const titles = { videoLibraries: ['built in'], quorvaneVideoLibrary: ['own'] };
    expect(getLibraryTitle(row, { edition, clubLabel, texts: titles })).toBe(title);
  },
);
