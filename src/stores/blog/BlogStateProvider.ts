/*
 * Counts the main club's new blog articles and lets the member mark them as read. The count comes
 * from the shared article store and from the last visit stored per club; marking updates both the
 * screen state and the stored visit.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { initStorageManager } from '@/app/storage/StorageManager';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { createProvider } from '@/stores/slot/createProvider';
import { countPublishedSince } from './blogArticles';
import { useStoreBlog } from './StoreBlogProvider';

const { getBlogLastSeen, setBlogLastSeen } = initStorageManager();

function useBlogState() {
  const { mainClubId } = useContextSession();
  const { getStoreBlogArticles } = useStoreBlog();
  // Tied to the main club, so that having read one club's blog doesn't hide the new articles of
  // the next.
  const [isRead, setIsRead] = useStateUntilChange(false, [mainClubId]);
  const countNew = (clubId: string) =>
    mapAnswer(allOf(getStoreBlogArticles(), getBlogLastSeen(clubId)), ([articles, lastSeen]) =>
      countPublishedSince(articles, lastSeen),
    );
  // Without a main club there is nothing to load. The count is 0 then, and also as long as no
  // value has arrived.
  const { value = 0 } = useLoad(() => (mainClubId ? countNew(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });

  const markBlogArticleRead = () => {
    // Set before the visit is stored, so the count drops at once and stays at 0 even if storing
    // fails.
    setIsRead(true);
    if (mainClubId) setBlogLastSeen(mainClubId).catch(() => {});
  };
  // The load depends on the club alone and doesn't run again after marking, so `isRead` has to
  // override its value: a loaded 3 shows as 0.
  return { numberOfNewArticle: isRead ? 0 : value, markBlogArticleRead };
}

/** How many articles the main club has published since the member last looked at its blog. */
export const [BlogStateProvider, useContextBlogState] = createProvider(useBlogState);
