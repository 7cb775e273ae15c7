import { RefreshControl, StyleSheet } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session/session';
import { BlogArticleLine } from '@/features/shared/blog/BlogArticleLine';
import { openBlogArticle } from '@/features/shared/blog/openBlogArticle';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogFilterSetting } from '@/stores/blog/BlogFilterSettingProvider';
import { useContextBlogState } from '@/stores/blog/BlogStateProvider';
import { useStoreBlog } from '@/stores/blog/StoreBlogProvider';
import { inCategories } from '@/stores/category/categories';
import { NVLFilterButton } from '@/ui/nvl/buttons/NVLFilterButton';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';

/** All articles, or those of the chosen categories. */
export function BlogListScreen() {
  const { localText } = useTranslation('BlogListScreen');
  const { mainClubId } = useContextSession();
  const { getStoreBlogArticles } = useStoreBlog();
  const { markBlogArticleRead } = useContextBlogState();
  const chosen = useContextBlogFilterSetting().filterBlogSetting.blogArticleCategory;
  const { value, error, isReloading, reload } = useFocusLoad(
    (force) => {
      markBlogArticleRead();
      return getStoreBlogArticles(force);
    },
    [mainClubId],
    { retriesOffline: true },
  );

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
          ) : error ? (
            <PVLLoadFailure onRetry={reload} />
          ) : (
            <LittleProgress style={styles.empty} />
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

const styles = StyleSheet.create({
  // The last row scrolls clear of the filter button.
  content: { paddingHorizontal: 16, paddingBottom: 72 },
  row: { marginBottom: 8, paddingHorizontal: 12, paddingVertical: 12 },
  empty: { padding: 48 },
  edge: { position: 'absolute', top: 0, left: 0, right: 0 },
});
