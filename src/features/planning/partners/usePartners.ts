/*
 * Loads the partners of the session's main club; it requests nothing without such a club, and
 * loads anew when the club's id changes.
 */
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { type Partner, searchPartner } from '@/stores/club/partnerApi';

/** The main club's partners. */
export function usePartners(): Load<Partner[]> {
  const { mainClubId } = useContextSession();
  return useLoad(() => (mainClubId ? searchPartner(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
}
