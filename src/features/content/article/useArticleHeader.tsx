/*
 * Fills the navigation header of an article screen and hands back the animated value that drives
 * its title. The caller moves that value with the scroll offset, and between two fixed offsets the
 * header fades from a general title to the article's own. The comment count on the right is drawn
 * only when the article has answers enabled.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BlogArticle } from '@/stores/content/blogApi';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** Puts the article's title and its count of comments into the header. Returns what moves the title. */
export function useArticleHeader(article: BlogArticle | undefined): Animated.Value {
  const navigation = useNavigation<ScreenProps<'BlogArticleScreen'>['navigation']>();
  // The initializer runs once, so the header and the caller share one and the same value through
  // all renders.
  const [scrollOffset] = useState(() => new Animated.Value(0));

  useLayoutEffect(() => {
    // Without an article both options are cleared, so the header falls back to the screen's plain
    // title and keeps nothing of an earlier article.
    if (!article) return navigation.setOptions({ headerTitle: undefined, headerRight: undefined });
    const { title, answerEnable, messageCount } = article;
    navigation.setOptions({
      headerTitle: ({ tintColor }) => (
        <ArticleHeaderTitle title={title} scrollOffset={scrollOffset} tintColor={tintColor} />
      ),
      headerRight: () => (answerEnable ? <ArticleCommentCount count={messageCount ?? 0} /> : null),
    });
  }, [navigation, article, scrollOffset]);

  return scrollOffset;
}

/** The number of comments, for the right side of the header. */
function ArticleCommentCount({ count }: { count: number }) {
  const { localText } = useTranslation('BlogArticleCommentHeader');
  return (
    <View
      accessible
      role="img"
      aria-label={fillPluralRules(localText.commentsCount, count)}
      style={styles.row}
    >
      <NVLLabel style={styles.count}>{count}</NVLLabel>
      <NVLIcon name="comment-multiple-outline" size={20} />
    </View>
  );
}

type ArticleHeaderTitleProps = {
  title?: string | null;
  scrollOffset: Animated.Value;
  tintColor?: string;
};

const changeRange = [300, 340];
const lineHeight = 26;

/** "Article", which gives way to the article's own title as that scrolls out of sight. */
function ArticleHeaderTitle({ title, scrollOffset, tintColor }: ArticleHeaderTitleProps) {
  const { localText } = useTranslation('BlogArticleScreen');
  const { width, fontScale } = useWindowDimensions();

  const renderLine = (text: ArticleHeaderTitleProps['title'], shares: number[]) => {
    // At an offset of 320 the share is 0.5, so both lines stand at half height and half opacity.
    // Clamping holds the shares at 0 and 1 outside 300 to 340; otherwise they would run on beyond
    // that range.
    const share = scrollOffset.interpolate({
      inputRange: changeRange,
      outputRange: shares,
      extrapolate: 'clamp',
    });
    // The two shares add up to 1, so the lines together keep the height of a single line, 26 times
    // the font scale, while one shrinks and the other grows below it.
    const height = Animated.multiply(share, lineHeight * fontScale);
    return (
      <Animated.View style={[styles.line, { height, opacity: share }]}>
        <PVLLabel
          tag="s2"
          numberOfLines={1}
          textAlign="center"
          style={{ color: tintColor, lineHeight }}
        >
          {text}
        </PVLLabel>
      </Animated.View>
    );
  };

  // A screen reader finds the title in the article itself.
  return (
    <View aria-hidden style={{ maxWidth: width - 160 }}>
      {renderLine(localText.titleBlogArticle, [1, 0])}
      {renderLine(title, [0, 1])}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 24 },
  count: { fontSize: 14, fontWeight: '700' },
  line: { overflow: 'hidden' },
});
