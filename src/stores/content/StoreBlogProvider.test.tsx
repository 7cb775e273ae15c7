/*
 * Tests the blog's count of new articles and its category filter against a demo server. Each test
 * starts from `openBlog`, which signs in, stores an old visit, renders both hooks and waits until
 * something counts as new. The last test moves on to a club whose articles never arrive.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { initStorageManager } from '@/app/StorageManager';
import { setMainClubId } from '@/app/session';
import {
  BlogFilterSettingProvider,
  BlogStateProvider,
  StoreBlogProvider,
  useContextBlogFilterSetting,
  useContextBlogState,
} from './StoreBlogProvider';

/**
 * The store must be outermost, since the two inner providers read its articles.
 */
const Providers = ({ children }: PropsWithChildren) => (
  <StoreBlogProvider>
    <BlogStateProvider>
      <BlogFilterSettingProvider>{children}</BlogFilterSettingProvider>
    </BlogStateProvider>
  </StoreBlogProvider>
);

/** The member last looked at the blog long before its first article. The French club is silent. */
async function openBlog() {
  // A promise that never settles keeps this club's load pending, so empty values seen after the
  // switch cannot come from its response.
  const silent = {
    [`GET blogArticle?clubId=${clubIdOf.halleVapeur}`]: () => new Promise<never>(() => {}),
  };
  await signIn({ club: withResponses(createClub(), silent) });
  // `setBlogLastSeen` is given no date, so the faked clock decides which one is stored.
  vi.setSystemTime('2001-01-01');
  // Restores the clock even when the storage call below fails.
  onTestFinished(() => void vi.useRealTimers());
  await initStorageManager().setBlogLastSeen(clubIdOf.harbourLane);
  // The real time must be back before a test marks the blog as read, or that visit would be stored
  // as 2001 too.
  vi.useRealTimers();
  const { result } = renderHook(
    () => ({ ...useContextBlogState(), ...useContextBlogFilterSetting() }),
    { wrapper: Providers },
  );
  await waitFor(() => expect(result.current.numberOfNewArticle).toBeGreaterThan(0));
  return result;
}

test('a visit sets the count of new articles to 0, and is remembered', async () => {
  const blog = await openBlog();
  act(() => blog.current.markBlogArticleRead());
  expect(blog.current.numberOfNewArticle).toBe(0);
  // `markBlogArticleRead` does not hand out the promise of its write, so the stored date has to be
  // polled.
  await waitFor(async () =>
    expect(await initStorageManager().getBlogLastSeen(clubIdOf.harbourLane)).not.toMatch(/^2001/),
  );
});

test('choosing every category is no filter', async () => {
  const blog = await openBlog();
  await waitFor(() => expect(blog.current.dataLists.blogArticleCategory).not.toEqual([]));
  const labels = blog.current.dataLists.blogArticleCategory.map(({ label }) => label);
  // Leaving out one label keeps this a real filter. Adding it again below empties the list.
  act(() => blog.current.setBlogFilterSettingValue('blogArticleCategory', labels.slice(1)));
  expect(blog.current.filterBlogSetting).toEqual({ blogArticleCategory: labels.slice(1) });
  act(() => blog.current.setBlogFilterSettingValue('blogArticleCategory', labels));
  expect(blog.current.filterBlogSetting).toEqual({ blogArticleCategory: [] });
});

test('nothing of the former club stays while the next one has not responded', async () => {
  const blog = await openBlog();
  act(() => blog.current.setBlogFilterSettingValue('blogArticleCategory', ['Food']));
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  expect(blog.current).toMatchObject({
    numberOfNewArticle: 0,
    dataLists: { blogArticleCategory: [] },
    filterBlogSetting: { blogArticleCategory: [] },
  });
});
