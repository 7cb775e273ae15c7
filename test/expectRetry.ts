import { createClub } from '@demo/club';
import { fireEvent, screen } from '@testing-library/react';
import type { RouteCall, RouteName } from '@/app/navigation/routes';
import { refusal, withResponses } from './connectTo';
import { openSignedIn } from './renderSignedIn';

/** Opens a screen whose `request` is refused, presses "Try again", and waits for `content`. */
export async function expectRetry(request: string, route: RouteCall<RouteName>, content: RegExp) {
  const club = createClub();
  let isRefused = true;
  const respond = (sent: Request) => (isRefused ? refusal(400) : club.fetch(sent));
  await openSignedIn(route, { club: withResponses(club, { [request]: respond }) });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  isRefused = false;
  fireEvent.click(retry);
  await screen.findAllByText(content);
}
