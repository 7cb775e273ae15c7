/*
 * Draws one booking as a row and decides what a press on it does. The class record is loaded apart
 * from the booking, and whether it is pending, absent or present steers the press, the picture and
 * the chevron. Name and room come from the record where it has them and from the booking
 * otherwise. A cancellation passes through the confirm dialog before it reaches the booking store.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { getObstacle, useFocusLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Booking, startOf } from '@/stores/booking/bookingApi';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { useClubs } from '@/stores/club/StoreClubProvider';
import { getSeance, type Seance } from '@/stores/seance/seanceApi';
import { NVLModalConfirm, type NVLModalConfirmHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { PVLTagCircle } from '@/ui/pvl/badges/PVLTagLabel';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { SeanceTime } from '../classes/SeanceTime';
import { getRoomName, getSeanceColor, openSeance } from '../seanceFacts';
import { writeCost } from '../status/statusTexts';

/**
 * One booking. It opens its class. Where that cannot be shown, it offers to cancel, as long as the
 * class has not begun.
 */
export function BookingItem({ booking }: { booking: Booking }) {
  const { localText } = useTranslation('BookingItem');
  const { deleteBooking } = useStoreBooking();
  const { displayAlert } = useContextModal();
  const confirm = useRef<NVLModalConfirmHandle>(null);
  const seance = useBookedSeance(booking);
  // A class that starts at this very moment has begun: for a start at 18:00 this is false at 17:59
  // and true at 18:00.
  const hasBegun = startOf(booking) <= useNow(60_000);

  // The dialog is awaited before the deletion, so if displayConfirm rejects, the booking is left
  // as it was. The store is given displayAlert along with the booking.
  const [offerCancellation] = useAction(async () => {
    if (!confirm.current) return;
    const { cancelBooking: title, continueLabel, cancelLabel } = localText;
    await confirm.current.displayConfirm({ title, continueLabel, cancelLabel });
    await deleteBooking(booking, displayAlert)[0];
  });
  // A pending record would fall into the cancellation branch here as well. The disabled state of
  // the row is what keeps such a press out.
  const press = () =>
    seance ? openSeance({ id: booking.seance.id, vlClub: booking.vlClub }) : offerCancellation();

  const isTextLarge = useIsTextLarge();
  const picture = seance?.display?.picture;
  // The record's room counts only if it has a name. A cost text of "5 credits - " and the room
  // "Studio 1" give "5 credits - Studio 1"; with an empty room name the dash at the end is cut and
  // "5 credits" remains.
  const room = getRoomName(seance?.room?.name ? seance.room : booking.room);
  // The text of a cost ends with the dash that leads on to the room.
  const costAndRoom = (writeCost(localText.bookingCost, booking) + room).replace(/ - $/, '');

  // The row takes no press while the record is pending, nor when there is no record and the class
  // has begun. With a record it still opens after the start. The picture area shows the picture if
  // there is one, a small progress sign while pending, and the calendar icon once it is settled
  // that no picture comes. The dialog stands beside the row, not inside it.
  return (
    <>
      <Touchable
        activeOpacity={0.5}
        disabled={seance === undefined || (seance === null && hasBegun)}
        onPress={press}
        style={styles.row}
      >
        <SeanceTime seance={booking.seance} durationText={localText.durationMinutes} />
        <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={styles.card}>
          <PVLViewSurface themeShade="c2" style={[styles.picture, isTextLarge && styles.narrow]}>
            {picture ? (
              <PictureThumbnail
                source={getURLPicturePath(picture)}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
            {seance === undefined ? <LittleProgress size="small" /> : null}
            {seance !== undefined && !picture ? (
              <PVLIcon name="calendar-check-outline" size={28} odd="t3" />
            ) : null}
          </PVLViewSurface>
          <View style={styles.body}>
            {booking.waiting ? (
              <View style={styles.line}>
                <PVLIcon name="account-clock" size={12} />
                <PVLLabel tag="c2">{localText.waitingLabel}</PVLLabel>
              </View>
            ) : null}
            <View style={styles.line}>
              <PVLTagCircle color={getSeanceColor(seance ?? undefined)} />
              <PVLLabel tag="b2" numberOfLines={isTextLarge ? 2 : 1}>
                {seance?.name || booking.seance.name}
              </PVLLabel>
            </View>
            <PVLLabel empty tag="c1" odd="t2" numberOfLines={1}>
              {costAndRoom}
            </PVLLabel>
          </View>
          {seance ? <PVLIcon name="chevron-right" odd="t2" style={styles.chevron} /> : null}
        </PVLViewSurface>
      </Touchable>
      <NVLModalConfirm ref={confirm} />
    </>
  );
}

/** The class of a booking: undefined while it is pending, null when there is none to show. */
function useBookedSeance({ seance, vlClub }: Booking): Seance | null | undefined {
  const { mainClubId } = useContextSession();
  const directory = useClubs().value;
  // This provider has no record of a single class.
  const hasNoRecord = directory?.find(({ id }) => id === mainClubId)?.provider === 'sportigo';
  // As long as the directory is undefined, hasNoRecord is false merely because nothing was found.
  // Asking has to wait for the directory, or a request could go out for a provider that keeps no
  // such record.
  const canAsk = directory !== undefined && !hasNoRecord;
  // The loader gives null until asking is allowed. canAsk is among the dependencies so that the
  // arrival of the directory leads to a new load.
  const load = useFocusLoad(
    () => (canAsk ? getSeance(seance.id, vlClub?.id) : null),
    [canAsk, seance.id, vlClub?.id],
  );
  // An obstacle is looked at before the value, so a load that has one gives null even if it also
  // holds a value. The row then offers the cancellation instead of the class.
  return hasNoRecord || getObstacle(load) !== undefined ? null : load.value;
}

/**
 * The picture stretches to the height of the card and is at least 80 high. With large text, narrow
 * comes later in the style array and brings its width from 80 down to 44, which leaves more room
 * for the words.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 16,
  },
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  picture: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    minHeight: 80,
    borderRadius: 0,
  },
  narrow: { width: 44 },
  body: { flex: 1, gap: 2, paddingVertical: 8, paddingHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chevron: { marginRight: 8 },
});
