/*
 * Shows who published an article and when, as up to two italic lines with translated wording.
 * Either line is left out if its value is missing, and a caller can add its own style to the
 * container.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { BlogArticle } from '@/stores/blog/blogApi';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

type BlogArticlePublishInfoProps = Pick<BlogArticle, 'author' | 'publishDate'> & {
  style?: StyleProp<ViewStyle>;
};

export function BlogArticlePublishInfo({
  author,
  publishDate,
  style,
}: BlogArticlePublishInfoProps) {
  const { localText } = useTranslation('BlogArticlePublishInfo');
  // Holds the date at index 0 and the time at index 1, the order in which fillString receives
  // them. An empty date hides the whole line, time included.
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
 * Shrinking lets long lines wrap when this stands in a row beside an icon.
 */
const styles = StyleSheet.create({
  lines: { flexShrink: 1 },
  line: { fontSize: 13, lineHeight: 18, fontStyle: 'italic', textAlign: 'left', opacity: 0.6 },
});
