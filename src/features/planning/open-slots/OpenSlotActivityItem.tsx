/*
 * Lets a member book a free time for one activity from a card that unfolds in steps: a time, then
 * a resource, then the booking button. One state value holds the whole choice as places in the
 * lists of the group, and the slot and resource are looked up from it at each render. Choosing a
 * time resets the resource, because resources differ from one time to the next. After a booking
 * call completes, onBooking lets the parent refresh the list.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { DisplayMessage } from '@/stores/booking/bookingStore';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { NVLSelectPicker } from '@/ui/nvl/inputs/NVLSelectPicker';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ActivityGroup } from './groupOpenSlots';

type OpenSlotActivityItemProps = {
  item: ActivityGroup;
  /** Called after each attempt that got a response. */
  onBooking: () => void;
  /**
   * Handed to createOpenSlotBooking, which uses it for the messages of the booking.
   */
  onConfirm: DisplayMessage;
  style?: StyleProp<ViewStyle>;
};

/** Places in the lists of `group`, so they mean nothing for a group that was loaded later. */
type Choice = { group: ActivityGroup; slot?: number; resource?: number };

/** Where there is only one, it is chosen at once. */
const onlyPlaceOf = (list: readonly unknown[]) => (list.length === 1 ? 0 : undefined);

/**
 * Builds the choice afresh, so a resource picked for an earlier time is not carried over. With one
 * time and one resource, unfolding gives slot 0 and resource 0 and booking is possible at once;
 * with three resources, resource stays undefined until one is picked.
 */
const withSlot = (group: ActivityGroup, slot: number | undefined): Choice => ({
  group,
  slot,
  resource: slot === undefined ? undefined : onlyPlaceOf(group.timeSlots[slot].resources),
});

/** The card of one activity, which unfolds to book it. */
export function OpenSlotActivityItem({
  item,
  onBooking,
  onConfirm,
  style,
}: OpenSlotActivityItemProps) {
  const { localText } = useTranslation('OpenSlotActivityItem');
  const { createOpenSlotBooking } = useStoreBooking();
  const [lastChoice, setChoice] = useState<Choice>();
  // Compared by identity. groupOpenSlots builds new objects on each run, so after a reload the old
  // choice no longer matches and the card folds, instead of pointing at whatever now stands in the
  // same place.
  const choice = lastChoice?.group === item ? lastChoice : undefined;
  // Compared with undefined because 0 is a valid place; a truthiness test would lose the first
  // time. The same holds for the resource below.
  const slot = choice?.slot === undefined ? undefined : item.timeSlots[choice.slot];
  const resource = choice?.resource === undefined ? undefined : slot?.resources[choice.resource];

  const [book, isBooking] = useAction(async () => {
    // Narrows both values for the code below and makes a call without a full choice do nothing.
    if (!slot || !resource) return;
    // The club comes from the resource, not the activity, as one activity may be offered by
    // several clubs.
    const slotToBook = {
      clubId: resource.vlClub?.id,
      resourceId: resource.id,
      resourceName: resource.name,
      activityId: item.id,
      startDate: slot.startTime,
      length: slot.duration,
    };
    // The first element of the result is awaited. If it rejects, onBooking is not reached and the
    // list is not reloaded from here.
    await createOpenSlotBooking(slotToBook, onConfirm)[0];
    onBooking();
  });

  // An undefined choice means folded, so the same button opens and closes the card, and closing
  // forgets the choice. The second picker needs a slot, and the booking button stays disabled
  // until a resource is found.
  return (
    <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={[styles.card, style]}>
      <View style={styles.head}>
        <View style={styles.names}>
          <PVLLabel tag="c1" odd="t2">
            {localText.header}
          </PVLLabel>
          <PVLLabel tag="b4" headingLevel={2}>
            {item.name}
          </PVLLabel>
        </View>
        <View style={styles.fold}>
          <PVLButton
            size="s"
            tag={choice ? 's' : 'p'}
            title={choice ? localText.cancel : localText.search}
            aria-label={`${choice ? localText.cancel : localText.search}, ${item.name ?? ''}`}
            aria-expanded={choice !== undefined}
            onPress={() =>
              setChoice(choice ? undefined : withSlot(item, onlyPlaceOf(item.timeSlots)))
            }
          />
          <PVLLabel tag="c1" odd="t2">
            {fillPluralRules(localText.freeOpenSlot, item.timeSlots.length)}
          </PVLLabel>
        </View>
      </View>
      <PVLLabel empty tag="b1" odd="t2">
        {item.description}
      </PVLLabel>
      {choice ? (
        <NVLSelectPicker
          themeShade="background"
          placeHolder={localText.selectTimeSlot}
          value={choice.slot}
          options={item.timeSlots.map(({ startTime, duration }, value) => ({
            value,
            label: fillString(localText.timeSlotLabel, [
              DateUtils.format(startTime, 'LT'),
              duration,
            ]),
          }))}
          onValueChange={(place) => setChoice(withSlot(item, place))}
        />
      ) : null}
      {choice && slot ? (
        <NVLSelectPicker
          themeShade="background"
          placeHolder={localText.selectRessource}
          value={choice.resource}
          options={slot.resources.map(({ name, description }, value) => ({
            value,
            label: [name, description].filter(Boolean).join(' - '),
          }))}
          onValueChange={(place) => setChoice({ ...choice, resource: place })}
        />
      ) : null}
      {choice ? (
        <PVLButton
          tag="p"
          title={localText.booking}
          disabled={!resource}
          loading={isBooking}
          onPress={() => book()}
          style={styles.book}
        />
      ) : null}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16 },
  head: { flexDirection: 'row', gap: 12 },
  names: { flex: 1 },
  fold: { alignItems: 'flex-end', gap: 4 },
  book: { alignSelf: 'flex-end', minWidth: 120, marginTop: 8 },
});
