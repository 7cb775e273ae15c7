import { byName } from '@/localization/textFunctions';
import type { Athlete } from '@/stores/account/athleteApi';
import type { Club } from '@/stores/club/clubApi';

/** The main club counts too. */
export const maximumNumberOfClub = 50;

const isJoined = ({ clubs }: Athlete, club: Club) => clubs.some(({ id }) => id === club.id);

/** The member's clubs beside the main club. */
export const getOtherClubs = (
  athlete: Athlete,
  directory: Club[],
  mainClubId: string | null,
): Club[] =>
  directory.filter((club) => club.id !== mainClubId && isJoined(athlete, club)).sort(byName);

/** The clubs that the member could join. One without a name gets an empty one. */
export const getOfferedClubs = (athlete: Athlete, directory: Club[]): Club[] =>
  directory
    .filter((club) => !isJoined(athlete, club))
    .map((club) => ({ ...club, name: typeof club.name === 'string' ? club.name : '' }))
    .sort(byName);
