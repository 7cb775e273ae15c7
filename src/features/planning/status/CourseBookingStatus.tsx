/*
 * Shows how a class stands for the member and offers the large button that acts on it. Both
 * components start from the same status: the first turns it into an icon and a sentence, and the
 * second looks up a handler and a look for it in `buttons`. A status without an entry there gets
 * no button.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { bookingGet } from '@/stores/booking/bookingApi';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ToneColorProps } from '@/ui/pvl/text/useToneColor';
import type { BookingStatus } from './bookingStatus';
import { getStatusMessage, isInteger } from './statusTexts';
import { useBookingStatus, useSeanceBooking } from './useSeanceBooking';

/**
 * A status that is missing here falls back to the default icon without a tone.
 */
const looks: Partial<Record<BookingStatus, ToneColorProps & { icon?: string }>> = {
  available: { themeShadeAlt: 'ma' },
  booked: { icon: 'account-check', themeShade: 'ss' },
  waiting: { icon: 'account-clock', themeShade: 'ss' },
  live: { icon: 'access-point', themeShadeAlt: 'planning.classLive' },
  liveReminder: { icon: 'access-point', themeShadeAlt: 'planning.classLive' },
  freeAccess: { themeShadeAlt: 'mi' },
  past: { odd: 't2' },
  full: { odd: 't2' },
};

/** Places left, the position on the waiting list, and what the booking has cost. */
export function CourseBookingStatus({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseBookingStatus');
  const {
    planning0NVLBookingButtonHideIndicationLabel: hidesPlaces,
    planning0PVLBookingButtonHideWaitListIndicationLabel: hidesQueue,
  } = useContextCustomView().customViewMap;
  const [status, booking] = useBookingStatus(seance);

  // A waiting booking can come without its position. That matters only while the club's custom
  // view lets the position be shown.
  const lacksPosition = status === 'waiting' && !hidesQueue && !isInteger(booking?.waitingRanking);
  // Fetches the single booking to learn the position, and requests nothing when there is no
  // booking or no gap to fill. The dependencies are plain values, so a new booking object with the
  // same id does not load again.
  const { value: ranked } = useLoad(
    () => (booking && lacksPosition ? bookingGet(booking.id, booking.vlClub?.id) : null),
    [booking?.id, lacksPosition],
  );

  // Hiding the places silences 'available' alone; 'booked' or 'waiting' still show their line.
  if (seance.hideStatus || status === 'external' || (status === 'available' && hidesPlaces)) {
    return null;
  }
  // Takes the icon out and leaves the tone, which colors both icon and text. For 'booked' that is
  // 'account-check' with the shade 'ss', which also becomes the surface; 'past' has no shade of
  // its own and gets the surface 's1'.
  const { icon = 'account-group', ...tone } = looks[status] ?? {};
  // The fetched booking goes first, and the one at hand serves until it arrives.
  const queue = { isHidden: hidesQueue, position: (ranked ?? booking)?.waitingRanking };
  return (
    <PVLViewSurface themeShade={tone.themeShade ?? 's1'} aria-live="polite" style={styles.line}>
      {status === 'loading' ? (
        <LittleProgress size="small" />
      ) : (
        <>
          <PVLIcon name={icon} size={24} {...tone} style={styles.icon} />
          <PVLLabel tag="b2" {...tone}>
            {getStatusMessage(localText, { status, seance, booking }, queue)}
          </PVLLabel>
        </>
      )}
    </PVLViewSurface>
  );
}

/**
 * Narrows the hook's result to the names that begin with 'handle', so a misspelt handler in the
 * table below does not compile.
 */
type Action = Extract<keyof ReturnType<typeof useSeanceBooking>, `handle${string}`>;

/**
 * `satisfies` checks the entries but keeps the exact keys, which `hasButton` needs to narrow a
 * status. 'available' and 'queue' share the handler that books, 'booked' and 'waiting' the one
 * that cancels.
 */
const buttons = {
  live: ['handleOpenLive', { themeShade: 'planning.classLive', iconL: 'play' }],
  external: ['handleExternalBooking', { iconR: 'open-in-new' }],
  available: ['handleCreateBooking', { themeShade: 'c1' }],
  queue: ['handleCreateBooking', { themeShade: 'c1', iconL: 'account-clock' }],
  booked: ['handleDeleteBooking', { themeShade: 'sd' }],
  waiting: ['handleDeleteBooking', { themeShade: 'sd' }],
} satisfies Partial<Record<BookingStatus, [Action, ComponentProps<typeof PVLButton>]>>;

const hasButton = (status: BookingStatus): status is keyof typeof buttons => status in buttons;

/** The large button of a class's own screen. */
export function PVLCourseBookingButton({ item }: { item: Seance }) {
  const { localText } = useTranslation('PVLCourseBookingButton');
  const { bookingStatus, isFetching, ...actions } = useSeanceBooking(item);

  if (bookingStatus === 'loading') return <LittleProgress size="small" />;
  // After this check the status is a key of `buttons`, so the lookup below always finds an entry.
  if (!hasButton(bookingStatus)) return null;
  // For 'waiting' this gives `handleDeleteBooking` and the shade 'sd'; the press then calls the
  // handler of that name.
  const [action, look] = buttons[bookingStatus];
  return (
    <PVLButton
      tag="p"
      size="l"
      {...look}
      title={localText.buttonBooking[bookingStatus]}
      loading={isFetching}
      onPress={() => actions[action]()}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  icon: { marginHorizontal: 8 },
});
