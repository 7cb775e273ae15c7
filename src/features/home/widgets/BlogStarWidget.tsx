/*
 * Filters the loaded blog articles down to those with a pinned date and shows them in an autoplay
 * carousel. Each render settles on one outcome: a card with a retry, a progress sign, nothing, or
 * the carousel. Pressing a picture opens that article, while the link of the card leads to the
 * whole list.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import { openRoute } from '@/app/navigation/openRoute';
import { openBlogArticle } from '@/features/shared/blog/openBlogArticle';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import { WidgetCarousel } from '@/features/shared/widgets/WidgetCarousel';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogFilterSetting } from '@/stores/blog/BlogFilterSettingProvider';
import { useBlogArticles } from '@/stores/blog/useBlogArticles';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { NVLButtonImage } from '@/ui/nvl/tiles/NVLButtonImage';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';

type BlogStarWidgetProps = { title?: string | null; style?: StyleProp<ViewStyle> };

/** The pinned articles, one after the other. A blog without any has no card. */
export function BlogStarWidget({ title, style }: BlogStarWidgetProps) {
  const { localText } = useTranslation('BlogStarWidget');
  const { resetBlogFilterSetting } = useContextBlogFilterSetting();
  const { value, error, isReloading, reload } = useBlogArticles();
  // Stays undefined as long as there is no value, which the branches below tell apart from an
  // empty array. The filter keeps the order of the loaded articles.
  const articles = value?.filter(({ pinnedDate }) => pinnedDate);
  const openList = () => {
    // The filter setting is reset before the route opens, so that an earlier choice does not
    // narrow the list.
    resetBlogFilterSetting();
    openRoute('BlogListScreen');
  };

  // Only undefined brings in the default. With a title of null the card gets null as its heading,
  // while the carousel further down still gets localText.title through its own fallback.
  const heading = title === undefined ? localText.title : title;

  // Articles already loaded win over an error, and during a retry the progress sign takes the
  // place of this card.
  if (!articles && error !== undefined && !isReloading) {
    return (
      <WidgetCard title={heading} style={style}>
        <PVLLoadFailure onRetry={reload} />
      </WidgetCard>
    );
  }
  if (!articles) return <LittleProgress />;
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

const styles = StyleSheet.create({
  page: { marginHorizontal: 16 },
  title: { textTransform: 'none' },
});
