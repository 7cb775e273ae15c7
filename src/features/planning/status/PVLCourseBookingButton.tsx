/*
 * Renders the one large button that fits a class's status. `useSeanceBooking` gives the status and
 * the handlers, and `buttons` maps the status to a handler's name and a look. A status without an
 * entry shows nothing.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LittleProgress } from '@/ui/pvl/progress/LittleProgress';
import type { BookingStatus } from './bookingStatus';
import { useSeanceBooking } from './useSeanceBooking';

/**
 * Only names that begin with 'handle' are left, so each entry below has to point to a handler that
 * the hook returns.
 */
type Action = Extract<keyof ReturnType<typeof useSeanceBooking>, `handle${string}`>;

/**
 * The exact keys survive `satisfies`, and `hasButton` narrows to them.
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
  if (!hasButton(bookingStatus)) return null;
  // For 'queue' this gives `handleCreateBooking` with the clock icon, so a press joins the waiting
  // list by way of a booking.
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
