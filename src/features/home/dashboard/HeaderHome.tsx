/*
 * Draws the top of the home: a greeting, the bell, the club's attendance and, with a member area,
 * the tickets left. The club id comes from the session and goes down to the attendance, while the
 * other parts read their own contexts. Attendance and tickets both end in the same small count
 * row, and both draw nothing until they have something to show. Loading follows the focus of the
 * screen, and a timer renews the attendance as long as the home stays in front.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { nullOnFailure } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useAthlete } from '@/stores/account/StoreAthleteProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { getAttendanceClub } from '@/stores/club/clubApi';
import { useContextNotification } from '@/stores/content/NotificationStateProvider';
import { useMemberAreaTicketHook } from '@/stores/member-area/useMemberAreaTicketHook';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLBadgeWrapper } from '@/ui/pvl/badges/PVLBadgeWrapper';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { headingProps } from '@/ui/shared/layout/headingProps';
import { useSplashHold } from '@/ui/shared/progress/splashHold';
import { Touchable } from '@/ui/shared/touch/Touchable';

export function HeaderHome() {
  const { localText } = useTranslation('HeaderHome');
  const { mainClubId } = useContextSession();
  const athlete = useAthlete();
  // An ellipsis stands for the name until the athlete is there. A known athlete without a first
  // name gives an empty name instead, so the ellipsis doesn't stay for good.
  const name = fillString(localText.helloAthlete2, athlete ? (athlete.firstname ?? '') : '…');
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View
          {...headingProps(1)}
          accessible
          aria-label={`${localText.helloAthlete1} ${name}`}
          style={styles.greeting}
        >
          <NVLLabel style={styles.hello}>{`${localText.helloAthlete1} `}</NVLLabel>
          <NVLLabel numberOfLines={1} style={styles.name}>
            {name}
          </NVLLabel>
        </View>
        <View style={styles.status}>
          <NotificationIconNav />
          <AttendanceInformation4 clubId={mainClubId} />
        </View>
      </View>
      <MemberAreaTicketWidget />
    </View>
  );
}

/**
 * The count is a string because callers pass more than numbers: "12/80" for attendance, or an
 * empty text when the number of tickets is unknown.
 */
type HeaderCountProps = { count: string; icon: string /** Of the icon. */; label: string };

function HeaderCount({ count, icon, label }: HeaderCountProps) {
  return (
    <View accessible style={styles.count}>
      <PVLLabel tag="s1">{count}</PVLLabel>
      <PVLIcon name={icon} size={20} aria-label={label} />
    </View>
  );
}

/**
 * The badge is only visible, so the label changes with it to tell a screen reader the same thing.
 */
function NotificationIconNav() {
  const { localText } = useTranslation('HeaderHome');
  const { hasNewNotification } = useContextNotification();
  return (
    <Touchable
      aria-label={hasNewNotification ? localText.newNotifications : localText.notifications}
      onPress={() => openRoute('NotificationScreen')}
      style={styles.bell}
    >
      <PVLBadgeWrapper hideBadge={!hasNewNotification}>
        <PVLIcon name="bell" size={20} />
      </PVLBadgeWrapper>
    </Touchable>
  );
}

/**
 * Five minutes.
 */
const refreshIntervalInMs = 300_000;

/** How many people are in the club now. A count that could not be renewed is not shown. */
function AttendanceInformation4({ clubId }: { clubId: string | null }) {
  const { localText } = useTranslation('HeaderHome');
  const isFocused = useIsFocused();
  // Without a club the loader gives null and sends no request. The club id is a dependency, so a
  // change of club loads anew.
  const { value, reload } = useFocusLoad(
    () => (clubId ? nullOnFailure(getAttendanceClub(clubId)) : null),
    [clubId],
  );
  // The effect event calls the latest reload without making it a dependency of the effect below.
  // As a dependency, a reload that changed between renders would restart the interval, and five
  // minutes might never pass.
  const refresh = useEffectEvent(reload);
  useEffect(() => {
    // The timer runs only with a club and while the home is in front. Losing focus, changing club
    // or unmounting clears it, so two timers never run side by side.
    if (!isFocused || !clubId) return;
    const timer = setInterval(() => refresh(), refreshIntervalInMs);
    return () => clearInterval(timer);
  }, [isFocused, clubId]);

  // Zero is an integer, so an empty club still shows its count. The maximum is optional: 12 with a
  // maximum of 80 reads "12/80", and 13 without one reads "13".
  if (!value || !Number.isInteger(value.current)) return null;
  return (
    <HeaderCount
      count={Number.isInteger(value.max) ? `${value.current}/${value.max}` : `${value.current}`}
      icon="account-supervisor-circle"
      label={localText.attendance}
    />
  );
}

/**
 * The member area gate comes first, and it is handed the product list as the route to go on to,
 * with the type "counter".
 */
const openTicketOffers = () =>
  openRoute('MemberAreaGate', { nextRoute: 'ShopResamaniaProductListScreen', type: 'counter' });

function Tickets() {
  const { localText } = useTranslation('MemberAreaTicketWidget');
  const [remaining, hasCounterOffer, isLoading] = useMemberAreaTicketHook();
  // Null means that no number is known, which differs from 0: a member with no tickets left still
  // sees "0" and the button. An offer alone is enough too, and the count is then an empty text.
  const hasTickets = remaining !== null || hasCounterOffer;
  // This hook has to stay above the early return, as hooks must run in the same order at each
  // render. Once there is something to show, further loading no longer holds the splash.
  useSplashHold(!hasTickets && isLoading);
  if (!hasTickets) return null;
  return (
    <View style={styles.tickets}>
      <PVLButton size="s" title={localText.addTicket} onPress={openTicketOffers} />
      <HeaderCount
        count={String(remaining ?? '')}
        icon="ticket-confirmation"
        label={localText.ticketsLeft}
      />
    </View>
  );
}

/** The tickets left and the way to more, in clubs with a member area. */
function MemberAreaTicketWidget() {
  // The switch is read out here so that the ticket hook in the inner component runs only for clubs
  // with a member area.
  return useContextCustomView().customViewMap.memberAreaEnabled ? <Tickets /> : null;
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 24 },
  row: { flexDirection: 'row', gap: 16 },
  greeting: { flex: 1 },
  hello: { fontSize: 14, lineHeight: 20, fontWeight: '700', textAlign: 'left' },
  name: { fontSize: 24, lineHeight: 32, fontWeight: '700', textAlign: 'left' },
  status: { alignItems: 'flex-end', gap: 6 },
  // The bell's pressable area reaches under it.
  count: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
  // Large enough for a thumb, in the room of its icon.
  bell: { margin: -14, padding: 14 },
  tickets: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
