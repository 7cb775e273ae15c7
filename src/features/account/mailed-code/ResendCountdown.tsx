import { useNow } from '@/app/loading/useNow';
import { fillPluralRules, formatLocalNumber, type PluralForms } from '@/localization/formats';
import { StatusLine } from './StatusLine';

type ResendCountdownProps = { texts: PluralForms; openTime: number };

/** How long the next mail has to wait. Gone when the wait is over. */
export function ResendCountdown({ texts, openTime }: ResendCountdownProps) {
  const now = useNow(1000);

  if (now >= openTime) return null;
  // The last half second still counts: a press in it would otherwise show nothing.
  const seconds = Math.max(1, Math.round((openTime - now) / 1000));
  return <StatusLine themeShade="mw" text={fillPluralRules(texts, seconds, formatLocalNumber)} />;
}
