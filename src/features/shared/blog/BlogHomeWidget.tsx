/*
 * Shows the start of the blog in a card, with the state of the load in its place while there is no
 * value. Pressing an article opens it by its id, and the link below opens the whole list.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import { WidgetLoadState } from '@/features/shared/widgets/WidgetLoadState';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogFilterSetting } from '@/stores/blog/BlogFilterSettingProvider';
import { useBlogArticles } from '@/stores/blog/useBlogArticles';
import { BlogArticleLine } from './BlogArticleLine';
import { openBlogArticle } from './openBlogArticle';

/**
 * With five articles loaded the slice gives the first three, and with two it gives both.
 */
const numberOfArticle = 3;

/** The first articles of the club's blog, and a link to all of them. */
export function BlogHomeWidget({ title, showAll }: { title?: string; showAll?: string }) {
  const { localText } = useTranslation('BlogHomeWidget');
  const load = useBlogArticles();
  const articles = load.value;
  const { resetBlogFilterSetting } = useContextBlogFilterSetting();
  // The filter is held in a context, outside this widget, so it is reset before the list opens.
  // Otherwise an earlier choice could still narrow it.
  const openList = () => {
    resetBlogFilterSetting();
    openRoute('BlogListScreen');
  };

  return (
    <WidgetCard
      title={title ?? localText.title}
      link={{ title: showAll || localText.showAll, onPress: openList }}
    >
      {articles ? null : <WidgetLoadState load={load} progressStyle={styles.progress} />}
      {articles?.slice(0, numberOfArticle).map((article) => (
        <BlogArticleLine key={article.id} {...article} onPress={() => openBlogArticle(article)} />
      ))}
    </WidgetCard>
  );
}

const styles = StyleSheet.create({ progress: { padding: 32 } });
