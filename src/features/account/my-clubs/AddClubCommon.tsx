/*
 * Loads the member and the club directory together, keeps the clubs not yet joined and hands them
 * to ClubPicker. Through setClubs the picker can put its own list in place of the loaded one. A
 * pressed club goes to the caller, which does the joining and reports it back through isLoading.
 */
import { useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import type { ClubEntry } from '../clubs/ClubEntry';
import { ClubPicker } from '../clubs/ClubPicker';
import { getOfferedClubs } from './memberClubs';

export type AddClubModeProps = {
  onClubPress: (club: ClubEntry) => void;
  /** A join runs. */
  isLoading: boolean;
};

/** The clubs that the member has not joined yet, by name or by distance. */
export function AddClubCommon({ onClubPress, isLoading }: AddClubModeProps) {
  const { localText } = useTranslation('AddClubCommon');
  const { getStoreAthlete } = useStoreAthlete();
  const { getStoreClubAll } = useStoreClub();
  const { value, error, reload } = useLoad(
    () =>
      mapAnswer(allOf(getStoreAthlete(), getStoreClubAll()), ([athlete, directory]) =>
        getOfferedClubs(athlete, directory),
      ),
    [],
    { retriesOffline: true },
  );
  // Undefined until the picker sets a list. From then on that list hides the loaded value, even if
  // a reload brings a new one.
  const [measuredClubs, setClubs] = useState<ClubEntry[]>();
  return (
    <ClubPicker
      localText={localText}
      source={{ clubs: measuredClubs ?? value, setClubs, error, reload }}
      onClubPress={onClubPress}
      isJoining={isLoading}
    />
  );
}
