/*
 * Draws a class as a row: time, picture and texts on the left, the booking state or button on the
 * right. The booking status steers both halves: it picks the row's shade, and at the end of the
 * row it decides between a spinner, nothing, a plain label and a button. Pressing the row hands
 * the class to the caller, while pressing the button runs the booking action for that status. The
 * two kinds of press are kept in sibling views, so neither contains the other.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeWrapper';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ToneColorProps } from '@/ui/pvl/text/useToneColor';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { PVLShade } from '@/ui/theme/pvlShades';
import { getRoomName } from '../seanceFacts';
import type { BookingStatus } from '../status/bookingStatus';
import { getIndication } from '../status/statusTexts';
import { useBookingStatus, useSeanceBooking } from '../status/useSeanceBooking';
import { SeanceTime } from './SeanceTime';

type PVLSeanceLineProps = {
  item: Seance;
  /**
   * Gets the whole class, and is called for presses on the row, not for those on the booking
   * button.
   */
  onPress: (item: Seance) => void;
  /**
   * Meant for lists that mix clubs; it puts the club's name in front of the room.
   */
  displayClub?: boolean;
};

/**
 * A status that is not listed falls back to 's1' in the row below.
 */
const shades: Partial<Record<BookingStatus, PVLShade>> = { booked: 'ss', waiting: 's2' };

/** The row of one class. */
export function PVLSeanceLine({ item, onPress, displayClub = false }: PVLSeanceLineProps) {
  const { localText } = useTranslation('PVLSeanceLine');
  // Only the shade needs the status here; the booking button gets its own through
  // useSeanceBooking.
  const [status] = useBookingStatus(item);
  // The filter removes whichever part is missing, so no stray dash remains. Club "North" and room
  // "Studio 2" give "North - Studio 2" with displayClub, and "Studio 2" without it; with neither
  // part the result is an empty string.
  const place = [displayClub && item.club?.name, getRoomName(item.room)]
    .filter(Boolean)
    .join(' - ');
  // Large system text needs the picture's room for the name.
  const isTextLarge = useIsTextLarge();
  // Shared by the main touchable and the Pressable laid behind the booking button, so the blank
  // space around the button opens the class as well. That second target is hidden from screen
  // readers, which already reach the first.
  const open = () => onPress(item);

  return (
    <PVLViewSurface testID="seance" themeShade={shades[status] ?? 's1'} style={styles.row}>
      <Touchable activeOpacity={0.5} onPress={open} style={styles.main}>
        <SeanceTime seance={item} durationText={localText.durationMinutes} />
        {isTextLarge ? null : <SeancePicture seance={item} />}
        <View style={styles.body}>
          <PVLLabel tag="b2" numberOfLines={isTextLarge ? 2 : 1}>
            {item.name}
          </PVLLabel>
          <PVLLabel empty tag="c1" odd="t2" numberOfLines={1}>
            {place}
          </PVLLabel>
          <PVLLabel empty tag="c1" odd="t2" numberOfLines={1}>
            {item.coach ? fillString(localText.withCoachName, item.coach) : ''}
          </PVLLabel>
        </View>
      </Touchable>
      {/* Beside the row's touchable: inside of it a screen reader would miss the button. */}
      <View style={styles.end}>
        <Pressable aria-hidden tabIndex={-1} onPress={open} style={StyleSheet.absoluteFill} />
        {/* A recycled row must not inherit the busy state of another class. */}
        <PVLBookingButton key={item.id} item={item} />
      </View>
    </PVLViewSurface>
  );
}

/** The statuses that a row only names. */
const labelTones: Partial<Record<BookingStatus, ToneColorProps>> = {
  full: { odd: 't2' },
  freeAccess: { odd: 't3' },
  liveReminder: { themeShadeAlt: 'planning.classLive' },
  booked: { themeShade: 'ss' },
  waiting: {},
};

