import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogFilterSetting } from '@/stores/blog/BlogFilterSettingProvider';
import { useBlogArticles } from '@/stores/blog/useBlogArticles';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { BlogArticleLine } from './BlogArticleLine';
import { openBlogArticle } from './openBlogArticle';

const numberOfArticle = 3;

/** The first articles of the club's blog, and a link to all of them. */
export function BlogHomeWidget({ title, showAll }: { title?: string; showAll?: string }) {
  const { localText } = useTranslation('BlogHomeWidget');
  const { value: articles, error, isReloading, reload } = useBlogArticles();
  const { resetBlogFilterSetting } = useContextBlogFilterSetting();
  const openList = () => {
    resetBlogFilterSetting();
    openRoute('BlogListScreen');
  };

  const placeholder =
    error && !isReloading ? (
      <PVLLoadFailure onRetry={reload} />
    ) : (
      <LittleProgress style={styles.progress} />
    );
  return (
    <WidgetCard
      title={title ?? localText.title}
      link={{ title: showAll || localText.showAll, onPress: openList }}
    >
      {articles ? null : placeholder}
      {articles?.slice(0, numberOfArticle).map((article) => (
        <BlogArticleLine key={article.id} {...article} onPress={() => openBlogArticle(article)} />
      ))}
    </WidgetCard>
  );
}

const styles = StyleSheet.create({ progress: { padding: 32 } });
