import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isServerError } from '@/app/http/QueryManager';
import { getFailureText } from '@/features/account/form/getFailureText';
import { fillPluralRules, type PluralForms } from '@/localization/formats';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { ResendCountdown } from './ResendCountdown';
import { StatusLine } from './StatusLine';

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
  const [isSending, setIsSending] = useState(isSentAtOnce);
  const [status, setStatus] = useState<Status>();

  const isTooEarly = () => {
    const wait = openTime - Date.now();
    // It is longer than it can be once the phone's clock has been set back.
    return wait > 0 && wait <= minimalTimeBetweenTwoMail;
  };

  const ask = async (isFirst: boolean) => {
    setOpenTime(Date.now() + minimalTimeBetweenTwoMail);
    setStatus(undefined);
    setIsSending(true);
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
    setIsSending(false);
  };

  const askFirst = useEffectEvent(() => {
    if (isSentAtOnce) void ask(true);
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

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
