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

  const seconds = Math.round((openTime - now) / 1000);
  if (seconds < 1) return null;
  return <StatusLine themeShade="mw" text={fillPluralRules(texts, seconds, formatLocalNumber)} />;
}
