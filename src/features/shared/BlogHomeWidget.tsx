/*
 * Shows the start of the club's blog in a card on the home screen, with a link that leads to the
 * whole list.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useBlogArticles, useContextBlogFilterSetting } from '@/stores/content/StoreBlogProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BlogArticleLine, openBlogArticle } from './BlogArticleLine';
import { WidgetCard } from './WidgetCard';

const numberOfArticle = 3;

/** The first articles of the club's blog, and a link to all of them. */
export function BlogHomeWidget({ title, showAll }: { title?: string; showAll?: string }) {
  const { localText } = useTranslation('BlogHomeWidget');
  const load = useBlogArticles();
  // Missing articles show the load's state in the card. An empty list shows neither that nor any
  // row.
  const articles = load.value;
  const { resetBlogFilterSetting } = useContextBlogFilterSetting();
  // Clears the blog's filter before the list opens, so a filter chosen earlier does not carry
  // over.
  const openList = () => {
    resetBlogFilterSetting();
    openRoute('BlogListScreen');
  };

  // An empty title is kept, but an empty showAll falls back to the translated link text.
  return (
    <WidgetCard
      title={title ?? localText.title}
      link={{ title: showAll || localText.showAll, onPress: openList }}
    >
      {articles ? null : <LoadState load={load} as="card" style={styles.waiting} />}
      {articles?.slice(0, numberOfArticle).map((article) => (
        <BlogArticleLine key={article.id} {...article} onPress={() => openBlogArticle(article)} />
      ))}
    </WidgetCard>
  );
}

const styles = StyleSheet.create({ waiting: { paddingVertical: 32 } });
