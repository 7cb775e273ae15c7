import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { bookingGet } from '@/stores/booking/bookingApi';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { LittleProgress } from '@/ui/pvl/progress/LittleProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ToneColorProps } from '@/ui/pvl/text/useToneColor';
import type { BookingStatus } from './bookingStatus';
import { getStatusMessage, isInteger } from './statusTexts';
import { useBookingStatus } from './useBookingStatus';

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

  const lacksPosition = status === 'waiting' && !hidesQueue && !isInteger(booking?.waitingRanking);
  const { value: ranked } = useLoad(
    () => (booking && lacksPosition ? bookingGet(booking.id, booking.vlClub?.id) : null),
    [booking?.id, lacksPosition],
  );

  if (seance.hideStatus || status === 'external' || (status === 'available' && hidesPlaces)) {
    return null;
  }
  const { icon = 'account-group', ...tone } = looks[status] ?? {};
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
