/*
 * Builds the part of an article above its comments: picture, head, Markdown body and, if answers
 * are enabled, a heading with the comment count. BlogArticleBlock receives the whole article and
 * hands each piece to a small component that leaves out what is missing. Author and date appear
 * twice, in the head and again after the body, both times through BlogArticlePublishInfo. Nothing
 * is loaded here except the Markdown module.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { BlogArticle } from '@/stores/content/blogApi';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { lazyComponent } from '@/ui/shared/progress/lazyComponent';
import { Touchable } from '@/ui/shared/touch/Touchable';

/**
 * The import runs on demand, so the Markdown renderer is not loaded together with this module.
 */
export const BlogArticleBody = lazyComponent(async () => (await import('./Markdown')).Markdown);

/** Everything of an article that stands above its comments. */
export function BlogArticleBlock({ article }: { article: BlogArticle }) {
  // Used only for the comment count, which treats a missing messageCount as 0. With answerEnable
  // off, both the separator and the count are left out.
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

/**
 * Each piece of the head depends on its own field. The portrait icon shares a condition with the
 * byline: it appears if there is an author or a date, so it does not stand alone next to nothing.
 */
function BlogArticleHeader({ article }: { article: BlogArticle }) {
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
      {author || publishDate ? (
        <View style={styles.byline}>
          <NVLIcon name="account-circle" size={40} style={styles.portrait} />
          <BlogArticlePublishInfo author={author} publishDate={publishDate} />
        </View>
      ) : null}
      {synopsis ? <NVLLabel style={styles.synopsis}>{synopsis}</NVLLabel> : null}
    </NVLViewSurface>
  );
}

/**
 * The picture may be null or empty, because the caller passes a missing file name on without
 * turning it into an address.
 */
type ImageThumbnailProps = { picture?: string | null; style?: StyleProp<ViewStyle> };

/** A picture at 16:9 that opens in the viewer. */
function ImageThumbnail({ picture, style }: ImageThumbnailProps) {
  // The hook has to stay above the early return, so that the order of hooks is the same with and
  // without a picture.
  const { localText } = useTranslation('General');
  // Returning here also removes the touch target, so no empty viewer can be opened.
  if (!picture) return null;
  return (
    <Touchable
      aria-label={localText.enlarge}
      activeOpacity={0.8}
      onPress={() => openRoute('ImageViewerScreen', { imageSource: { uri: picture } })}
      style={style}
    >
      <ViewRatio>
        <ShadowInside strength={0.25}>
          <NVLPicture source={picture} style={styles.picture} />
        </ShadowInside>
      </ViewRatio>
    </Touchable>
  );
}

/**
 * Takes its two fields from BlogArticle, so their types follow the article's.
 */
type BlogArticlePublishInfoProps = Pick<BlogArticle, 'author' | 'publishDate'> & {
  style?: StyleProp<ViewStyle>;
};

/**
 * Shows up to two lines, one for the author and one for the date; each is left out on its own.
 */
function BlogArticlePublishInfo({ author, publishDate, style }: BlogArticlePublishInfoProps) {
  const { localText } = useTranslation('BlogArticlePublishInfo');
  // Gives two texts, the long date at index 0 and the time at index 1. Both go to fillString in
  // this order, so the order of the patterns must fit the placeholders of the translation. The
  // line depends on the first text only: if that is empty, the time is not shown either.
  const moment = ['LL', 'LT'].map((pattern) => DateUtils.format(publishDate ?? null, pattern));
  return (
    <View style={[styles.lines, style]}>
      {author ? (
        <NVLLabel style={styles.line}>{fillString(localText.publishAuthor, author)}</NVLLabel>
      ) : null}
      {moment[0] ? (
        <NVLLabel style={styles.line}>{fillString(localText.publishDate, moment)}</NVLLabel>
      ) : null}
    </View>
  );
}

/**
 * In the byline row the lines need flexShrink, since React Native does not shrink items by default
 * and a long author name would run past the edge instead of wrapping. The body's gap of 24
 * separates the text from the closing author and date.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingBottom: 12 },
  body: { gap: 24, paddingHorizontal: 4, paddingVertical: 8 },
  count: { marginTop: 4, paddingHorizontal: 4, fontWeight: '700', textAlign: 'left' },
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
  picture: { flex: 1, borderRadius: 8 },
  lines: { flexShrink: 1 },
  line: { fontSize: 13, lineHeight: 18, fontStyle: 'italic', textAlign: 'left', opacity: 0.6 },
});
