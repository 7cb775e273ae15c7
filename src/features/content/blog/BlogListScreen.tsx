/*
 * Lists the blog's articles, narrowed to the categories chosen in the shared filter setting. The
 * load runs at focus and depends on the main club. The filter is applied to the loaded value
 * during rendering, not in the request. The button over the list shows how many categories are
 * chosen and opens the screens that change them.
 */
import { RefreshControl, StyleSheet } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { BlogArticleLine, openBlogArticle } from '@/features/shared/BlogArticleLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import { inCategories } from '@/stores/categories';
import {
  useContextBlogFilterSetting,
  useContextBlogState,
  useStoreBlog,
} from '@/stores/content/StoreBlogProvider';
import { NVLFilterButton } from '@/ui/nvl/buttons/NVLFloatBottomButton';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';

/** All articles, or those of the chosen categories. */
export function BlogListScreen() {
  const { localText } = useTranslation('BlogListScreen');
  const { mainClubId } = useContextSession();
  const { getStoreBlogArticles } = useStoreBlog();
  const { markBlogArticleRead } = useContextBlogState();
  const chosen = useContextBlogFilterSetting().filterBlogSetting.blogArticleCategory;
  const load = useFocusLoad(
    (force) => {
      // The mark is set as the load starts, before any answer, so the articles count as read even
      // if the load then fails.
      markBlogArticleRead();
      return getStoreBlogArticles(force);
    },
    [mainClubId],
    { retriesOffline: true },
  );
  // Without a value the empty list shows the state of the load. The text for an empty list needs a
  // value, so a pending or failed first load is not taken for a blog without articles. The same
  // text appears when the chosen categories match none of the loaded articles.
  const { value, isReloading, reload } = load;

  return (
    <NVLScreen>
      <RecyclingList
        data={inCategories(value ?? [], chosen)}
        refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <BlogArticleLine {...item} onPress={() => openBlogArticle(item)} style={styles.row} />
        )}
        ListEmptyComponent={
          value ? (
            <NVLLabel style={styles.empty}>{localText.emptyList}</NVLLabel>
          ) : (
            <LoadState load={load} as="card" style={styles.waiting} />
          )
        }
      />
      <NVLRoundMasked padding={[16, 0]} style={styles.edge} />
      <NVLFilterButton
        badgeNumber={chosen.length}
        onPress={() => openRoute('BlogFilterNavigator')}
      />
    </NVLScreen>
  );
}

/**
 * The edge is positioned absolutely and drawn after the list, so it takes no room in the layout
 * and the rows scroll beneath it.
 */
const styles = StyleSheet.create({
  // The last row scrolls clear of the filter button.
  content: { paddingHorizontal: 16, paddingBottom: 72 },
  row: { marginBottom: 8, paddingHorizontal: 12, paddingVertical: 12 },
  empty: { padding: 48 },
  waiting: { paddingVertical: 48 },
  edge: { position: 'absolute', top: 0, left: 0, right: 0 },
});
