/*
 * Shows the club's current attendance, with the maximum when there is one, and reloads it at
 * intervals while the screen is focused. A failed request becomes null and hides the count.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { nullOnFailure } from '@/app/http/nullOnFailure';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getAttendanceClub } from '@/stores/club/attendanceApi';
import { HeaderCount } from './HeaderCount';

/**
 * 300,000 ms are five minutes.
 */
const refreshIntervalInMs = 300_000;

/** How many people are in the club now. A count that could not be renewed is not shown. */
export function AttendanceInformation4({ clubId }: { clubId: string | null }) {
  const { localText } = useTranslation('HeaderHome');
  const isFocused = useIsFocused();
  const { value, reload } = useFocusLoad(
    () => (clubId ? nullOnFailure(getAttendanceClub(clubId)) : null),
    [clubId],
  );
  // Calls the latest reload without making it a dependency, which could restart the timer before
  // it fires.
  const refresh = useEffectEvent(reload);
  // The cleanup stops the timer on blur, on unmount and before a change of club.
  useEffect(() => {
    if (!isFocused || !clubId) return;
    const timer = setInterval(() => refresh(), refreshIntervalInMs);
    return () => clearInterval(timer);
  }, [isFocused, clubId]);

  // Testing for an integer, not for truthiness, lets a count of 0 through.
  if (!value || !Number.isInteger(value.current)) return null;
  // With 12 of 80 the text is "12/80"; without a whole maximum it is "12".
  return (
    <HeaderCount
      count={Number.isInteger(value.max) ? `${value.current}/${value.max}` : `${value.current}`}
      icon="account-supervisor-circle"
      label={localText.attendance}
    />
  );
}
