/*
 * Gathers the tiles into one map from name to component and defines those that need more than a
 * static row. The plain ones come from featureTiles; the five written here read the club, the
 * bookings, the blog state or their own title rule before they hand over to FeatureTile. The map
 * can stand above these five because function declarations are hoisted; as arrow constants they
 * would not be initialised yet when the map is built.
 */
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { splitBookings } from '@/stores/booking/bookingApi';
import { useBookings } from '@/stores/booking/StoreBookingProvider';
import { useMainClub } from '@/stores/club/StoreClubProvider';
import { useContextBlogState } from '@/stores/content/StoreBlogProvider';
import { isIntegratedPlanning } from '../isIntegratedPlanning';
import { FeatureTile, type TileProps } from './FeatureTile';
import * as plainTiles from './featureTiles';

/** Every tile, under the name by which templates, the menu and the fixed home ask for it. */
export const tilesByName = {
  ...plainTiles,
  BlogButton,
  BodyReportButton,
  BookingButton,
  MemberAreaButton,
  PlanningButton,
};

/**
 * Follows the map's keys, so a tile added or renamed there changes this union by itself.
 */
export type TileName = keyof typeof tilesByName;

/** Waits for the club, whose provider decides which planning opens. */
export function PlanningButton(given: TileProps) {
  const { localText } = useTranslation('PlanningButton');
  const club = useMainClub();
  // Disabled until the club is known, since an undefined provider would still choose a route.
  return (
    <FeatureTile
      given={given}
      title={localText.planningTitle}
      subTitle={localText.planningSubTitle}
      icon="calendar-multiselect"
      shade="c4"
      disabled={!club}
      onPress={() =>
        openRoute(isIntegratedPlanning(club?.provider) ? 'PlanningScreen' : 'PlanningWebGate')
      }
    />
  );
}

/**
 * Used only for providers without integrated planning. The ids starting with resamania share one
 * label, and an unlisted id gives undefined.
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

  // Decides both the subtitle and the route, so the tile names a provider only when a press leads
  // to the web gate.
  const isIntegrated = isIntegratedPlanning(club?.provider);
  const providerName = isIntegrated ? undefined : providerNames[club?.provider ?? ''];
  // Undefined while the bookings are missing, which leaves the default subtitle; an empty list is
  // counted as 0. The split is made against now, so a booking stops counting once splitBookings no
  // longer puts it in the future.
  const countText =
    bookings &&
    fillPluralRules(localText.bookingSubTitle, splitBookings(bookings, now).futureBookings.length);
  // Turns a null subtitle into undefined, which keeps the provider name or the count where
  // FeatureTile would drop the line.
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

function MemberAreaButton(given: TileProps) {
  const { localText } = useTranslation('MemberAreaButton');
  // A null or empty title gives way to the translation, so this tile keeps a title.
  return (
    <FeatureTile
      given={{ ...given, title: given.title || localText.title }}
      icon="storefront-outline"
      shade="c5"
      onPress={() => openRoute('MemberAreaGate')}
    />
  );
}

/** Bears the name of the club's body analyser. */
function BodyReportButton(given: TileProps) {
  const { localText } = useTranslation('BodyReportButton');
  const club = useMainClub();
  const analyser = club?.bodyProvider?.[0];
  // Only the two analysers with a text of their own serve as keys; others use the general title.
  const key = analyser === 'inbody' || analyser === 'visbody' ? analyser : 'title';
  // Without a club the title stays empty, so the general one does not flash up before the
  // analyser's name.
  return (
    <FeatureTile
      given={{ ...given, title: given.title || (club ? localText[key] : '') }}
      icon="human"
      shade="c3"
      hasAltShade
      onPress={() => openRoute('InbodyScreen')}
    />
  );
}

/** A club that gives it a subtitle, whichever, gets the number of new articles in its place. */
function BlogButton(given: TileProps) {
  const { localText } = useTranslation('BlogButton');
  const { numberOfNewArticle } = useContextBlogState();
  // Null counts as given: null or 'News' both show the count, whereas undefined or an empty text
  // shows no subtitle.
  const showsCount = given.subTitle !== undefined && given.subTitle !== '';
  const subTitle = showsCount ? fillPluralRules(localText.articleNumber, numberOfNewArticle) : null;
  return (
    <FeatureTile
      given={{ ...given, subTitle }}
      title={localText.title}
      icon="newspaper-variant"
      shade="c3"
      hasAltShade
      onPress={() => openRoute('BlogHomeScreen')}
    />
  );
}
