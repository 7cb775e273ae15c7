import { useContextSession } from '@/app/session/session';

/** The main club's id. The gate closes its screens as soon as that club changes or is left. */
export const useClubId = (): string => useContextSession().mainClubId ?? '';
