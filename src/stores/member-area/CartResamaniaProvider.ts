import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { useContextSession } from '@/app/session/session';
import { createProvider } from '@/stores/slot/createProvider';
import { createCart } from './createCart';

function useCart() {
  const { athleteId, mainClubId } = useContextSession();
  // Not for speed: the cart's identity is its state.
  const cart = useMemo(() => createCart(athleteId, mainClubId), [athleteId, mainClubId]);
  const state = useSyncExternalStore(cart.state.subscribe, cart.state.get);

  useEffect(() => {
    void cart.restore();
  }, [cart]);

  return { ...state, ...cart.operations };
}

/** The member's cart in the management service of the main club. */
export const [CartResamaniaProvider, useCartResamania] = createProvider(useCart);