/** The end of a class's row: books it or joins its waiting list, else says why not. */
function PVLBookingButton({ item }: { item: Seance }) {
  const { localText } = useTranslation('PVLBookingButton');
  const { planning0NVLBookingButtonHideIndicationLabel: hidesPlaces } =
    useContextCustomView().customViewMap;
  // The remaining fields, kept together as actions, are the handlers and the busy flag that the
  // button uses.
  const { bookingStatus: status, bookingSeance: booking, ...actions } = useSeanceBooking(item);

  // Tested before hideStatus, so a class that hides its status still shows the spinner while the
  // status loads.
  if (status === 'loading') return <LittleProgress size="small" />;
  // From here on the status is neither 'loading' nor 'past', which is what lets it index the
  // button texts.
  if (item.hideStatus || status === 'past') return null;

  const title = localText.buttonBooking[status];
  // The empty tone of 'waiting' is still truthy, so that status gets a label in the default
  // colour. A status without an entry, such as 'queue' or 'live', gives undefined and gets the
  // button.
  const tone = labelTones[status];
  const isLive = status === 'live';
  // An external booking has a fixed caption; for the others getIndication builds one from the
  // class and the member's booking, taking the club's wish to hide places into account.
  const caption =
    status === 'external'
      ? localText.external
      : getIndication(localText, { status, seance: item, booking }, hidesPlaces);

  // Runs only for statuses that are drawn as a button. The last branch takes all of them but
  // 'live' and 'external', so joining the waiting list from 'queue' goes through
  // handleCreateBooking too.
  function press() {
    if (status === 'live') actions.handleOpenLive();
    else if (status === 'external') actions.handleExternalBooking();
    else actions.handleCreateBooking();
  }

  // Rows in a list often share a button title, so the accessible label adds the class: "Book,
  // Yoga" rather than "Book".
  return (
    <View style={styles.booking}>
      {tone ? (
        <PVLLabel tag="b2" textAlign="right" {...tone} style={styles.bookingText}>
          {title}
        </PVLLabel>
      ) : (
        <PVLButton
          size="s"
          tag={status === 'queue' ? 's' : 'p'}
          themeShade={isLive ? 'planning.classLive' : undefined}
          iconR={isLive ? 'play' : undefined}
          title={title}
          aria-label={`${title}, ${item.name}`}
          loading={actions.isFetching}
          onPress={press}
          style={styles.bookingButton}
        />
      )}
      <PVLLabel
        empty
        tag="c1"
        odd="t2"
        textAlign="right"
        maxFontSizeMultiplier={1.4}
        style={styles.bookingText}
      >
        {caption}
      </PVLLabel>
    </View>
  );
}

/**
 * Used for the class picture, the live tile and a coach's portrait shown alone, so the texts
 * beside them start at the same place from row to row.
 */
const pictureSize = 48;
const liveShade = 'planning.classLive';

/** The picture of a class with its coach in the corner, or whichever of the two there is. */
function SeancePicture({ seance: { display, coachPicture, isLive } }: { seance: Seance }) {
  // The fallback turns an empty string into null as well, so getURLPicturePath gets either a real
  // path or null.
  const picture = getURLPicturePath(display?.picture || null);
  const coach = getURLPicturePath(coachPicture || null);

  // With no picture at all, a live class gets a tile with the live icon in place of the badge, and
  // any other class gives its space to the texts.
  if (!picture && !coach) {
    return isLive ? (
      <PVLViewSurface themeShade={liveShade} style={[styles.picture, styles.centred]}>
        <PVLIcon name="access-point" size={40} themeShade={liveShade} />
      </PVLViewSurface>
    ) : null;
  }
  // The live badge wraps either picture. The coach appears as a small corner portrait when the
  // class has a picture, and at full size when it has none.
  return (
    <PVLBadgeIconWrapper
      name="access-point"
      iconSize={12}
      themeShade={liveShade}
      hideBadge={!isLive}
      styleBadge={styles.liveBadge}
    >
      {picture ? (
        <View>
          <PictureThumbnail source={picture} placeHolderIconSize={20} style={styles.picture} />
          {coach ? (
            <PVLViewSurface themeShade="s1" style={styles.coachBadge}>
              <PVLImageRounded source={coach} size={20} />
            </PVLViewSurface>
          ) : null}
        </View>
      ) : (
        <PVLImageRounded source={coach} size={pictureSize} />
      )}
    </PVLBadgeIconWrapper>
  );
}

/**
 * The main part takes the width that the end leaves. On a row 375 wide the end may reach 120, and
 * its side paddings of 2 and 16 leave 102 for the button and caption.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 76, borderRadius: 0 },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 16,
  },
  body: { flex: 1 },
  end: {
    justifyContent: 'center',
    // "20 available spots" just fits on a narrow phone.
    maxWidth: '32%',
    paddingVertical: 8,
    paddingLeft: 2,
    paddingRight: 16,
  },
  // Presses beside the button belong to the row.
  booking: { alignItems: 'flex-end', gap: 4, pointerEvents: 'box-none' },
  bookingButton: { minWidth: 68 },
  bookingText: { pointerEvents: 'none' },
  picture: { width: pictureSize, height: pictureSize, borderRadius: 4 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  coachBadge: { position: 'absolute', right: -6, bottom: -6, padding: 2 },
  liveBadge: { top: -6, right: -6, bottom: 'auto' },
});
