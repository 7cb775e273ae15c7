/*
 * Draws the row of actions under a class: favourite, share and calendar. The favourite button
 * works on the store's favourites and its two change functions, while sharing and adding to the
 * calendar run as actions whose pending flags drive the loading state of their own buttons. Both
 * actions report to the member through the same modal alert.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import {
  useFavoriteCourses,
  useStoreFavoriteCourse,
} from '@/stores/seance/StoreFavoriteCourseProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { PVLActionBarButtonFavorite } from '@/ui/pvl/buttons/PVLActionBarButtonFavorite';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { inviteFriend } from '../invite/inviteFriend';
import { useChoosePhone } from '../invite/useChoosePhone';
import { addCalendarEvent } from './addCalendarEvent';

/**
 * A class without an end uses its start twice: starting at 18:00 with no end, it becomes an event
 * from 18:00 to 18:00. Missing room names and descriptions turn from null into undefined, so these
 * optional fields are left unset.
 */
const toCalendarEvent = ({ name, starts, ends, room, description }: Seance) => ({
  title: name,
  startDate: DateUtils.date(starts).toISOString(),
  endDate: DateUtils.date(ends ?? starts).toISOString(),
  location: room?.name ?? undefined,
  allDay: false,
  notes: description?.detail ?? undefined,
});

/** Makes the class a favourite, invites a friend to it, or puts it into the calendar. */
export function CourseActionBar({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseActionBar');
  // This setting removes the share button alone; the favourite and calendar buttons stay.
  const { clubDetail0HideInvitation } = useContextCustomView().customViewMap;
  const { createFavoriteCourse, deleteFavoriteCourse } = useStoreFavoriteCourse();
  const favorites = useFavoriteCourses().value;
  const { displayAlert } = useContextModal();
  const choosePhone = useChoosePhone();

  // A class without a club makes the press end quietly, since an invitation needs the club to
  // invite to.
  const [share, isSharing] = useAction(async () => {
    const club = seance.vlClub;
    if (club) await inviteFriend({ club, seance, displayConfirm: displayAlert, choosePhone });
  });
  // The event is built at the press and not during rendering, so its dates are converted only when
  // someone asks for them. A refused permission or a failing dialog ends in displayAlert.
  const [addToCalendar, isAdding] = useAction(() =>
    addCalendarEvent(toCalendarEvent(seance), displayAlert),
  );

  return (
    <View style={styles.bar}>
      <PVLActionBarButtonFavorite
        itemId={seance.templateCourseId}
        favorites={favorites}
        addFavorite={createFavoriteCourse}
        deleteFavorite={deleteFavoriteCourse}
      />
      {clubDetail0HideInvitation ? null : (
        <PVLActionBarButton
          title={localText.share}
          icon="share-variant"
          loading={isSharing}
          onPress={share}
        />
      )}
      <PVLActionBarButton
        title={localText.calendar}
        icon="calendar"
        loading={isAdding}
        onPress={addToCalendar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 8 },
});
