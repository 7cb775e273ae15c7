/*
 * Renders the two picture hooks with a stubbed `fetch` whose response is held back, to see what
 * they give before and after the server responds. Stills of Vimeo are kept by video id for as long
 * as the module lives, so each test takes an id of its own; a repeated one would be answered
 * without `fetch`.
 */
import { cleanup, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useThumbnailPicture, useThumbnailPictureVideo } from './getExerciseThumbnail';

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/** A server that knows the still of one video, and responds when it is told to. */
function stubServer() {
  const answer = Promise.withResolvers<Response>();
  vi.stubGlobal('fetch', () => answer.promise);
  return (thumbnailLarge: string) => answer.resolve(Response.json({ thumbnailLarge }));
}

test('a row that is used again never shows the picture of its former record', async () => {
  const answer = stubServer();
  const { result, rerender } = renderHook(
    ({ picture, link }: Record<string, string>) => useThumbnailPicture(picture, link),
    { initialProps: { picture: 'https://club.test/a.jpg' } as Record<string, string> },
  );
  expect(result.current).toEqual([{ uri: 'https://club.test/a.jpg' }]);
  rerender({ link: 'https://vimeo.com/1' });
  expect(result.current).toEqual([{ uri: null }]);
  answer('https://stills.test/1');
  await waitFor(() => expect(result.current).toEqual([{ uri: 'https://stills.test/1' }]));
  // The hook still holds the answer for video 1, but gives it only while the link is the same.
  rerender({});
  expect(result.current).toEqual([{ uri: null }]);
});

test('a large picture comes in three qualities and says whether there is a video', async () => {
  const answer = stubServer();
  const { result, rerender } = renderHook(useThumbnailPictureVideo, {
    initialProps: { videoUrl: 'https://youtu.be/a1' } as Record<string, string>,
  });
  const still = (uri: string) => ({ uri, width: 0, height: 0 });
  expect(result.current).toEqual([
    ['maxresdefault', 'sddefault', 'hqdefault'].map((name) =>
      still(`https://img.youtube.com/vi/a1/${name}.jpg`),
    ),
    true,
  ]);
  rerender({ videoUrl: 'https://vimeo.com/2' });
  // Undefined means that the still is being asked for, unlike the empty list below, which means no
  // picture.
  expect(result.current).toEqual([undefined, true]);
  answer('https://stills.test/2');
  // The server gives one still for a Vimeo video, so it fills all three qualities.
  await waitFor(() =>
    expect(result.current).toEqual([Array(3).fill(still('https://stills.test/2')), true]),
  );
  rerender({});
  expect(result.current).toEqual([[], false]);
});

test('a video whose still has no address brings no picture', async () => {
  const answer = stubServer();
  const { result } = renderHook(() =>
    useThumbnailPictureVideo({ videoUrl: 'https://vimeo.com/3' }),
  );
  answer('');
  // The list is undefined until the response has come, so an empty one also shows that the asking
  // is over.
  await waitFor(() => expect(result.current).toEqual([[], true]));
});
