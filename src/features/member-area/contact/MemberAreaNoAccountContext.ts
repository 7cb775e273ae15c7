import { createScreenContext } from '@/app/contexts/createScreenContext';
import type { RequestPair } from '@/app/http/QueryManager';
import { useProvided } from '@/stores/slot/useProvided';

export type NoAccountValue = {
  /** Has the gate ask for the contact again. Resolves once it knows, and never rejects. */
  reloadContact(): RequestPair<void>;
};

export const MemberAreaNoAccountContext = createScreenContext<NoAccountValue | null>(null);

export const useContextMemberAreaNoAccount = () => useProvided(MemberAreaNoAccountContext);
