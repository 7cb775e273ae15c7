/*
 * Checks the filters, the sections and the search against four small videos. Each result is
 * reduced to a string of ids, so one comparison covers both which videos are left and their order.
 */
import { expect, test } from 'vitest';
import {
  getVideoFilterChoices,
  type VideoFilterSetting,
} from '@/stores/content/videoFilterChoices';
import type { VideoLibraryVideo } from '@/stores/content/videoLibraryApi';
import { filterVideos, searchVideos, toVideoSections } from './videoRules';

const idsOf = (videos: VideoLibraryVideo[]) => videos.map(({ id }) => id).join('');

/**
 * The gaps are deliberate cases for the rules: "d" has no name and null tags, "b" has no category,
 * and "a" and "b" spell their difficulty differently.
 */
const videos = [
  { id: 'a', name: 'Long Run', duration: 12_000, category: 'Cardio', difficulty: 'Easy' },
  { id: 'b', name: 'Run club', duration: 600, coachName: 'Maya', difficulty: 'EASY' },
  { id: 'c', name: 'Plank', duration: 300, category: 'Core', tags: ['Mat', 'Quiet'] },
  { id: 'd', duration: 1800, category: 'Core', coachName: 'Tom', tags: null },
];
/**
 * The choices are built from the videos above, so changing those can shift the ids used in the
 * table below.
 */
const choices = getVideoFilterChoices(videos, {
  coachName: { empty: 'Unknown' },
  duration: { lowerThan5Min: '', between5MinAnd10: '', between10MinAnd30: '', greaterThan30: '' },
});

// Bands 3, 1 and 0 are given in reverse, yet the shortest comes first: 300, 600, then 12,000
// seconds. Id 7 matches no choice, so those filters fall away. In the last case the empty coach
// name lets "c" pass, while "d" fails because of Tom.
test.each<[VideoFilterSetting, string]>([
  [{ durationList: [3, 1, 0] }, 'cba'],
  [{ durationList: [2] }, 'd'],
  [{ difficultyList: [0] }, 'ab'],
  [{ tagsList: [1] }, 'c'],
  [{ tagsList: [7], difficultyList: [7] }, 'abcd'],
  [{ coachNameList: ['', 'Maya'], categoryList: ['Core'] }, 'c'],
])('the filters %j leave the videos "%s"', (setting, ids) => {
  expect(idsOf(filterVideos(videos, setting, choices))).toBe(ids);
});

const folders = [
  { name: 'Outside', uri: '/1', videos: videos.slice(0, 2) },
  { name: 'Inside', uri: '/2', videos: videos.slice(2) },
  { name: 'Soon', uri: '/3' },
];
const library = { name: 'vimeo', category: 'folder' } as const;

// "Soon" has no videos but remains as an empty section. An opened uri wins over foldersToSkip, and
// an unknown one gives no section.
test.each<[Parameters<typeof toVideoSections>[1], string[]]>([
  [{ library, foldersToSkip: ['/1'] }, ['cd', '']],
  [{ library, category: 'Core' }, ['abcd']],
  [{ library: { ...library, category: 'list', uri: '/2' }, foldersToSkip: ['/2'] }, ['cd']],
  [{ library: { ...library, uri: '/gone' } }, []],
])('a library opened as %j has the sections %j', (opening, sections) => {
  expect(toVideoSections(folders, opening).map((one) => idsOf(one.videos))).toEqual(sections);
});

// The search text isn't trimmed for matching: "run " finds "Run club" but not "Long Run", which
// ends without a space.
test.each([
  ['  ', undefined, 'abcd'],
  ['RUN', undefined, 'ab'],
  ['run ', undefined, 'b'],
  ['n', 'Inside', 'c'],
])('a search for "%s" in folder %s finds "%s"', (search, folder, ids) => {
  expect(idsOf(searchVideos(toVideoSections(folders, { library }), search, folder))).toBe(ids);
});
