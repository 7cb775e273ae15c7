/*
 * Cross-fades two header lines, a fixed word and the article's title, driven by the scroll offset
 * alone. Both lines come from renderLine with opposite shares, so one shrinks and fades just as
 * the other grows.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type ArticleHeaderTitleProps = {
  title?: string | null;
  scrollOffset: Animated.Value;
  tintColor?: string;
};

/**
 * Scroll offsets between which the change happens. At 320 both shares are 0.5; below 300 and above
 * 340 they are clamped.
 */
const changeRange = [300, 340];
const lineHeight = 26;

/** "Article", which gives way to the article's own title as that scrolls out of sight. */
export function ArticleHeaderTitle({ title, scrollOffset, tintColor }: ArticleHeaderTitleProps) {
  const { localText } = useTranslation('BlogArticleScreen');
  const { width, fontScale } = useWindowDimensions();

  const renderLine = (text: ArticleHeaderTitleProps['title'], shares: number[]) => {
    const share = scrollOffset.interpolate({
      inputRange: changeRange,
      outputRange: shares,
      extrapolate: 'clamp',
    });
    // The two shares add up to 1, so both heights together stay at 26 times the font scale and the
    // header does not jump.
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

const styles = StyleSheet.create({ line: { overflow: 'hidden' } });
