import { useState } from 'react';
import { getBundleConfigValue } from '@/app/config/config';
import { isServerError } from '@/app/http/QueryManager';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { beginClubChoice, updateMainClub } from '@/stores/account/memberSession';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { postPureClient } from '@/stores/club/clubApi';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { showToast } from '@/ui/shared/toast/toast';
import { ClubPicker } from '../clubs/ClubPicker';
import type { ClubEntry } from '../clubs/clubEntries';
import { JoinCodePicker } from '../clubs/JoinCodePicker';
import { getOfferedClubs } from './memberClubs';

/** Joins one more club, which becomes the main club. */
export function AccountAddClubScreen({ navigation }: ScreenProps<'AccountAddClubScreen'>) {
  const { localText } = useTranslation('AccountAddClubScreen');
  const { reloadStoreAthlete } = useStoreAthlete();
  const { fetchClubList } = useContextPlanningFilterSetting();

  const [join, isJoining] = useAction(
    async (club: ClubEntry) => {
      const isLatestChoice = beginClubChoice();
      await postPureClient(club.id)[0];
      await reloadStoreAthlete()[0];
      await fetchClubList().query;
      if (!isLatestChoice()) return;
      await updateMainClub({ ...club });
      if (navigation.isFocused()) navigation.goBack();
    },
    (error) => {
      const showsOtherScreen = isServerError(error) && error.handleAction;
      if (!showsOtherScreen) void showToast(localText.clubLimitReached);
    },
  );

  const Mode = getBundleConfigValue('clubSelectionJoinCodeMode', false)
    ? AddClubJoinCode
    : AddClubCommon;
  return (
    <PVLScreen>
      <Mode onClubPress={join} isJoining={isJoining} />
    </PVLScreen>
  );
}

type AddClubModeProps = { onClubPress: (club: ClubEntry) => void; isJoining: boolean };

/** The clubs that the member has not joined yet, by name or by distance. */
function AddClubCommon({ onClubPress, isJoining }: AddClubModeProps) {
  const { localText } = useTranslation('AddClubCommon');
  const { getStoreAthlete } = useStoreAthlete();
  const { getStoreClubAll } = useStoreClub();
  const load = useLoad(
    () =>
      mapAnswer(allOf(getStoreAthlete(), getStoreClubAll()), ([athlete, directory]) =>
        getOfferedClubs(athlete, directory),
      ),
    [],
    { retriesOffline: true },
  );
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
