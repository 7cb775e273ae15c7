/*
 * Holds one cart for the current member and main club, and merges its own state, its loaded
 * content and its operations for the screens.
 */
import { useState, useSyncExternalStore } from 'react';
import { createProvider } from '@/app/contexts';
import { useContextSession } from '@/app/session';
import { useSlotValue } from '../createStore';
import { createCart, describeCart } from './createCart';

function useCart() {
  const { athleteId, mainClubId } = useContextSession();
  const openCart = () => ({ athleteId, mainClubId, ...createCart(athleteId, mainClubId) });
  const [cart, setCart] = useState(openCart);
  // Set while rendering, so that React renders again with the new cart before the children see
  // that of the former member or club.
  if (cart.athleteId !== athleteId || cart.mainClubId !== mainClubId) setCart(openCart);

  const own = useSyncExternalStore(cart.own.subscribe, cart.own.get);
  const load = useSlotValue(cart.slot);
  return { ...describeCart(own, load), load, ...cart.operations };
}

/** The member's cart in the management service of the main club. */
export const [CartResamaniaProvider, useCartResamania] = createProvider(useCart);
