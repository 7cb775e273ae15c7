import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';

const { query, queryJSON } = initQueryManager();

/** A club that the member belongs to. Its other fields are in the club directory. */
type AthleteClub = {
  id: string;
  /** The member wants no push messages of this club on this device. */
  notificationDisabled?: boolean;
};

/** The member's account. */
export type Athlete = {
  id: string;
  email: string;
  firstname?: string | null;
  lastname?: string | null;
  phone?: string | null;
  gender?: 'female' | 'male' | null;
  birthdate?: string | null;
  avatarURL?: string | null;
  clubs: AthleteClub[];
};

export type AthleteChange = Partial<Omit<Athlete, 'id' | 'clubs'>> & {
  /** Every club of the member takes the change over as well. */
  spreadEdition?: boolean;
};

export const getAthleteData = (): RequestPair<Athlete> =>
  queryRecord<Athlete>(
    apiPath('athlete', 'me'),
    {},
    {
      lists: ['clubs'],
      texts: ['email'],
      optionalTexts: ['firstname', 'lastname', 'phone', 'birthdate', 'avatarURL'],
      holds: { clubs: {} },
    },
  );

export const getAthleteClubs = (): RequestPair<AthleteClub[]> =>
  mapAnswer(getAthleteData(), ({ clubs }) => clubs);

export const patchAthleteData = (body: AthleteChange): RequestPair<Athlete> =>
  queryJSON(apiPath('athlete', 'me'), { method: 'PATCH', body });

/** Creates an account. The form that asks for it shows why it was refused. */
export const postAthlete = (user: Record<string, unknown>): RequestPair<unknown> =>
  queryJSON(apiPath('athlete'), { method: 'POST', body: { user } }, { handleError: true });

export const deleteAthlete = (email: string): RequestPair<Response> =>
  query(apiPath('athlete', 'me'), { method: 'DELETE', body: { email } });

type Named = { firstname?: string | null; lastname?: string | null };

/** "Léa Marchand", without the names that the record lacks. */
export const getFullName = (person: Named | null | undefined): string =>
  [person?.firstname, person?.lastname].filter(Boolean).join(' ');

/** Stores a picture, given as a data URL. It becomes the avatar once the account names its `url`. */
export const avatarUploadCreate = (fileType: string, src: string): RequestPair<{ url: string }> =>
  mapAnswer(
    queryRecord<{ url?: unknown }>(apiPath('avatar'), {
      method: 'POST',
      body: { file: { fileType, src } },
    }),
    ({ url }) => {
      if (typeof url !== 'string') throw new Error('The response names no picture');
      return { url };
    },
  );
