import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useNow } from '@/app/loading/useNow';
import { fillPluralRules, formatLocalNumber, type PluralForms } from '@/localization/formats';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getFailureText } from './FailureNotice';

const minimalTimeBetweenTwoMail = 60_000;

type MailResendProps = {
  texts: { resendEmail: string; emailSentAgain: string; errorTimeGate: PluralForms };
  /** Asks the server for a mail. */
  send: () => Promise<unknown>;
  /** When the last mail went out, if that was before this was shown. */
  lastMailTime?: number;
  /** The first mail is still to be asked for. */
  isSentAtOnce?: boolean;
  /** Another request of the screen is under way. */
  loading?: boolean;
  getErrorText?: (error: unknown) => string;
};

type Status = 'early' | { text: string; themeShade: 'ms' | 'md' | 'mw' };

/** Asks for another mail with a code, once a minute at most. */
export function MailResend({
  texts,
  send,
  lastMailTime,
  isSentAtOnce = false,
  loading = false,
  getErrorText = getFailureText,
}: MailResendProps) {
  const [openTime, setOpenTime] = useState(
    () => (lastMailTime ?? Date.now()) + minimalTimeBetweenTwoMail,
  );
  const [status, setStatus] = useState<Status>();

  const isTooEarly = () => {
    const wait = openTime - Date.now();
    // It is longer than it can be once the phone's clock has been set back.
    return wait > 0 && wait <= minimalTimeBetweenTwoMail;
  };

  const [ask, isSending] = useAction(async (isFirst: boolean) => {
    setOpenTime(Date.now() + minimalTimeBetweenTwoMail);
    setStatus(undefined);
    try {
      await send();
      if (!isFirst) setStatus({ text: texts.emailSentAgain, themeShade: 'ms' });
    } catch (error) {
      const isRefusedAsEarly = isServerError(error) && error.reason === 'ALREADY_CREATED';
      // The last mail has only just gone out: the member can do with that one.
      if (!isFirst || !isRefusedAsEarly) {
        setOpenTime(0);
        setStatus(
          isRefusedAsEarly
            ? { text: fillPluralRules(texts.errorTimeGate, 1), themeShade: 'mw' }
            : { text: getErrorText(error), themeShade: 'md' },
        );
      }
    }
  });

  const askFirst = useEffectEvent(() => {
    if (isSentAtOnce) ask(true);
  });
  useEffect(() => askFirst(), []);

  return (
    <View>
      <PVLButton
        tag="p"
        themeShade="c2"
        iconR="reload"
        title={texts.resendEmail}
        loading={loading || isSending}
        onPress={() => (isTooEarly() ? setStatus('early') : ask(false))}
        style={styles.button}
      />
      <View aria-live="polite">
        {status === 'early' ? (
          <ResendCountdown texts={texts.errorTimeGate} openTime={openTime} />
        ) : null}
        {status && status !== 'early' ? <StatusLine {...status} /> : null}
      </View>
    </View>
  );
}

type ResendCountdownProps = { texts: PluralForms; openTime: number };

/** How long the next mail has to wait. Gone when the wait is over. */
function ResendCountdown({ texts, openTime }: ResendCountdownProps) {
  const now = useNow(1000);

  if (now >= openTime) return null;
  // The last half second still counts: a press in it would otherwise show nothing.
  const seconds = Math.max(1, Math.round((openTime - now) / 1000));
  return <StatusLine themeShade="mw" text={fillPluralRules(texts, seconds, formatLocalNumber)} />;
}

const icons = { ms: 'check-circle', mw: 'clock-outline', md: 'alert-circle-outline' };

type StatusLineProps = { themeShade: keyof typeof icons; text: string };

/** How an action went. Only the icon is coloured: a yellow text is hard to read. */
function StatusLine({ themeShade, text }: StatusLineProps) {
  return (
    <View style={styles.row}>
      <PVLIcon name={icons[themeShade]} themeShadeAlt={themeShade} />
      <PVLLabel tag="s1" flex={1}>
        {text}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
});
