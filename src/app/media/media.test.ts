/*
 * Checks how picture names, club accounts and video links become addresses, and how a record
 * without a picture gets the still of its video. Most tests call plain functions and compare what
 * comes back. The last one replaces the global `fetch`, because a Vimeo still has to be asked for,
 * and its steps build on each other: the number of requests at the end counts the whole test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import {
  getExerciseThumbnail,
  getExerciseThumbnailSync,
  thumbnailQuality,
} from './getExerciseThumbnail';
import {
  getInstagramURLFromAccount,
  getURLPicturePath,
  parseBannerUrl,
  videoLinkParser,
} from './webAddresses';

// Runs after a failed test too, so a stubbed `fetch` doesn't reach the next one.
afterEach(() => vi.unstubAllGlobals());

test('pictures and pages are named in full or by their short name', () => {
  const storage = 'http://localhost:4000/media/';
  expect(getURLPicturePath('yoga.jpg')).toBe(`${storage}yoga.jpg`);
  expect(getURLPicturePath('https://club.test/yoga.jpg')).toBe('https://club.test/yoga.jpg');
  expect(getURLPicturePath(null)).toBeNull();
  const placeholder = { bannerPlaceholder: 'b.jpg' };
  expect(parseBannerUrl({ ...placeholder, blurredPictureFileName: 'a.jpg' })).toBe(
    `${storage}a.jpg`,
  );
  // `??` passes over null, so the placeholder "b.jpg" takes the place of the missing name.
  expect(parseBannerUrl({ ...placeholder, blurredPictureFileName: null })).toBe(`${storage}b.jpg`);
  expect(parseBannerUrl({})).toBeNull();
  expect(getInstagramURLFromAccount('myclub')).toBe('https://www.instagram.com/myclub');
  expect(getInstagramURLFromAccount('https://club.test/ig')).toBe('https://club.test/ig');
});

test.each([
  ['https://www.youtube.com/watch?v=a_B-1&t=30', 'youtube', 'a_B-1'],
  ['http://youtu.be/a_B-1?t=30', 'youtube', 'a_B-1'],
  ['https://vimeo.com/123456/abc', 'vimeo', '123456'],
  ['https://player.vimeo.com/video/123456?h=1', 'vimeo', '123456'],
  ['https://youtube.com/watch?v=a_B-1', undefined, undefined],
  ['see https://vimeo.com/123456', undefined, undefined],
  ['', undefined, undefined],
  [null, undefined, undefined],
])('the video behind %s is %s %s', (link, type, videoId) => {
  const video = videoLinkParser(link);
  // A refused link gives undefined as a whole, which `?.` turns into two undefined fields, so that
  // it fits the same table.
  expect([video?.type, video?.videoId]).toEqual([type, videoId]);
});

test('a video is played from the address that the club gives', () => {
  const link = 'https://youtu.be/a1';
  const options = '/embed/a1/?rel=0&playsinline=1&loop=1&autoplay=1&fs=0';
  expect(videoLinkParser(link)?.embedURL).toBe(`https://www.youtube.com${options}`);
  expect(videoLinkParser(link, { youtubeBaseUrl: 'https://tube.test' })?.embedURL).toBe(
    `https://tube.test${options}`,
  );
  expect(videoLinkParser('https://vimeo.com/12')?.embedURL).toBe(
    'https://player.vimeo.com/video/12',
  );
});

test('a record without a picture shows the still of its video', async () => {
  const vimeo = 'https://vimeo.com/77';
  const youtube = 'https://youtu.be/a1';
  const fetch = vi.fn<() => Promise<Response>>();
  vi.stubGlobal('fetch', fetch);
  // An empty picture counts as none. YouTube's address follows from the id alone, here "a1", so no
  // request is needed.
  expect(getExerciseThumbnailSync('', youtube, { quality: thumbnailQuality.hq })).toBe(
    'https://img.youtube.com/vi/a1/hqdefault.jpg',
  );
  expect(await getExerciseThumbnail('https://club.test/a.jpg', vimeo)).toBe(
    'https://club.test/a.jpg',
  );
  expect([getExerciseThumbnailSync(null, vimeo), await getExerciseThumbnail(null, null)]).toEqual([
    null,
    null,
  ]);

  // The failure comes first, for the same video, so that the next calls also show that it isn't
  // remembered as an answer.
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  expect(await getExerciseThumbnail(null, vimeo)).toBeNull();
  fetch.mockResolvedValueOnce(Response.json({ thumbnailLarge: 'https://stills.test/77' }));
  // All three calls start before any is awaited, so they overlap and have to share one request.
  const stills = Array.from({ length: 3 }, () => getExerciseThumbnail(null, vimeo));
  expect(new Set(await Promise.all(stills))).toEqual(new Set(['https://stills.test/77']));
  // One failed request and one shared by three callers make two; the calls further up must have
  // made none.
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(fetch).toHaveBeenLastCalledWith(
    expect.stringMatching(/apiVimeo\/videoInfo\/77$/),
    expect.anything(),
  );
});
