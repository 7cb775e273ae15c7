import { useState } from 'react';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { isServerError } from '@/app/http/QueryManager';
import { isCalledOff } from '@/app/loading/pending';
import type { ScreenProps } from '@/app/navigation/routes';
import { getSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { postPureClient } from '@/stores/club/clientApi';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { updateMainClub } from '@/stores/session/memberSession';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { showToast } from '@/ui/shared/toast/toast';
import type { ClubEntry } from '../clubs/ClubEntry';
import { AddClubCommon } from './AddClubCommon';
import { AddClubJoinCode } from './AddClubJoinCode';

/** Joins one more club, which becomes the main club. */
export function AccountAddClubScreen({ navigation }: ScreenProps<'AccountAddClubScreen'>) {
  const { localText } = useTranslation('AccountAddClubScreen');
  const { reloadStoreAthlete } = useStoreAthlete();
  const { fetchClubList } = useContextPlanningFilterSetting();
  const [isJoining, setIsJoining] = useState(false);

  const join = async (club: ClubEntry) => {
    const { athleteId } = getSession();
    await postPureClient(club.id)[0];
    await reloadStoreAthlete()[0];
    await fetchClubList().query;
    // Who has signed out meanwhile must not find a main club at the next sign-in.
    if (getSession().athleteId !== athleteId) return;
    await updateMainClub({ ...club });
    if (navigation.isFocused()) navigation.goBack();
  };

  const press = async (club: ClubEntry) => {
    setIsJoining(true);
    await join(club).catch((error) => {
      const showsOtherScreen = isServerError(error) && error.handleAction;
      if (!showsOtherScreen && !isCalledOff(error)) void showToast(localText.clubLimitReached);
    });
    setIsJoining(false);
  };

  const Mode = getBundleConfigValue('clubSelectionJoinCodeMode', false)
    ? AddClubJoinCode
    : AddClubCommon;
  return (
    <PVLScreen>
      <Mode onClubPress={press} isLoading={isJoining} />
    </PVLScreen>
  );
}
