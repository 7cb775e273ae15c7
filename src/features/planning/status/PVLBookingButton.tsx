/*
 * Closes a class's row with a button or a mere label, and a caption below it. `useSeanceBooking`
 * supplies the status, the booking and the handlers. The status decides in `labelTones` between
 * label and button, and `press` picks the handler for the statuses that get a button. A row thus
 * offers to book, but not to cancel.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LittleProgress } from '@/ui/pvl/progress/LittleProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ToneColorProps } from '@/ui/pvl/text/useToneColor';
import type { BookingStatus } from './bookingStatus';
import { getIndication } from './statusTexts';
import { useSeanceBooking } from './useSeanceBooking';

/** The statuses that a row only names. */
const labelTones: Partial<Record<BookingStatus, ToneColorProps>> = {
  full: { odd: 't2' },
  freeAccess: { odd: 't3' },
  liveReminder: { themeShadeAlt: 'planning.classLive' },
  booked: { themeShade: 'ss' },
  waiting: {},
};

/** The end of a class's row: books it or joins its waiting list, else says why not. */
export function PVLBookingButton({ item }: { item: Seance }) {
  const { localText } = useTranslation('PVLBookingButton');
  const { planning0NVLBookingButtonHideIndicationLabel: hidesPlaces } =
    useContextCustomView().customViewMap;
  // The rest holds the handlers and `isFetching`, which keeps the button in its loading look while
  // a request runs.
  const { bookingStatus: status, bookingSeance: booking, ...actions } = useSeanceBooking(item);

  if (status === 'loading') return <LittleProgress size="small" />;
  // Comes after the loading check, so a row that will end up empty can still show progress first.
  if (item.hideStatus || status === 'past') return null;

  const title = localText.buttonBooking[status];
  // The presence of an entry makes the choice, not its content: 'waiting' has an empty object,
  // which is truthy, and so becomes a label in the default tone. Removing that entry would turn it
  // into a button that books again.
  const tone = labelTones[status];
  const isLive = status === 'live';
  // A class that is booked elsewhere gets a fixed text; the other statuses describe themselves
  // from the class and its booking.
  const caption =
    status === 'external'
      ? localText.external
      : getIndication(localText, { status, seance: item, booking }, hidesPlaces);

  // The last branch serves both 'available' and 'queue': joining the waiting list goes through the
  // same call as booking.
  function press() {
    if (status === 'live') actions.handleOpenLive();
    else if (status === 'external') actions.handleExternalBooking();
    else actions.handleCreateBooking();
  }

  return (
    <View style={styles.column}>
      {tone ? (
        <PVLLabel tag="b2" textAlign="right" {...tone} style={styles.text}>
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
          style={styles.button}
        />
      )}
      <PVLLabel
        empty
        tag="c1"
        odd="t2"
        textAlign="right"
        maxFontSizeMultiplier={1.4}
        style={styles.text}
      >
        {caption}
      </PVLLabel>
    </View>
  );
}

// Presses beside the button belong to the row.
const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 4, pointerEvents: 'box-none' },
  button: { minWidth: 68 },
  text: { pointerEvents: 'none' },
});
