/*
 * Frames a list of the member's clubs and supplies its data. The hook combines the athlete slot,
 * the club directory and the session's main club into a sorted list, a count and a waiting state.
 * The page shows that waiting state in place of its children, and the header line prints the count
 * against the limit.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContextSession } from '@/app/session';
import { fillString } from '@/localization/textFunctions';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { useClubs } from '@/stores/club/StoreClubProvider';
import { useSlotValue } from '@/stores/createStore';
import { LoadState, type LoadStateProps } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { getOtherClubs, maximumNumberOfClub } from './memberClubs';

type MyClubsPageProps = {
  /** Set until the member's clubs have loaded. */
  waiting?: LoadStateProps['load'];
  /**
   * Has no effect while waiting is set, because the loader wrapper is not rendered then.
   */
  isBusy: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of the screens that list the member's clubs. */
export const MyClubsPage = ({ waiting, isBusy, style, children }: MyClubsPageProps) => (
  <PVLScreen>
    {waiting ? (
      <LoadState load={waiting} />
    ) : (
      <PVLLoaderWrapper isLoading={isBusy}>
        <ScrollView contentContainerStyle={[styles.content, style]}>{children}</ScrollView>
      </PVLLoaderWrapper>
    )}
  </PVLScreen>
);

type OtherClubsHeaderProps = {
  localText: { otherClubs: string; clubCount: string };
  /**
   * Includes the main club, although the heading is about the others.
   */
  clubCount: number;
  /** Stands at the end of the line. */
  children?: ReactNode;
};

export const OtherClubsHeader = ({ localText, clubCount, children }: OtherClubsHeaderProps) => (
  <View style={styles.row}>
    <PVLLabel tag="s2" headingLevel={2} numberOfLines={1} style={styles.title}>
      {localText.otherClubs}
    </PVLLabel>
    <PVLLabel tag="b1" odd="t2" style={styles.count}>
      {fillString(localText.clubCount, [clubCount, maximumNumberOfClub])}
    </PVLLabel>
    {children}
  </View>
);

/** The member's clubs beside the main club, current after every join, switch and removal. */
export function useOtherClubs() {
  const { mainClubId } = useContextSession();
  const athlete = useSlotValue(useStoreAthlete().slot);
  const directory = useClubs();
  // Stays empty until both values are there. An empty array is truthy, so a member with no other
  // club still counts as loaded.
  const loaded =
    athlete.value && directory.value && getOtherClubs(athlete.value, directory.value, mainClubId);
  const otherClubs = loaded ?? [];
  // The added 1 stands for the main club: five others give 6. While loading, the list is empty and
  // the count is 1, so look at waiting before relying on either. The athlete is waited for first,
  // the directory only once the athlete is there.
  return {
    otherClubs,
    clubCount: otherClubs.length + 1,
    /** Absent once the clubs are known. */
    waiting: loaded ? undefined : athlete.value ? directory : athlete,
  };
}

const styles = StyleSheet.create({
  content: { ...formColumn, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  title: { flexShrink: 1 },
  count: { flexGrow: 1, flexShrink: 0 },
});
