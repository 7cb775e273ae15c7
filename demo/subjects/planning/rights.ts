import { perClient } from '../../kit/state.ts';

/** What a member may book in a club. Bookings take and return tickets; purchases change the rest. */
export const bookingRightsOf = perClient((_world, athlete) => ({
  tickets: athlete.hasHistory ? 6 : 0,
  hasPremium: false,
  hasDebt: athlete.hasHistory,
}));
