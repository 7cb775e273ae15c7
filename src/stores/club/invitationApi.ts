/*
 * Posts a friend's invitation to a club, naming a seance only when its id is given.
 */
import { apiPath } from '@/app/http/apiPath';
import { initQueryManager } from '@/app/http/QueryManager';
import type { ProviderId } from '@/stores/seance/seanceApi';

const { query } = initQueryManager();

type InvitedFriend = {
  phone: string;
  firstname: string | null;
  lastname: string | null;
  email: string | null;
  gender: null;
  birthdate: null;
};

/**
 * Returns just the promise of the request pair, so callers get no handle to cancel it.
 */
export const postInvitation = (
  { clubId, seanceId }: { clubId: string; seanceId?: ProviderId },
  user: InvitedFriend,
): Promise<Response> =>
  query(apiPath('invitation'), {
    method: 'POST',
    body: { user, club: { id: clubId }, seance: seanceId ? { id: seanceId } : undefined },
  })[0];
