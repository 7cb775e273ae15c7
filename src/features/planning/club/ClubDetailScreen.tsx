/*
 * Builds the club's page as a column of cards, all fed from the main club. ClubDetailScreen waits
 * for that club and passes it down, so the parts below can rely on having one, though not on any
 * of its fields. Address, contacts and links each vanish when they have nothing to show, while the
 * opening hours stay and say what is missing. Two settings of the custom view decide on the
 * membership card and on the invitation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/app/http/checkedQueries';
import { openRoute } from '@/app/navigation/openRoute';
import { ButtonLabelLink } from '@/features/shared/ButtonLabelLink';
import { useTranslation } from '@/localization/LocalizationProvider';
import { callPhoneNumber, openMaps, sendEmail } from '@/platform/composers';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { Club } from '@/stores/club/clubApi';
import { useClubs, useMainClub } from '@/stores/club/StoreClubProvider';
import { NVLButtonBlock } from '@/ui/nvl/buttons/NVLButtonBlock';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PartnerWidget } from '../partners/PartnerWidget';
import { ClubCard, MaskedScrollView } from './ClubCards';
import { ClubSocialBanner } from './ClubSocialBanner';
import { MembershipWidget } from './MembershipWidget';

/** What a member needs to know about the main club. */
export function ClubDetailScreen() {
  const club = useMainClub();
  const load = useClubs();
  const { clubDetail0DisplayTabMemberShip } = useContextCustomView().customViewMap;
  // Covers both waiting and failure, which LoadState reads from the load. The hooks stand above
  // this return because React needs them in the same order on every render.
  if (!club) {
    return (
      <NVLScreen>
        <LoadState load={load} />
      </NVLScreen>
    );
  }
  return (
    <NVLScreen>
      <MaskedScrollView gap={16}>
        <ClubSocialBanner clubInfo={club} />
        <ClubInformations clubInfo={club} />
        <ContactView clubInfo={club} />
        <OpeningHoursView clubInfo={club} />
        <PartnerWidget />
        {clubDetail0DisplayTabMemberShip ? <MembershipWidget /> : null}
        <ExternalLinksView clubInfo={club} />
      </MaskedScrollView>
    </NVLScreen>
  );
}

/** Where the club is, and the way there. A club that only streams has no address. */
function ClubInformations({ clubInfo: { address } }: { clubInfo: Club }) {
  const { localText } = useTranslation('ClubInformations');
  // The label of the directions button is borrowed from the partner page's texts. The button shows
  // only an icon, so this is the one name a screen reader has for it.
  const { route } = useTranslation('PartnerDetailScreen').localText;
  if (!address) return null;
  return (
    <ClubCard title={localText.labelInformation}>
      <View style={styles.information}>
        <NVLLabel selectable style={styles.address}>
          {address}
        </NVLLabel>
        <Touchable aria-label={route} onPress={() => openMaps(address)} style={styles.route}>
          <NVLIcon name="directions" size={32} themeShadeAlt="c1" />
        </Touchable>
      </View>
    </ClubCard>
  );
}

const accent = { themeShadeAlt: 'c2' } as const;

/**
 * One entry per button, in display order. The field names the value to read from the club and also
 * serves as the React key, and 'as const' keeps the literal types, so a misspelt field or label
 * can fail the type check.
 */
const contacts = [
  {
    field: 'phone',
    label: 'labelPhone',
    icon: 'phone',
    shades: { themeShade: 'c1' },
    open: callPhoneNumber,
  },
  {
    field: 'contactEmail',
    label: 'labelEmail',
    icon: 'email',
    shades: accent,
    // sendEmail takes an object, unlike its neighbours, so it is wrapped to accept a plain string
    // as they do.
    open: (to: string) => sendEmail({ to }),
  },
  { field: 'website', label: 'labelWebsite', icon: 'web', shades: accent, open: openURL },
] as const;

