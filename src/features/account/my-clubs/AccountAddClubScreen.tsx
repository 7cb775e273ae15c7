/*
 * Lets the member pick a club and joins it, then goes back. A config value chooses one of two
 * pickers, which both hand the pressed club to the same join function. That function counts the
 * joins under way, refreshes the athlete and the club list through a callback, and leaves the
 * screen only if the join reports success. The pickers get the count back as a busy flag.
 */
import { useState } from 'react';
import { getBundleConfigValue } from '@/app/config/config';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { ClubPicker } from '../clubs/ClubPicker';
import type { ClubEntry } from '../clubs/clubEntries';
import { JoinCodePicker } from '../clubs/JoinCodePicker';
import { joinClub } from '../clubs/joinClub';
import { getOfferedClubs } from './memberClubs';

/** Joins one more club, which becomes the main club. */
export function AccountAddClubScreen({ navigation }: ScreenProps<'AccountAddClubScreen'>) {
  const { localText } = useTranslation('AccountAddClubScreen');
  const { reloadStoreAthlete } = useStoreAthlete();
  const { fetchClubList } = useContextPlanningFilterSetting();

  // A count and not a flag, since joins may overlap: with two running it goes 2, 1, 0, and the
  // picker stays busy until the last one ends.
  const [joinsUnderWay, setJoinsUnderWay] = useState(0);

  const join = async (club: ClubEntry) => {
    // The updater form matters here: a join that ends later would otherwise write a count from an
    // old render.
    setJoinsUnderWay((count) => count + 1);
    const isOpened = await joinClub(club, {
      getRefusalText: () => localText.clubLimitReached,
      async onJoined() {
        // The club is joined, whatever becomes of these loads.
        await reloadStoreAthlete()[0].catch(() => {});
        await fetchClubList().query;
      },
    });
    setJoinsUnderWay((count) => count - 1);
    // The member may have moved on during the join, and going back would then close a different
    // screen.
    if (isOpened && navigation.isFocused()) navigation.goBack();
  };

  // Both components take the same props, so the screen need not know which one it renders. Without
  // a config value the common list is used.
  const Mode = getBundleConfigValue('clubSelectionJoinCodeMode', false)
    ? AddClubJoinCode
    : AddClubCommon;
  return (
    <PVLScreen>
      <Mode onClubPress={join} isJoining={joinsUnderWay > 0} />
    </PVLScreen>
  );
}

type AddClubModeProps = { onClubPress: (club: ClubEntry) => void; isJoining: boolean };

/** The clubs that the member has not joined yet, by name or by distance. */
function AddClubCommon({ onClubPress, isJoining }: AddClubModeProps) {
  const { localText } = useTranslation('AddClubCommon');
  const { getStoreAthlete } = useStoreAthlete();
  const { getStoreClubAll } = useStoreClub();
  // The offered clubs depend on both the athlete and the directory, so they are worked out from
  // the two answers together.
  const load = useLoad(
    () =>
      mapAnswer(allOf(getStoreAthlete(), getStoreClubAll()), ([athlete, directory]) =>
        getOfferedClubs(athlete, directory),
      ),
    [],
    { retriesOffline: true },
  );
  // Undefined until the picker sets a list, which from then on replaces the loaded one. Even an
  // empty list does, as ?? only passes over null and undefined.
  const [measuredClubs, setClubs] = useState<ClubEntry[]>();
  return (
    <ClubPicker
      localText={localText}
      source={{ clubs: measuredClubs ?? load.value, setClubs, load }}
      onClubPress={onClubPress}
      isJoining={isJoining}
    />
  );
}

/**
 * Kept outside the component so that each render passes the same array and not a new one.
 */
const noClubs: ClubEntry[] = [];

/** One more club of a chain whose clubs hand out codes. */
function AddClubJoinCode({ onClubPress, isJoining }: AddClubModeProps) {
  const { localText } = useTranslation('AddJoinClubList');
  return (
    <JoinCodePicker
      localText={{ ...localText, emptyAthlete: localText.emptyNoSearch }}
      athleteClubs={noClubs}
      onClubPress={onClubPress}
      isJoining={isJoining}
    />
  );
}
