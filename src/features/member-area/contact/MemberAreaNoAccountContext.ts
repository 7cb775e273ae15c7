import { createScreenContext } from '@/app/contexts/createScreenContext';
import type { RequestPair } from '@/app/http/QueryManager';
import { useProvided } from '@/stores/slot/useProvided';

export type NoAccountValue = {
  /** Has the gate ask for the contact again. Resolves with whether there is one, and never rejects. */
  reloadContact(): RequestPair<boolean>;
};

export const MemberAreaNoAccountContext = createScreenContext<NoAccountValue | null>(null);

export const useContextMemberAreaNoAccount = () => useProvided(MemberAreaNoAccountContext);
