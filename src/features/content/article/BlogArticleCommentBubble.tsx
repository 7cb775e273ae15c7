/*
 * Draws one comment as a chat bubble: name and report button on top, then the text, then date and
 * time. It keeps no state; reporting is left to the caller through onReportPress, and the result
 * comes back as clientHasReported on the comment.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { Comment } from './comments';

type BlogArticleCommentBubbleProps = { comment: Comment; onReportPress: () => void };

export function BlogArticleCommentBubble({
  comment,
  onReportPress,
}: BlogArticleCommentBubbleProps) {
  // The name row needs a displayName, and the report button lives inside that row, so both vanish
  // without a name. A reported comment keeps its name but loses the button, which prevents a
  // second report from here.
  const { text, postedDate, isUserAuthor, displayName, clientHasReported } = comment;
  const { localText } = useTranslation('BlogArticleScreen');
  return (
    <NVLViewSurface
      style={[
        styles.bubble,
        isUserAuthor ? styles.own : styles.other,
        clientHasReported && styles.reported,
      ]}
    >
      {displayName ? (
        <View style={styles.head}>
          <NVLLabel style={styles.name}>{displayName}</NVLLabel>
          {clientHasReported ? null : (
            <Touchable
              aria-label={`${localText.reportCommentContinue}, ${displayName}`}
              onPress={onReportPress}
              style={styles.report}
            >
              <NVLIcon name="message-alert" size={15} style={styles.reportIcon} />
            </Touchable>
          )}
        </View>
      ) : null}
      <NVLLabel style={styles.text}>{text}</NVLLabel>
      <NVLLabel style={styles.date}>{DateUtils.format(postedDate ?? null, 'L LT')}</NVLLabel>
    </NVLViewSurface>
  );
}

/**
 * Own comments are moved to the far side, others stay at the start, and the tighter corner of 4 is
 * on the side where the bubble sits. The negative margin of the report button takes back most of
 * its padding, so the touch area is larger than the space it uses.
 */
const styles = StyleSheet.create({
  bubble: { width: '75%', gap: 4, marginBottom: 10, padding: 12, borderRadius: 16 },
  own: { alignSelf: 'flex-end', borderBottomRightRadius: 4 },
  other: { borderBottomLeftRadius: 4 },
  reported: { opacity: 0.5 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1, fontSize: 13, fontWeight: '700', textAlign: 'left' },
  report: { margin: -12, padding: 14 },
  reportIcon: { opacity: 0.5 },
  text: { fontSize: 15, lineHeight: 21, textAlign: 'left' },
  date: { fontSize: 11, textAlign: 'right', opacity: 0.6 },
});
