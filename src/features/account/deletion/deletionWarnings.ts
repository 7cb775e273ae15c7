/*
 * Builds the three warnings about the deletion: the account, the bookings and the clubs. It takes
 * the time as an argument and reads no clock, so the same input gives the same count.
 */
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import type { Translations } from '@/localization/loadTranslations';
import { fillString } from '@/localization/textFunctions';
import type { Athlete } from '@/stores/account/athleteApi';
import type { Booking } from '@/stores/booking/bookingApi';

/** What goes with the account, in the order in which the member reads it. */
export function getDeletionWarnings(
  localText: Translations['AccountDeleteScreen'],
  { firstname, lastname, clubs }: Athlete,
  bookings: Booking[],
  now: number,
): { title: string; text: string }[] {
  // A booking counts unless canceled is exactly true, and its start must lie strictly after now.
  // At 12:00, one for 12:01 counts and one for 12:00 does not.
  const upcoming = bookings.filter(
    ({ canceled, seance }) => canceled !== true && DateUtils.date(seance.starts).isAfter(now),
  );
  // The screen uses the titles as React keys, so they have to differ.
  return [
    {
      title: localText.accountWarningTitle,
      text: fillString(localText.accountWarningLabel, [firstname ?? '', lastname ?? '']),
    },
    {
      title: localText.bookingWarningTitle,
      text:
        upcoming.length > 0
          ? fillPluralRules(localText.bookingsWarningLabel, upcoming.length)
          : localText.noBookingWarningLabel,
    },
    {
      title: localText.clubsWarningTitle,
      text: fillPluralRules(localText.clubsWarningLabel, clubs.length),
    },
  ];
}
