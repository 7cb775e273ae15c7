import { createStore } from '@/stores/slot/createStore';
import { getPureClientData } from './clientApi';

/** What the main club knows of the member. */
export const [StoreClientProvider, useStoreClient] = createStore(
  {
    dependsOn: ['athleteId', 'mainClubId'],
    load: ({ mainClubId }) => getPureClientData(mainClubId),
  },
  (slot) => ({ getStoreClient: slot.read, addStoreClientListener: slot.addListener }),
);
