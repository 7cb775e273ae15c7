/*
 * Draws the bookings tile, whose subtitle and target both depend on the main club's provider. A
 * provider without integrated planning is shown by name and opens the web gate; an integrated one
 * shows the count of future bookings and opens BookingScreen.
 */
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { isIntegratedPlanning } from '@/features/shared/isIntegratedPlanning';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { splitBookings } from '@/stores/booking/splitBookings';
import { useBookings } from '@/stores/booking/useBookings';
import { useMainClub } from '@/stores/club/useMainClub';
import { FeatureTile, type TileProps } from './FeatureTile';

/**
 * Several provider ids may share one label: 'resamania1b' and 'resamania2' both read Resamania. An
 * id that is not listed gives undefined, which lets the subtitle fall through.
 */
const providerNames: Record<string, string | undefined> = {
  deciplus: 'Deciplus',
  heitz: 'Heitz',
  resamania: 'Resamania',
  resamania1: 'Resamania',
  resamania1b: 'Resamania',
  resamania2: 'Resamania',
};

/** Counts the classes to come, or names the provider on whose pages the bookings are. */
export function BookingButton(given: TileProps) {
  const { localText } = useTranslation('BookingButton');
  const club = useMainClub();
  const bookings = useBookings().value?.bookings;
  const now = useNow(60_000);

  const isIntegrated = isIntegratedPlanning(club?.provider);
  const providerName = isIntegrated ? undefined : providerNames[club?.provider ?? ''];
  // Stays undefined until the bookings are there, so the default subtitle shows; an empty list
  // does give a text, for 0.
  const countText =
    bookings &&
    fillPluralRules(localText.bookingSubTitle, splitBookings(bookings, now).futureBookings.length);
  // A null subtitle becomes undefined here, since FeatureTile would take null as an order to drop
  // the line.
  return (
    <FeatureTile
      given={{ ...given, subTitle: given.subTitle ?? undefined }}
      title={localText.bookingTitle}
      subTitle={providerName ?? countText ?? localText.bookingSubTitleDefault}
      icon="ticket-outline"
      shade="c5"
      disabled={!club}
      onPress={() => openRoute(isIntegrated ? 'BookingScreen' : 'BookingWebGate')}
    />
  );
}
