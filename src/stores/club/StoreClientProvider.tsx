/*
 * Keeps the member's record at the main club in one store slot and shares it with the components
 * below the provider through a React context. Consumers get the slot's own read and listener
 * functions, so they all work on the same slot.
 */
import { createContext, type ReactNode, useState } from 'react';
import type { Subscription } from '@/app/events/createListenerList';
import type { ReadPair } from '@/stores/slot/storeSlot';
import { useProvided } from '@/stores/slot/useProvided';
import { useStoreSlot } from '@/stores/slot/useStoreSlot';
import { type Client, getPureClientData } from './clientApi';

/** What the main club knows of the member. */
export type StoreClient = {
  getStoreClient(force?: boolean): ReadPair<Client>;
  addStoreClientListener(listener: (client: Client) => void): Subscription;
};

const StoreClientContext = createContext<StoreClient | null>(null);

export function StoreClientProvider({ children }: { children?: ReactNode }) {
  const slot = useStoreSlot({
    dependsOn: ['athleteId', 'mainClubId'],
    load: ({ mainClubId }) => getPureClientData(mainClubId),
  });
  // The state initializer runs on the first render only, so the context value keeps its identity
  // and a new render of the provider does not by itself re-render the consumers.
  const [store] = useState<StoreClient>(() => ({
    getStoreClient: slot.read,
    addStoreClientListener: slot.addListener,
  }));
  return <StoreClientContext value={store}>{children}</StoreClientContext>;
}

export const useStoreClient = (): StoreClient => useProvided(StoreClientContext);
