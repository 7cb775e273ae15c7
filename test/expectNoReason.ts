import { createClub } from '@demo/club';
import { screen } from '@testing-library/react';
import { expect } from 'vitest';
import type { RouteCall, RouteName } from '@/app/navigation/routes';
import { refusal, withResponses } from './connectTo';
import { openSignedIn } from './renderSignedIn';

/** Opens a screen whose `request` ends in a server's trouble, which must not be told as `reason`. */
export async function expectNoReason(
  reason: string | RegExp,
  request: string,
  route: RouteCall<RouteName>,
) {
  const club = withResponses(createClub(), { [request]: () => refusal(503) });
  await openSignedIn(route, { club });
  await screen.findAllByText('This could not be loaded');
  expect(screen.queryByText(reason)).toBeNull();
}
