/*
 * Lays out the head of an article: category, title, byline and synopsis from top to bottom on one
 * surface. It only reads the article; the wording of author and date is left to
 * BlogArticlePublishInfo.
 */
import { StyleSheet, View } from 'react-native';
import type { BlogArticle } from '@/stores/blog/blogApi';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { BlogArticlePublishInfo } from './BlogArticlePublishInfo';

export function BlogArticleHeader({ article }: { article: BlogArticle }) {
  // Category, title and synopsis are skipped when null or empty, and the surface's gap then closes
  // up because no empty element remains. The byline has no such condition, so the portrait icon is
  // drawn for every article.
  const { category, title, author, publishDate, synopsis } = article;
  return (
    <NVLViewSurface style={styles.head}>
      {category ? (
        <NVLLabel themeShade="surface" themeShadeAlt="c2" style={styles.category}>
          {category}
        </NVLLabel>
      ) : null}
      {title ? (
        <NVLLabel headingLevel={1} style={styles.title}>
          {title}
        </NVLLabel>
      ) : null}
      <View style={styles.byline}>
        <NVLIcon name="account-circle" size={40} style={styles.portrait} />
        <BlogArticlePublishInfo author={author} publishDate={publishDate} />
      </View>
      {synopsis ? <NVLLabel style={styles.synopsis}>{synopsis}</NVLLabel> : null}
    </NVLViewSurface>
  );
}

/**
 * Title and category are put in capitals by style only; the article's own strings stay as they
 * are.
 */
const styles = StyleSheet.create({
  head: { gap: 8, padding: 16 },
  category: {
    fontSize: 12,
    fontWeight: '700',
    letterSpacing: 0.6,
    textAlign: 'left',
    textTransform: 'uppercase',
  },
  title: {
    fontSize: 21,
    lineHeight: 27,
    fontWeight: '700',
    textAlign: 'left',
    textTransform: 'uppercase',
  },
  byline: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 2 },
  portrait: { opacity: 0.35 },
  synopsis: { lineHeight: 23, fontWeight: '500', textAlign: 'left' },
});
