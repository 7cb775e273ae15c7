/*
 * Holds two blog widgets for the home: a carousel of the pinned articles and a thin wrapper that
 * gives BlogHomeWidget its texts. The carousel reads its load from the blog store and derives
 * everything else from it during render. Its link and its pictures lead on to the article list and
 * to single articles.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { openBlogArticle } from '@/features/shared/BlogArticleLine';
import { BlogHomeWidget } from '@/features/shared/BlogHomeWidget';
import { WidgetCard, WidgetCarousel } from '@/features/shared/WidgetCard';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useBlogArticles, useContextBlogFilterSetting } from '@/stores/content/StoreBlogProvider';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
import { NVLButtonImage } from '@/ui/nvl/tiles/NVLButtonImage';
import { LoadState } from '@/ui/pvl/progress/LoadState';

type BlogStarWidgetProps = { title?: string | null; style?: StyleProp<ViewStyle> };

/** The pinned articles, one after the other. A blog without any has no card. */
export function BlogStarWidget({ title, style }: BlogStarWidgetProps) {
  const { localText } = useTranslation('BlogStarWidget');
  const { resetBlogFilterSetting } = useContextBlogFilterSetting();
  const load = useBlogArticles();
  // No value gives undefined and no pinned article gives an empty array; the first leads to
  // progress or failure, the second to no card at all.
  const articles = load.value?.filter(({ pinnedDate }) => pinnedDate);
  const openList = () => {
    // Must come before the navigation, so that the list is not opened under a filter left from an
    // earlier visit.
    resetBlogFilterSetting();
    openRoute('BlogListScreen');
  };

  // A null title is kept and passed to the card as it is, whereas the carousel replaces null with
  // the default title.
  const heading = title === undefined ? localText.title : title;

  // The order of these checks matters: waiting is ruled out first, so the next branch is reached
  // only with an error and no articles.
  if (!articles && load.error === undefined) return <NVLLittleProgress />;
  // The whole load object goes to LoadState, which therefore has the error at hand. An error that
  // comes with a value does not lead here, and the articles stay on screen.
  if (!articles) {
    return (
      <WidgetCard title={heading} style={style}>
        <LoadState as="card" load={load} />
      </WidgetCard>
    );
  }
  if (articles.length === 0) return null;
  return (
    <WidgetCard
      title={heading}
      link={{ title: localText.showAll, onPress: openList }}
      style={style}
    >
      <WidgetCarousel autoplay title={title ?? localText.title}>
        {articles.map((article) => (
          <NVLButtonImage
            key={article.id}
            imageSource={getURLPicturePath(article.pictureFileName)}
            title={article.title}
            onPress={() => openBlogArticle(article)}
            style={styles.page}
            titleStyle={styles.title}
          />
        ))}
      </WidgetCarousel>
    </WidgetCard>
  );
}

/**
 * Here null and undefined both lead to the default title, unlike the card heading of
 * BlogStarWidget.
 */
export function BlogWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('BlogWidget');
  return <BlogHomeWidget title={title ?? localText.title} showAll={localText.showAll} />;
}

const styles = StyleSheet.create({
  page: { marginHorizontal: 16 },
  title: { textTransform: 'none' },
});
