import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BlogArticle } from '@/stores/blog/blogApi';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { lazyComponent } from '@/ui/shared/progress/lazyComponent';
import { BlogArticleHeader } from './BlogArticleHeader';
import { BlogArticlePublishInfo } from './BlogArticlePublishInfo';
import { ImageThumbnail } from './ImageThumbnail';

export const BlogArticleBody = lazyComponent(
  async () => (await import('./markdown/Markdown')).Markdown,
);

/** Everything of an article that stands above its comments. */
export function BlogArticleBlock({ article }: { article: BlogArticle }) {
  const { localText } = useTranslation('BlogArticleCommentHeader');
  return (
    <View style={styles.block}>
      <ImageThumbnail
        picture={article.pictureFileName && getURLPicturePath(article.pictureFileName)}
      />
      <BlogArticleHeader article={article} />
      <View style={styles.body}>
        <BlogArticleBody content={article.content ?? ''} />
        <BlogArticlePublishInfo author={article.author} publishDate={article.publishDate} />
      </View>
      {article.answerEnable ? (
        <>
          <NVLSeparator />
          <NVLLabel headingLevel={2} style={styles.count}>
            {fillPluralRules(localText.commentsCount, article.messageCount ?? 0)}
          </NVLLabel>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingBottom: 12 },
  body: { gap: 24, paddingHorizontal: 4, paddingVertical: 8 },
  count: { marginTop: 4, paddingHorizontal: 4, fontWeight: '700', textAlign: 'left' },
});