/** The ways to reach the club, and to tell a friend about it. */
function ContactView({ clubInfo }: { clubInfo: Club }) {
  const { localText } = useTranslation('ContactView');
  const { clubDetail0HideInvitation } = useContextCustomView().customViewMap;
  // An empty string counts as missing. A club with just a phone number and a website gets two
  // buttons, plus the invitation unless it is hidden, and they share the width equally.
  const offered = contacts.filter(({ field }) => clubInfo[field]);
  // An empty row would still be a child of the column and take up one of its gaps of 16.
  if (offered.length === 0 && clubDetail0HideInvitation) return null;
  return (
    <View style={styles.contacts}>
      {offered.map(({ field, label, icon, shades, open }) => (
        <NVLButtonBlock
          {...shades}
          key={field}
          title={localText[label]}
          iconProps={{ name: icon }}
          onPress={() => open(String(clubInfo[field]))}
          style={styles.button}
        />
      ))}
      {clubDetail0HideInvitation ? null : (
        <NVLButtonBlock
          {...accent}
          title={localText.labelInvite}
          iconProps={{ name: 'send' }}
          onPress={() => openRoute('InviteScreen')}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The order carries meaning: listHours matches each name with the hours at the same position. The
 * names are also the keys of the translated texts.
 */
const weekdays = [
  'mondays',
  'tuesdays',
  'wednesdays',
  'thursdays',
  'fridays',
  'saturdays',
  'sundays',
] as const;

type DayHours = { day: (typeof weekdays)[number]; hours: string };

/** Pairs a club's list of hours, Monday first, with the weekdays. Days without hours are left out. */
const listHours = (week: unknown): DayHours[] =>
  weekdays.flatMap((day, index) => {
    // The list is not trusted to be one: anything but an array gives no hours for any day, and a
    // list that is too short leaves out the days at its end.
    const hours: unknown = Array.isArray(week) ? week[index] : undefined;
    // flatMap dissolves the empty array, so ['', '9 - 21', '', '9 - 17'] yields two entries, for
    // tuesdays and thursdays.
    return typeof hours === 'string' && hours ? { day, hours } : [];
  });

/**
 * Each entry is at once a field of the club, the value of a tab and the key of its label, so all
 * three must change together.
 */
const tabs = ['openingHours', 'receptionHours', 'coachHours'] as const;

/**
 * Shows one of three weekly timetables at a time. Choosing a tab changes the state, and the rows
 * are worked out afresh from the matching field; if no day has hours, a message takes their place.
 */
function OpeningHoursView({ clubInfo }: { clubInfo: Club }) {
  const { localText } = useTranslation('OpeningHoursView');
  // Starts with the same tab that the buttons get as their initial value; if the two differed, the
  // rows would not belong to the highlighted tab.
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0]);
  const days = listHours(clubInfo[tab]);
  return (
    <ClubCard title={localText.labelTimeTable}>
      <PVLTabButtons
        options={tabs.map((value) => ({ value, label: localText[value] }))}
        initialValue={tabs[0]}
        onValueChange={setTab}
      />
      {days.map(({ day, hours }) => (
        <View key={day} accessible style={styles.day}>
          <NVLLabel style={styles.dayName}>{localText[day]}</NVLLabel>
          <NVLLabel style={styles.hours}>{hours}</NVLLabel>
        </View>
      ))}
      {days.length === 0 ? (
        <NVLLabel style={styles.missing}>{localText.missingHours}</NVLLabel>
      ) : null}
    </ClubCard>
  );
}

/**
 * Lists the club's own links under a heading. A link without an id is keyed by its address, and an
 * empty title is passed on as undefined, so that the button treats it as not given.
 */
function ExternalLinksView({ clubInfo }: { clubInfo: Club }) {
  const { localText } = useTranslation('ExternalLinksView');
  const links = asList(clubInfo.externalLinks);
  if (links.length === 0) return null;
  return (
    <View style={styles.links}>
      <NVLSeparator />
      <View style={styles.linksHeader}>
        <NVLIcon name="information" size={24} themeShadeAlt="c3" />
        <NVLLabel headingLevel={2} style={styles.linksTitle}>
          {localText.labelAbout}
        </NVLLabel>
      </View>
      {links.map(({ id, title, link }) => (
        <ButtonLabelLink key={id ?? link} url={link} title={title || undefined} />
      ))}
    </View>
  );
}

/**
 * The directions button has a padding of 8 and a margin of -8: its touch area grows from 32 to 48
 * while the row is laid out as if it were still 32.
 */
const styles = StyleSheet.create({
  information: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  address: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'left' },
  route: { padding: 8, margin: -8 },
  contacts: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, paddingHorizontal: 4 },
  day: { flexDirection: 'row', gap: 16 },
  dayName: { fontSize: 14 },
  hours: { flex: 1, fontSize: 14, fontWeight: '600', textAlign: 'right' },
  missing: { paddingVertical: 16, fontSize: 14, textAlign: 'center' },
  links: { gap: 8, paddingTop: 8 },
  linksHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    paddingBottom: 4,
  },
  linksTitle: { flexShrink: 1, fontSize: 14, fontWeight: 'bold' },
});
