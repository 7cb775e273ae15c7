import { useEffect, useState } from 'react';
import { fillPluralRules, formatLocalNumber, type PluralForms } from '@/localization/formats';
import { StatusLine } from './StatusLine';

type ResendCountdownProps = { texts: PluralForms; openTime: number };

/** How long the next mail has to wait. Gone when the wait is over. */
export function ResendCountdown({ texts, openTime }: ResendCountdownProps) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  if (now >= openTime) return null;
  // The last half second still counts: a press in it would otherwise go without an answer.
  const seconds = Math.max(1, Math.round((openTime - now) / 1000));
  return <StatusLine themeShade="mw" text={fillPluralRules(texts, seconds, formatLocalNumber)} />;
}
