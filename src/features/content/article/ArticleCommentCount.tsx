/*
 * Shows the comment count next to an icon. The row is a single accessible element labelled with
 * the plural form that fits the count, so a screen reader speaks a full phrase instead of a bare
 * number.
 */
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

/** The number of comments, for the right side of the header. */
export function ArticleCommentCount({ count }: { count: number }) {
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 24 },
  count: { fontSize: 14, fontWeight: '700' },
});
