/*
 * Holds the two parts of an article's comment section: the bubble that shows one comment and the
 * box that writes a new one. The bubble keeps no state and hands a report press to its caller. The
 * box owns the draft text and passes it to onSend, and it is locked while sending runs. Neither
 * part loads or stores comments itself.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import type { Comment } from './useBlogArticle';

type BlogArticleCommentBubbleProps = { comment: Comment; onReportPress: () => void };

export function BlogArticleCommentBubble({
  comment,
  onReportPress,
}: BlogArticleCommentBubbleProps) {
  // The report button sits in the name row, so a comment without displayName offers no way to
  // report it. Once reported, the bubble fades and loses the button.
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

type BlogArticleCommentInputProps = { onSend: (text: string) => Promise<void> };

const revealInMs = 1500;
const maxHeight = 200;

/** The box in which the member writes a comment. It slides in when it is mounted. */
export function BlogArticleCommentInput({ onSend }: BlogArticleCommentInputProps) {
  const { localText } = useTranslation('BlogArticleCommentInput');
  const [text, setText] = useState('');
  // The draft is cleared only after onSend has resolved. If it rejects, setText is not reached and
  // the member keeps the text for another try.
  const [send, isSending] = useAction(async () => {
    await onSend(text);
    setText('');
  }, showFailure);
  // A draft of spaces alone cannot be sent, but the text goes out as typed, with any spaces around
  // it.
  const canSend = text.trim() !== '' && !isSending;

  // With reduced motion the duration is 0, so the box stands at its full size at once.
  const duration = useReduceMotion() ? 0 : revealInMs;
  // The state initializer creates the value once; a new one per render would restart the reveal
  // with every key typed.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver cannot animate maxHeight, so this runs in JavaScript.
    const reveal = Animated.timing(progress, { toValue: 1, duration, useNativeDriver: false });
    reveal.start();
    // Stops the animation on unmount, and before a changed duration starts it anew.
    return () => reveal.stop();
  }, [progress, duration]);
  // Opacity runs ahead of height: at progress 0.1 the box may be 20 high at half opacity, and at
  // 0.2 it may be 40 high and is fully opaque. From there on only the height limit grows, up to
  // 200.
  const revealed = {
    maxHeight: Animated.multiply(progress, maxHeight),
    opacity: progress.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 1, 1] }),
  };

  return (
    <ScreenFoot>
      <Animated.View style={[styles.box, revealed]}>
        <NVLSeparator />
        <View style={styles.row}>
          <NVLTextInput
            multiline
            label={localText.inputLabel}
            value={text}
            editable={!isSending}
            onChangeText={setText}
            style={styles.field}
            inputStyle={styles.input}
          />
          <Touchable
            aria-label={localText.send}
            disabled={!canSend}
            onPress={() => send()}
            style={styles.send}
          >
            <NVLIcon name="send" themeShadeAlt="c1" style={!canSend && styles.disabled} />
          </Touchable>
        </View>
      </Animated.View>
    </ScreenFoot>
  );
}

/**
 * Two values here depend on others. The input may grow to 200 - 24 = 176; with the row's padding
 * of 10 above and below that makes 196, which leaves 4 for the separator before the box would
 * clip. The report button pads its 15 wide icon by 14 on each side to a touch area of 43, while
 * the margin of -12 lets it take up only 19 in the row.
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
  box: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingLeft: 16 },
  field: { flex: 1 },
  input: { maxHeight: maxHeight - 24 },
  send: { padding: 16 },
  disabled: { opacity: 0.4 },
});
